import { useState } from 'react';

/** While the promise that a press has returned is under way, its button is at work. */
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
