import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { navigate } from '@/core/navigation';
import { PickField } from '@/ui/input/PickField';
import type { ContractEnd, ReasonOption, ReasonReceiver } from './reasonList';
import { useReasons } from './useReasons';

export interface ReasonFieldTexts {
  /** The label above the field. */
  title?: string;
  /** Shown while no reason is chosen. */
  placeholder: string;
  /** The title of the list of reasons. */
  listTitle: string;
}

interface ReasonFieldProps extends ReasonFieldTexts {
  /** Asks the server for the reasons. */
  read: () => Promise<ReasonOption[]>;
  value: ReasonOption['value'];
  /** What the list's screen does with the choice: hand it back here, or end the contract. */
  answer:
    { type: ReasonReceiver['type']; choose: (value: ReasonOption['value']) => void } | ContractEnd;
}

/** A field for a reason that is chosen from the server's list. */
export function ReasonField({
  title,
  placeholder,
  listTitle,
  read,
  value,
  answer,
}: ReasonFieldProps) {
  const { options, isBusy, openWith } = useReasons(read);

  const open = (known: ReasonOption[]) => {
    const list = {
      select: { multi: false as const, options: known, title: listTitle, value },
      value,
    };
    if (answer.type === 'contract') return navigate('ReasonSelect', { ...list, ...answer });
    const { type, choose } = answer;
    const onSelectChange: ReasonReceiver['onSelectChange'] = (_select, chosen) => choose(chosen);
    navigate('ReasonSelect', { ...list, type, onSelectChange });
  };

  return (
    <PickField
      caption={title ? 'above' : 'hidden'}
      label={title ?? listTitle}
      placeholder={placeholder}
      icon={ChevronRight}
      value={value ? options?.find((option) => option.value === value)?.title : undefined}
      isLoading={isBusy}
      open={() => {
        if (!isBusy) void openWith(open);
      }}
    />
  );
}
