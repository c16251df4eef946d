/*
 * Loads the chain's data when the page appears and draws one of three views from a single state: a
 * loading text, a failure with a retry, or the chain's logo, name and version with the programme.
 * Two of its colours reach the style sheets as CSS variables on the main element.
 */
import { IonContent, IonPage } from "@ionic/react";
import { useEffect, useState } from "react";
import type { CSSProperties } from "react";
import { loadChain } from "./loadChain.ts";
import type { Chain } from "./loadChain.ts";
import { LoadFailed } from "./LoadFailed.tsx";
import { Programme } from "./Programme.tsx";
import { startCinemaLayer } from "./startCinemaLayer.ts";
import "./ChainPage.css";

/**
 * A loaded chain is the only object among the three, so typeof tells it from the two words.
 */
type ChainState = Chain | "loading" | "failed";

const toVariables = ({ heading, line }: Chain["colours"]) =>
  ({
    "--wx-color-typography-heading": heading,
    "--wx-color-border-card": line,
  }) as CSSProperties;

const openChain = async () => {
  const chain = await loadChain();
  // Called before the page gets the chain, and so before Programme is first drawn. If it throws,
  // the page shows the failure, as when the load itself fails.
  startCinemaLayer(chain);
  return chain;
};

/** Shows whose app this is, once every server needed for that has answered, and what is on. */
export const ChainPage = () => {
  const [chain, setChain] = useState<ChainState>("loading");
  const load = () => openChain().then(setChain, () => setChain("failed"));
  useEffect(() => void load(), []);
  const retry = () => {
    // Takes the failure notice away at once; otherwise it would stay until the new attempt ends.
    setChain("loading");
    void load();
  };

  return (
    <IonPage>
      <IonContent>
        <main
          className="chain-page"
          style={typeof chain === "object" ? toVariables(chain.colours) : undefined}
        >
          {chain === "loading" && <p role="status">Loading …</p>}
          {chain === "failed" && <LoadFailed onRetry={retry} />}
          {typeof chain === "object" && (
            <>
              <img className="chain-page__logo" src={chain.logo} alt="" />
              <h1 style={{ color: chain.colours.name }}>{chain.name}</h1>
              <p>App version {chain.version}</p>
              <Programme />
            </>
          )}
        </main>
      </IonContent>
    </IonPage>
  );
};
