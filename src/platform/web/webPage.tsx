import { useEffect, useEffectEvent, useRef } from 'react';
import { catchBackButton } from '../touch/backPress';
import { originOf, type WebPageProps } from './webPageProps';

export type { WebPageProps } from './webPageProps';

/**
 * What the local server's pages send when they begin to load. On a phone, the web view reports it.
 */
interface PageStart {
  starts?: string;
}

/**
 * A page of an outside service. A browser hides the address of a frame's page, so the pages that
 * stand in for the services send it themselves, to the origin in the frame's name.
 */
export function WebPage({ title, source, ...events }: WebPageProps) {
  const { onStart, onLoaded, onMessage, onFailed } = events;
  const frame = useRef<HTMLIFrameElement>(null);
  const address = 'uri' in source ? source.uri : undefined;
  const home = address && originOf(address);

  const receive = useEffectEvent(({ origin, source: from, data }: MessageEvent<unknown>) => {
    if (!frame.current || from !== frame.current.contentWindow) return;
    const start = (data as PageStart | null)?.starts;
    if (typeof start === 'string') onStart?.(start);
    else if (typeof data === 'string' && (!home || origin === home)) onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  // Requests the address too: a frame with the browser's error page looks like any other.
  const failed = useEffectEvent(onFailed);
  useEffect(() => {
    if (!address) return undefined;
    let isOpen = true;
    fetch(address, { method: 'HEAD', mode: 'no-cors' }).catch(() => isOpen && failed());
    return () => void (isOpen = false);
  }, [address]);

  // Also called when the frame is removed, as it may not have finished loading by then.
  useEffect(() => catchBackButton, []);

  // HTML from a service gets an origin of its own. With the app's origin, it could use the session.
  const content =
    'uri' in source
      ? { src: source.uri }
      : { srcDoc: source.html, sandbox: 'allow-scripts allow-forms' };
  return (
    <iframe
      ref={frame}
      title={title}
      name={location.origin}
      {...content}
      onLoad={() => {
        catchBackButton();
        onLoaded?.();
      }}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
