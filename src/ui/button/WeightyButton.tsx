import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Button, type ButtonProps } from './Button';

/** How long a person needs to read a few words. */
const READING_MS = 700;

/**
 * A button that moves money, sends, ends or declines something. It takes no press before a person
 * can have read it: after it has appeared, has got another text, or its screen has come back.
 */
export function WeightyButton(props: ButtonProps) {
  return <Button {...props} unread={!useHasBeenRead(props.txt)} />;
}

function useHasBeenRead(text?: string) {
  const screen = useContext(NavigationContext);
  const [read, setRead] = useState<{ text?: string }>();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const shown = () => {
      clearTimeout(timer);
      setRead(undefined);
      timer = setTimeout(() => setRead({ text }), READING_MS);
    };
    shown();
    const stop = screen?.addListener('focus', shown);
    return () => {
      clearTimeout(timer);
      stop?.();
    };
  }, [screen, text]);

  return read !== undefined && read.text === text;
}
