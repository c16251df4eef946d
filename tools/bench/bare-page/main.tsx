// One tab drawn with the app's toolkit and nothing else: what a start costs in any case.
import "@ionic/react/css/core.css";
import "@ionic/react/css/normalize.css";
import "@ionic/react/css/structure.css";
import {
  IonApp,
  IonContent,
  IonHeader,
  IonPage,
  IonRouterOutlet,
  IonTabBar,
  IonTabButton,
  IonTabs,
  setupIonicReact,
} from "@ionic/react";
import { IonReactRouter } from "@ionic/react-router";
import { createRoot } from "react-dom/client";
import { Route } from "react-router-dom";

// Must run before anything is rendered. A fixed mode draws the same styles on every device, where
// Ionic would otherwise choose them by platform.
setupIonicReact({ mode: "ios" });

/**
 * The outlet manages its pages through `IonPage`, so the page needs it as its outermost element.
 */
const Home = () => (
  <IonPage>
    <IonHeader>Home</IonHeader>
    <IonContent>
      <h3>Home</h3>
    </IonContent>
  </IonPage>
);

// The tab's `href` equals the route's path, so the start address shows the page with its tab
// selected.
createRoot(document.getElementById("root")!).render(
  <IonApp>
    <IonReactRouter>
      <IonTabs>
        <IonRouterOutlet>
          <Route path="/" element={<Home />} />
        </IonRouterOutlet>
        <IonTabBar slot="bottom">
          <IonTabButton tab="home" href="/">
            Home
          </IonTabButton>
        </IonTabBar>
      </IonTabs>
    </IonReactRouter>
  </IonApp>,
);
