import multipart, { type MultipartFile } from '@fastify/multipart';
import type { FastifyInstance } from 'fastify';
import { notFound, refuse } from './refusal';
import type { World } from './world';

const MAX_BYTES = 200 * 1024 * 1024;

/** Stored files with their direct uploads; they stand beside the API, as with any cloud storage. */
export async function fileRoutes(server: FastifyInstance, world: World): Promise<void> {
  await server.register(multipart, { limits: { fileSize: MAX_BYTES, files: 1 } });

  server.get('/files/*', async (request, reply) => {
    const { '*': path } = request.params as { '*': string };
    const { expires = Infinity } = request.query as { expires?: string };
    if (Number(expires) <= Date.now()) refuse('link_expired', 'This link has expired.');
    const file = world.files.read(path) ?? notFound('This file');
    return reply.type(file.type).send(file.body);
  });

  server.post('/files/', async (request, reply) => {
    // Fields count only when they stand before the file.
    const part = await request.file();
    const body = await part?.toBuffer().catch(() => undefined);
    if (!part || !body) refuse('broken_upload', 'The file did not arrive whole.');
    const upload = world.files.take(field(part, 'key'));
    if (!upload) refuse('invalid_ticket', 'This upload was not announced or has expired.');
    if (part.fieldname !== 'file' || field(part, 'Content-Type') !== upload.type) {
      refuse('invalid_form', 'This is not the form that the ticket asks for.');
    }
    if (body.length > upload.maxBytes) refuse('file_too_large', 'This file is too large.');
    const file = { type: upload.type, body };
    world.files.write(upload.path, file);
    upload.onStored(file);
    return reply.code(204).send();
  });
}

function field(part: MultipartFile, name: string): string {
  const value = part.fields[name];
  return value && 'value' in value ? String(value.value) : '';
}
