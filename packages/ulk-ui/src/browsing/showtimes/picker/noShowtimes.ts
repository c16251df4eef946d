/** One list for all, so that what depends on it isn't drawn again. */
export const noShowtimes: readonly [] = [];
