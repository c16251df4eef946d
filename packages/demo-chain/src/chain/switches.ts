import { perChain } from "./chain.ts";

/** What a test makes an operation do before its work, or instead of it. */
export interface Interference {
  /** The operation's name, such as "GET films/{filmId}". */
  operation: string;
  /** How many calls it changes. */
  times: number;
  /** Milliseconds to wait before the work. */
  delay?: number;
  /** Milliseconds to wait after it, with the response: what the operation changes is changed by then. */
  answerDelay?: number;
  /** Respond with this status; without it the operation does its work. */
  status?: number;
  /** The code of a refusal, sent with status 400 unless another is given. */
  errorCode?: number;
  /** More fields of the refusal. */
  body?: object;
  /** The operation does its work, but a proxy gives up waiting for it and responds with 504. */
  loses?: "response";
  /** Respond with this web page, like a hotel network's sign-in page, with status 200 by default. */
  webPage?: string;
}

const createSwitches = () => {
  const interferences: Interference[] = [];
  const held = new Map<string, { released: Promise<void>; release: () => void }>();
  let writing = Promise.resolve();
  let isLocked = true;

  return {
    /** How many times a payment or a completion is Pending before it is decided. */
    pendingAnswers: 0,

    /** Whether a payment on the web also takes money if its order is paid already. */
    allowsDoublePayments: false,

    /** Many servers hide this header from apps of another origin. */
    sendsDate: true,

    interfere: (interference: Interference) => void interferences.push(interference),

    /** The interference with this call, which counts as used from now on. */
    takeInterference: (operation: string) => {
      const index = interferences.findIndex((one) => one.operation === operation);
      const one = interferences[index];
      if (one && --one.times <= 0) interferences.splice(index, 1);
      return one;
    },

    /** Makes the operation stop between its last check and its first write. */
    hold: (operation: string) => {
      let release = () => {};
      const released = new Promise<void>((resolve) => (release = resolve));
      held.set(operation, { released, release });
    },
    release: (operation: string) => {
      held.get(operation)?.release();
      held.delete(operation);
    },
    untilReleased: async (operation: string) => held.get(operation)?.released,

    /** Without the lock two guests can get the same seat: a test of a race must fail then. */
    setLock: (on: boolean) => void (isLocked = on),

    /** Writes happen one after the other, so what was checked still holds when it is written. */
    oneAtATime: <T>(write: () => Promise<T>): Promise<T> => {
      if (!isLocked) return write();
      const result = writing.then(write);
      writing = result.then(
        () => undefined,
        () => undefined,
      );
      return result;
    },
  };
};

export const switchesOf = perChain(createSwitches);
