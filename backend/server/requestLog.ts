import type { FastifyInstance } from 'fastify';

export interface LoggedRequest {
  method: string;
  /** As the client names it: below the API's base and without the query. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

const SECRET =
  /password|pwd|token|otp|secret|cvv|card_number|payment_info|bank_acc|exp_date|authorization|cookie|csrf|sessionid|captcha|^key$/i;
const KEPT_LETTERS = 4;
const KEPT_REQUESTS = 2000;

export function apiPath(url: string): string {
  return (url.split('?')[0] ?? '').replace(/^\/api(?=\/)/, '');
}

/** Hides a secret but for its end, so that two tokens can be told apart. */
function blank(value: string): string {
  return value.length > 16 ? `***${value.slice(-KEPT_LETTERS)}` : '***';
}

function withoutSecrets(value: unknown, key = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => withoutSecrets(item, key));
  if (value && typeof value === 'object') {
    return Object.fromEntries(
      Object.entries(value).map(([name, item]) => [name, withoutSecrets(item, name)]),
    );
  }
  return typeof value === 'string' && value && SECRET.test(key) ? blank(value) : value;
}

export function attachRequestLog(server: FastifyInstance, log: LoggedRequest[]): void {
  server.addHook('preValidation', async (request) => {
    if (request.method === 'OPTIONS' || !request.url.startsWith('/api/')) return;
    log.push({
      method: request.method,
      path: apiPath(request.url),
      query: withoutSecrets(request.query) as LoggedRequest['query'],
      headers: withoutSecrets(request.headers) as LoggedRequest['headers'],
      body: withoutSecrets(request.body),
    });
    if (log.length > KEPT_REQUESTS) log.shift();
  });
}
