import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { FundsCheck } from '@/core/records/contract';
import { balanceOf } from '../money/balance';
import { contractFigures } from '../money/contractFigures';
import { announceOrder } from '../orders/announce';
import { moveMoney } from '../orders/moveMoney';
import { orderView } from '../orders/orderView';
import type { Endpoints } from '../server/endpoints';
import { cents } from '../server/fields';
import { refuse, validate } from '../server/refusal';
import type { Hired } from './contract';
import { checkRunning, customerOf, hiredOrder } from './hiredOrder';

const BELOW_CENTS = 300_000;

const sum = z.object({
  amount: cents.max(BELOW_CENTS - 1, 'The amount must be below $3,000.'),
});

function checkTip({ status, contract }: Hired): void {
  if (status !== 'COMPLETED' || contractFigures(contract).paid_percent < 100) {
    refuse('not_completed', 'A tip can be paid once the whole contract is released.');
  }
}

const PAYMENTS = [
  { path: 'add-funds', kind: 'funds', check: checkRunning },
  { path: 'pay-bonus', kind: 'bonus', check: checkTip },
] as const;

/** What a customer pays on top of what was agreed. */
export const extraMoneyRoutes: Endpoints = (api, world) => {
  for (const { path, kind, check } of PAYMENTS) {
    const payable = (request: FastifyRequest) => {
      const customer = customerOf(request);
      const order = hiredOrder(world, request);
      check(order);
      return { customer, order, amount: validate(sum, request.body).amount };
    };

    api.post(`/order/:id/contract/${path}/check/`, async (request): Promise<FundsCheck> => {
      const { customer, amount } = payable(request);
      const customer_balance = balanceOf(customer);
      return { amount_to_deposit: Math.max(0, amount - customer_balance), customer_balance };
    });

    api.post(`/order/:id/contract/${path}/`, async (request) => {
      const { customer, order, amount } = payable(request);
      moveMoney(world, order, kind, amount);
      announceOrder(world, order);
      return orderView(world, customer, order);
    });
  }
};
