import type { SectionKey, WriterApplication } from '@/core/records/application';

/** What the server stores of an application; the rest follows from what the applicant has done. */
export interface ApplicationRow {
  id: number;
  userId: number;
  rating: WriterApplication['rating'];
  manager: string;
  decision: 'approved' | 'declined' | null;
  /** Sections that a manager has looked through and accepted. */
  accepted: SectionKey[];
  chatId: number | null;
}
