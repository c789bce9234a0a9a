import { FileUpload, type UploadState } from '@/core/files/FileUpload';
import type { ListedFile } from '@/core/files/listedFile';
import { uploadTargets } from '@/core/files/uploadTarget';
import type { OrderFile } from '@/core/records/file';
import { FileCard } from '@/files/card/FileCard';
import { Sample } from '../Sample';

const stored: OrderFile = {
  id: 1,
  file_name: 'Outline.docx',
  file_size: 48_213,
  file_content_type: 'application/msword',
  document_type: 'Draft',
  file_upload_date: '2026-03-03T21:05:00Z',
  actions: { can_delete: true },
};

function upload(state: UploadState) {
  const file = { path: '', mime: '', front_id: 'aB3dE6g', filename: 'Chapter 2.docx' };
  const item = new FileUpload(file, uploadTargets.writerFiles(1));
  item.changes.next(state);
  return item;
}

const samples: Record<string, ListedFile> = {
  'Not downloaded yet': stored,
  'With a long name, fetched by the other side': {
    ...stored,
    id: 2,
    document_type: 'Graphics & tables',
    file_name: 'The effect of sleep on memory, second version with tables.xlsx',
    file_download_date: '2026-03-04T09:00:00Z',
  },
  'Of a type that has no tone': { ...stored, id: 3, document_type: 'Plagiarism report' },
  Deleted: { ...stored, id: 4, is_deleted: true },
  'On its way': upload({ status: 'progress', progress: 62 }),
  'Came to nothing': upload({
    status: 'error',
    progress: 0,
    response: { error: { message: 'This file is too large. Max. size is 150 MB.' } },
  }),
  'Attached by a visitor': { path: '', mime: '', front_id: 'a', filename: 'Rubric.pdf' },
};

export const files = Object.values(samples);

const REVIEWS = ['updated', 'accepted', 'declined'];
const nothing = () => undefined;

export function FileCards() {
  return Object.entries(samples).map(([title, file]) => (
    <Sample key={title} title={title}>
      <FileCard autoDownload={false} file={file} localDeleteFunction={nothing} />
    </Sample>
  ));
}

export function DocumentCards() {
  return REVIEWS.map((title, state) => (
    <Sample key={title} title={`A document that is ${title}`}>
      <FileCard
        autoDownload={false}
        type="pk"
        file={{ ...stored, id: 10 + state, document_type: undefined, state }}
      />
    </Sample>
  ));
}
