// First: what follows already needs what old web views lack.
import "./start-up/olderWebViews.ts";
import "@ionic/react/css/core.css";
import "@ionic/react/css/normalize.css";
import "@ionic/react/css/structure.css";
import { createRoot } from "react-dom/client";
import { followTextSize } from "nolvi-mobile-core/theme";
import { App } from "./App.tsx";
import { installLifecycle } from "./navigation/lifecycle.ts";
import { releasePagesAfterOverlays } from "./shell/releasePages.ts";
import { setUpToolkit } from "./shell/setUpToolkit.ts";
import { loadStyles } from "./start-up/first-frame/loadStyles.ts";
import { watchForNewRelease } from "./start-up/late-code/reloadForNewRelease.ts";
import { firstStart } from "./start-up/content/startPart.ts";

/**
 * Not awaited here, so that the set-up below doesn't have to wait for the styles.
 */
const styles = loadStyles();
setUpToolkit();
followTextSize();
releasePagesAfterOverlays();
watchForNewRelease();

/**
 * One element serves both the lifecycle and React, and the lifecycle is installed on it before
 * anything is drawn.
 */
const root = document.getElementById("root")!;
installLifecycle(root);
// The first drawing waits for both, but only the start value is passed on. If either rejects,
// nothing is drawn.
void Promise.all([firstStart, styles]).then(([start]) =>
  createRoot(root).render(<App firstStart={start} />),
);
