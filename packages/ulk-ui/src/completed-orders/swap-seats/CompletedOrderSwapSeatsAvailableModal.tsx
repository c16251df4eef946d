/*
 * Shows the hall of one showtime in a dialog, where the guest picks other seats and confirms the
 * swap. The state lives in `useSwapSeats`: `Loaded` is given `loadHall`, which fills `data`; the
 * picker reports a choice through `selectSeats`, and `seats` and `seatIds` come back to feed the
 * summary and the picker. `confirm` asks the picker through the `map` ref whether the choice is
 * valid. While a swap runs, `isSwapping` locks the picker, the buttons and the closing of the
 * dialog together.
 */
import type { OrderShowtime } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { OrderLine } from "../../order/line/OrderLine.tsx";
import { formatSeatLabelsWithCount } from "../../order/seats/labels/seatLabels.ts";
import { seatPickerDefaults } from "../../order/seats/picker/SeatPicker.defaults.ts";
import { SeatPicker } from "../../order/seats/picker/SeatPicker.tsx";
import { SeatPickerSkeleton } from "../../order/seats/picker/SeatPickerSkeleton.tsx";
import { TotalsStub } from "../../order/totals/TotalsStub.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { getSwapSeatsFailedMessage } from "./getSwapSeatsFailedMessage.ts";
import { useSwapSeats } from "./useSwapSeats.ts";
import "./CompletedOrderSwapSeatsAvailableModal.css";

interface AvailableModalProps {
  orderShowtime: OrderShowtime;
  show: boolean;
  onClose: () => void;
  /**
   * The button that opens the dialog unmounts it here and not in `onClose`, which only hides it.
   */
  onAfterClose?: () => void;
}

const css = cssBlock("wx-completed-order-swap-seats-available-modal");

/**
 * The skeleton and the picker share these settings, so both are drawn for the same map. Outside
 * the component, the object stays the same from one render to the next.
 */
const mapConfig = {
  notification: { displayInline: false },
  selectionRules: { mustRespectSeatSelectionLimits: { enabled: true } },
};

/** The hall of the ticket's showtime, in which the guest moves to other seats. */
export const CompletedOrderSwapSeatsAvailableModal = (props: AvailableModalProps) => {
  const { orderShowtime, show, onClose, onAfterClose } = props;
  const { displayText, assets, events } = useCompletedOrderComponent();
  const { seat: seatTexts } = useDisplayText();
  const i18n = useI18n();
  const { map, data, loadHall, seats, seatIds, selectSeats, isSwapping, confirm } = useSwapSeats(
    orderShowtime,
    onClose,
  );
  // Counts the seats of the order, not those chosen now. When one of three is given up, the
  // summary reads 2/3.
  const seatCount = orderShowtime.seats.length;
  // During a swap the dialog gets no `onClose`, so the guest stays until the outcome is known. The
  // confirm button is disabled only while there is no hall; a choice of too few seats is refused
  // by `confirm` itself, so the button can still be pressed then.
  return (
    <Modal
      className={css.block()}
      show={show}
      onClose={isSwapping ? undefined : onClose}
      onAfterClose={onAfterClose}
      canBeClosed={!isSwapping}
      heading={displayText.swapSeatsAvailableModalHeading}
      footer={
        <>
          <TotalsStub className={css.element("seats-summary-wrapper")}>
            <OrderLine
              label={displayText.swapSeatsAvailableModalSeatsSummaryPrefixLabel}
              price={
                <DisplayText
                  className={css.element("seats-summary")}
                  label={formatSeatLabelsWithCount(seats, seatTexts, i18n, seatCount)}
                />
              }
            />
          </TotalsStub>
          <div className={css.element("footer-buttons")}>
            <Button
              label={displayText.swapSeatsAvailableModalCloseButtonLabel}
              disabled={isSwapping}
              onClick={onClose}
            />
            <Button
              color={ButtonColor.Primary}
              label={displayText.swapSeatsAvailableModalConfirmButtonLabel}
              loading={isSwapping}
              disabled={!data}
              onClick={confirm}
            />
          </div>
        </>
      }
    >
      <Loaded
        load={loadHall}
        data={data}
        skeleton={<SeatPickerSkeleton config={mapConfig} />}
        failed={getSwapSeatsFailedMessage({ displayText, assets })}
      >
        {(seatMapData) => (
          <SeatPicker
            {...seatPickerDefaults}
            ref={map}
            data={seatMapData}
            selectedSeatIds={seatIds}
            isDisabled={isSwapping}
            config={mapConfig}
            displayText={displayText}
            events={{
              onSeatClicked: events.onSwapSeatsSeatClicked,
              onSelectedSeatsChanged: selectSeats,
            }}
          />
        )}
      </Loaded>
    </Modal>
  );
};
CompletedOrderSwapSeatsAvailableModal.displayName = "CompletedOrderSwapSeatsAvailableModal";
