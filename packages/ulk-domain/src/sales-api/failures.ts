import { UlkapiError } from "./contract/errors/apiErrorFamily.ts";
import { getHttpStatus, isWebPage, readApiErrorCode } from "./contract/errors/readApiError.ts";

interface ErrorFamily {
  from(failure: unknown): Promise<unknown>;
}

/** For `catch`: throws the family's error if the server refused with one of its codes. */
export const failAs =
  (family: ErrorFamily) =>
  async (failure: unknown): Promise<never> => {
    throw await family.from(failure);
  };

/** A proxy's own page doesn't count: it is sent while the server restarts. */
export const isNotFound = async (failure: unknown) => {
  const response = failure instanceof UlkapiError ? failure.response : failure;
  return getHttpStatus(response) === 404 && !(await isWebPage(response));
};

/** For `catch`: returns undefined for "not found". */
export const ignoreNotFound = async (failure: unknown): Promise<undefined> => {
  if (!(await isNotFound(failure))) throw failure;
};

/**
 * Whether the server doesn't accept the session. A network's sign-in page doesn't count, nor does a
 * refusal with a code, such as that of a wrong password.
 */
export const isSessionRefusal = async (failure: unknown) =>
  getHttpStatus(failure) === 401 &&
  !(await isWebPage(failure)) &&
  (await readApiErrorCode(failure)) === undefined;
