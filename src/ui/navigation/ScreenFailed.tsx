import { NotLoaded } from '../NotLoaded';

/** Stands in the place of a screen whose code did not come or that broke while it was drawn. */
export function ScreenFailed({ retry }: { retry: () => void }) {
  return (
    <NotLoaded
      title="Something went wrong"
      text="This page could not be opened. Please try again."
      retry={retry}
    />
  );
}
