let last = 0;

/**
 * Says what came first: each stamp is greater than the last, also if the phone's clock is set back. In milliseconds
 * since 1970 by that clock, as `now` jumps when the server's time arrives.
 */
export const takeStamp = () => {
  last = Math.max(last + 1, Date.now());
  return last;
};
