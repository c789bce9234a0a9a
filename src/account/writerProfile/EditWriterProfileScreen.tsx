import { Constants } from '@/core/constants';
import { Profile } from '@/core/profile';
import { useParams } from '@/ui/navigation/routes';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { ProfileFields } from './ProfileFields';

/** The public profile of a writer or an applicant. Every change is saved by itself. */
export default function EditWriterProfileScreen() {
  const { profile } = useParams<'EditWriterProfileScreen'>();
  const form = useRecord(async () => {
    const directory = Constants.directoryValue ? undefined : Constants.getDirectory();
    const [own] = await Promise.all([Profile.getOwnProfile(), directory]);
    return { profile: { ...profile, ...own }, options: Constants.directoryValue };
  });
  return (
    <RecordFrame of={form} failed="Your profile could not be loaded">
      {(known) => <ProfileFields {...known} />}
    </RecordFrame>
  );
}
