import { randomBytes } from 'node:crypto';

/** Short-lived secrets, such as those in mailed links and of uploads. */
export class Tickets<T> {
  private open = new Map<string, { value: T; expires: number }>();

  constructor(private lifetimeMs: number) {}

  issue(value: T, token = randomBytes(18).toString('base64url')): string {
    this.open.set(token, { value, expires: Date.now() + this.lifetimeMs });
    return token;
  }

  read(token: string): T | undefined {
    const ticket = this.open.get(token);
    return ticket && ticket.expires > Date.now() ? ticket.value : undefined;
  }

  /** Reads it and makes it invalid. */
  take(token: string): T | undefined {
    const value = this.read(token);
    this.open.delete(token);
    return value;
  }
}
