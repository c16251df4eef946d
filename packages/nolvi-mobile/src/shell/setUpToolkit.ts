import { setupIonicReact } from "@ionic/react";
import "./setUpToolkit.css";

/** Pages move in alike on all phones. The back button is there in the browser too, for tests. */
export const setUpToolkit = ({ animated = true } = {}) =>
  setupIonicReact({ mode: "ios", animated, hardwareBackButton: true });
