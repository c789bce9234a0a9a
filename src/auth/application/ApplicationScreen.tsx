import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { showFailure } from '@/core/failures/showFailure';
import { isRefusal, unauthorized } from '@/core/http/apiError';
import { useLive } from '@/core/live/useLive';
import { Profile } from '@/core/profile';
import type { WriterApplication } from '@/core/records/application';
import { translate } from '@/core/texts';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { Application } from './Application';
import { ProgressApplication } from './progress/ProgressApplication';
import { WelcomeApplication } from './start/WelcomeApplication';

/** Only the server knows that there is none; silence or an ended session say nothing about it. */
const isMissing = (failure: unknown) => isRefusal(failure) && failure !== unauthorized;

/** Follows the user's application, or offers to start one. */
export default function ApplicationScreen() {
  const navigation = useNavigation();
  const application = useRecord(() => Application.getApplication());
  const { record, failure, load, take } = application;
  useLive<WriterApplication>((listener) => Application.socketApplication().subscribe(listener), take);

  const id = record?.id;
  useLayoutEffect(() => {
    if (id) navigation.setOptions({ title: `Application #${id}` });
  }, [navigation, id]);

  const start = async () => {
    try {
      take(Application.setApplication(await Application.createApplication({ confirmed: true })));
    } catch (reason) {
      // An answer that was lost on the way may have been a yes.
      await Promise.all([showFailure(reason), load()]);
    }
    Profile.getUserBlock().catch(() => undefined);
  };

  if (!record && isMissing(failure)) return <WelcomeApplication createApplication={start} />;
  return (
    <RecordFrame of={application} failed={translate('APPLICATION.NOT_LOADED')}>
      {(known) => <ProgressApplication application={known} onRefresh={load} />}
    </RecordFrame>
  );
}
