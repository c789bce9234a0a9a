import { jwtDecode } from 'jwt-decode';

const UNKNOWN = '****';

/** The phone number that a sign-in's token names. */
export function phoneOf(token: string) {
  try {
    const { phone } = jwtDecode<{ phone?: unknown }>(token);
    return typeof phone === 'string' && phone ? phone : UNKNOWN;
  } catch {
    return UNKNOWN;
  }
}
