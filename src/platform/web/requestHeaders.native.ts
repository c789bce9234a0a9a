import { userAgent } from '../device/device';

/** Android sends no request with others in a header, and some phones have them in their name. */
const UNSENDABLE = /[^ -~]/g;

/** The headers that tell the server the device and the site it belongs to. */
export const deviceHeaders = async (origin: string): Promise<Record<string, string>> => ({
  'User-Agent': (await userAgent()).replace(UNSENDABLE, ''),
  referer: origin,
  origin,
});
