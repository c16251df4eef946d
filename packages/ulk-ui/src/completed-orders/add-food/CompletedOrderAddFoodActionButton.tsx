/*
 * Offers a button for ordering food and decides what a click leads to. The options follow from the
 * settings and the state of the order: with none nothing is drawn, with one the start event is
 * raised at once, and with more the modal asks first and then calls the same start function. The
 * schedules decide between two sets of labels for the button and the modal.
 */
import { useState } from "react";
import {
  getAddedFoodSchedules,
  getAddFoodOptions,
  getItemDeliveryModeForMethod,
} from "ulk-domain/order/completion";
import type { AddFoodOption } from "ulk-domain/order/completion";
import { Button } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { CompletedOrderSection } from "../section/CompletedOrderSection.tsx";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderAddFoodModal } from "./CompletedOrderAddFoodModal.tsx";
import "./CompletedOrderAddFoodActionButton.css";

const css = cssBlock("wx-completed-order-add-food-action-button");

/** Lets the guest order food for a visit that is already booked. */
export const CompletedOrderAddFoodActionButton = () => {
  const context = useCompletedOrderComponent();
  const { order, childOrders, state, config, displayText, assets, events } = context;
  const { show, availableMethods } = config.addFood;
  const [isModalShown, setIsModalShown] = useState(false);
  // Switching the setting off gives an empty list, which hides the button just as an order without
  // options does.
  const options = show ? getAddFoodOptions(context, state, availableMethods) : [];
  const [firstOption] = options;

  // Returns what the handler returns, so that both the button and the modal can wait for it. The
  // option is turned into a mode first: "ServiceAreaPickup" is reported as "Pickup".
  const start = (option: AddFoodOption) =>
    events.onAddFoodStarted?.(order, getItemDeliveryModeForMethod(option));
  const [isStarting, press] = useRunning(async () => {
    // Checked at the click, as the connection can be lost while the ticket is open. Offline, not
    // even the modal opens.
    if (!checkOnline("completed-order-add-food-action-button", displayText)) return;
    // Only opens the modal; the event follows when the guest accepts there.
    if (options.length > 1) setIsModalShown(true);
    else if (firstOption) await start(firstOption);
  });
  // Has to come after the hooks, which React needs in each render.
  if (!firstOption) return null;

  const schedules = getAddedFoodSchedules(order, childOrders, state.currentShowtime?.showtime);
  // One of the two is enough: pickup on request with immediate in-seat delivery still gets the
  // labels for immediate preparation.
  const isPreparedAtOnce =
    schedules.ServiceAreaPickup === "Immediate" || schedules.InSeatDelivery === "Immediate";
  return (
    <CompletedOrderSection className={css.block()}>
      <Button
        className="wx-button--full-width"
        color={ButtonColor.Secondary}
        label={
          isPreparedAtOnce
            ? displayText.addFoodButtonWithImmediatePreparationLabel
            : displayText.addFoodButtonLabel
        }
        iconName={assets.addFoodButtonIconName}
        loading={isStarting}
        onClick={press}
      />
      <CompletedOrderAddFoodModal
        heading={
          isPreparedAtOnce
            ? displayText.addFoodModalWithImmediatePreparationHeading
            : displayText.addFoodModalHeading
        }
        options={options}
        schedules={schedules}
        show={isModalShown}
        onClose={() => setIsModalShown(false)}
        onAccept={start}
      />
    </CompletedOrderSection>
  );
};
CompletedOrderAddFoodActionButton.displayName = "CompletedOrderAddFoodActionButton";
