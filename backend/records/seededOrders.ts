// Ids of the seeded customer's orders that other records and the journeys refer to.

/** Eight pages for $124.00, on which the seeded writer works; a quarter is released. */
export const RUNNING = 40_344;
/** Open to all writers, with bids in every state; the newest is the seeded writer's. */
export const WITH_BIDS = 40_340;
/** Open to all writers, of whom nobody has bid yet. */
export const WITHOUT_BIDS = 40_357;
/** Open to invited writers; the seeded one has not answered yet. */
export const PRIVATE = 40_355;
/** Completed by the seeded writer; the customer has not said yet how it was. */
export const UNREVIEWED = 40_331;
/** Canceled, and can be placed again. */
export const CANCELED = 40_311;
