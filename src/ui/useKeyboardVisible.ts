import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the keyboard on the screen is shown. */
export function useKeyboardVisible() {
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    const events = [
      Keyboard.addListener('keyboardDidShow', () => setVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setVisible(false)),
    ];
    return () => events.forEach((event) => event.remove());
  }, []);
  return visible;
}
