/**
 * Chooses at random, and the same for the same seed. Each purpose has numbers of its own: a test that
 * needs more of them for one thing does the rest as before.
 */
export const createRandom = (seed: number, purpose = "") => {
  const codes = Array.from(purpose, (letter) => letter.codePointAt(0)!);
  let state = codes.reduce((sum, code) => (sum * 31 + code) % 2147483647, seed);
  const random = () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
  const choose = <Value>(values: readonly Value[]) => values[Math.floor(random() * values.length)]!;
  return { random, choose };
};
