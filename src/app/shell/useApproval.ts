import { useRef, useState } from 'react';
import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';
import { handleError } from '@/core/failures/errorHandler';
import { returnTo } from '@/core/navigation';
import type { UserRole } from '@/core/records/user';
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

  const takeNewRole = async () => {
    if (!Auth.currentUserValue) return;
    const isSameSession = sameSessionLater();
    setChanging(true);
    // The tabs may lie below an interview or a section.
    returnTo('App');
    try {
      const user = await Auth.getUser();
      if (user && isSameSession()) {
        Auth.update(user);
        setRole(user.role);
      }
    } catch (failure) {
      handleError(failure);
    }
    isTold.current = false;
    setTimeout(() => setChanging(false), ROLE_CHANGE_PAUSE);
  };

  const tell = () => {
    if (isTold.current) return;
    isTold.current = true;
    showAlert(approval.title, approval.message, [
      { text: 'Got It', onPress: () => void takeNewRole() },
    ]);
  };

  return { isChanging, tell };
}
