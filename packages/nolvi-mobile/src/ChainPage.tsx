import { IonContent, IonPage } from "@ionic/react";
import { useEffect, useState } from "react";
import { loadChain } from "./loadChain.ts";
import type { Chain } from "./loadChain.ts";
import "./ChainPage.css";

type ChainState = Chain | "loading" | "failed";

/** Shows whose app this is, once every server needed for that has answered. */
export const ChainPage = () => {
  const [chain, setChain] = useState<ChainState>("loading");
  const load = () => loadChain().then(setChain, () => setChain("failed"));
  useEffect(() => void load(), []);
  const retry = () => {
    setChain("loading");
    void load();
  };

  return (
    <IonPage>
      <IonContent>
        <main className="chain-page">
          {chain === "loading" && <p role="status">Loading …</p>}
          {chain === "failed" && (
            <>
              <p role="alert">The cinema can't be reached right now.</p>
              <button onClick={retry}>Retry</button>
            </>
          )}
          {typeof chain === "object" && (
            <>
              <img src={chain.logo} alt="" />
              <h1 style={{ color: chain.colour }}>{chain.name}</h1>
              <p>App version {chain.version}</p>
            </>
          )}
        </main>
      </IonContent>
    </IonPage>
  );
};
