import dayjs from 'dayjs';
import Calendar from 'lucide-react-native/icons/calendar';
import { useState } from 'react';
import { showProblem } from '@/core/failures/errorHandler';
import { translate } from '@/core/texts';
import { PickField } from '@/ui/input/PickField';
import { DatePickerSheet } from '@/ui/pickers/date/DatePickerSheet';

const OLDEST_YEARS = 60;
const YOUNGEST_YEARS = 10;

interface BirthDateProps {
  /** "YYYY-MM-DD", or "" for none. */
  value: string;
  canEdit: boolean;
  changeValue: (value: string) => void;
}

export function BirthDate({ value, canEdit, changeValue }: BirthDateProps) {
  const [openedAt, setOpenedAt] = useState<dayjs.Dayjs | null>(null);
  const youngest = openedAt?.subtract(YOUNGEST_YEARS, 'year').toDate();

  const take = (date: Date) => {
    if (date < new Date()) changeValue(dayjs(date).format('YYYY-MM-DD'));
    else showProblem(translate('CONTACTS.BIRTH_DATE_INVALID'));
  };

  return (
    <>
      <PickField
        label={translate('CONTACTS.SET_BIRTH_DATE')}
        value={value && dayjs(value).format('MMM DD, YYYY')}
        icon={Calendar}
        disabled={!canEdit}
        open={() => setOpenedAt(dayjs())}
      />
      {openedAt && youngest && (
        <DatePickerSheet
          mode="date"
          title={translate('ORDER_DETAILS.SELECT_YOUR_DATE')}
          minDate={openedAt.subtract(OLDEST_YEARS, 'year').toDate()}
          maxDate={youngest}
          dateValue={value ? dayjs(value).toDate() : youngest}
          changeValue={take}
          closeModal={() => setOpenedAt(null)}
        />
      )}
    </>
  );
}
