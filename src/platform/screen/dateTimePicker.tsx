import type { DateTimeChoice, InlinePickerProps } from './dateTimeChoice';
import { openDialog } from './dialog';

const twoDigits = (value: number) => String(value).padStart(2, '0');
const dayOf = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');
const timeOf = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

function fieldOf({ mode, value, minimum, maximum, minuteStep }: DateTimeChoice) {
  const field = document.createElement('input');
  field.type = mode;
  field.setAttribute('aria-label', mode === 'date' ? 'Date' : 'Time');
  if (mode === 'date') {
    field.min = dayOf(minimum);
    field.max = dayOf(maximum);
    field.value = dayOf(value);
  } else {
    field.step = String(minuteStep * 60);
    field.value = timeOf(value);
  }
  return field;
}

/**
 * A dialog with the browser's own date or time field. The browser decides between 12 and 24 hours.
 */
export function openDateTimePicker(
  choice: DateTimeChoice,
  picked: (date: Date) => void,
  dismissed: () => void,
) {
  const field = fieldOf(choice);
  const { mode, value } = choice;
  const take = () => {
    const isDay = mode === 'date';
    const day = isDay ? field.value : dayOf(value);
    const date = new Date(`${day}T${isDay ? timeOf(value) : field.value}`);
    if (Number.isNaN(+date)) dismissed();
    else picked(date);
  };
  const buttons = [
    { text: 'Cancel', style: 'cancel', onPress: dismissed } as const,
    { text: 'OK', onPress: take },
  ];
  return openDialog(mode === 'date' ? 'Select date' : 'Select time', '', buttons, field);
}

/** Only iOS has one. */
export const InlineDateTimePicker = (_props: InlinePickerProps) => null;
