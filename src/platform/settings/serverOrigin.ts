import { settings } from './settings';

/** The local server, which also stands in for outside services. */
export const serverOrigin = /^https?:\/\/[^/]+/.exec(settings.API_URL ?? '')?.[0] ?? '';
