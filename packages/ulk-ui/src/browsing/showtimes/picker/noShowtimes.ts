/** The same list each time, so that what depends on it isn't drawn again. */
export const noShowtimes: readonly [] = [];
