import { NotLoaded } from '../NotLoaded';

/** Shown when a screen could not be loaded or drawn. */
export function ScreenFailed({ retry }: { retry: () => void }) {
  return (
    <NotLoaded
      title="Something went wrong"
      text="This page could not be opened. Please try again."
      retry={retry}
    />
  );
}
