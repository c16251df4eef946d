import { createContext } from "react";

/** For what a component shares with its parts. Outside of it the parts read an empty record. */
export const createComponentContext = <Value extends object>() => createContext({} as Value);
