import { setupIonicReact } from "@ionic/react";
import "./setUpToolkit.css";

/** The same page transition on all phones. The back button also works in the browser, for tests. */
export const setUpToolkit = ({ animated = true } = {}) =>
  setupIonicReact({ mode: "ios", animated, hardwareBackButton: true });
