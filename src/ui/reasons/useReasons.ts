import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useWork } from '@/ui/useWork';
import type { ReasonOption } from './reasonList';

/** The server's reasons. A press on the field before they have arrived waits for them. */
export function useReasons(read: () => Promise<ReasonOption[]>) {
  const navigation = useNavigation();
  const { isBusy, run } = useWork();
  const [options, setOptions] = useState<ReasonOption[]>();

  // A failure is not shown here: the list is read again when the user wants to choose.
  const prepare = useEffectEvent(() => void read().then(setOptions, () => undefined));
  useEffect(() => prepare(), []);

  const openWith = async (open: (known: ReasonOption[]) => void) => {
    if (options) return open(options);
    await run(async () => {
      const reply = await read();
      setOptions(reply);
      if (navigation.isFocused()) open(reply);
    });
  };

  return { options, isBusy, openWith };
}
