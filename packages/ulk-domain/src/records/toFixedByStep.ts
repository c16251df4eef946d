/** The value with as many decimals as the step has: 3 by steps of 0.5 is "3.0". */
export const toFixedByStep = (value: number, step: number) =>
  value.toFixed(String(step).split(".")[1]?.length ?? 0);
