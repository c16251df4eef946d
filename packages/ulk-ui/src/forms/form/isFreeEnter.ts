import type { KeyboardEvent } from "react";

/** What Safari reports for a key that a composing keyboard takes, also for the one that ends it. */
const composingKey = 229;

/** Whether Enter is pressed, and neither another handler nor a keyboard that composes has taken it. */
export const isFreeEnter = ({ key, defaultPrevented, nativeEvent }: KeyboardEvent) =>
  key === "Enter" &&
  !defaultPrevented &&
  !nativeEvent.isComposing &&
  nativeEvent.keyCode !== composingKey;
