import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { ValueSubject } from '@/core/live/subject';

/**
 * Returns what a sheet's host should draw. The host gets new content one draw late, and a text
 * field would lose letters by then, so the content updates itself here. It also keeps the
 * navigation context of the screen that the sheet belongs to.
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
