export interface SelectOption {
  value: number | string;
  title: string;
}

/** A field of a form whose value is chosen on a screen of its own. */
export interface SelectField {
  key: string;
  /** The screen's title. */
  title: string;
  options: readonly SelectOption[];
  /** Several options may be chosen. */
  multi?: boolean;
  editable?: boolean;
}
