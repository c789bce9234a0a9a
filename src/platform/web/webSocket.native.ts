type SocketWithHeaders = new (
  address: string,
  protocols: undefined,
  options: { headers: Record<string, string> },
) => WebSocket;

/** Opens a websocket with the session's token; the session cookie goes along by itself. */
export const openWebSocket = (address: string, token?: string | null) =>
  new (WebSocket as unknown as SocketWithHeaders)(address, undefined, {
    headers: token ? { Authorization: `Bearer ${token}` } : {},
  });
