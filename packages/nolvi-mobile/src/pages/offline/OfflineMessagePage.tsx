/*
 * Stands in for the app while it is offline, offering a retry and access to tickets. The loading
 * state of the auth token decides between a spinner and the message; useIsLoading stretches short
 * loads so that the spinner stays visible. A retry loads the token again and, once that works,
 * reloads the app.
 */
import { useCinemaLogo } from "nolvi-mobile-core/settings";
import { useEffect, useRef, useState } from "react";
import { LoadingState } from "ulk-domain/stores";
import { useAuthTokenContext } from "../../context/AuthTokenContext.ts";
import { FullPageLoading } from "../../frame/FullPageLoading.tsx";
import { Page } from "../../frame/Page.tsx";
import { useReloadApp } from "../../frame/useReloadApp.ts";
import { OfflineMessage } from "../../tickets/OfflineMessage.tsx";
import { AutoOpenTicket } from "../../tickets/reminders/AutoOpenTicket.ts";

/** In milliseconds: a spinner that only flashes looks as if no retry had happened. */
const minimumLoadingTime = 600;

/**
 * Holds the spinner for at least the minimum time. A load of 200 ms shows it for about 600,
 * because isHeld outlasts the load; one of 900 ms shows it for 900, because the hold ends first.
 */
const useIsLoading = (isTokenLoading: boolean) => {
  const [isHeld, setIsHeld] = useState(isTokenLoading);
  const [wasLoading, setWasLoading] = useState(isTokenLoading);
  // Setting state during render makes React render again before it paints, so the hold is in place
  // from the first frame of a new load. Updating wasLoading stops this from looping.
  if (isTokenLoading !== wasLoading) {
    setWasLoading(isTokenLoading);
    if (isTokenLoading) setIsHeld(true);
  }
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    // The end of a load leaves the timer running, since it still has to release the hold. A new
    // load restarts it from zero.
    if (!isTokenLoading) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsHeld(false), minimumLoadingTime);
  }, [isTokenLoading]);
  // Kept apart from the effect above, whose own cleanup would cancel the timer as soon as loading
  // ended and leave the spinner on.
  useEffect(() => () => clearTimeout(timer.current), []);
  return isTokenLoading || isHeld;
};

/** Offline, guests can still open their tickets, which also open by themselves, as on Home. */
export const OfflineMessagePage = () => {
  const { loadingState, reload } = useAuthTokenContext();
  const isLoading = useIsLoading(loadingState === LoadingState.Loading);
  const reloadApp = useReloadApp();
  // The order matters: the app reloads after the token has loaded, and a rejection skips it.
  const retry = async () => {
    try {
      await reload();
      reloadApp();
    } catch {
      // Still offline: the page stays.
    }
  };
  return (
    <Page className="nm-offline-message-page" logoUrl={useCinemaLogo()} hideStartButton>
      <AutoOpenTicket />
      {isLoading ? <FullPageLoading /> : <OfflineMessage onRetry={() => void retry()} />}
    </Page>
  );
};
OfflineMessagePage.displayName = "OfflineMessagePage";
