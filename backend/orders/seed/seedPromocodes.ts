import { CUSTOMER_ID } from '../../records/people';
import type { PromocodeRow } from '../../records/promocode';
import { daysAgo } from '../../server/daysAgo';

type Code = [promocode: string, discount: number, uses: number, expiresInDays: number];

const CODES: Code[] = [
  ['FRIENDS20', 20, 3, 24],
  ['NURSING15', 15, 1, 9],
  ['WELCOME10', 10, 1, 60],
  ['SUMMER5', 5, 5, -40],
];

export const seedPromocodes = (): PromocodeRow[] =>
  CODES.map(([promocode, discount, uses, days], index) => ({
    id: 65_001 + index,
    userId: CUSTOMER_ID,
    promocode,
    discount,
    uses,
    expiration_date: daysAgo(-days),
  }));
