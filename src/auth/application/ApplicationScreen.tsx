import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { isRefusal } from '@/core/apiError';
import { handleError } from '@/core/errorHandler';
import { Profile } from '@/core/profile';
import type { WriterApplication } from '@/core/records/application';
import { translate } from '@/core/texts';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { Application } from './Application';
import { NotLoaded } from './NotLoaded';
import { ProgressApplication } from './progress/ProgressApplication';
import { WelcomeApplication } from './start/WelcomeApplication';

/** Follows the user's application, or offers to start one. */
export default function ApplicationScreen() {
  const navigation = useNavigation();
  const [isLoading, setLoading] = useState(true);
  const [application, setApplication] = useState<WriterApplication | null>(null);
  /** Only the server knows that there is no application; silence says nothing about it. */
  const [isMissing, setMissing] = useState(false);

  const show = (next: WriterApplication) => {
    easeOnIOS();
    setApplication(next);
    navigation.setOptions({ title: `Application #${next.id}` });
  };

  const load = () =>
    Application.getApplication()
      .then(show, (failure: unknown) => setMissing(isRefusal(failure)))
      .finally(() => setLoading(false));

  const retry = () => {
    setLoading(true);
    void load();
  };

  const reload = () => Application.getApplication().then(show, () => undefined);

  const start = async () => {
    setLoading(true);
    try {
      const created = await Application.createApplication({ confirmed: true });
      setApplication(Application.setApplication(created));
    } catch (failure) {
      handleError(failure);
      // An answer that was lost on the way may have been a yes.
      await reload();
    }
    setLoading(false);
    Profile.getUserBlock().catch(() => undefined);
  };

  const open = useEffectEvent(() => {
    void load();
    return Application.socketApplication().subscribe(show);
  });
  useEffect(() => open(), []);

  if (isLoading) return <LoadingOverlay shown />;
  if (application) return <ProgressApplication application={application} onRefresh={reload} />;
  if (isMissing) return <WelcomeApplication createApplication={start} />;
  return <NotLoaded title={translate('APPLICATION.NOT_LOADED')} retry={retry} />;
}
