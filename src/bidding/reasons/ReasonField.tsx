import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { navigate } from '@/core/navigation';
import { SvgComponent, svgList } from '@/ui/icons';
import { MultiSelectButton } from '@/ui/pickers/MultiSelectButton';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import type { ContractEnd, ReasonOption, ReasonReceiver } from '../routes';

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
  const navigation = useNavigation();
  const { colors } = useThemeStyles();
  const { isBusy, run } = useWork();
  const [options, setOptions] = useState<ReasonOption[]>();

  // A failure is told when somebody wants to choose: then the list is asked for again.
  const prepare = useEffectEvent(() => void read().then(setOptions, () => undefined));
  useEffect(() => prepare(), []);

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

  const press = async () => {
    if (options) return open(options);
    await run(async () => {
      const reply = await read();
      setOptions(reply);
      if (navigation.isFocused()) open(reply);
    });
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
        if (!isBusy) void press();
      }}
    />
  );
}
