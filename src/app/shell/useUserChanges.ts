import { useEffect, useEffectEvent } from 'react';
import { rereadAccount } from '@/account/contacts/rereadAccount';
import { Auth } from '@/core/auth';
import { Constants } from '@/core/constants';
import { appEvents } from '@/core/live/appEvents';
import { onFrames } from '@/core/live/onFrames';
import { onOutdated } from '@/core/live/onOutdated';
import { SocketEvents, SocketState, SocketStream } from '@/core/live/socketNames';
import { logged } from '@/core/log';
import { Profile } from '@/core/profile';
import type { StreamPayloads } from '@/core/records/frames';
import type { User } from '@/core/records/user';
import { NotificationsHandler } from '../notices/NotificationsHandler';

/** Each event of the user stream, and the field of the user that it carries. */
const CHANGED_FIELDS: Partial<Record<string, 'probation' | 'state' | 'bidding_limit'>> = {
  [SocketEvents.UPDATE_PROBATION]: 'probation',
  [SocketEvents.UPDATE_USER_STATE]: 'state',
  [SocketEvents.BIDDING_LIMIT]: 'bidding_limit',
};

function change(fields: Partial<User>) {
  Auth.update(fields);
  // The order form takes this right from the settings, which are not read again.
  const { available_private_order } = fields.actions ?? {};
  if (available_private_order !== undefined && Constants.settings) {
    Constants.setSettings({ ...Constants.settings, available_private_order });
  }
  appEvents.emit('userUpdate', fields);
}

function takeUserFrame(payload: StreamPayloads['user']) {
  if (payload.event === SocketStream.AVAILABLE_PRIVATE_ORDER) {
    const { available_private_order } = payload;
    if (available_private_order === undefined || !Auth.isCustomer) return;
    change({ actions: { ...Auth.currentUserValue?.actions, available_private_order } });
    return;
  }
  const field = CHANGED_FIELDS[payload.event];
  const fields: Partial<User> = payload;
  if (field && field in fields) change({ [field]: fields[field] });
}

/** Reads the user again, for example after a gap in the stream. */
async function catchUp(onApproved: () => void) {
  const user = await Auth.getUser();
  if (Auth.isApplicant && user.role === 'writer') onApproved();
  else change(user);
  // A contact may have been confirmed on the web.
  await rereadAccount();
}

/** Applies what the server changes about the signed-in user while the app runs. */
export function useUserChanges(onApproved: () => void) {
  const approved = useEffectEvent(onApproved);

  useEffect(() => {
    const ends = [
      onOutdated(() => {
        catchUp(() => approved()).catch(logged('Read what a gap has kept from the user'));
      }),
      onFrames(SocketStream.USER, takeUserFrame),
      onFrames(SocketStream.WALLET, ({ balance }) => {
        if (balance === undefined) return;
        Auth.update({ balance });
        Profile.setUserBalance(balance);
      }),
      onFrames(SocketStream.ORDER, (payload) => {
        const invited = payload.event === SocketEvents.INVITE;
        const open = payload.object?.invite?.state === 'OPENED';
        if (Auth.isWriter && invited && open) NotificationsHandler.handleInviteMessage(payload);
      }),
      onFrames(SocketStream.APPLICATION, ({ state }) => {
        if (Auth.isApplicant && state === SocketState.APPROVED) approved();
      }),
    ];
    return () => ends.forEach((end) => end());
  }, []);
}
