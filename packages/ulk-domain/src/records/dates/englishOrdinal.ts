const endings: Record<number, string> = { 1: "st", 2: "nd", 3: "rd" };

/** 1st, 2nd, 3rd, 4th, 11th, 21st. */
export const englishOrdinal = (value: number) => {
  const lastTwo = Math.abs(value) % 100;
  const isTeen = lastTwo > 10 && lastTwo < 20;
  return `${value}${(!isTeen && endings[lastTwo % 10]) || "th"}`;
};
