/** What the browser lets this page store, in bytes; null for what it does not tell. */
export async function diskSpace(): Promise<{ total: number | null; free: number | null }> {
  const { quota, usage = 0 } = await navigator.storage.estimate();
  return { total: quota ?? null, free: quota === undefined ? null : quota - usage };
}
