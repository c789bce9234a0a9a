/** The filter values that a list starts with. */
export type ViewProps = Record<string, string | number | boolean>;

/** What a user saves of one list. */
export interface ViewTemplateFields {
  /** Names the list. */
  view_key: string;
  user_id: number;
  title: string;
  props: ViewProps;
}

export interface ViewTemplate extends ViewTemplateFields {
  id: number;
}
