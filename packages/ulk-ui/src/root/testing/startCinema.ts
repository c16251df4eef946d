import { startDemoChain } from "demo-chain/server";
import type { MemberAuthToken } from "ulk-domain/sales-api/contract";
import { initialise } from "ulk-domain/start";
import { resetDomainStores } from "ulk-domain/stores";

/**
 * Starts the cinema layer on a demo chain of the test's own. Test files run side by side and share the
 * browser's storage and cookies, so this one follows none of them, and keeps its member's token to itself.
 */
export const startCinema = async () => {
  const chain = await startDemoChain();
  const { url } = chain;
  const authTokenProvider = async () => {
    const answer = await fetch(`${url}/zav-token/api/v1/auth-token/sales-channels/mobile/current`);
    return answer.json() as Promise<string>;
  };
  let memberToken: MemberAuthToken | undefined;
  const authentication = {
    type: "Token",
    getToken: () => memberToken,
    setToken: (token?: MemberAuthToken) => {
      memberToken = token;
    },
  } as const;
  window.addEventListener("storage", (event) => event.stopImmediatePropagation(), true);
  // Others leave films and cinemas there.
  resetDomainStores();
  initialise({
    api: { url, authTokenProvider },
    cdn: { wexel: { url } },
    loyalty: { authentication },
  });
  return chain;
};
