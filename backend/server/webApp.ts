import { readFileSync } from 'node:fs';
import path from 'node:path';
import serveFiles from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** A text inside a script element must not be able to end it. */
const inScript = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/** Serves the built app; paths that are no files belong to its own navigation. */
export async function serveWebApp(
  server: FastifyInstance,
  root: string,
  settings: Record<string, string>,
): Promise<void> {
  const script = `<script>globalThis.__SETTINGS__ = ${inScript(settings)};</script>`;
  const page = readFileSync(path.join(root, 'index.html'), 'utf8').replace(
    /<head[^>]*>/,
    (head) => `${head}${script}`,
  );

  await server.register(serveFiles, {
    root: path.resolve(root),
    // One route for each file there is; everything else, "/" included, is a page of the app.
    wildcard: false,
    index: false,
    decorateReply: false,
  });

  server.setNotFoundHandler((request, reply) => {
    const { pathname } = new URL(request.url, 'http://app');
    const isPage = request.method === 'GET' && !/^\/(api|dev|files)\/|\.\w+$/.test(pathname);
    if (isPage) return reply.type('text/html').send(page);
    return reply.code(404).send({ code: 'not_found', message: 'There is nothing here.' });
  });
}
