import type { DepositGateway, DepositRequest } from '@/core/records/billing';
import { AppConfig } from '@/core/settings/config';

/** A card as it is typed. It is handed to the gateway's page and kept nowhere. */
export interface TypedCard {
  cardnumber: string;
  cardexp: string;
  cardname: string;
}

/** What the second step asks for; a field that the card does not need is empty. */
export interface TypedProof {
  cvc: string;
  postalCode: string;
  phone: string;
}

/** A card goes only to a secure address; the local server has none. */
export const isSafeForm = (url = ''): url is string =>
  url.startsWith('https://') || (AppConfig.mode === 'local' && url.startsWith('http://'));

export const callbackPage = (gateway: DepositGateway) => `billing-${gateway}-callback.html`;
export const STATUS_PAGE = 'billing-deposit-status.html';

export const queryIn = (address: string) => address.split('?')[1] ?? '';

/**
 * The address of the page that registers a card. It contains the whole card number, so it must
 * never be stored or logged. Only the typed name is encoded, since it could contain a "&".
 */
export function newCardPage(form: string, { request_id, amount }: DepositRequest, card: TypedCard) {
  const [first = '', last = ''] = card.cardname.trimStart().split(' ');
  const query = [
    `action=${form}`,
    `nmi_request_id=${request_id}`,
    `nmi_amount=${amount}`,
    `cardnumber=${card.cardnumber.replace(/\s/g, '')}`,
    `cardexp=${card.cardexp}`,
    `firstname=${encodeURIComponent(first)}`,
    `lastname=${encodeURIComponent(last)}`,
  ];
  return `${AppConfig.BILLING}/billing-nmi.html?${query.join('&')}`;
}

export function codePage(
  form: string,
  gateway: DepositGateway,
  { cvc, postalCode }: TypedProof,
  isPostalChecked: boolean,
) {
  const query = [
    `code=${cvc}`,
    `action=${form}`,
    `postal_code=${isPostalChecked ? encodeURIComponent(postalCode.trim()) : 'null'}`,
    `postal=${isPostalChecked}`,
  ];
  return `${AppConfig.BILLING}/${callbackPage(gateway)}?${query.join('&')}`;
}
