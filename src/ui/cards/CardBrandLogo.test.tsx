/** @jest-environment jsdom */
import { render, screen } from '@testing-library/react';
import { CardBrandLogo } from './CardBrandLogo';

test.each([
  [{ cardNumber: '4111 1111 1111 1111', cardType: 'mastercard' }, 'Visa'],
  [{ cardNumber: '37' }, 'American Express'],
  [{ cardNumber: '0000' }, 'Card'],
  [{ cardNumber: '', cardType: 'mastercard' }, 'Mastercard'],
  [{ cardType: 'Visa' }, 'Card'],
  [{ cardType: 'amex' }, 'Card'],
  [{}, 'Card'],
])('%j shows the logo of %s', (card, name) => {
  render(<CardBrandLogo width={24} height={15} {...card} />);
  expect(screen.getByAltText(name)).toBeTruthy();
});
