import { randomUUID } from 'node:crypto';
import { contractFigures } from '../money/contractFigures';
import { dollars, pdf } from '../money/receipt';
import type { Account } from '../records/account';
import type { Endpoints } from '../server/endpoints';
import { refuse } from '../server/refusal';
import type { Hired } from './contract';
import { customerOf, hiredOrder } from './hiredOrder';

function invoice({ info, user }: Account, { id, topic, contract }: Hired): Buffer {
  const { paid, bonus, completed_date } = contractFigures(contract);
  return pdf([
    'Quorvel',
    `Invoice for order no. ${id}`,
    '',
    `Date: ${(completed_date ?? new Date().toISOString()).slice(0, 10)}`,
    `Customer: ${info.first_name} ${info.last_name}, ${user.email}`,
    `For: ${topic ?? 'Order'}`,
    `Paid to the writer: ${dollars(paid)}`,
    ...(bonus > 0 ? [`Tip: ${dollars(bonus)}`] : []),
    `Total: ${dollars(paid + bonus)}`,
  ]);
}

export const invoiceRoutes: Endpoints = (api, world) => {
  api.get('/order/:id/invoices/actual', async (request) => {
    const customer = customerOf(request);
    const order = hiredOrder(world, request);
    if (order.status !== 'COMPLETED' || contractFigures(order.contract).paid === 0) {
      refuse('no_invoice', 'There is an invoice once a completed order was paid.');
    }
    // Whoever has the address may read the file, so it cannot be guessed.
    const path = `invoices/${randomUUID()}.pdf`;
    world.files.write(path, { type: 'application/pdf', body: invoice(customer, order) });
    return { link: `${world.origin}/files/${path}` };
  });
};
