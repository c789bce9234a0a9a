import { type ComponentType, useEffect, useState } from 'react';

const Nothing = () => null;

/**
 * A component whose code is loaded when it is first drawn. It shows as soon as its code is there,
 * where React's `lazy` keeps the stand-in for a third of a second at least. Code that does not come
 * is a failure of drawing, for a `FailureGuard` above, and is asked for again when drawn anew.
 */
export function loadLater<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  StandIn: ComponentType = Nothing,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function Late(props) {
    const [{ Screen }, setScreen] = useState(() => ({ Screen: loaded }));

    useEffect(() => {
      if (loaded) return;
      const show = (module: { default: ComponentType<Props> }) => {
        loaded = module.default;
        setScreen({ Screen: loaded });
      };
      const fail = (error: unknown) =>
        setScreen(() => {
          throw error;
        });
      load().then(show, fail);
    }, []);

    return Screen ? <Screen {...props} /> : <StandIn />;
  };
}
