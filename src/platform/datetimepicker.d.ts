/** What the app uses of the picker. */
declare module '@react-native-community/datetimepicker' {
  import type { ComponentType } from 'react';

  interface Options {
    mode: 'date' | 'time';
    value: Date;
    minimumDate?: Date;
    maximumDate?: Date;
    minuteInterval?: 5;
    onValueChange?: (event: unknown, date: Date) => void;
    onDismiss?: () => void;
  }

  export const DateTimePickerAndroid: {
    open: (options: Options & { is24Hour?: boolean; onError?: () => void }) => void;
    dismiss: (mode: Options['mode']) => Promise<boolean>;
  };

  const DateTimePicker: ComponentType<
    Options & { display: 'inline' | 'spinner'; locale: string; themeVariant: 'dark' | 'light' }
  >;
  export default DateTimePicker;
}
