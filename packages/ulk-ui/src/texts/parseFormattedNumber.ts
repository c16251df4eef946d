/** Reads an amount as people write it: "$1,234.50", or "(12.50)" for what is owed. */
export const parseFormattedNumber = (value: string | number, decimalSeparator: string) => {
  if (typeof value === "number") return value;
  const kept = Array.from(value).filter(
    (sign) => /[\d()-]/.test(sign) || sign === decimalSeparator,
  );
  const text = kept.join("").replace(decimalSeparator, ".");
  const isInParentheses = /^\(.*\)$/.test(text);
  const amount = Math.abs(Number(text.replace(/[()-]/g, ""))) || 0;
  const signs = text.split("-").length - 1;
  return (signs % 2 === 1) !== isInParentheses ? -amount : amount;
};
