/*
 * Points the token client and the cinema layer at the chain's servers; the layer gets a function
 * that returns the current token, not the token itself.
 */
import {
  authTokenApiClient,
  getCurrentAuthToken,
  ZavClientSalesChannel,
} from "nolvi-mobile-core/auth-token";
import { initialise } from "ulk-domain/start";
import type { Chain } from "./loadChain.ts";

export const startCinemaLayer = ({ servers, regionCode }: Chain) => {
  authTokenApiClient.update({
    apiDomain: servers.authTokens,
    salesChannel: ZavClientSalesChannel.Mobile,
  });
  // An empty region code is passed on as undefined.
  initialise({
    api: {
      url: servers.sales,
      regionCode: regionCode || undefined,
      authTokenProvider: getCurrentAuthToken,
    },
    cdn: { wexel: { url: servers.media } },
  });
};
