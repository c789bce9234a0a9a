import { useState } from 'react';

/** `working` is true until the promise that the press has returned settles. */
export function useWorkingPress(pressed?: () => unknown) {
  const [working, setWorking] = useState(false);

  const press = () => {
    const result = pressed?.();
    if (!(result instanceof Promise)) return;
    setWorking(true);
    void result.finally(() => setWorking(false));
  };

  return { working, press };
}
