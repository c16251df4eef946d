import { getCurrentAuthToken } from "nolvi-mobile-core/auth-token";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useCallback, useMemo, useState } from "react";
import type { ReactNode } from "react";
import { LoadingState } from "ulk-domain/stores";
import { AuthTokenContext } from "../context/AuthTokenContext.ts";

/** Fetches the app's own token, and lets pages know when there is none to be had. */
export const AuthTokenContextProvider = ({ children }: { children?: ReactNode }) => {
  // Nobody asks for a token while what the phone has kept is fresh.
  const [loadingState, setLoadingState] = useState<LoadingState>(LoadingState.NotLoaded);
  // Always the same: the cinema layer would start anew with another one.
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
