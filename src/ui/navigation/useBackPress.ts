import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/touch/backPress';

/** Handles the phone's and the browser's back button while `isOn` and the screen is in front. */
export function useBackPress(isOn: boolean, goBack: () => void) {
  const isFocused = useIsFocused();
  const act = useEffectEvent(goBack);
  useEffect(() => {
    if (isOn && isFocused) return onBackPress(() => act());
  }, [isOn, isFocused]);
}
