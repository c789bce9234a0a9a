/** @jest-environment jsdom */
import { render, screen } from '@testing-library/react';
import type { DraftOrder } from '@/core/records/orderDraft';
import type { OrderVasFeature } from '@/core/records/vasFeature';
import { type NextLook, nextLook } from './nextLook';
import { PriceBreakdown } from './PriceBreakdown';
import { PriceRow } from './PriceRow';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));

test.each([
  [1800, 10, 'Estimated price:($20.00)10% OFF$18.00'],
  [1000, 15, 'Estimated price:($11.76)15% OFF$10.00'],
  // 1282.5 cents are rounded up. Calculated in dollars, the result would be $12.82.
  [1026, 20, 'Estimated price:($12.83)20% OFF$10.26'],
  [125_000, 0, 'Estimated price:$1,250.00'],
  [0, 100, 'Estimated price:100% OFF$0.00'],
])('%d cents after %d % off', (price, discount, text) => {
  const { container } = render(<PriceRow finalPrice={{ price, discount }} />);
  expect(container.textContent).toBe(text);
});

test('a discount is on the paper, not on its add-ons', () => {
  // A paper of $20.00 with an early draft of $4.99.
  const finalPrice = { price: 2299, order_price: 1800, discount: 10 };
  const { container } = render(<PriceRow finalPrice={finalPrice} />);
  expect(container.textContent).toBe('Estimated price:($24.99)10% OFF$22.99');
});

test('a price of former values is not shown', () => {
  const { container } = render(<PriceRow isPricing finalPrice={{ price: 1800 }} />);
  expect(container.textContent).toBe('Estimated price:');
  expect(screen.getByLabelText('Loading')).toBeTruthy();
});

const vas_features = [
  { id: 1, name: 'Title page', value: 0, is_benefit: true },
  { id: 2, name: 'Early draft', value: 2500, is_benefit: false },
] as OrderVasFeature[];

test.each<[DraftOrder, string]>([
  [
    { order_price: 900, discount: 10, price: 900 },
    'Price$10.00Discount10% OFFSubtotal$9.00Total$9.00',
  ],
  [
    { order_price: 900, price: 3400, vas_features },
    'Price$9.00Title pageFREEEarly draft+$25.00Total$34.00',
  ],
  [{ order_price: 0, discount: 100, price: 0 }, 'Discount100% OFFSubtotal$0.00Total$0.00'],
])('%j is made of %s', (order, text) => {
  const { container } = render(<PriceBreakdown order={order} close={() => undefined} />);
  expect(container.textContent).toBe(`${text}Got It!`);
});

test.each<[NextLook, string, string]>([
  [{ final: true, vasStep: true }, "I don't need any add-ons", 'neutral9'],
  [{ final: true, vasStep: true, hasAddOns: true }, 'Place an order', 'green'],
  [{ final: true, vasStep: true, hasAddOns: true, newForm: true }, 'Submit to writers', 'green'],
  [{ final: true, newForm: true }, 'Submit to writers', 'green'],
  [{ final: true }, 'Continue', 'green'],
  [{ buttonText: 'Save edits' }, 'Save edits', 'primary'],
  [{}, 'Continue', 'primary'],
])('the button with %j says %s', (look, txt, color) => {
  expect(nextLook(look)).toEqual({ txt, color });
});
