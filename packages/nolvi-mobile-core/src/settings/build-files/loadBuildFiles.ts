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
  /** The name in messages. */
  name: string;
  path: string;
  load: () => Promise<Content>;
  schema: SchemaCheck<Content>;
  standIn: Content;
}

/**
 * A missing or invalid file is replaced by a built-in one, which also fills in missing fields: the
 * app always starts.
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

/** Loads the build files, and sets the content server, or the developer's override. */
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
    // The start then fails with a message, and developers can choose another server.
    mobileCoreLogger.error("The CMS has no address that can be used.", error);
  }
  return { appInfo, tenantMobileConfig };
};
