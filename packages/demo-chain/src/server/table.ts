import { showtimeOperations } from "../browsing/showtimeOperations.ts";
import { controls } from "../controls/controls.ts";

/** Everything that the chain's servers answer. */
export const table = {
  ...controls,
  ...showtimeOperations,
};

/** The name of an operation, as the request log and the controls write it. */
export type Operation = keyof typeof table;
