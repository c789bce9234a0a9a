import type { OrderFile } from './file';

type ApplicationState = 'incomplete' | 'updated' | 'interview' | 'approved' | 'declined';

/** The sections that are proven with uploaded files. */
export type DocumentSection = 'id_verification' | 'education' | 'experience' | 'samples';

export type SectionKey =
  'contacts' | 'profile' | DocumentSection | 'payment' | 'deposit' | 'interview';

/** A section that waits for others is "inactive". */
export type SectionStatus = 'incomplete' | 'updated' | 'approved' | 'inactive';

/** An applicant's way to become a writer. */
export interface WriterApplication {
  id: number;
  state: ApplicationState;
  /** `delta` is the change since the applicant's last visit. */
  rating: { current: number; delta: number };
  manager?: { nickname: string } | null;
  sections: Partial<Record<SectionKey, SectionStatus>>;
  /** The chat of the interview. */
  chat_info?: { id: number } | null;
}

export interface ApplicationSection {
  state: ApplicationState;
  assets: OrderFile[];
}
