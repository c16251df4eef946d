/** Which day a list of showtimes opens with, when it isn't a certain one. */
export const BusinessDateChoice = { Today: "Today", NextAvailable: "NextAvailable" } as const;
export type BusinessDateChoice = keyof typeof BusinessDateChoice;
