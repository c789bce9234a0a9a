/** Matches what runs on this machine and nothing else. */
export const LOOPBACK = /^https?:\/\/((?:[\w-]+\.)*localhost|127\.0\.0\.1|\[::1\])(:\d+)?(?=$|\/)/;
