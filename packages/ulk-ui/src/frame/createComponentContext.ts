import { createContext } from "react";

/** For values shared with subcomponents. Outside of the component they get an empty record. */
export const createComponentContext = <Value extends object>() => createContext({} as Value);
