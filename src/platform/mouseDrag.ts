import type { ScrollView } from 'react-native';

/** A shorter way is a click with a trembling hand. */
const DRAG_START = 5;
/** The part of a page that turns it. */
const TURN = 0.15;

/** Lets a mouse drag a sideways paged scroll view, as a finger does. Returns the way to stop. */
export function dragByMouse(view: ScrollView) {
  const node = view as unknown as HTMLElement;
  let start: { x: number; left: number } | undefined;
  let target = 0;

  const press = ({ pointerType, button, clientX }: PointerEvent) => {
    if (pointerType === 'mouse' && button === 0) start = { x: clientX, left: node.scrollLeft };
  };
  const drag = ({ clientX, pointerId }: PointerEvent) => {
    if (!start) return;
    const isDragged = node.hasPointerCapture(pointerId);
    if (!isDragged && Math.abs(clientX - start.x) < DRAG_START) return;
    node.setPointerCapture(pointerId);
    node.style.scrollSnapType = 'none';
    node.scrollLeft = start.left + start.x - clientX;
  };
  const release = () => {
    if (!start) return;
    const page = start.left / node.clientWidth;
    const moved = node.scrollLeft / node.clientWidth - page;
    const turned = Math.abs(moved) < TURN ? 0 : Math.sign(moved);
    target = (Math.round(page) + turned) * node.clientWidth;
    start = undefined;
    node.scroll({ left: target, behavior: 'smooth' });
    snap();
  };
  // Any earlier the page would jump.
  const snap = () => {
    if (!start && Math.abs(node.scrollLeft - target) < 1) node.style.scrollSnapType = '';
  };

  const stop = new AbortController();
  const { signal } = stop;
  node.addEventListener('pointerdown', press, { signal });
  node.addEventListener('pointermove', drag, { signal });
  node.addEventListener('pointerup', release, { signal });
  node.addEventListener('pointercancel', release, { signal });
  node.addEventListener('scrollend', snap, { signal });
  return () => stop.abort();
}
