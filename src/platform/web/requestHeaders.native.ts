import { userAgent } from '../device/device';

/** Android refuses to send these in a header, and the names of some phones hold them. */
const UNSENDABLE = /[^ -~]/g;

/** The headers that tell the server the device and the site it belongs to. */
export const deviceHeaders = async (origin: string): Promise<Record<string, string>> => ({
  'User-Agent': (await userAgent()).replace(UNSENDABLE, ''),
  referer: origin,
  origin,
});
