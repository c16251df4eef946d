/** The value with as many decimals as the step has: 3 by steps of 0.5 is "3.0". */
export const toFixedByStep = (value: number, step: number) =>
  value.toFixed(String(step).split(".")[1]?.length ?? 0);

/** A letter with the lower-case letters after it, or a run of digits: "ItemID2" has four. */
const splitWords = (text: string) => text.match(/[A-Za-z][a-z]*|[0-9]+/g) ?? [];

const capitalise = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

export const toCamelCase = (text: string) =>
  splitWords(text)
    .map((word, index) => (index === 0 ? word.toLowerCase() : capitalise(word)))
    .join("");

export const toPascalCase = (text: string) => splitWords(text).map(capitalise).join("");

/** Changes only capitals; spaces stay. */
export const toKebabCase = (text: string) =>
  text.replaceAll(/([a-z])([A-Z])/g, "$1-$2").toLowerCase();

export const isBlank = (text: string) => text.trim() === "";
