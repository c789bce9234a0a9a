import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Session } from './sessions';

const LIFETIME_MS = 14 * 86_400_000;

export function sessionKeyOf(request: FastifyRequest): string | undefined {
  return /(?:^|;\s*)sessionid=([^;]+)/.exec(request.headers.cookie ?? '')?.[1];
}

function set(reply: FastifyReply, csrf: string, key: string, expires: Date): void {
  const rest = `Path=/; Expires=${expires.toUTCString()}; SameSite=Lax`;
  reply.header('set-cookie', [`csrftoken=${csrf}; ${rest}`, `sessionid=${key}; ${rest}; HttpOnly`]);
}

export function setSessionCookies(reply: FastifyReply, { csrf, key }: Session): void {
  set(reply, csrf, key, new Date(Date.now() + LIFETIME_MS));
}

export function clearSessionCookies(reply: FastifyReply): void {
  set(reply, '', '', new Date(0));
}
