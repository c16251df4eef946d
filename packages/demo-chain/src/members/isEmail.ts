import { refuse } from "../chain/operations.ts";

const invalidEmail = 30009;

/** A mailbox at a domain with at least one dot: no other can get the chain's post. */
export const isEmail = (value: string) => /^[^\s@]+@[^\s@.]+(?:\.[^\s@.]+)+$/.test(value);

export const checkEmail = (value: string) => {
  if (!isEmail(value)) throw refuse(invalidEmail);
};
