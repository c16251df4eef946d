import { startDemoChain } from "demo-chain/server";
import { initialise } from "ulk-domain/start";
import { resetDomainStores } from "ulk-domain/stores";

/** Starts the cinema layer on a demo chain of the test's own. */
export const startCinema = async () => {
  const chain = await startDemoChain();
  const { url } = chain;
  const authTokenProvider = async () => {
    const answer = await fetch(`${url}/zav-token/api/v1/auth-token/sales-channels/mobile/current`);
    return answer.json() as Promise<string>;
  };
  // Other test files run beside this one and share the browser's storage: they leave films and cinemas in
  // it, and would sign their members in here.
  window.addEventListener("storage", (event) => event.stopImmediatePropagation(), true);
  resetDomainStores();
  initialise({ api: { url, authTokenProvider }, cdn: { wexel: { url } } });
  return chain;
};
