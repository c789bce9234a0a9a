/** Nothing: a browser sets these headers itself and refuses to take them from a page. */
export const deviceHeaders = async (_origin: string): Promise<Record<string, string>> => ({});
