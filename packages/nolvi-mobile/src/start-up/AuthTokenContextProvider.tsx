/*
 * Puts the token's loading state, its provider and the function that reloads it into a context.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import type { ReactNode } from "react";
import { AuthTokenContext } from "../context/AuthTokenContext.ts";
import { authToken, authTokenProvider, reloadAuthToken } from "./authToken.ts";

export const AuthTokenContextProvider = observer(({ children }: { children?: ReactNode }) => {
  // Read while the observer renders, so a change of the state renders this again with a new value.
  const { loadingState } = authToken;
  const value = useMemo(
    () => ({ loadingState, authTokenProvider, reload: reloadAuthToken }),
    [loadingState],
  );
  return <AuthTokenContext value={value}>{children}</AuthTokenContext>;
});
AuthTokenContextProvider.displayName = "AuthTokenContextProvider";
