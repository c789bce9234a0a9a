const kept = new Map<string, string>();
const dropped = new Map<string, number>();

/** The address of the picture kept under a name, or nothing. */
export function keptPicture(name: string) {
  return kept.get(name) ?? null;
}

/** Loads a picture into the browser's own cache. Resolves with the address that shows it. */
export async function keepPicture(name: string, url: string) {
  const renewal = dropped.get(name);
  const address = renewal ? `${url}?${renewal}` : url;
  await new Promise((resolve, reject) => {
    const picture = new Image();
    picture.onload = resolve;
    picture.onerror = () => reject(new Error(`No picture at ${url}`));
    picture.src = address;
  });
  kept.set(name, address);
  return address;
}

export function dropPicture(name: string) {
  kept.delete(name);
  dropped.set(name, Date.now());
}
