/** The server masks a card number with dots, of which three are enough: "...1234". */
export const formatMaskedNumber = (maskedNumber: string) => `...${maskedNumber.replace(/\./g, "")}`;
