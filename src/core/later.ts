/** Resolves after so many milliseconds. */
export const later = (delay: number) => new Promise<void>((resolve) => setTimeout(resolve, delay));
