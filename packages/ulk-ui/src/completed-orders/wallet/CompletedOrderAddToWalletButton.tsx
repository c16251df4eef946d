/*
 * Offers one wallet badge on a ticket that can still be used, for the wallet that device and
 * config allow. A tap runs through useAddToWallet, which checks the network and then fetches the
 * pass. The pass goes to the app's event handler if there is one; otherwise Apple's is offered as
 * a download and Google's is opened in a new tab. If the fetch or what follows it throws, an error
 * notification with the texts of that wallet appears.
 */
import { getLanguageTag } from "ulk-domain/language";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import {
  fetchAppleWalletPass,
  fetchGoogleWalletPass,
  isActiveOrUnpaidOrderStatus,
} from "ulk-domain/order/completion";
import { getLinkAddress } from "ulk-domain/records";
import { LoadingIndicator } from "../../basics/loading-indicator/LoadingIndicator.tsx";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { useAccessibilityText } from "../../frame/useUlkContext.ts";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { offerDownload } from "../settings/offerDownload.ts";
import { AddToAppleWalletButton } from "./AddToAppleWalletButton.tsx";
import { AddToGoogleWalletButton } from "./AddToGoogleWalletButton.tsx";

const css = cssBlock("wx-completed-order-add-to-wallet-button");
const appleCss = cssBlock("wx-completed-order-add-to-apple-wallet-button");
const googleCss = cssBlock("wx-completed-order-add-to-google-wallet-button");
/**
 * Shared by both wallets, so their error ids differ only by the `name` of the notice.
 */
const noticeSource = "completed-order-add-to-wallet-button";

/** An iPad has no wallet, but says that it is a Mac. Only Macs have no touch screen. */
const hasAppleWallet = () => {
  const { userAgent, maxTouchPoints } = navigator;
  return /iphone|ipod/i.test(userAgent) || (/macintosh/i.test(userAgent) && maxTouchPoints === 0);
};

/** Runs a tap on the badge. A failure is shown with the texts of its wallet. */
const useAddToWallet = (
  add: () => Promise<unknown>,
  notice: { name: string; title: string; message: string },
) => {
  const { displayText } = useCompletedOrderComponent();
  // Gives a pair: whether a tap is still running, which drives the spinner and the badge's loading
  // state, and the function that starts one.
  return useRunning(async () => {
    // Stands before the request, so that offline nothing is fetched. It also stays outside the
    // `try`, because being offline has its own notice and isn't a failure of the wallet.
    if (!checkOnline(noticeSource, displayText)) return;
    try {
      // Has to be awaited here: a promise that is only returned would reject outside of this
      // `try`, and the guest would see no notice.
      await add();
    } catch (error) {
      // The guest reads the texts of the notice, while the error itself is passed along
      // separately.
      showErrorNotification(
        {
          id: notificationId(noticeSource, NotificationType.Error, notice.name),
          title: notice.title,
          messages: [notice.message],
        },
        error,
      );
    }
  });
};

const Spinner = ({ isShown }: { isShown: boolean }) =>
  isShown ? <LoadingIndicator type="Spinner" iconName="spinner" /> : null;
Spinner.displayName = "Spinner";

const CompletedOrderAppleWalletButton = () => {
  const { order, displayText, events } = useCompletedOrderComponent();
  const { addToAppleWalletButtonAriaLabel } = useAccessibilityText();
  const [isLoading, addToWallet] = useAddToWallet(
    async () => {
      const pass = await fetchAppleWalletPass(order.id);
      // A handler replaces the download. It is awaited, so the badge keeps loading until the
      // handler is done, and its failure is shown like that of the fetch.
      if (events.onAddToAppleWallet) await events.onAddToAppleWallet(pass);
      else offerDownload(pass, "tickets.pkpasses");
    },
    {
      name: "open-apple-wallet-passes",
      title: displayText.loadAppleWalletPassFailedErrorTitle,
      message: displayText.loadAppleWalletPassFailedErrorMessage,
    },
  );
  return (
    <>
      <AddToAppleWalletButton
        className={appleCss.element("button")}
        lang={getLanguageTag()}
        loading={isLoading}
        ariaLabel={addToAppleWalletButtonAriaLabel}
        onClick={() => void addToWallet()}
      />
      <Spinner isShown={isLoading} />
    </>
  );
};
CompletedOrderAppleWalletButton.displayName = "CompletedOrderAppleWalletButton";

const CompletedOrderAddToGoogleWalletButton = () => {
  const { order, displayText, events } = useCompletedOrderComponent();
  const { addToGoogleWalletButtonAriaLabel } = useAccessibilityText();
  const [isLoading, addToWallet] = useAddToWallet(
    async () => {
      // A handler gets the pass before its address is looked at, so the check below only concerns
      // passes that are opened here.
      const pass = await fetchGoogleWalletPass(order.id);
      if (events.onAddToGoogleWallet) await events.onAddToGoogleWallet(pass);
      else if (getLinkAddress(pass.url)) window.open(pass.url, "_blank", "noopener,noreferrer");
      else throw new Error("The wallet pass has no web address.");
    },
    {
      name: "open-google-wallet-pass",
      title: displayText.loadGoogleWalletPassFailedErrorTitle,
      message: displayText.loadGoogleWalletPassFailedErrorMessage,
    },
  );
  return (
    <>
      <AddToGoogleWalletButton
        className={googleCss.element("button")}
        lang={getLanguageTag()}
        variant="compact"
        loading={isLoading}
        ariaLabel={addToGoogleWalletButtonAriaLabel}
        onClick={() => void addToWallet()}
      />
      <Spinner isShown={isLoading} />
    </>
  );
};
CompletedOrderAddToGoogleWalletButton.displayName = "CompletedOrderAddToGoogleWalletButton";

/** Adds the ticket to the wallet that the guest's device has. */
export const CompletedOrderAddToWalletButton = () => {
  const { state, config } = useCompletedOrderComponent();
  const { showAppleWalletButton, showGoogleWalletButton } = config.addToWallet;
  // A ticket that is refunded, collected or expired has nothing left to add, and neither has an
  // order of items alone.
  if (!isActiveOrUnpaidOrderStatus(state.orderStatus) || state.isItemOnly) return null;
  // Both the config and the device have to agree. If the Apple button is turned off, an iPhone
  // falls through to Google's badge, provided that one is turned on.
  const isApple = showAppleWalletButton && hasAppleWallet();
  // After this line a guest who doesn't get Apple's badge is sure to have Google's turned on,
  // which the choice below relies on.
  if (!isApple && !showGoogleWalletButton) return null;
  return (
    <div className={css.block()}>
      {isApple ? <CompletedOrderAppleWalletButton /> : <CompletedOrderAddToGoogleWalletButton />}
    </div>
  );
};
CompletedOrderAddToWalletButton.displayName = "CompletedOrderAddToWalletButton";
