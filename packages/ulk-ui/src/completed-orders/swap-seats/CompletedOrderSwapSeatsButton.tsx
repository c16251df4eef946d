/*
 * Draws the button that opens either the choice of other seats or a dialog saying why there is
 * none. The reason is worked out at each render from the order's showtime and the loaded details,
 * and it decides the label, the icon and which dialog is mounted. Two flags run the dialog:
 * opening mounts and shows it, `onClose` hides it, and `onAfterClose` unmounts it.
 */
import { useEffect, useState } from "react";
import { logger } from "ulk-domain/logger";
import {
  getSwapSeatsUnavailableReason,
  SwapSeatsUnavailableReason,
} from "ulk-domain/order/completion";
import type { OrderShowtime } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { lazyComponent } from "../../frame/lazyComponent.tsx";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import {
  CompletedOrderSwapSeatsUnavailableModal,
  swapSeatsUnavailableTextKeys,
} from "./CompletedOrderSwapSeatsUnavailableModal.tsx";
import { swapSeatsNoticeSource } from "./swapSeatsNotices.ts";
import { useShowtimeDetails } from "./useShowtimeDetails.ts";

const css = cssBlock("wx-completed-order-swap-seats-button");

/** Brings the seat map, which a ticket at the door can do without. */
const AvailableModal = lazyComponent(
  async () =>
    (await import("./CompletedOrderSwapSeatsAvailableModal.tsx"))
      .CompletedOrderSwapSeatsAvailableModal,
);

/** Lets the guest choose other seats, or explains why they can't. */
export const CompletedOrderSwapSeatsButton = (props: { orderShowtime: OrderShowtime }) => {
  const { orderShowtime } = props;
  const { displayText, assets } = useCompletedOrderComponent();
  const { data: showtime, isPending, isPaused } = useShowtimeDetails(orderShowtime.showtimeId);
  // A query that waits for the network is pending but paused. Counted as loading, it would keep
  // the button spinning for as long as the guest is offline.
  const isLoading = isPending && !isPaused;
  const unavailableReason = getSwapSeatsUnavailableReason(orderShowtime, showtime);
  /** Each opening begins with the seats of the order. */
  const [modal, setModal] = useState({ isMounted: false, show: false });

  const isNotEnabled = unavailableReason === SwapSeatsUnavailableReason.NotEnabled;
  // Depending on the boolean, the effect logs when the reason becomes "not enabled" and not again
  // at each render.
  useEffect(() => {
    if (isNotEnabled) logger.error("Swap Seats feature is not enabled in ULKAPI.");
  }, [isNotEnabled]);
  // A reason without a text leaves nothing to explain, so there is no button. This return has to
  // stay below the hooks, which React needs in the same order at each render.
  if (unavailableReason && !swapSeatsUnavailableTextKeys[unavailableReason]) return null;

  const modalProps = {
    show: modal.show,
    // Still mounted, so that the dialog can finish closing; clearing both flags here would cut
    // that short.
    onClose: () => setModal({ isMounted: true, show: false }),
    onAfterClose: () => setModal({ isMounted: false, show: false }),
  };
  // The network is checked at the click. When offline the state stays as it is, and neither dialog
  // is mounted.
  const openModal = () => {
    if (checkOnline(swapSeatsNoticeSource, displayText)) setModal({ isMounted: true, show: true });
  };
  return (
    <div className={css.block()}>
      <Button
        className={css.element("button")}
        color={ButtonColor.Tertiary}
        // While it is loading nobody knows better.
        label={
          unavailableReason && !isLoading
            ? displayText.swapSeatsUnavailableButtonLabel
            : displayText.swapSeatsAvailableButtonLabel
        }
        iconName={
          unavailableReason
            ? assets.swapSeatsUnavailableButtonIconName
            : assets.swapSeatsAvailableButtonIconName
        }
        loading={isLoading}
        loadingIconName={assets.swapSeatsLoadingButtonIconName}
        onClick={openModal}
      />
      {modal.isMounted &&
        (unavailableReason ? (
          <CompletedOrderSwapSeatsUnavailableModal
            {...modalProps}
            unavailableReason={unavailableReason}
          />
        ) : (
          <AvailableModal {...modalProps} orderShowtime={orderShowtime} />
        ))}
    </div>
  );
};
CompletedOrderSwapSeatsButton.displayName = "CompletedOrderSwapSeatsButton";
