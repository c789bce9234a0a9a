/** A notice that the app posts on the phone itself. */
export interface LocalNotice {
  title: string;
  text: string;
  /** Names the kind of notice beside the app's name. */
  subText: string;
  /** Notices of one group are shown and removed together. */
  group: string;
  /** Passed to the listener when the notice is tapped. */
  data: Record<string, unknown>;
  /** Address of a picture. */
  image?: string;
  /** Names of buttons on the notice. */
  actions?: string[];
}

export interface TappedNotice {
  data?: Record<string, unknown>;
  /** The button that was pressed, if any. */
  action?: string;
}
