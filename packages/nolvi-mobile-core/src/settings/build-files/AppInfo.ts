import { validators } from "ulk-domain/validation";

const { boolean, nonEmptyString, object, string } = validators;

/** What the build says of itself, in a file beside the app. */
export interface AppInfo {
  version: string;
  buildNumber: string;
  /** Which chain the build is for. */
  tenant: string;
  appName: string;
  /** Opens the developer menu, where it is asked for. */
  secretMenuCode: string;
  isSecretMenuAccessRestricted: boolean;
}

export const appInfoSchema = object({
  version: nonEmptyString,
  buildNumber: nonEmptyString,
  tenant: nonEmptyString,
  appName: nonEmptyString,
  secretMenuCode: string(),
  isSecretMenuAccessRestricted: boolean(),
});

export const defaultAppInfo: AppInfo = {
  version: "0.0.1",
  buildNumber: "0",
  tenant: "dev",
  appName: "dev",
  secretMenuCode: "",
  isSecretMenuAccessRestricted: false,
};
