/** A number with dots in place of all but the last four digits. */
export const mask = (digits: string) => digits.slice(-4).padStart(digits.length, ".");
