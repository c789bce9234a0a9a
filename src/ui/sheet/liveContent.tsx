import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { ValueSubject } from '@/core/live/subject';

/**
 * What a sheet's host should draw. The host takes over new content one draw late, by which time a
 * field would have lost a letter, so the content is handed over here instead. It also finds the
 * screen that the sheet belongs to.
 */
export function useLiveContent(children: ReactNode) {
  const screen = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const [{ content, drawn }] = useState(() => {
    const subject = new ValueSubject<ReactNode>(null);
    return { content: subject, drawn: <LiveContent content={subject} /> };
  });

  useLayoutEffect(() => {
    content.next(
      <NavigationContext.Provider value={screen}>
        <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
      </NavigationContext.Provider>,
    );
  }, [content, screen, route, children]);

  return drawn;
}

function LiveContent({ content }: { content: ValueSubject<ReactNode> }) {
  return useSyncExternalStore(
    (changed) => content.subscribe(changed),
    () => content.value,
  );
}
