import { getCurrentAuthToken } from "nolvi-mobile-core/auth-token";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useCallback, useMemo, useState } from "react";
import type { ReactNode } from "react";
import { LoadingState } from "ulk-domain/stores";
import { AuthTokenContext } from "../context/AuthTokenContext.ts";

/** Loads the app's own token, and tells pages when there is none. */
export const AuthTokenContextProvider = ({ children }: { children?: ReactNode }) => {
  // No token is needed while the cached data are fresh.
  const [loadingState, setLoadingState] = useState<LoadingState>(LoadingState.NotLoaded);
  // Must stay the same function: with another one the cinema layer would start again.
  const authTokenProvider = useCallback(async () => {
    try {
      const token = await getCurrentAuthToken();
      setLoadingState(LoadingState.Success);
      return token;
    } catch (error) {
      setLoadingState(LoadingState.Failure);
      mobileCoreLogger.error("Auth token provider failed.", error);
      throw error;
    }
  }, []);
  const reload = useCallback(() => {
    setLoadingState(LoadingState.Loading);
    return authTokenProvider();
  }, [authTokenProvider]);
  const value = useMemo(
    () => ({ loadingState, authTokenProvider, reload }),
    [loadingState, authTokenProvider, reload],
  );
  return <AuthTokenContext value={value}>{children}</AuthTokenContext>;
};
