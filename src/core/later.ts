/** Resolves after so many milliseconds. */
export const later = (delay: number) => new Promise<void>((resolve) => setTimeout(resolve, delay));

/** Resolves with the result of the work, or with nothing after `patience` milliseconds. */
export function withTimeout<Result>(patience: number, work: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, patience);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
