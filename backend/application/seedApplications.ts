import type { DocumentSection } from '@/core/records/application';
import type { ApplicationRow } from '../records/application';
import { APPLICANT_ID, WRITER_ID } from '../records/people';
import type { StoredUpload } from '../records/upload';
import { daysAgo } from '../server/daysAgo';
import { ACCEPTED_FILE, DECLINED_FILE, placeOf } from './application';

const UPDATED_FILE = 0;
const PICTURE = { path: 'portraits/3002.png', type: 'image/png', size: 21_340 };
const DIPLOMA = { path: 'documents/diploma.pdf', type: 'application/pdf', size: 8_626 };
const SAMPLE = {
  path: 'documents/sample.docx',
  type: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  size: 1_116,
};

/** One application is under way, one has led to a writer; other applicants have not begun. */
export const seedApplications = (): ApplicationRow[] => [
  {
    id: 4127,
    userId: APPLICANT_ID,
    rating: { current: 42, delta: 8 },
    manager: 'Olivia Hart',
    decision: null,
    accepted: ['id_verification'],
    chatId: null,
  },
  {
    id: 2260,
    userId: WRITER_ID,
    rating: { current: 96, delta: 0 },
    manager: 'Olivia Hart',
    decision: 'approved',
    accepted: [
      'contacts',
      'profile',
      'id_verification',
      'education',
      'experience',
      'samples',
      'payment',
      'deposit',
      'interview',
    ],
    chatId: null,
  },
];

type HandedIn = [
  DocumentSection,
  name: string,
  content: typeof PICTURE,
  state: number,
  days: number,
];

const HANDED_IN: HandedIn[] = [
  ['samples', 'Silence in the ward.docx', SAMPLE, UPDATED_FILE, 0.3],
  ['samples', 'Two readings of Emma.docx', SAMPLE, ACCEPTED_FILE, 1.2],
  ['samples', 'Notes on a lecture.docx', SAMPLE, DECLINED_FILE, 1.2],
  ['education', 'Diploma.pdf', DIPLOMA, UPDATED_FILE, 2],
  ['education', 'Selfie with diploma.png', PICTURE, UPDATED_FILE, 2],
  ['id_verification', 'ID front.png', PICTURE, ACCEPTED_FILE, 5],
  ['id_verification', 'ID back.png', PICTURE, ACCEPTED_FILE, 5],
  ['id_verification', 'Selfie with ID.png', PICTURE, ACCEPTED_FILE, 5],
];

export const seedDocuments = (): StoredUpload[] =>
  HANDED_IN.map(([section, file_name, { path, type, size }, state, days], index) => ({
    userId: APPLICANT_ID,
    place: placeOf(section),
    path,
    file: {
      id: 60_210 - index,
      file_name,
      file_size: size,
      file_content_type: type,
      state,
      file_upload_date: daysAgo(days),
      file_download_date: state === UPDATED_FILE ? null : daysAgo(days - 0.2),
      actions: { can_delete: state !== ACCEPTED_FILE, can_download: true },
    },
  }));
