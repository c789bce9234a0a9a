import { Constants } from '@/core/constants';
import { Profile } from '@/core/profile';
import { useParams } from '@/ui/navigation/routes';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { profileValues } from './profileFields';
import { ProfileForm } from './ProfileForm';
import { unsavedValues } from './useProfileForm';

/** The public profile of a writer or an applicant. Every change is saved by itself. */
export default function EditWriterProfileScreen() {
  const { profile } = useParams<'EditWriterProfileScreen'>();
  const form = useRecord(async () => {
    // What the last visit has changed may still be on its way.
    const unsaved = unsavedValues();
    const directory = Constants.directoryValue ? undefined : Constants.getDirectory();
    const [own] = await Promise.all([Profile.getOwnProfile(), directory]);
    const values = { ...profileValues({ ...profile, ...own }), ...unsaved };
    return { values, options: Constants.directoryValue };
  });
  return (
    <RecordFrame of={form} failed="Your profile could not be loaded">
      {(known) => <ProfileForm {...known} />}
    </RecordFrame>
  );
}
