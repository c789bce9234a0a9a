export interface DateTimeChoice {
  mode: 'date' | 'time';
  /** The day stays while its time is picked, and the time while the day is. */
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
