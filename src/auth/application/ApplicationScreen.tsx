import { showFailure } from '@/core/failures/showFailure';
import { isRefusal } from '@/core/http/apiError';
import { useSubscription } from '@/core/live/useSubscription';
import { Profile } from '@/core/profile';
import type { WriterApplication } from '@/core/records/application';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { useTitle } from '@/ui/navigation/useTitle';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { Application } from './Application';
import { ApplicationProgress } from './progress/ApplicationProgress';
import { ApplicationWelcome } from './start/ApplicationWelcome';

interface Found {
  /** Nothing when the user has not started one. */
  application?: WriterApplication;
}

async function findApplication(): Promise<Found> {
  try {
    return { application: await Application.getApplication() };
  } catch (failure) {
    if (isRefusal(failure)) return {};
    throw failure;
  }
}

const startApplication = () =>
  makeChange<Found, Found>({
    send: async () => ({ application: await Application.createApplication({ confirmed: true }) }),
    read: findApplication,
    isDone: ({ application }) => application !== undefined,
  });

/** Follows the user's application, or offers to start one. */
export default function ApplicationScreen() {
  // An application that is shown stays, also when a later reply lacks it.
  const found = useRecord(findApplication, { keeps: ['application'] });
  const { record, load, take } = found;

  const show = (application: WriterApplication) =>
    take({ application: Application.setApplication(application) });
  useSubscription<WriterApplication>(
    (listener) => Application.socketApplication().subscribe(listener),
    show,
  );

  const id = record?.application?.id;
  useTitle(id ? `Application #${id}` : undefined);

  const start = async () => {
    try {
      const { application } = await startApplication();
      if (application) show(application);
    } catch (failure) {
      await showFailure(failure);
    }
    Profile.getUserBlock().catch(() => undefined);
  };

  return (
    <RecordFrame of={found} failed={translate('APPLICATION.NOT_LOADED')}>
      {({ application }) =>
        application ? (
          <ApplicationProgress application={application} onRefresh={() => void load()} />
        ) : (
          <ApplicationWelcome createApplication={start} />
        )
      }
    </RecordFrame>
  );
}
