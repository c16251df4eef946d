import { httpStatusOf } from "./contract/errors/readApiError.ts";

interface ErrorFamily {
  from(failure: unknown): Promise<unknown>;
}

/** For `catch`: fails with the family's error when the server refused with one of its codes. */
export const failAs =
  (family: ErrorFamily) =>
  async (failure: unknown): Promise<never> => {
    throw await family.from(failure);
  };

/** For `catch`: takes "not found" for the answer that there is none. */
export const giveNothingOn404 = (failure: unknown): undefined => {
  if (httpStatusOf(failure) !== 404) throw failure;
};
