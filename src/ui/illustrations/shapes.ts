/** A five-pointed star 28 wide around the origin. */
export const STAR =
  'M-1.2-13.3Q0-15.6 1.2-13.3L4.2-7.3Q4.6-6.4 5.6-6.2L12.3-5.2Q14.8-4.8 13-3L8.2 1.7Q7.5 2.4 7.7 3.4L8.8 10.1Q9.2 12.6 6.9 11.4L.9 8.4Q0 7.9-.9 8.4L-6.9 11.4Q-9.2 12.6-8.8 10.1L-7.7 3.4Q-7.5 2.4-8.2 1.7L-13-3Q-14.8-4.8-12.3-5.2L-5.6-6.2Q-4.6-6.4-4.2-7.3z';

/** A bell 13 wide around the origin. */
export const BELL =
  'M0-6.4c-2.6 0-4.5 2-4.5 4.6v1.6c0 .9-.3 1.7-.9 2.4l-.5.6c-.5.7-.1 1.5.7 1.5H5.2c.8 0 1.2-.8.7-1.5l-.5-.6c-.6-.7-.9-1.5-.9-2.4v-1.6c0-2.6-1.9-4.6-4.5-4.6zM-2.3 5.4a2.4 2.4 0 0 0 4.6 0z';

// The dip in the front's top edge, from left to right.
const NOTCH =
  'H70.7c2.6 0 4.2 1.3 5 3.7l1.7 5.8c1.1 3.6 3.2 5.2 6.8 5.2h31.6c3.6 0 5.7-1.6 6.8-5.2l1.7-5.8c.8-2.4 2.4-3.7 5-3.7';
/** An open tray 113 wide and 60 high, and its back wall. */
export const TRAY_FRONT = `M50.5 87${NOTCH}h20.2a7 7 0 0 1 7 7v46a7 7 0 0 1-7 7h-99a7 7 0 0 1-7-7V94a7 7 0 0 1 7-7z`;
export const TRAY_WALL = `M51.7 87${NOTCH}h19L127.2 52.4c-2-3-4.6-4.6-8.2-4.6H81c-3.6 0-6.2 1.6-8.2 4.6z`;
