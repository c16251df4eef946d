import { createContext } from "react";

/** The path parameters of a page that is drawn before it has an address. */
export const RouteParamsContext = createContext<Readonly<Record<string, string>> | undefined>(
  undefined,
);
