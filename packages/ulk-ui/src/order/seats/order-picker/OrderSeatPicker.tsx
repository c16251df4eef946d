/*
 * Draws the hall for the showtime of the current order, and lets the page that holds its ref check
 * and save the chosen seats. Loaded calls load, which fetches the layout and then the
 * availability, while the data to draw is read from the domain during each render. To proceed, old
 * notices are dismissed, the map judges the choice, and only a valid one reaches saveShowtime; an
 * error becomes a notice and the answer false. A load refused as sold out is remembered and
 * replaces the hall with SoldOutMessage.
 */
import { observer } from "mobx-react-lite";
import { useImperativeHandle, useRef, useState } from "react";
import { checkShowtime } from "ulk-domain/browsing";
import { configurationSettings, TicketingMode } from "ulk-domain/configuration";
import { logger } from "ulk-domain/logger";
import { getOrderShowtimeTicketCount } from "ulk-domain/order/contents";
import { getOrderEnd, getOrderId, settleIfNotFound } from "ulk-domain/order/lifecycle";
import {
  getOrderSeatMapData,
  hasUnsavedSeatChanges,
  saveOrderSeats,
} from "ulk-domain/order/seats-and-tickets";
import { isSoldOutError, loadSeatAvailability, loadSeatLayoutForShowtime } from "ulk-domain/seats";
import { LoadingState } from "ulk-domain/stores";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { CaptchaAction } from "../../../forms/captcha/CaptchaWidgetProps.ts";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useConfig } from "../../../frame/useUlkContext.ts";
import { useShowtimeStandardOrderContext } from "../../context/StandardOrderContextValue.ts";
import { ShowtimeCaptcha } from "../../save-showtime/ShowtimeCaptcha.tsx";
import { useSaveShowtime } from "../../save-showtime/useSaveShowtime.ts";
import { dismissTicketPickerSaveErrors } from "../../tickets/ticketSaveNotices.ts";
import type { SeatPickerHandle } from "../picker/SeatPicker.defaults.ts";
import { SeatPickerSkeleton } from "../picker/SeatPickerSkeleton.tsx";
import { orderSeatPickerDefaults, orderSeatPickerSchema } from "./OrderSeatPicker.defaults.ts";
import type { OrderSeatPickerProps } from "./OrderSeatPicker.defaults.ts";
import { OrderSeatMap } from "./OrderSeatMap.tsx";
import { dismissSeatPickerSaveErrors, showSeatPickerSaveError } from "./seatSaveNotices.ts";
import { SoldOutMessage } from "./SoldOutMessage.tsx";

const css = cssBlock("wx-order-seat-picker");

