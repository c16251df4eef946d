/** The server masks each hidden digit with a dot; we show three: "...1234". */
export const formatMaskedNumber = (maskedNumber = "") => `...${maskedNumber.replace(/\./g, "")}`;
