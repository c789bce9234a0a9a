import type { FastifyInstance } from 'fastify';
import type { Deposit } from '../../records/deposit';
import { takeForms } from '../../server/forms';
import { LOOPBACK } from '../../server/loopback';
import { notFound, refuse } from '../../server/refusal';
import type { World } from '../../server/world';
import { dollars } from '../receipt';
import { approve, charge, decline, tell } from './bank';
import * as pages from './pages';
import { cardOutcomeOf } from './testCards';

type Texts = Record<string, string | undefined>;

/** The addresses by which the app notices how a page ended. */
const ends: Record<string, (deposit: Deposit) => [done: string, failed: string]> = {
  mcb: () => ['payment-done.html', 'payment-cancel.html'],
  mcb_token: () => ['done.html', 'fail.html'],
  solid: () => ['return.html?status=approved', 'return.html?status=declined'],
};
const statusPage = ({ gateway, transaction }: Deposit): [string, string] => {
  const address = (status: string) =>
    `billing-deposit-status.html?system=${gateway}&status=${status}&id=${transaction.id}`;
  return [address('done'), address('error')];
};

/** Stands in for the pages of the payment gateways. */
export function hostedPages(server: FastifyInstance, world: World): void {
  const depositOf = (session = '') =>
    world.state.deposits.find((deposit) => deposit.session === session) ?? notFound('This payment');

  const endOf = (deposit: Deposit) => {
    const [done, failed] = (ends[deposit.gateway] ?? statusPage)(deposit);
    return `/billing/${deposit.transaction.state === 'error' ? failed : done}`;
  };

  const cardPage = ({ session, intent }: Texts) => {
    const deposit = depositOf(session ?? intent);
    return pages.cardForm(deposit.session, dollars(deposit.transaction.amount));
  };
  const codePage = ({ session }: Texts) => {
    const deposit = depositOf(session);
    return pages.codeForm(deposit.session, dollars(deposit.transaction.amount));
  };
  /** Posts only to this machine, whatever address it is given. */
  const localForm = (title: string, { action = '', ...fields }: Texts) =>
    LOOPBACK.test(action) || action.startsWith('/')
      ? pages.selfSubmittingForm(title, action, fields as Record<string, string>)
      : refuse('foreign_address', 'This address is not ours.');

  const shown: [RegExp, (query: Texts) => string][] = [
    [/^(billing|solid-v2|billing-mcb-v2-(light|dark))\.html$/, cardPage],
    [/^billing-mcb-hs-cvv-v2-(light|dark)\.html$/, codePage],
    [/^solid-resign-\w+\.html$/, ({ intent }) => pages.signPage(depositOf(intent).session)],
    [/^sign\.html$/, ({ session }) => pages.signPage(depositOf(session).session)],
    [/^billing-nmi\.html$/, (query) => localForm('Adding your card', query)],
    [
      /^billing-(nmi|embgateway)-callback\.html$/,
      (query) => (query.code ? localForm('Paying', query) : pages.endPage()),
    ],
    [/^gpay-inapp-\w+\.html$/, ({ amount = '' }) => pages.googlePage(`$${amount}`)],
  ];

  takeForms(server);
  // Cards go through these pages: nothing of them may stay behind.
  server.addHook(
    'onSend',
    async (_request, reply) => void reply.header('cache-control', 'no-store'),
  );

  server.get('/:page', async (request, reply) => {
    const { page } = request.params as { page: string };
    const query = request.query as Texts;
    const [, draw] = shown.find(([name]) => name.test(page)) ?? [page, pages.endPage];
    const dark = query.mode === 'dark' || page.includes('dark');
    return reply.type('text/html').send(pages.gatewayPage(draw(query), { title: 'Payment', dark }));
  });

  server.post('/pay/:session', async (request, reply) => {
    const deposit = depositOf((request.params as Texts).session);
    const { number, cancel } = (request.body ?? {}) as Texts;
    if (cancel) decline(deposit, 'Cancelled by the customer');
    else charge(world, deposit, number ? cardOutcomeOf(number) : (deposit.cardOutcome ?? 'paid'));
    // With `mcb_token`, the app gets the page for the signature in a reply.
    const signsHere = deposit.isUnsigned && deposit.gateway !== 'mcb_token';
    return reply.redirect(
      signsHere ? `/billing/sign.html?session=${deposit.session}` : endOf(deposit),
      303,
    );
  });

  server.post('/sign/:session', async (request, reply) => {
    const deposit = depositOf((request.params as Texts).session);
    const { answer } = (request.body ?? {}) as Texts;
    if (answer === 'yes') approve(world, deposit);
    else decline(deposit, 'The payment was not confirmed');
    if (deposit.gateway !== 'mcb_token') return reply.redirect(endOf(deposit), 303);
    tell(world, deposit);
    return reply.redirect('/billing/signed.html', 303);
  });

  server.post('/register/:gateway/:key', async (request, reply) => {
    const { gateway } = request.params as Texts;
    const { nmi_request_id = '', cardexp = '' } = (request.body ?? {}) as Texts;
    const result = new URLSearchParams({ response: '1', request_id: nmi_request_id, exp: cardexp });
    return reply.redirect(`/billing/billing-${gateway}-callback.html?${result}`, 303);
  });
}
