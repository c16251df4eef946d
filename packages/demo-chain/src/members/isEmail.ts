import { refuse } from "../chain/operations.ts";

const invalidEmail = 30009;

/** The domain needs a dot: the chain can't send e-mails to any other. */
export const isEmail = (value: string) => /^[^\s@]+@[^\s@.]+(?:\.[^\s@.]+)+$/.test(value);

export const checkEmail = (value: string) => {
  if (!isEmail(value)) throw refuse(invalidEmail);
};
