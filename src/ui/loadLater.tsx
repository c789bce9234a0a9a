import { type ComponentType, useEffect, useState } from 'react';

const Nothing = () => null;

export type LateComponent<Props extends object = object> = ComponentType<Props> & {
  /** Loads the code before it is drawn, so that no stand-in is needed. */
  load: () => Promise<void>;
};

/**
 * A component whose code is loaded when it is first drawn. It shows as soon as its code is there,
 * where React's `lazy` keeps the stand-in for a third of a second at least. Code that does not come
 * is a failure of drawing, for a `FailureGuard` above, and is asked for again when drawn anew.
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
