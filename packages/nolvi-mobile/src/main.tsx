// First: what follows already needs what old web views lack.
import "./start-up/olderWebViews.ts";
import "@ionic/react/css/core.css";
import "@ionic/react/css/normalize.css";
import "@ionic/react/css/structure.css";
import { LoggerName, ulkLogBufferProvider } from "nolvi-mobile-core/logs";
import { createRoot } from "react-dom/client";
import { logger } from "ulk-domain/logger";
import { exposeDebugHandle } from "ulk-domain/start";
import { deferForFirstPage } from "ulk-ui/frame";
import { App } from "./App.tsx";
import { installLifecycle } from "./navigation/lifecycle.ts";
import { releasePagesAfterOverlays } from "./shell/releasePages.ts";
import { setUpToolkit } from "./shell/setUpToolkit.ts";
import { beginStart } from "./start-up/beginStart.ts";
import { getAppInfo, getTenantMobileConfig } from "./start-up/buildFiles.ts";
import { watchForNewRelease } from "./start-up/reloadForNewRelease.ts";

setUpToolkit();
releasePagesAfterOverlays();
watchForNewRelease();
deferForFirstPage();
logger.registerProvider(LoggerName.Ulk, ulkLogBufferProvider, {});
exposeDebugHandle();

const root = document.getElementById("root")!;
installLifecycle(root);
const draw = () => createRoot(root).render(<App />);
void beginStart({ getAppInfo, getTenantMobileConfig, loadAppData: async () => {} }).then(draw);
