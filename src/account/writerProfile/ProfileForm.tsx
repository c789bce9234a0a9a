import { StyleSheet } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { isIOS } from '@/core/isIOS';
import type { Directory } from '@/core/records/directory';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { translate } from '@/core/texts';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { useTitle } from '@/ui/navigation/useTitle';
import { useThemeStyles } from '@/ui/theme';
import {
  type ProfileListKey,
  profileLists,
  profileTexts,
  type ProfileValues,
} from './profileFields';
import { ProfileListRow } from './ProfileListRow';
import { ProfileTextField } from './ProfileTextField';
import { useProfileForm } from './useProfileForm';

const TITLE = 'Edit my profile';
const CUT_LISTS: readonly ProfileListKey[] = ['academic_degree', 'services', 'types'];

interface ProfileFormProps {
  /** What the fields show at first. */
  values: ProfileValues;
  options: Directory | null;
}

/** The fields of a profile. Each is saved by itself, and the header shows when that happens. */
export function ProfileForm({ values: known, options }: ProfileFormProps) {
  const { baseStyles } = useThemeStyles();
  const { isApplicant } = useUser();
  const isAppCut = useRemoteSwitch('app_cut');
  const isCut = isIOS && isAppCut;
  const form = useProfileForm(known);
  const { values, touched, failed, isSaving } = form;

  useTitle(isSaving ? translate('Saving') : TITLE);

  return (
    <KeyboardPage style={baseStyles.background} contentStyle={styles.page}>
      {profileTexts.map((field) => (
        <ProfileTextField
          key={field.key}
          field={field}
          value={values[field.key]}
          touched={touched.includes(field.key)}
          isUnsaved={failed.includes(field.key)}
          editable={isApplicant}
          change={(text) => form.changeText(field, text)}
        />
      ))}
      {profileLists
        .filter(({ key }) => !isCut || !CUT_LISTS.includes(key))
        .map((list) => (
          <ProfileListRow
            key={list.key}
            list={list}
            options={options?.[list.key] ?? []}
            value={values[list.key]}
            isUnsaved={failed.includes(list.key)}
            change={(chosen) => form.changeList(list.key, chosen)}
          />
        ))}
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, paddingBottom: 32, gap: 8 } });
