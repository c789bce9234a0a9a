/** @jest-environment jsdom */
import { openDialog } from './dialog';
import { takesPress } from './pressGuard';

/** A finger at one place, so many milliseconds after the first tap. */
function tap(after: number) {
  const event = new MouseEvent('click', { bubbles: true, detail: 1 });
  Object.defineProperties(event, {
    timeStamp: { value: 1_000 + after },
    pageX: { value: 195 },
    pageY: { value: 420 },
  });
  return event;
}

test('the second tap of a double tap answers no question that has just come', () => {
  HTMLDialogElement.prototype.showModal = HTMLDialogElement.prototype.close = () => undefined;
  const answer = jest.fn();
  takesPress('Undo cancel', { timeStamp: 1_000, nativeEvent: tap(0) });
  openDialog('Return the order?', '', [{ text: 'Undo cancel', onPress: answer }]);
  const button = document.querySelector('dialog button');
  button?.dispatchEvent(tap(150));
  expect(answer).not.toHaveBeenCalled();
  button?.dispatchEvent(tap(900));
  expect(answer).toHaveBeenCalledTimes(1);
});
