import { accountRoutes } from './accounts/accountRoutes';
import { contactRoutes } from './accounts/contacts';
import { deactivationRoutes } from './accounts/deactivation';
import { passwordRoutes } from './accounts/password';
import { profileRoutes } from './accounts/profile';
import { secondFactorRoutes } from './accounts/secondFactor';
import { sessionRoutes } from './accounts/session';
import { signInRoutes } from './accounts/signIn';
import { socialSignInRoutes } from './accounts/socialSignIn';
import { applicationRoutes } from './application/applicationRoutes';
import { contractRoutes } from './bidding/contractRoutes';
import { extraMoneyRoutes } from './bidding/extraMoneyRoutes';
import { hireRoutes } from './bidding/hireRoutes';
import { invoiceRoutes } from './bidding/invoiceRoutes';
import { reviewRoutes } from './bidding/reviewRoutes';
import { writerBidRoutes } from './bidding/writerBidRoutes';
import { chatRoutes } from './chats/chatRoutes';
import { chatSocketRoutes } from './chats/chatSocket';
import { directoryRoutes } from './directory/directoryRoutes';
import { featureRoutes } from './directory/features';
import { viewTemplateRoutes } from './directory/viewTemplates';
import { cardRoutes } from './money/gateways/cardRoutes';
import { depositRoutes } from './money/gateways/depositRoutes';
import { payoutAccountRoutes } from './money/payoutAccounts';
import { payoutFileRoutes } from './money/payoutFiles';
import { transactionRoutes } from './money/transactions';
import { transferRoutes } from './money/transfers';
import { notificationRoutes } from './notifications/notificationRoutes';
import { badgeRoutes } from './orders/badges';
import { bidRoutes } from './orders/bidRoutes';
import { draftRoutes } from './orders/draftRoutes';
import { extraSizeRoutes } from './orders/extraSizeRoutes';
import { commentFileRoutes } from './orders/files/commentFileRoutes';
import { orderFileRoutes } from './orders/files/orderFileRoutes';
import { orderListRoutes } from './orders/orderListRoutes';
import { orderRoutes } from './orders/orderRoutes';
import { orderStateRoutes } from './orders/orderStateRoutes';
import { promocodeRoutes } from './orders/promocodeRoutes';
import { writerMarkRoutes } from './orders/writerMarkRoutes';
import type { Endpoints } from './server/endpoints';
import { streamRoutes } from './server/streamRoute';
import { writerRoutes } from './writers/writerRoutes';

export const families: Endpoints[] = [
  signInRoutes,
  socialSignInRoutes,
  secondFactorRoutes,
  passwordRoutes,
  sessionRoutes,
  deactivationRoutes,
  streamRoutes,
  chatSocketRoutes,
  chatRoutes,
  accountRoutes,
  applicationRoutes,
  contactRoutes,
  profileRoutes,
  directoryRoutes,
  featureRoutes,
  badgeRoutes,
  orderListRoutes,
  orderRoutes,
  draftRoutes,
  orderStateRoutes,
  extraSizeRoutes,
  writerMarkRoutes,
  promocodeRoutes,
  bidRoutes,
  writerBidRoutes,
  hireRoutes,
  contractRoutes,
  extraMoneyRoutes,
  invoiceRoutes,
  reviewRoutes,
  orderFileRoutes,
  commentFileRoutes,
  transactionRoutes,
  transferRoutes,
  payoutAccountRoutes,
  payoutFileRoutes,
  depositRoutes,
  cardRoutes,
  viewTemplateRoutes,
  writerRoutes,
  notificationRoutes,
];
