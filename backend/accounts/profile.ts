import { z } from 'zod';
import type { DirectoryEntry } from '@/core/records/directory';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { notFound, refuseField, validate } from '../server/refusal';
import { accountById, type World } from '../server/world';
import { profileOf } from './account';
import { profileFor } from './writers';

const chosen = z.array(z.int()).min(1, 'Choose at least one.');
const textOf = (min: number, max: number) =>
  z
    .string()
    .trim()
    .min(min, `Write at least ${min} characters.`)
    .max(max, `Write at most ${max} characters.`);
const changes = z
  .object({
    nickname: textOf(4, 25),
    short_about: textOf(10, 65),
    long_about: textOf(500, 5000),
    academic_degree: z.int(),
    languages: chosen,
    services: chosen,
    types: chosen,
    subjects: chosen,
  })
  .partial();

type Choices = 'academic_degree' | 'languages' | 'services' | 'types' | 'subjects';

/** The directory's entries for the ids that travel in a request. */
function entries({ state }: World, list: Choices, wanted: number[]): DirectoryEntry[] {
  const known = state.directory[list].filter(({ value }) => wanted.includes(value));
  if (known.length < new Set(wanted).size) refuseField(list, 'Select a valid choice.');
  return known.map(({ value, title }) => ({ value, title }));
}

export const profileRoutes: Endpoints = (api, world) => {
  const find = (params: unknown) =>
    accountById(world, Number((params as { id: string }).id)) ?? notFound('This profile');

  api.get('/profile/', async (request) => profileOf(world, me(request)));

  api.put('/profile/', async (request) => {
    const { academic_degree, languages, services, types, subjects, ...texts } = validate(
      changes,
      request.body,
    );
    const account = me(request);
    const { profile } = account;
    const takesNickname = world.state.accounts.some(
      (other) => other !== account && other.profile.nickname === texts.nickname,
    );
    if (takesNickname) refuseField('nickname', 'This nickname is already taken.');
    Object.assign(profile, texts);
    for (const [list, wanted] of Object.entries({ languages, services, types, subjects })) {
      if (wanted) Object.assign(profile, { [list]: entries(world, list as Choices, wanted) });
    }
    if (academic_degree !== undefined) {
      profile.academic_degree = entries(world, 'academic_degree', [academic_degree])[0];
    }
    return profileOf(world, account);
  });

  api.get('/profile/:id/', async (request) => {
    const account = find(request.params);
    const viewer = me(request);
    return account === viewer ? profileOf(world, account) : profileFor(world, viewer, account);
  });

  api.get('/writers/external/app/:id/', { config: { guest: true } }, async (request) => {
    const account = find(request.params);
    if (account.user.role !== 'writer') notFound('This profile');
    return profileFor(world, null, account);
  });
};
