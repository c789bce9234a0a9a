/**
 * Opens a websocket with the session's token. A browser sets no headers on a websocket, so the
 * token travels as an offered protocol; the session cookie goes along by itself.
 */
export const openWebSocket = (address: string, token?: string | null) =>
  new WebSocket(address, token ? ['bearer', token] : undefined);
