/** A phone has a cell of its own. */
export const ListCell = undefined;
