import { createContext } from "react";

/** A page gives another number each time it is entered: what failed to draw is then tried again. */
export const RetryContext = createContext(0);
