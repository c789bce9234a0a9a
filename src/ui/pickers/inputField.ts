/** A field of a form whose long text is written on a screen of its own. */
export interface InputField {
  /** "instructions" may hold formatted text. */
  key: string;
  /** The screen's title. */
  title: string;
  placeholder?: string;
  value?: string;
  /** Least and greatest length; a positive least length also refuses a blank text. */
  min?: number;
  max?: number;
  multiline?: boolean;
  editable?: boolean;
}
