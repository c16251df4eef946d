import type { QuantityValue } from "../../sales-api/contract/shared.ts";

/** The lowest of the limits that are given; without any there is none, which is infinite. */
export const getLowestLimit = (...limits: (number | null | undefined)[]) =>
  Math.min(...limits.map((limit) => limit ?? Infinity));

export const toLimit = (quantity: QuantityValue | null | undefined) =>
  quantity?.isUnlimited ? Infinity : (quantity?.value ?? Infinity);
