import type { FastifyInstance } from 'fastify';
import type { World } from './world';

/** One family of endpoints, with paths below the API's base. */
export type Endpoints = (api: FastifyInstance, world: World) => void;
