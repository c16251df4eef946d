import { perChain } from "./chain.ts";

/** What a test wants an operation to do instead of, or before, its work. */
export interface Interference {
  /** The operation's name, such as "GET films/{filmId}". */
  operation: string;
  /** How many calls it changes. */
  times: number;
  /** Milliseconds that pass before the answer. */
  delay?: number;
  /** Answer with this status; without it the operation does its work. */
  status?: number;
  /** The code of a refusal, sent with status 400 unless another is given. */
  errorCode?: number;
  /** More fields of the refusal. */
  body?: object;
  /** Answer with this web page, as the sign-in page of a hotel's network, and 200 unless a status is given. */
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

    /** Many servers hide this header from apps of another origin. */
    sendsDate: true,

    interfere: (interference: Interference) => void interferences.push(interference),

    /** The interference with this call, used up by asking. */
    takeInterference: (operation: string) => {
      const index = interferences.findIndex((one) => one.operation === operation);
      const one = interferences[index];
      if (one && --one.times <= 0) interferences.splice(index, 1);
      return one;
    },

    /** From now on the operation stops between its last check and its first write. */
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
