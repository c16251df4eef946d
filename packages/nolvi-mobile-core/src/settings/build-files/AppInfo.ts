import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";

const { boolean, nonEmptyString, object, string } = validators;

export const appInfoSchema = object({
  version: nonEmptyString,
  buildNumber: nonEmptyString,
  /** Which chain the build is for. */
  tenant: nonEmptyString,
  appName: nonEmptyString,
  /** The access code of the developer menu, if one is required. */
  secretMenuCode: string(),
  isSecretMenuAccessRestricted: boolean(),
});

/** The build file "app-info.json". */
export type AppInfo = CheckedBy<typeof appInfoSchema>;

export const defaultAppInfo: AppInfo = {
  version: "0.0.1",
  buildNumber: "0",
  tenant: "dev",
  appName: "dev",
  secretMenuCode: "",
  isSecretMenuAccessRestricted: false,
};
