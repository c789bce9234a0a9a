import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import type { DepositGateway, SavedCard } from '../records/billing';

interface NewCard {
  request_id: string;
  card_type?: string;
  card_hash: string;
  /** The masked number. */
  card: string;
}

/** The cards that the deposit gateways remember. */
export const cardRequests = {
  getAccounts: async (system: DepositGateway) =>
    HttpClient.get<SavedCard[]>(path`/billing/payment/${system}/accounts/`),

  deleteCard: async (cardId: number, system: DepositGateway) =>
    HttpClient.delete(path`/billing/payment/${system}/accounts/${cardId}/`),

  /** The result arrives on the stream. */
  addNmiAccount: async (body: NewCard, gateway: DepositGateway) =>
    HttpClient.post(path`/billing/payment/${gateway}/add-account/`, body),

  /** Passes the query of the gateway's page on to the server after a card was added. */
  billingNmiCallback: async (query: string, gateway: DepositGateway) =>
    HttpClient.get(`${path`/billing/payment/${gateway}/add-account/callback/`}?${query}`),
};
