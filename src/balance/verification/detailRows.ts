import type { PaymentAccountDetails } from '@/core/records/billing';

export interface DetailRow {
  title: string;
  /** A field of the billing information. The card's type is derived from the card number. */
  field: keyof PaymentAccountDetails | 'card_type';
}

const address: DetailRow[] = [
  { title: 'Country', field: 'country_code' },
  { title: 'City', field: 'address_city' },
  { title: 'Address', field: 'address_first_line' },
  { title: 'Postal/ZIP code', field: 'address_post_code' },
];

/** What is shown of each kind of account, group by group. */
export const DETAIL_ROWS = new Map<string, DetailRow[][]>([
  [
    'm_pesa',
    [
      [
        { title: 'Phone number', field: 'payment_info' },
        { title: 'Name', field: 'name' },
      ],
      address,
    ],
  ],
  [
    'bank_card',
    [
      [
        { title: 'Card number', field: 'payment_info' },
        { title: 'Expiration date', field: 'exp_date' },
        { title: 'Card type', field: 'card_type' },
      ],
      [
        { title: 'Card holder name', field: 'holder_name' },
        { title: 'City', field: 'billing_city' },
        { title: 'Address', field: 'billing_address' },
      ],
    ],
  ],
  ['payoneer', [[{ title: 'Payoneer email', field: 'payment_info' }]]],
  ['payoneer_as', [[{ title: 'Payoneer account email', field: 'payment_info' }]]],
  ['paypal', [[{ title: 'PayPal account email', field: 'payment_info' }]]],
  [
    'bank_account',
    [
      [
        { title: 'Account number', field: 'payment_info' },
        { title: 'Bank Identifier Code (SWIFT)', field: 'bank_acc' },
        { title: 'Name', field: 'name' },
      ],
      address,
    ],
  ],
]);
