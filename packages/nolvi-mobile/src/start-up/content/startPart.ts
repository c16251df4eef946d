// The build makes a file of its own from this and all that it imports. It runs while the rest of the app's code
// is still on its way, so nothing here may draw.
import "../olderWebViews.ts";
import { LoggerName, ulkLogBufferProvider } from "nolvi-mobile-core/logs";
import { logger } from "ulk-domain/logger";
import { exposeDebugHandle } from "ulk-domain/start";
import { deferForFirstPage } from "ulk-ui/frame";
import { beginStart } from "./beginStart.ts";
import { getAppInfo, getTenantMobileConfig } from "./buildFiles.ts";

deferForFirstPage();
logger.registerProvider(LoggerName.Ulk, ulkLogBufferProvider, {});
exposeDebugHandle();

// The app's main file and a late one share it. In a file of its own it would be a request more at each start.
export { settleOrder } from "ulk-domain/order/lifecycle";

/** Resolves when the app can be drawn. */
export const firstStart = beginStart({
  getAppInfo,
  getTenantMobileConfig,
  loadAppData: async () => {},
});
