/** Leaves what belongs to an amount: of "$1,234.50" the text "1234.50". The last sign is the decimal one. */
export const cleanAmount = (text: string) =>
  text
    .replaceAll(/[^\d.,-]|(?!^)-/g, "")
    // Of "12.5," only the last sign is too much: it was typed by mistake.
    .replace(/([.,].*)[.,]$/, "$1")
    .replaceAll(/[.,](?=.*[.,])/g, "");

/** Phones offer the decimal sign of their own language, whatever that of the app is. */
export const readAmount = (text: string) => Number(text.replace(",", "."));
