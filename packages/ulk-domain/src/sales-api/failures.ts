import { httpStatusOf, isWebPage } from "./contract/errors/readApiError.ts";

interface ErrorFamily {
  from(failure: unknown): Promise<unknown>;
}

/** For `catch`: fails with the family's error when the server refused with one of its codes. */
export const failAs =
  (family: ErrorFamily) =>
  async (failure: unknown): Promise<never> => {
    throw await family.from(failure);
  };

/**
 * For `catch`: takes "not found" for the answer that there is none. A proxy's own page doesn't
 * count: it comes while the server restarts.
 */
export const ignoreNotFound = async (failure: unknown): Promise<undefined> => {
  if (httpStatusOf(failure) !== 404 || (await isWebPage(failure))) throw failure;
};
