import { HttpError } from "../http/HttpError.ts";
import { retry } from "../http/poll.ts";
import { UlkapiError } from "./contract/errors/apiErrorFamily.ts";

/** Nobody knows whether the server has made a change. */
export class UnknownChangeError extends Error {
  override readonly name = "UnknownChangeError";
}

export interface Change<Result, Proof> {
  /** One attempt, which the HTTP client must not repeat: see `countsOnce`. */
  send: (captchaResponse?: string) => Promise<Result>;
  /**
   * Returns what shows that the change was made, or undefined if it wasn't. Left out if the server
   * can't be asked.
   */
  findProof?: () => Promise<Proof | undefined>;
  /** It is valid once, so the change can't be sent again. */
  captchaResponse?: string;
  /** Whether the server may have made the change despite this failure. */
  isResponseLost?: (failure: unknown) => boolean;
}

export const isResponseLost = (failure: unknown) =>
  !(failure instanceof UlkapiError || (failure instanceof HttpError && failure.isRefusal));

const maxAttempts = 3;

/** In milliseconds, for a short gap in the network. */
const retryTimeout = 3000;

/** In milliseconds, of two attempts: the guest waits for the outcome. */
const answerTimeout = 7500;

const find = <Proof>(findProof: (() => Promise<Proof | undefined>) | undefined) => {
  const fail = () => {
    throw new UnknownChangeError("The responses to a change and to looking for it were lost.");
  };
  return findProof ? retry(findProof, retryTimeout, answerTimeout).catch(fail) : fail();
};

/**
 * Makes a change that the server makes once. If its response gets lost, the app looks whether the
 * change was made before it sends it again: a second attempt would be refused, as the old password
 * is then wrong and a new member's address taken.
 */
export const confirmChange = async <Result, Proof>(
  change: Change<Result, Proof>,
): Promise<Result | Proof> => {
  const isLost = change.isResponseLost ?? isResponseLost;
  let attemptsLeft = change.captchaResponse ? 1 : maxAttempts;
  let isUncertain = false;
  for (;;)
    try {
      attemptsLeft--;
      return await change.send(change.captchaResponse);
    } catch (failure) {
      isUncertain ||= isLost(failure);
      if (!isUncertain) throw failure;
      const proof = await find(change.findProof);
      if (proof !== undefined) return proof;
      if (attemptsLeft === 0 || !isLost(failure)) throw failure;
    }
};
