import { getHttpStatus, isWebPage, readApiErrorCode } from "./contract/errors/readApiError.ts";
import { SeatAvailabilityError, SeatAvailabilityErrorCode } from "./contract/errors/seats.ts";

interface ErrorFamily {
  from(failure: unknown): Promise<unknown>;
}

/** For `catch`: throws the family's error if the server refused with one of its codes. */
export const failAs =
  (family: ErrorFamily) =>
  async (failure: unknown): Promise<never> => {
    throw await family.from(failure);
  };

/** The seats of an order also have no showtime if the order isn't there. */
const hasNoSeats = (failure: unknown) =>
  failure instanceof SeatAvailabilityError &&
  failure.errorCode === SeatAvailabilityErrorCode.ShowtimeUnavailable;

/** A proxy's own page doesn't count: it is sent while the server restarts. */
export const isNotFound = async (failure: unknown) =>
  hasNoSeats(failure) || (getHttpStatus(failure) === 404 && !(await isWebPage(failure)));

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
