/** Tells the cards that come into view for the first time, given the last one that stands there. */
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
