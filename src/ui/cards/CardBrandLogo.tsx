import creditCardType from 'credit-card-type';
import { Image } from 'expo-image';

const brands = new Map([
  ['visa', { name: 'Visa', picture: require('../../../assets/imgs/billing/visa.png') }],
  [
    'mastercard',
    { name: 'Mastercard', picture: require('../../../assets/imgs/billing/img-fi-mastercard.png') },
  ],
  [
    'american-express',
    {
      name: 'American Express',
      picture: require('../../../assets/imgs/billing/img-fi-amex-small.png'),
    },
  ],
]);
const anyCard = { name: 'Card', picture: require('../../../assets/imgs/billing/card.png') };

interface CreditCardTypeComponentProps {
  width: number;
  height: number;
  /** The number or its leading digits; it wins over `cardType`. */
  cardNumber?: string | null;
  /** The brand's key, as the server names it for a saved card. */
  cardType?: string | null;
}

export function CardBrandLogo({
  width,
  height,
  cardNumber,
  cardType,
}: CreditCardTypeComponentProps) {
  const brand = cardNumber ? creditCardType(cardNumber)[0]?.type : cardType;
  const { name, picture } = brands.get(brand ?? '') ?? anyCard;
  return (
    <Image
      source={picture}
      accessible
      accessibilityLabel={name}
      contentFit="contain"
      style={{ width, height }}
    />
  );
}
