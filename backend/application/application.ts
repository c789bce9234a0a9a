import type { FastifyInstance } from 'fastify';
import type {
  ApplicationSection,
  DocumentSection,
  SectionKey,
  SectionStatus,
  WriterApplication,
} from '@/core/records/application';
import { uploadsAt } from '../files/uploads';
import type { Account } from '../records/account';
import type { ApplicationRow } from '../records/application';
import type { World } from '../server/world';

export const ACCEPTED_FILE = 1;
export const DECLINED_FILE = 2;

/** How many files each section asks for. */
const FILES_NEEDED: Record<DocumentSection, number> = {
  id_verification: 3,
  education: 2,
  experience: 1,
  samples: 5,
};

export const isDocumentSection = (name: string): name is DocumentSection =>
  Object.hasOwn(FILES_NEEDED, name);

export const placeOf = (section: DocumentSection) => `application/${section}`;

export const applicationOf = ({ state }: World, { user }: Account): ApplicationRow | undefined =>
  state.applications.find(({ userId }) => userId === user.id);

const handedIn = (isComplete: unknown): SectionStatus => (isComplete ? 'updated' : 'incomplete');

function contactsStatus({ info }: Account): SectionStatus {
  const isConfirmed = [info.email, info.phone].every((list) => list.some((one) => one.confirmed));
  return isConfirmed && info.first_name && info.last_name ? 'approved' : 'incomplete';
}

function paymentStatus({ payoutAccounts }: Account): SectionStatus {
  const isVerified = payoutAccounts.some(({ state }) => state === 'verified');
  return isVerified
    ? 'approved'
    : handedIn(payoutAccounts.some(({ state }) => state === 'pending'));
}

function filesStatus(world: World, { user }: Account, section: DocumentSection): SectionStatus {
  const good = uploadsAt(world, user.id, placeOf(section)).filter(
    ({ state }) => state !== DECLINED_FILE,
  );
  return handedIn(good.length >= FILES_NEEDED[section]);
}

/** The record that the applicant sees. */
export function viewOf(world: World, account: Account, row: ApplicationRow): WriterApplication {
  const { avatar, short_about, subjects, languages, academic_degree } = account.profile;
  const accepted = Object.fromEntries(row.accepted.map((key) => [key, 'approved']));
  const sections: Record<SectionKey, SectionStatus> = {
    contacts: contactsStatus(account),
    profile: handedIn(
      avatar && short_about && subjects?.length && languages?.length && academic_degree,
    ),
    id_verification: filesStatus(world, account, 'id_verification'),
    education: filesStatus(world, account, 'education'),
    experience: filesStatus(world, account, 'experience'),
    samples: filesStatus(world, account, 'samples'),
    payment: paymentStatus(account),
    deposit: 'incomplete',
    interview: row.chatId ? 'incomplete' : 'inactive',
    ...accepted,
  };
  const isHandedIn = Object.entries(sections).every(
    ([key, status]) => key === 'interview' || status !== 'incomplete',
  );
  return {
    id: row.id,
    state: row.decision ?? (row.chatId ? 'interview' : isHandedIn ? 'updated' : 'incomplete'),
    rating: row.rating,
    manager: { nickname: row.manager },
    sections,
    chat_info: row.chatId ? { id: row.chatId } : null,
  };
}

export function sectionOf(
  world: World,
  account: Account,
  row: ApplicationRow,
  section: DocumentSection,
): ApplicationSection {
  const assets = uploadsAt(world, account.user.id, placeOf(section));
  const status = viewOf(world, account, row).sections[section];
  const isDeclined = assets.some(({ state }) => state === DECLINED_FILE);
  const state = status === 'updated' || status === 'approved' ? status : 'incomplete';
  return { state: isDeclined && state === 'incomplete' ? 'declined' : state, assets };
}

/** Tells the applicant's phones how the application stands now. */
export function announceApplication(world: World, account: Account): void {
  const row = applicationOf(world, account);
  if (!row) return;
  const payload = viewOf(world, account, row);
  world.stream.send(account.user.id, { stream: 'application', payload });
}

/**
 * Sends the application after each change that an applicant makes, because it also depends on
 * contacts, profile and payout accounts.
 */
export function followApplicants(server: FastifyInstance, world: World): void {
  server.addHook('onResponse', async ({ account, method }) => {
    if (method !== 'GET' && account?.user.role === 'applicant') announceApplication(world, account);
  });
}
