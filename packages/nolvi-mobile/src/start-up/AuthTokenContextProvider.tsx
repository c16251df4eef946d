import { observable, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { getCurrentAuthToken } from "nolvi-mobile-core/auth-token";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useMemo } from "react";
import type { ReactNode } from "react";
import { LoadingState } from "ulk-domain/stores";
import { AuthTokenContext } from "../context/AuthTokenContext.ts";

// No token is needed while the cached data are fresh.
const token = observable({ loadingState: LoadingState.NotLoaded as LoadingState });

const setLoadingState = (loadingState: LoadingState) =>
  runInAction(() => {
    token.loadingState = loadingState;
  });

/** Gives the cinema layer the app's own token, and lets pages know when there is none. */
export const authTokenProvider = async (isLastTokenValid = false) => {
  try {
    const current = await getCurrentAuthToken();
    setLoadingState(LoadingState.Success);
    return current;
  } catch (error) {
    if (!isLastTokenValid) setLoadingState(LoadingState.Failure);
    mobileCoreLogger.error("Auth token provider failed.", error);
    throw error;
  }
};

const reload = () => {
  setLoadingState(LoadingState.Loading);
  return authTokenProvider();
};

export const AuthTokenContextProvider = observer(({ children }: { children?: ReactNode }) => {
  const { loadingState } = token;
  const value = useMemo(() => ({ loadingState, authTokenProvider, reload }), [loadingState]);
  return <AuthTokenContext value={value}>{children}</AuthTokenContext>;
});
AuthTokenContextProvider.displayName = "AuthTokenContextProvider";
