/** A short message of the server to one user. */
export interface InAppNotification {
  id: number;
  read: boolean;
  date: string;
  /** Names the text to show. */
  template: string;
  /** What the text says, by the names of its gaps; money is cents. */
  params: Record<string, unknown> | null;
  sender: { nickname: string; role_name: string } | null;
}
