import { useEffect, useEffectEvent, useState } from 'react';
import { Dimensions, Keyboard } from 'react-native';
import { isIOS } from '@/core/isIOS';

const QUESTION = 250;
const REASONS = 500;
/** The free space above the sheet while the keyboard is open. */
const ABOVE = 34;
const AFTER_KEYBOARD_MS = 500;

const KEYBOARD = isIOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Makes room for the reasons, and for the keyboard below the comment. */
export function useFeedbackHeight(hasReasons: boolean, modalHeight: (height: number) => void) {
  const [highest] = useState(() => Dimensions.get('window').height - ABOVE);
  const height = hasReasons ? REASONS : QUESTION;
  const move = useEffectEvent(modalHeight);
  useEffect(() => move(height), [height]);

  const follow = useEffectEvent((isShown: boolean) => {
    if (isShown) modalHeight(highest);
    else if (hasReasons) modalHeight(REASONS);
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const [shown, hidden] = KEYBOARD.map((event, index) =>
      Keyboard.addListener(event, () => {
        clearTimeout(timer);
        timer = setTimeout(() => follow(index === 0), AFTER_KEYBOARD_MS);
      }),
    );
    return () => {
      clearTimeout(timer);
      shown?.remove();
      hidden?.remove();
    };
  }, []);
}
