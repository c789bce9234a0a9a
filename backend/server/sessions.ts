import { randomBytes } from 'node:crypto';
import type { TokenPair } from '@/core/records/session';

export interface Session {
  /** The value of the cookie "sessionid". */
  key: string;
  csrf: string;
  userId: number;
  device: string;
  ip: string;
  lastActivity: Date;
  refreshToken: string;
}

const secret = () => randomBytes(24).toString('base64url');

/** Who is signed in, by bearer token or cookie. */
export class Sessions {
  private open = new Map<string, Session>();
  private accessTokens = new Map<string, { key: string; expires: number }>();

  constructor(private tokenLifetimeMs: number) {}

  start(userId: number, device: string, ip: string): Session {
    const session: Session = {
      key: secret(),
      csrf: secret(),
      userId,
      device,
      ip,
      lastActivity: new Date(),
      refreshToken: secret(),
    };
    this.open.set(session.key, session);
    return session;
  }

  /** A new pair of tokens. The session's old refresh token stops working. */
  issueTokens(session: Session): TokenPair {
    const access_token = secret();
    session.refreshToken = secret();
    this.accessTokens.set(access_token, {
      key: session.key,
      expires: Date.now() + this.tokenLifetimeMs,
    });
    return { access_token, refresh_token: session.refreshToken };
  }

  byAccessToken(token: string): Session | undefined {
    const access = this.accessTokens.get(token);
    if (!access) return undefined;
    if (access.expires <= Date.now()) {
      this.accessTokens.delete(token);
      return undefined;
    }
    return this.open.get(access.key);
  }

  byRefreshToken(token: string): Session | undefined {
    return [...this.open.values()].find((session) => session.refreshToken === token);
  }

  byKey(key: string): Session | undefined {
    return this.open.get(key);
  }

  of(userId: number): Session[] {
    return [...this.open.values()].filter((session) => session.userId === userId);
  }

  end(key: string): void {
    this.open.delete(key);
  }

  /** Makes all access tokens expire at once. */
  expireTokens(): void {
    this.accessTokens.clear();
  }

  clear(): void {
    this.open.clear();
    this.accessTokens.clear();
  }
}
