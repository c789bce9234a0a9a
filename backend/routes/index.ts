import type { FastifyInstance } from 'fastify';
import type { World } from '../world';
import { accountRoutes } from './account';
import { applicationRoutes } from './application';
import { badgeRoutes } from './badges';
import { bidRoutes } from './bids';
import { cardRoutes } from './cards';
import { contactRoutes } from './contacts';
import { deactivationRoutes } from './deactivation';
import { depositRoutes } from './deposits';
import { directoryRoutes } from './directory';
import { featureRoutes } from './features';
import { passwordRoutes } from './password';
import { payoutAccountRoutes } from './payoutAccounts';
import { payoutFileRoutes } from './payoutFiles';
import { profileRoutes } from './profile';
import { secondFactorRoutes } from './secondFactor';
import { sessionRoutes } from './session';
import { signInRoutes } from './signIn';
import { socialSignInRoutes } from './socialSignIn';
import { streamRoutes } from './stream';
import { transactionRoutes } from './transactions';
import { transferRoutes } from './transfers';
import { viewTemplateRoutes } from './viewTemplates';
import { writerRoutes } from './writers';

/** One family of endpoints, with paths below the API's base. */
export type Family = (api: FastifyInstance, world: World) => void;

export const families: Family[] = [
  signInRoutes,
  socialSignInRoutes,
  secondFactorRoutes,
  passwordRoutes,
  sessionRoutes,
  deactivationRoutes,
  streamRoutes,
  accountRoutes,
  applicationRoutes,
  contactRoutes,
  profileRoutes,
  directoryRoutes,
  featureRoutes,
  badgeRoutes,
  bidRoutes,
  transactionRoutes,
  transferRoutes,
  payoutAccountRoutes,
  payoutFileRoutes,
  depositRoutes,
  cardRoutes,
  viewTemplateRoutes,
  writerRoutes,
];
