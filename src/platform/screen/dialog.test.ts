/** @jest-environment jsdom */
import { acceptPress } from '../touch/pressGuard';
import { openDialog } from './dialog';

jest.useFakeTimers();

/** A click that the browser takes for the second one of a double click. */
function tap(pageX: number) {
  const event = new MouseEvent('click', { bubbles: true, detail: 2 });
  const timeStamp = { value: performance.now() };
  return Object.defineProperties(event, {
    timeStamp,
    pageX: { value: pageX },
    pageY: { value: 420 },
  });
}

test.each([
  ['the second tap of a double tap', 150, 195, false],
  ['a later press on the same place', 600, 195, true],
  ['a quick press on another place', 150, 260, true],
])('%s answers a question that has just come: %s ms, at %s: %s', (_, after, place, isTaken) => {
  HTMLDialogElement.prototype.showModal = HTMLDialogElement.prototype.close = () => undefined;
  const answer = jest.fn();
  jest.advanceTimersByTime(10_000);
  acceptPress('Undo cancel', { timeStamp: performance.now(), nativeEvent: tap(195) });
  openDialog('Return the order?', '', [{ text: 'Undo cancel', onPress: answer }]);
  jest.advanceTimersByTime(after);
  document.querySelector('dialog:last-of-type button')?.dispatchEvent(tap(place));
  expect(answer).toHaveBeenCalledTimes(isTaken ? 1 : 0);
});
