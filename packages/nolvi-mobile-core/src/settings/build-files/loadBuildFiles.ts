import type { SchemaCheck } from "ulk-domain/validation";
import { cmsApiClient } from "../../content/createCmsClient.ts";
import { CmsSalesChannel } from "../../defaults/vocabulary.ts";
import { mobileCoreLogger } from "../../logs/loggers.ts";
import { appInfoSchema, defaultAppInfo } from "./AppInfo.ts";
import type { AppInfo } from "./AppInfo.ts";
import { defaultTenantMobileConfig } from "./defaultTenantMobileConfig.ts";
import { getStoredMobileConfigOverride } from "./mobileConfigOverride.ts";
import type { TenantMobileConfig } from "./TenantMobileConfig.ts";
import { tenantMobileConfigSchema } from "./tenantMobileConfigSchema.ts";

interface BuildFile<Content> {
  /** As messages name it. */
  name: string;
  path: string;
  load: () => Promise<Content>;
  schema: SchemaCheck<Content>;
  standIn: Content;
}

/**
 * A file that can't be had, or is wrong, gives way to a built-in one, which also has what a good one
 * leaves out: the app starts all the same.
 */
const loadBuildFile = async <Content>(file: BuildFile<Content>) => {
  try {
    const content = await file.load();
    if (file.schema(content, mobileCoreLogger.error, file.path))
      return { ...file.standIn, ...content };
  } catch (error) {
    mobileCoreLogger.error(`Could not get ${file.name} from the app.`, error);
  }
  mobileCoreLogger.warn(`Falling back to dev ${file.name.replaceAll("-", " ")}.`);
  return file.standIn;
};

export interface BuildFileLoaders {
  getAppInfo: () => Promise<AppInfo>;
  getTenantMobileConfig: () => Promise<TenantMobileConfig>;
}

/** Reads what the build says, and points the content client at the chain, or where developers want it. */
export const loadBuildFiles = async ({ getAppInfo, getTenantMobileConfig }: BuildFileLoaders) => {
  const [appInfo, tenantMobileConfig] = await Promise.all([
    loadBuildFile({
      name: "app-info",
      path: "appInfo",
      load: getAppInfo,
      schema: appInfoSchema,
      standIn: defaultAppInfo,
    }),
    loadBuildFile({
      name: "tenant-mobile-config",
      path: "tenantMobileConfig",
      load: getTenantMobileConfig,
      schema: tenantMobileConfigSchema,
      standIn: defaultTenantMobileConfig,
    }),
  ]);
  try {
    cmsApiClient.update({
      apiUrl: getStoredMobileConfigOverride(tenantMobileConfig.domain).cmsApiTenantUrl,
      salesChannel: CmsSalesChannel.Mobile,
      maxAttempts: 5,
      requestTimeoutInMilliseconds: 10_000,
    });
  } catch (error) {
    // The start then ends in a message, and developers can choose another server there.
    mobileCoreLogger.error("The CMS has no address that can be used.", error);
  }
  return { appInfo, tenantMobileConfig };
};
