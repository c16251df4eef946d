import { IonApp, setupIonicReact } from "@ionic/react";
import "@ionic/react/css/core.css";
import "@ionic/react/css/normalize.css";
import "@ionic/react/css/structure.css";
import { createRoot } from "react-dom/client";
import { exposeDebugHandle } from "ulk-domain/start";
import { ChainPage } from "./ChainPage.tsx";

exposeDebugHandle();
setupIonicReact({ mode: "ios" });

createRoot(document.getElementById("root")!).render(
  <IonApp>
    <ChainPage />
  </IonApp>,
);
