import { create } from 'react-test-renderer';
import { until } from '../backend/server/until';

/** Runs a hook in a screen of its own, with no browser; `current` is what it returned last. */
export async function mountHook<Result>(use: () => Result) {
  let isDrawn = false;
  const screen = { current: undefined as Result, unmount: () => {} };
  function Screen() {
    screen.current = use();
    isDrawn = true;
    return null;
  }
  // `create` warns each time that it is deprecated.
  const error = jest.spyOn(console, 'error').mockImplementation();
  const root = create(<Screen />);
  error.mockRestore();
  screen.unmount = () => root.unmount();
  await until(() => isDrawn);
  return screen;
}
