import type { ScrollView, View } from 'react-native';

/** Pixels. A shorter move of the mouse is a click. */
const DRAG_START = 5;
/** Pixels that a row must be dragged before it moves. */
const ROW_DRAG = 10;
/** The part of its width that a page must be dragged to turn. */
const TURN = 0.15;

/** Lets a mouse drag a scroll view with pages side by side. Returns a function that stops it. */
export function dragByMouse(view: ScrollView) {
  const node = view as unknown as HTMLElement;
  let start: { x: number; left: number } | undefined;
  let isSettling = false;

  const hasPage = (side: number, left: number) =>
    side < 0 ? left > 1 : left + node.clientWidth < node.scrollWidth - 1;

  const press = ({ pointerType, button, clientX }: PointerEvent) => {
    if (pointerType === 'mouse' && button === 0) start = { x: clientX, left: node.scrollLeft };
  };
  const drag = ({ buttons, clientX, pointerId }: PointerEvent) => {
    // The button was let go outside the window.
    if (!buttons) start = undefined;
    if (!start) return;
    const way = start.x - clientX;
    if (!node.hasPointerCapture(pointerId)) {
      const isShort = Math.abs(way) < DRAG_START;
      // Without a page on that side, the drag is left to the content of this one.
      if (isShort || !hasPage(Math.sign(way), start.left)) return;
    }
    node.setPointerCapture(pointerId);
    node.style.scrollSnapType = 'none';
    node.scrollLeft = start.left + way;
  };
  const release = () => {
    if (!start) return;
    const page = start.left / node.clientWidth;
    const moved = node.scrollLeft / node.clientWidth - page;
    const turned = Math.abs(moved) < TURN ? 0 : Math.sign(moved);
    const left = (Math.round(page) + turned) * node.clientWidth;
    start = undefined;
    // In the next frame, when the drag itself has been reported as ended.
    requestAnimationFrame(() => {
      isSettling = true;
      if (node.scrollLeft === left) settle();
      else node.scroll({ left, behavior: 'smooth' });
    });
  };
  /** Turns snapping on again. Earlier, the page would jump to its position instead of scrolling. */
  const settle = () => {
    if (isSettling && !start) node.style.scrollSnapType = '';
    isSettling = false;
  };

  const stop = new AbortController();
  const { signal } = stop;
  node.addEventListener('pointerdown', press, { signal });
  node.addEventListener('pointermove', drag, { signal });
  node.addEventListener('pointerup', release, { signal });
  node.addEventListener('pointercancel', release, { signal });
  node.addEventListener('scrollend', settle, { signal });
  return () => stop.abort();
}

/**
 * Ignores the click at the end of a drag, so that a row that was dragged is not pressed too.
 * Returns a function that stops it.
 */
export function dropDraggedClicks(view: View) {
  const node = view as unknown as HTMLElement;
  let start = 0;
  const press = ({ clientX }: PointerEvent) => {
    start = clientX;
  };
  const click = (event: MouseEvent) => {
    const isByKeyboard = event.detail === 0;
    if (!isByKeyboard && Math.abs(event.clientX - start) > ROW_DRAG) event.stopPropagation();
  };

  const stop = new AbortController();
  const options = { signal: stop.signal, capture: true };
  node.addEventListener('pointerdown', press, options);
  node.addEventListener('click', click, options);
  return () => stop.abort();
}
