import multipart from '@fastify/multipart';
import type { FastifyInstance } from 'fastify';
import { notFound, refuse } from '../refusal';
import type { World } from '../world';

const MAX_BYTES = 200 * 1024 * 1024;

/** Stored files with their direct uploads; they stand beside the API, as with any cloud storage. */
export async function fileRoutes(server: FastifyInstance, world: World): Promise<void> {
  await server.register(multipart, { limits: { fileSize: MAX_BYTES, files: 1 } });

  server.get('/files/*', async (request, reply) => {
    const { '*': path } = request.params as { '*': string };
    const file = world.files.read(path) ?? notFound('This file');
    return reply.type(file.type).send(file.body);
  });

  server.post('/files/', async (request, reply) => {
    const part = await request.file();
    const key = part?.fields.key;
    const upload =
      key && 'value' in key ? world.files.take(String(key.value)) : undefined;
    if (!part || !upload) refuse('invalid_ticket', 'This upload was not announced or has expired.');
    const body = await part.toBuffer();
    if (body.length > upload.maxBytes) refuse('file_too_large', 'This file is too large.');
    const file = { type: upload.type, body };
    world.files.write(upload.path, file);
    upload.onStored(file);
    return reply.code(204).send();
  });
}
