import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { UploadTicket } from '@/core/records/account';
import type { OrderFile } from '@/core/records/file';
import type { UploadStream } from '@/core/records/frames';
import type { StoredUpload } from '../records/upload';
import { me } from '../server/access';
import { text } from '../server/fields';
import { notFound, refuse, validate } from '../server/refusal';
import type { World } from '../server/world';

export const FILE_LINKS_LAST_MS = 10 * 60_000;

const UPDATED = 0;

const announcement = z.object({
  front_id: z.string().regex(/^[A-Za-z0-9]{7}$/, 'This is no id of an upload.'),
  file_name: text,
  content_type: text,
});

interface Announced {
  place: string;
  stream: UploadStream;
  /** Further fields of the file. */
  details?: Partial<OrderFile>;
  onStored?: (file: OrderFile) => void;
}

/**
 * Prepares the storage for a file. When the file is stored, its sender gets a frame on the stream.
 */
export function announceUpload(
  world: World,
  request: FastifyRequest,
  { place, stream, details, onStored }: Announced,
): UploadTicket {
  const userId = me(request).user.id;
  const { front_id, file_name, content_type } = validate(announcement, request.body);
  const { extensions, max_size } = world.state.directory.file_settings;
  const extension = file_name.split('.').pop()?.toLowerCase() ?? '';
  if (!Object.hasOwn(extensions, extension)) {
    refuse('invalid_format', 'Files of this format are not accepted.');
  }
  // Whoever has the address may read the file, so it cannot be guessed.
  const path = `uploads/${randomUUID()}.${extension}`;
  return world.files.ticket(world.origin, {
    path,
    type: content_type,
    maxBytes: max_size,
    onStored({ body }) {
      const file: OrderFile = {
        id: world.state.newId(),
        front_id,
        file_name,
        file_size: body.length,
        file_content_type: content_type,
        state: UPDATED,
        file_upload_date: new Date().toISOString(),
        file_download_date: null,
        actions: { can_delete: true, can_download: true },
        ...details,
      };
      world.state.uploads.unshift({ userId, place, path, file });
      world.stream.send(userId, { stream, payload: { event: 'file_upload_success', file } });
      onStored?.(file);
    },
  });
}

/** The stored file of one of the sender's uploads. */
export function checkUpload(world: World, request: FastifyRequest): OrderFile {
  const { front_id } = request.params as { front_id?: string };
  const userId = me(request).user.id;
  const upload = world.state.uploads.find(
    (one) => one.userId === userId && one.file.front_id === front_id,
  );
  return upload?.file ?? notFound('This file');
}

/** Newest first. */
export const uploadsAt = (world: World, userId: number, place: string): OrderFile[] =>
  world.state.uploads
    .filter((upload) => upload.userId === userId && upload.place === place)
    .map(({ file }) => file);

/** The user's own upload that the path names. Its place has to begin with `place`. */
export function ownUpload(world: World, request: FastifyRequest, place: string): StoredUpload {
  const { id } = request.params as { id: string };
  const { user } = me(request);
  const upload = world.state.uploads.find(
    (one) =>
      String(one.file.id) === id && one.userId === user.id && one.place.startsWith(`${place}/`),
  );
  return upload ?? notFound('This file');
}

/** Where a file can be fetched for a while. */
export const linkTo = ({ origin, state }: World, { path }: StoredUpload) => ({
  link: `${origin}/files/${path}?expires=${Date.now() + state.fileLinksLastMs}`,
});

export function removeUpload({ state }: World, removed: StoredUpload): void {
  state.uploads = state.uploads.filter((upload) => upload !== removed);
}
