export interface MessengerUser {
  id: string;
  email: string;
  /** Proves the user to the messenger. */
  hash: string;
}

export type MessengerView = 'home' | 'conversations';
