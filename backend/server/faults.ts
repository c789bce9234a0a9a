import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import { apiPath } from './requestLog';

/** What goes wrong with the requests that it matches. */
interface Fault {
  method?: string;
  /** As the client names it ("/auth/user/"), without the query. */
  path: string | RegExp;
  /** How many requests it affects. Without it, all until it is removed. */
  times?: number;
  delayMs?: number;
  status?: number;
  body?: unknown;
  html?: string;
  /** The request is answered only after this. */
  held?: Promise<void>;
  /** Cuts the connection before anything is done, or in the middle of the reply. */
  drop?: 'before' | 'middle';
  /** Cuts the connection after this time, but the server completes the request. */
  cutAfterMs?: number;
}

declare module 'fastify' {
  interface FastifyRequest {
    cutReply: boolean;
  }
}

export class Faults {
  private rules = new Set<{ fault: Fault; left: number }>();
  private releases = new Set<() => void>();

  add(fault: Fault): () => void {
    const rule = { fault, left: fault.times ?? Infinity };
    this.rules.add(rule);
    return () => void this.rules.delete(rule);
  }

  /** Holds back the answer to the next such request until the returned function is called. */
  hold(fault: Omit<Fault, 'held' | 'times'>): () => void {
    let release = (): void => undefined;
    const held = new Promise<void>((resolve) => {
      release = resolve;
    });
    this.releases.add(release);
    this.add({ ...fault, held, times: 1 });
    return release;
  }

  clear(): void {
    this.rules.clear();
    for (const release of this.releases) release();
    this.releases.clear();
  }

  private take(method: string, path: string): Fault | undefined {
    for (const rule of this.rules) {
      const { fault } = rule;
      const samePath = typeof fault.path === 'string' ? fault.path === path : fault.path.test(path);
      if (!samePath || (fault.method && fault.method.toUpperCase() !== method)) continue;
      if (--rule.left <= 0) this.rules.delete(rule);
      return fault;
    }
    return undefined;
  }

  attach(server: FastifyInstance): void {
    server.decorateRequest('cutReply', false);

    server.addHook('preValidation', async (request, reply) => {
      const fault = this.take(request.method, apiPath(request.url));
      if (!fault) return;
      if (fault.cutAfterMs !== undefined) {
        setTimeout(() => request.raw.socket.destroy(), fault.cutAfterMs);
      }
      await fault.held;
      if (fault.delayMs) await wait(fault.delayMs);
      if (fault.drop === 'before') {
        reply.hijack();
        request.raw.socket.destroy();
        return;
      }
      request.cutReply = fault.drop === 'middle';
      if (fault.html !== undefined) {
        return reply
          .code(fault.status ?? 200)
          .type('text/html')
          .send(fault.html);
      }
      if (fault.status !== undefined || fault.body !== undefined) {
        return reply
          .code(fault.status ?? 200)
          .type('application/json')
          .send(JSON.stringify(fault.body ?? null));
      }
    });

    server.addHook('onSend', async (request, reply, payload) => {
      if (!request.cutReply) return payload;
      // An empty reply has no middle: all of it is lost.
      if (reply.statusCode === 204) request.raw.socket.destroy();
      const text = typeof payload === 'string' ? payload : '{"cut": "in the middle"}';
      reply.header('content-length', Buffer.byteLength(text));
      return Readable.from(cutInHalf(text));
    });
  }
}

async function* cutInHalf(text: string): AsyncGenerator<Buffer> {
  yield Buffer.from(text.slice(0, text.length / 2));
  await wait(20);
  throw new Error('Connection cut on demand');
}
