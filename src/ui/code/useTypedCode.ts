import { useState } from 'react';

/** A one-time code while it is typed. `field` is for its `CodeField`. */
export function useTypedCode() {
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);
  const [codesSent, setCodesSent] = useState(0);

  const change = (text: string) => {
    setCode(text);
    setWrong(false);
  };

  return {
    code,
    change,
    setWrong,

    /** Another code was sent. Digits that were typed after it was asked for stay. */
    startAgain() {
      setCode((typed) => (typed === code ? '' : typed));
      setWrong(false);
      setCodesSent((count) => count + 1);
    },

    field: { value: code, change, isWrong, codesSent },
  };
}
