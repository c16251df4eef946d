import { setupIonicReact } from "@ionic/react";
import "./setUpToolkit.css";

/** All phones have one page transition. The back button also works in the browser, for tests. */
export const setUpToolkit = ({ animated = true } = {}) =>
  setupIonicReact({ mode: "ios", animated, hardwareBackButton: true });
