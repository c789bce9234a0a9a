import { ScrollView, StyleSheet, View } from 'react-native';
import { later } from '@/core/later';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { LocalCopy } from '@/files/local/LocalCopy';
import { Button } from '@/ui/button/Button';
import { FadedFoot } from '@/ui/FadedFoot';
import { FormCard } from '@/ui/forms/FormCard';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { PercentBar } from '@/ui/progress/PercentBar';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { readStorage } from './readStorage';
import { StorageSizeBlock } from './StorageSizeBlock';

/** Some phones go on deleting after they have said that they are done. */
const DELETING_MS = 2000;

/** How much space the downloaded files take, and a button that deletes them. */
export default function StorageSettingsScreen() {
  const { baseStyles, colors } = useThemeStyles();
  const storage = useRecord(readStorage);
  const { isBusy, run } = useWork();

  const clearCache = () =>
    run(async () => {
      sendEvent('clear_cache');
      await LocalCopy.dropAll();
      await later(DELETING_MS);
      await storage.load();
    });

  return (
    <RecordFrame of={storage} failed="The storage could not be measured">
      {({ appCache, otherApps, free, total }) => (
        <View style={[styles.page, baseStyles.background]}>
          <ScrollView>
            <FormCard>
              <AppText heading>{translate('STORAGE_SETTINGS.APP_STORAGE').toUpperCase()}</AppText>
              {appCache !== undefined && total !== undefined && (
                <PercentBar
                  name={translate('STORAGE_SETTINGS.APP_CACHE')}
                  width={total > 0 ? (appCache / total) * 100 : 0}
                />
              )}
              <View style={styles.sizes}>
                {appCache !== undefined && (
                  <StorageSizeBlock
                    name={translate('STORAGE_SETTINGS.APP_CACHE')}
                    size={appCache}
                    color={colors.primary}
                  />
                )}
                {otherApps !== undefined && (
                  <StorageSizeBlock
                    name={translate('STORAGE_SETTINGS.OTHER_APPS')}
                    size={otherApps}
                    color={themeColors.lightgray}
                  />
                )}
                {free !== undefined && (
                  <StorageSizeBlock name={translate('STORAGE_SETTINGS.FREE')} size={free} />
                )}
              </View>
              <AppText tone="second">
                {translate('STORAGE_SETTINGS.WILL_STAY_IN_CLOUD_SERVER')}
              </AppText>
            </FormCard>
          </ScrollView>
          {appCache !== undefined && appCache > 0 && (
            <FadedFoot>
              <Button
                size={48}
                color="primary"
                txt={translate('STORAGE_SETTINGS.CLEAR_CACHE')}
                pressed={clearCache}
              />
            </FadedFoot>
          )}
          <LoadingOverlay shown={isBusy} />
        </View>
      )}
    </RecordFrame>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, sizes: { gap: 8 } });
