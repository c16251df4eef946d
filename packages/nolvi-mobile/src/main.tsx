import "./start-up/olderWebViews.ts";
import "@ionic/react/css/core.css";
import "@ionic/react/css/normalize.css";
import "@ionic/react/css/structure.css";
import { LoggerName, ulkLogBufferProvider } from "nolvi-mobile-core/logs";
import { createRoot } from "react-dom/client";
import { logger } from "ulk-domain/logger";
import { exposeDebugHandle } from "ulk-domain/start";
import { App } from "./App.tsx";
import { installLifecycle } from "./navigation/lifecycle.ts";
import { setUpToolkit } from "./start-up/setUpToolkit.ts";

setUpToolkit();
logger.registerProvider(LoggerName.Ulk, ulkLogBufferProvider, {});
exposeDebugHandle();

const root = document.getElementById("root")!;
installLifecycle(root);
createRoot(root).render(<App />);
