/*
 * Reads the two JSON files that the build puts beside the app, taking the answer to an early
 * request where there is one and fetching otherwise. They differ in failure: the app info has a
 * fallback, the tenant's config has none.
 */
import { mobileAppLogger } from "nolvi-mobile-core/logs";
import type { AppInfo, TenantMobileConfig } from "nolvi-mobile-core/settings";
import { takeEarlyResponse } from "ulk-domain/http";

/** The page sends the requests for them before the app's code is loaded. */
const fetchBuildFile = async (path: string) =>
  (await takeEarlyResponse(path))?.response ?? fetch(path);

const developmentAppInfo: AppInfo = {
  version: "6.0.4",
  buildNumber: "0",
  tenant: "any",
  appName: "Dav Ivuzaz",
  secretMenuCode: "",
  isSecretMenuAccessRestricted: false,
};

export const getAppInfo = async (): Promise<AppInfo> => {
  const details = [];
  try {
    const answer = await fetchBuildFile("/app-info.json");
    if (answer.ok) return (await answer.json()) as AppInfo;
  } catch (error) {
    details.push(error);
  }
  // Reached by a bad status, with no details, and by a failed request or unreadable JSON, with the
  // error caught above.
  mobileAppLogger.error(
    "Could not fetch app-info.json from public directory. Falling back to dev app info",
    ...details,
  );
  return developmentAppInfo;
};

export const getTenantMobileConfig = async () => {
  const answer = await fetchBuildFile("/tenant-mobile-config.json");
  if (!answer.ok)
    throw new Error("Could not fetch tenant-mobile-config.json from public directory.");
  return (await answer.json()) as TenantMobileConfig;
};
