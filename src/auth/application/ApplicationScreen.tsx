import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { isRefusal, unauthorized } from '@/core/http/apiError';
import { Profile } from '@/core/profile';
import type { WriterApplication } from '@/core/records/application';
import { showFailure } from '@/core/failures/showFailure';
import { translate } from '@/core/texts';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { Application } from './Application';
import { ProgressApplication } from './progress/ProgressApplication';
import { WelcomeApplication } from './start/WelcomeApplication';

/** Follows the user's application, or offers to start one. */
export default function ApplicationScreen() {
  const navigation = useNavigation();
  const [application, setApplication] = useState<WriterApplication | null>(null);
  /** What is known while there is no application to show. */
  const [absence, setAbsence] = useState<'loading' | 'missing' | 'unclear'>('loading');

  const show = (next: WriterApplication) => {
    easeOnIOS();
    setApplication(next);
    navigation.setOptions({ title: `Application #${next.id}` });
  };

  const load = () =>
    Application.getApplication().then(show, (failure: unknown) =>
      // Only the server knows that there is none; silence or an ended session say nothing about it.
      setAbsence(isRefusal(failure) && failure !== unauthorized ? 'missing' : 'unclear'),
    );

  const reload = () => Application.getApplication().then(show, () => undefined);

  const start = async () => {
    try {
      const created = await Application.createApplication({ confirmed: true });
      setApplication(Application.setApplication(created));
    } catch (failure) {
      // An answer that was lost on the way may have been a yes.
      await Promise.all([showFailure(failure), reload()]);
    }
    Profile.getUserBlock().catch(() => undefined);
  };

  const open = useEffectEvent(() => {
    void load();
    return Application.socketApplication().subscribe(show);
  });
  useEffect(() => open(), []);

  if (application) return <ProgressApplication application={application} onRefresh={reload} />;
  if (absence === 'loading') return <ScreenLoading />;
  if (absence === 'missing') return <WelcomeApplication createApplication={start} />;
  return <NotLoaded title={translate('APPLICATION.NOT_LOADED')} retry={load} />;
}
