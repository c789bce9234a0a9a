import { ActivityIndicator } from 'react-native';
import { navigate } from '@/core/navigation';
import { SvgComponent, svgList } from '@/ui/icons';
import { MultiSelectButton } from '@/ui/pickers/MultiSelectButton';
import { useThemeStyles } from '@/ui/theme';
import type { ContractEnd, ReasonOption, ReasonReceiver } from './reasonList';
import { useReasons } from './useReasons';

export interface ReasonFieldTexts {
  title: string;
  /** Stands in the field while no reason is chosen. */
  placeholder: string;
  /** Heads the list of reasons. */
  listTitle: string;
}

interface ReasonFieldProps extends ReasonFieldTexts {
  /** Asks the server for the reasons. */
  read: () => Promise<ReasonOption[]>;
  value: ReasonOption['value'];
  /** Either takes the choice, or tells of the contract that ends with it. */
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
  const { colors } = useThemeStyles();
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
    <MultiSelectButton
      title={title}
      selectPlaceholder={placeholder}
      value={options?.find((option) => option.value === value)?.title}
      ident={value}
      rightIcon={() =>
        isBusy ? (
          <ActivityIndicator size="small" color={colors.primary} accessibilityLabel="Loading" />
        ) : (
          <SvgComponent url={svgList.arrowRightChat} color={colors.ui2} />
        )
      }
      pressMulti={() => {
        if (!isBusy) void openWith(open);
      }}
    />
  );
}
