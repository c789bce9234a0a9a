import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Button, type ButtonProps } from './Button';

/** How long a person needs to read a few words. */
const READING_MS = 700;

interface ReadFirstButtonProps extends ButtonProps {
  /** What else has to be read before a press, such as a sum. A change starts the pause again. */
  about?: string | number;
}

/**
 * A button that moves money, sends, ends or declines something, or closes a page that is shown only
 * once. It takes no press for a moment after it has appeared, its text or `about` has changed, or
 * its screen has come back, so that nobody presses it unread.
 */
export function ReadFirstButton({ about = '', ...button }: ReadFirstButtonProps) {
  return <Button {...button} unread={!useHasBeenRead(`${button.txt} ${about}`)} />;
}

function useHasBeenRead(text: string) {
  const screen = useContext(NavigationContext);
  const [read, setRead] = useState<string>();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const shown = () => {
      clearTimeout(timer);
      setRead(undefined);
      timer = setTimeout(() => setRead(text), READING_MS);
    };
    shown();
    const stop = screen?.addListener('focus', shown);
    return () => {
      clearTimeout(timer);
      stop?.();
    };
  }, [screen, text]);

  return read === text;
}
