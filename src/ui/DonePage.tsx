import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { Button } from './button/Button';
import { CheckCircleIcon } from './icons';
import { PageFoot } from './PageFoot';
import { useThemeStyles } from './theme';

interface DonePageProps {
  title: string;
  children: ReactNode;
  leave: () => void;
}

/** A screen that only tells what went well. */
export function DonePage({ title, children, leave }: DonePageProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View style={[styles.page, baseStyles.bgUI9]}>
      <View style={styles.notice}>
        <CheckCircleIcon size={70} color={colors.success} />
        <AppText heading size={16} weight="semibold">
          {title}
        </AppText>
        <AppText center>{children}</AppText>
      </View>
      <PageFoot>
        <Button size={48} color="neutral7" txt={translate('GOT_IT')} pressed={leave} />
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  notice: {
    flex: 1,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
});
