import type { FastifyInstance } from 'fastify';
import type { World } from '../world';
import { sessionRoutes } from './session';
import { signInRoutes } from './signIn';
import { streamRoutes } from './stream';

/** One family of endpoints, with paths below the API's base. */
export type Family = (api: FastifyInstance, world: World) => void;

export const families: Family[] = [signInRoutes, sessionRoutes, streamRoutes];
