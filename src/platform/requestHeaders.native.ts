import { userAgent } from './device';

/** The headers that tell the server the device and the site it belongs to. */
export const deviceHeaders = async (origin: string): Promise<Record<string, string>> => ({
  'User-Agent': await userAgent(),
  referer: origin,
  origin,
});
