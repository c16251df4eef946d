/*
 * Merges the build files with the entry's other properties into the one value of the app's
 * context.
 */
import type { ReactNode } from "react";
import { AppConfigContext } from "../context/AppConfigContext.ts";
import type { AppConfig } from "../context/AppConfigContext.ts";
import type { FirstStart } from "./beginStart.ts";

interface AppConfigContextProviderProps
  extends Omit<AppConfig, keyof FirstStart["buildFiles"]>, Pick<FirstStart, "buildFiles"> {
  children?: ReactNode;
}

/** Provides what the app's entry passes in, and the build files. */
export const AppConfigContextProvider = (props: AppConfigContextProviderProps) => {
  const { children, buildFiles, ...fromEntry } = props;
  // The entry's values come last, so they would win over a build file of the same name.
  return <AppConfigContext value={{ ...buildFiles, ...fromEntry }}>{children}</AppConfigContext>;
};
