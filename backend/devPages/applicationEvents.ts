import type { OrderFile } from '@/core/records/file';
import {
  ACCEPTED_FILE,
  announceApplication,
  applicationOf,
  DECLINED_FILE,
  isDocumentSection,
  placeOf,
  viewOf,
} from '../application/application';
import { openInterview } from '../chats/interview';
import type { Account } from '../records/account';
import type { ApplicationRow } from '../records/application';
import type { World } from '../server/world';

type Change = (row: ApplicationRow, world: World, account: Account) => void;

const event = (title: string, change: Change) => ({
  title,
  role: 'applicant' as const,
  happen(world: World, account: Account) {
    const row = applicationOf(world, account);
    if (!row) return;
    change(row, world, account);
    announceApplication(world, account);
  },
});

/** Accepts or declines a file. It then counts as downloaded. */
function review(file: OrderFile, state: number): void {
  file.state = state;
  file.file_download_date ??= new Date().toISOString();
  file.actions = { can_delete: state !== ACCEPTED_FILE, can_download: true };
}

/** What a manager does with the application of a user. */
export const applicationEvents = {
  applicationAccepted: event('Application: accept what was handed in', (row, world, account) => {
    const { sections } = viewOf(world, account, row);
    const waiting = Object.entries(sections).filter(([, status]) => status === 'updated');
    const keys = waiting.map(([key]) => key as keyof typeof sections);
    row.accepted.push(...keys);
    row.rating = { current: row.rating.current + 8 * keys.length, delta: 8 * keys.length };
    const places = keys.filter(isDocumentSection).map(placeOf);
    for (const { userId, place, file } of world.state.uploads) {
      if (userId === account.user.id && places.includes(place)) review(file, ACCEPTED_FILE);
    }
  }),
  applicationFileDeclined: event('Application: decline the latest file', (_row, world, account) => {
    const latest = world.state.uploads.find(
      ({ userId, place, file }) =>
        userId === account.user.id && place.startsWith('application/') && !file.state,
    );
    if (latest) review(latest.file, DECLINED_FILE);
  }),
  applicationFee: event('Application: fee received', (row) => {
    if (!row.accepted.includes('deposit')) row.accepted.push('deposit');
  }),
  applicationInterview: event('Application: invite to the interview', (row, world) => {
    row.chatId ??= openInterview(world, row.userId).id;
  }),
  approval: event('Application: approve', (row, world, account) => {
    const { sections } = viewOf(world, account, row);
    row.accepted = Object.keys(sections) as (keyof typeof sections)[];
    row.decision = 'approved';
    account.user.role = 'writer';
  }),
  applicationDeclined: event('Application: decline', (row) => {
    row.decision = 'declined';
  }),
};
