/** An in-app notification; its text follows from the template. */
export interface NotificationRow {
  id: number;
  userId: number;
  read: boolean;
  date: string;
  template: string;
  params: Record<string, string | number>;
  sender: { nickname: string; role_name: string };
}