/** The seats of a booking. */
export const OrderSeatPicker = observer((props: OrderSeatPickerProps) => {
  const { friendSeatIds, config, displayText, events, subcomponents, ref } = props;
  // The map gets neither the captcha settings nor those of the message button, so both are taken
  // out of what is passed on.
  const { captcha: captchaConfig, messageActionButton: _, ...mapConfig } = config;
  const { showtimeId } = useShowtimeStandardOrderContext();
  const { seating } = useConfig();
  const data = getOrderSeatMapData(showtimeId, friendSeatIds);
  const map = useRef<SeatPickerHandle>(null);
  const { saveShowtime, captcha } = useSaveShowtime(captchaConfig);
  // An id rather than a flag: when the context moves to another showtime, the comparison below
  // fails and the new hall is drawn without a reset.
  const [soldOutShowtimeId, setSoldOutShowtimeId] = useState<string>();

  const validateSeatSelections = () => {
    // The map is there only while a hall is drawn, not during loading or after a failure. A direct
    // caller of validateSeatSelections gets this error, while handleProceed catches it and shows a
    // notice.
    if (!map.current) throw new Error("Cannot handle proceed without seating data");
    return map.current.validateSeatSelections();
  };
  const handleProceed = async () => {
    dismissSeatPickerSaveErrors();
    // The seats may have been taken when the tickets for them were saved.
    dismissTicketPickerSaveErrors();
    try {
      // The await has to stay inside the try, as a returned promise that rejects later would pass
      // the catch by. An invalid choice answers false without a request.
      return (
        validateSeatSelections().isValid &&
        (await saveShowtime({ hasUnsaved: hasUnsavedSeatChanges, save: saveOrderSeats }))
      );
    } catch (error) {
      showSeatPickerSaveError(displayText, error);
      return false;
    }
  };
  // Without a list of dependencies the handle is renewed after each render, so its methods see the
  // current texts and captcha.
  useImperativeHandle(ref, () => ({ validateSeatSelections, handleProceed }));

  const isSeatFirst = configurationSettings.data.order.ticketingMode === TicketingMode.SeatFirst;
  const isReady = isSeatFirst || getOrderShowtimeTicketCount(showtimeId) > 0;
  const [wasReady, setWasReady] = useState(isReady);
  // Set while drawing, which makes React draw again at once; the condition keeps that from
  // looping. It is never set back, so a ticket count that falls from 2 to 0 draws nothing, while a
  // count that was 0 from the start throws.
  if (isReady && !wasReady) setWasReady(true);
  // The order has ended, and the guest is about to leave the page.
  if (!isReady && wasReady) return null;
  if (!isReady)
    throw new Error(
      "Cannot render the Order Seat Picker in ticket-first ordering mode when no tickets have been selected.",
    );

  // The early ways out stand below all hooks, whose number and order must be the same in each
  // render.
  if (soldOutShowtimeId === showtimeId) return <SoldOutMessage {...props} />;

  const load = async (id: string) => {
    // Kept from the start of the load, so that Loading and its outcome reach the same handler even
    // if the events change meanwhile.
    const report = events.onSeatsLoadingStateChanged;
    report?.(LoadingState.Loading);
    try {
      await loadSeatLayoutForShowtime(id);
      await loadSeatAvailability(id, getOrderId());
      report?.(LoadingState.Success);
    } catch (error) {
      // Reported before the checks below, so the app doesn't wait for further requests to hear of
      // the failure.
      report?.(LoadingState.Failure);
      if (await isSoldOutError(error)) setSoldOutShowtimeId(id);
      const orderId = getOrderId();
      // Both checks start at once and side by side. Without an order id the first is just an empty
      // value, which Promise.all passes through.
      const checks = Promise.all([
        orderId && settleIfNotFound(orderId, error),
        checkShowtime(id, error),
      ]);
      // Guests who see a hall read only what has become of the showtime or the order. Others can retry at once.
      if (data) {
        // With a hall on the page the error is held back until the checks are done. If they find
        // that the order has ended, the load finishes without an error and no failure is shown.
        // Without a hall the error is thrown at once, and the checks go on in the background.
        await checks;
        if (getOrderEnd()) return;
      }
      throw error;
    }
  };
  // The counter needs both the setting and ticket-first mode. With showCounter true and SeatFirst
  // it is still off, as no tickets were chosen to count against.
  const seatMapConfig = { ...mapConfig, showCounter: seating.showCounter && !isSeatFirst };
  return (
    <Loaded
      load={load}
      args={[showtimeId]}
      data={data}
      skeleton={<SeatPickerSkeleton config={seatMapConfig} />}
      failed={getFailedMessage(props, "wx-order-seat-picker-message")}
      onError={(error) => logger.error("Failed to load the seats of a showtime.", error)}
    >
      {(seats) =>
        // Loaded again each time the page opens: seats may be free again.
        seats.showtimeSeatAvailability.isSoldOut ? (
          <SoldOutMessage {...props} />
        ) : (
          <div className={css.block()}>
            <OrderSeatMap
              ref={map}
              showtimeId={showtimeId}
              data={seats}
              config={seatMapConfig}
              displayText={displayText}
              events={events}
              subcomponents={subcomponents}
            />
            <ShowtimeCaptcha
              css={css}
              action={CaptchaAction.SetSeats}
              config={captchaConfig}
              captcha={captcha}
            />
          </div>
        )
      }
    </Loaded>
  );
});
OrderSeatPicker.displayName = "OrderSeatPicker";

export const WexelOrderSeatPickerComponent = publicComponent(
  OrderSeatPicker,
  orderSeatPickerDefaults,
  orderSeatPickerSchema,
);
