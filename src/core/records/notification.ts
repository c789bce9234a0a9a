/** A short message of the server to one user. */
export interface InAppNotification {
  id: number;
  read: boolean;
  date: string;
  /** Names the text to show. */
  template: string;
  /** The values for the placeholders of the text, by their names; money is cents. */
  params: Record<string, unknown> | null;
  sender: { nickname: string; role_name: string } | null;
}
