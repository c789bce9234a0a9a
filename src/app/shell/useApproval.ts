import { useRef, useState } from 'react';
import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';
import { returnTo } from '@/core/navigation';
import type { UserRole } from '@/core/records/user';
import { untilRead } from '@/core/untilRead';
import { showAlert } from '@/platform/screen/alert';

const ROLE_CHANGE_PAUSE = 2000;

const approval = {
  title: 'Congratulations!',
  message:
    'Your application was successfully approved and you may start working on your first order. Check all available orders and place your first bid.',
};

/** Tells an applicant of the approval and then takes over the new role. */
export function useApproval(setRole: (role: UserRole) => void) {
  const [isChanging, setChanging] = useState(false);
  /** The approval is found again after each reconnect, but told once. */
  const isTold = useRef(false);

  const takeNewRole = () => {
    if (!Auth.currentUserValue) return;
    const isSameSession = sameSessionLater();
    const rest = () => setTimeout(() => setChanging(false), ROLE_CHANGE_PAUSE);
    setChanging(true);
    // An interview or a section of the application may cover the tabs.
    returnTo('App');
    untilRead(async () => {
      const user = await Auth.getUser().finally(rest);
      if (!isSameSession()) return;
      Auth.update(user);
      setRole(user.role);
    });
  };

  const tell = () => {
    if (isTold.current) return;
    isTold.current = true;
    showAlert(approval.title, approval.message, [{ text: 'Got It', onPress: takeNewRole }]);
  };

  return { isChanging, tell };
}
