import { startDemoChain } from "demo-chain/server";
import { initialise } from "ulk-domain/start";

/** Starts the cinema layer on a demo chain of the test's own. */
export const startCinema = async () => {
  const chain = await startDemoChain();
  const { url } = chain;
  const authTokenProvider = async () => {
    const answer = await fetch(`${url}/zav-token/api/v1/auth-token/sales-channels/mobile/current`);
    return answer.json() as Promise<string>;
  };
  initialise({ api: { url, authTokenProvider }, cdn: { wexel: { url } } });
  return chain;
};
