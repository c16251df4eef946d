/** The day that a list of showtimes shows first, unless a date is given. */
export const BusinessDateChoice = { Today: "Today", NextAvailable: "NextAvailable" } as const;
export type BusinessDateChoice = keyof typeof BusinessDateChoice;
