export interface DateTimeChoice {
  mode: 'date' | 'time';
  /** Picking a time keeps the day of this value, and picking a day keeps its time. */
  value: Date;
  minimum: Date;
  maximum: Date;
  /** Minutes between two times. */
  minuteStep: 5;
  clock24: boolean;
}

export interface InlinePickerProps {
  choice: DateTimeChoice;
  dark: boolean;
  change: (date: Date) => void;
}
