/*
 * Shares the app's token access through a React context: without a provider above them, components
 * get `getCurrentAuthToken` itself, a `loadingState` that stays `NotLoaded` and a `reload` that
 * resolves without doing anything.
 */
import { createContext, use } from "react";
import { getCurrentAuthToken } from "nolvi-mobile-core/auth-token";
import { LoadingState } from "ulk-domain/stores";

/** The token that authorizes the app itself at the chain's servers. */
interface AuthTokenContextValue {
  loadingState: LoadingState;
  authTokenProvider: () => Promise<string>;
  reload: () => Promise<unknown>;
}

export const AuthTokenContext = createContext<AuthTokenContextValue>({
  loadingState: LoadingState.NotLoaded,
  authTokenProvider: getCurrentAuthToken,
  reload: async () => {},
});

export const useAuthTokenContext = () => use(AuthTokenContext);
