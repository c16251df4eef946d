/** In milliseconds: how long the guest waits before they can retry. Data that arrives later still counts. */
export const loadingTimeLimit = 15_000;
