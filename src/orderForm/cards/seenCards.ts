/** Remembers which cards were shown. `last` is the index of the last card when the form opens. */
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
