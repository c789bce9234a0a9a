import { type ComponentType, useEffect, useState } from 'react';

const Nothing = () => null;

export type LateComponent<Props extends object = object> = ComponentType<Props> & {
  /** Loads the code before it is drawn, so that no stand-in is needed. */
  load: () => Promise<void>;
};

/**
 * A component whose code is loaded when it is first drawn. It is shown as soon as its code has
 * loaded, while React's `lazy` shows the stand-in for at least 300 ms. If the code cannot be
 * loaded, a `FailureGuard` above shows that, and its `retry` loads the code again.
 */
export function loadLater<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  StandIn: ComponentType = Nothing,
): LateComponent<Props> {
  let loaded: ComponentType<Props> | undefined;
  const loadOnce = async () => {
    loaded ??= (await load()).default;
  };

  function Late(props: Props) {
    const [{ Screen }, setScreen] = useState(() => ({ Screen: loaded }));

    useEffect(() => {
      const show = () => setScreen((current) => (current.Screen ? current : { Screen: loaded }));
      const fail = (error: unknown) =>
        setScreen(() => {
          throw error;
        });
      loadOnce().then(show, fail);
    }, []);

    return Screen ? <Screen {...props} /> : <StandIn />;
  }
  return Object.assign(Late, { load: loadOnce });
}
