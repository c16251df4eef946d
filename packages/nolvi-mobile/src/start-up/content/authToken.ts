import { observable, runInAction } from "mobx";
import { getCurrentAuthToken } from "nolvi-mobile-core/auth-token";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { LoadingState } from "ulk-domain/stores";

// No token is needed while the cached data are fresh.
export const authToken = observable({ loadingState: LoadingState.NotLoaded as LoadingState });

const setLoadingState = (loadingState: LoadingState) =>
  runInAction(() => {
    authToken.loadingState = loadingState;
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

export const reloadAuthToken = () => {
  setLoadingState(LoadingState.Loading);
  return authTokenProvider();
};
