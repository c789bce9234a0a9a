const isScroller = (element: Element) =>
  element.scrollHeight > element.clientHeight &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowY);

/** The wheel moves the list below a button that floats over it. For the button's `ref`. */
export function passWheel(view: unknown) {
  if (!(view instanceof HTMLElement)) return undefined;
  const pass = ({ clientX, clientY, deltaX, deltaY }: WheelEvent) => {
    const list = document.elementsFromPoint(clientX, clientY).find(isScroller);
    list?.scrollBy(deltaX, deltaY);
  };
  view.addEventListener('wheel', pass, { passive: true });
  return () => view.removeEventListener('wheel', pass);
}
