/** Tells which cards are shown for the first time. `last` is the last one at the start. */
export function makeSeenCards(last: number) {
  let reached = last;
  return {
    isNew: (index: number) => index > reached,
    show: (index: number) => {
      reached = Math.max(reached, index);
    },
  };
}

export type SeenCards = ReturnType<typeof makeSeenCards>;
