import { configurationSettings } from "../configuration/configurationSettings.ts";
import { logger } from "../logger/logger.ts";
import { now } from "../records/now.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { stores } from "../stores/stores.ts";

/** Makes the cinema layer available in the browser's console, as `wexel`. */
export const exposeDebugHandle = () => {
  const page = globalThis as { wexel?: object };
  page.wexel = Object.assign(page.wexel ?? {}, {
    logger,
    ulkapiClient,
    stores,
    configurationSettings,
    now,
  });
};
