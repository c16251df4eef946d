import {
  useAppDisplayText,
  useCinemaLogo,
  useSharedLanguageText,
} from "nolvi-mobile-core/settings";
import { useEffect, useRef, useState } from "react";
import { LoadingState } from "ulk-domain/stores";
import { Button } from "ulk-ui/basics";
import { useAuthTokenContext } from "../../context/AuthTokenContext.ts";
import { FullPageErrorMessage } from "../../frame/FullPageErrorMessage.tsx";
import { FullPageLoading } from "../../frame/FullPageLoading.tsx";
import { Page } from "../../frame/Page.tsx";
import { useReloadApp } from "../../frame/useReloadApp.ts";
import { useNavigateToOfflineOrders } from "../../navigation/destinations.ts";
import { AutoOpenTicket } from "../../tickets/reminders/AutoOpenTicket.ts";
import { useOpenOrderFromReminder } from "../../tickets/reminders/useOpenOrderFromReminder.ts";
import { useUpcomingOrderSettings } from "../../tickets/reminders/useUpcomingOrderSettings.ts";

const reader = { contentName: "OfflineMessagePage" };

/** In milliseconds: a spinner that only flashes looks as if no retry had happened. */
const minimumLoadingTime = 600;

const useIsLoading = (isTokenLoading: boolean) => {
  const [isHeld, setIsHeld] = useState(isTokenLoading);
  const [wasLoading, setWasLoading] = useState(isTokenLoading);
  if (isTokenLoading !== wasLoading) {
    setWasLoading(isTokenLoading);
    if (isTokenLoading) setIsHeld(true);
  }
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!isTokenLoading) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsHeld(false), minimumLoadingTime);
  }, [isTokenLoading]);
  useEffect(() => () => clearTimeout(timer.current), []);
  return isTokenLoading || isHeld;
};

/** Offline, guests can still open their tickets, which also open by themselves and by their reminders, as on Home. */
export const OfflineMessagePage = () => {
  useOpenOrderFromReminder(useUpcomingOrderSettings().isEnabled);
  const { loadingState, reload } = useAuthTokenContext();
  const isLoading = useIsLoading(loadingState === LoadingState.Loading);
  const { error, label } = useAppDisplayText().common;
  const { offlineMessage } = useSharedLanguageText(reader).pages;
  const navigateToOfflineOrders = useNavigateToOfflineOrders();
  const reloadApp = useReloadApp();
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
      {isLoading ? (
        <FullPageLoading />
      ) : (
        <FullPageErrorMessage
          title={error.title}
          description={error.message}
          buttonProps={{ label: label.retry, onClick: () => void retry() }}
        >
          <Button
            color="Secondary"
            iconName="ticket"
            label={offlineMessage.viewOfflineOrdersButtonLabel}
            onClick={() => navigateToOfflineOrders()}
          />
        </FullPageErrorMessage>
      )}
    </Page>
  );
};
OfflineMessagePage.displayName = "OfflineMessagePage";
