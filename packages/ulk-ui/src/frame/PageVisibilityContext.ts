import { createContext } from "react";

/**
 * Whether the surrounding page is the visible one. Pages stay mounted below others, and only the
 * visible one may run countdowns, open modals or check its order.
 */
export const PageVisibilityContext = createContext(true);
