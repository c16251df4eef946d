/*
 * Draws the card that tells a guest about food on hold and lets them start it once that is
 * possible. The prompt's `status` decides on the message, on whether the card is disabled and on
 * whether it has a button. The button only opens a confirmation; accepting that runs `start` from
 * `useItemPreparation`, which sends the request.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { isToday } from "ulk-domain/browsing";
import type { ItemPreparationPrompt } from "ulk-domain/order/completion";
import { Button } from "../../basics/button/Button.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { ConfirmationModal } from "../../basics/modal/ConfirmationModal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import { CompletedOrderCard } from "../section/CompletedOrderCard.tsx";
import { checkOnline } from "../settings/checkOnline.ts";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { itemPreparationNoticeSource, useItemPreparation } from "./useItemPreparation.ts";
import "./CompletedOrderItemDeliveryPrompt.css";

interface CompletedOrderItemDeliveryPromptProps {
  /**
   * Stands for all the deliveries in its `onHold` list, which have no cards of their own while it
   * is drawn.
   */
  prompt: ItemPreparationPrompt;
  /** Whether no other food is on its way. */
  isForAll: boolean;
}

const css = cssBlock("wx-completed-order-item-delivery-prompt");

/** A template with `availableAt`. */
const getMessage = (
  { prompt, isForAll }: CompletedOrderItemDeliveryPromptProps,
  texts: CompletedOrderProps["displayText"],
) => {
  // These two statuses come first because their texts depend neither on the day nor on `isForAll`.
  // For the rest, both matter.
  if (prompt.status === "startable") return texts.itemDeliveryPromptAvailableMessage;
  if (prompt.status === "tooLate") return texts.itemDeliveryPromptRemainderExpiredMessageFormat;
  // Food that becomes available in 3000 minutes is more than two days away, so it gets a text for
  // another day. If other food is already on its way, that is the `Remainder` variant.
  const isFromToday = isToday(prompt.availableAt.toISOString());
  if (isForAll)
    return isFromToday
      ? texts.itemDeliveryPromptUnavailableTodayMessageFormat
      : texts.itemDeliveryPromptUnavailableMessageFormat;
  return isFromToday
    ? texts.itemDeliveryPromptRemainderUnavailableTodayMessageFormat
    : texts.itemDeliveryPromptRemainderUnavailableMessageFormat;
};

/** Lets a guest who has arrived start the preparation of the food that waits for them. */
export const CompletedOrderItemDeliveryPrompt = observer(
  (props: CompletedOrderItemDeliveryPromptProps) => {
    const { availableAt, status } = props.prompt;
    const { order, relatedData, displayText, assets } = useCompletedOrderComponent();
    const i18n = useI18n();
    // A click sets this to the result of `checkOnline`, so without a network the dialog stays
    // closed.
    const [isModalShown, setIsModalShown] = useState(false);
    const closeModal = () => setIsModalShown(false);
    // `closeModal` runs when the request has ended, with or without success. Until then the dialog
    // stays open and `isStarting` marks it as busy. `start` checks the network once more, as it
    // may have gone while the dialog was open.
    const [isStarting, start] = useItemPreparation(props.prompt, closeModal);
    // The time is written in the time zone of the site, so that a guest whose phone is set to
    // another zone reads the cinema's time. If the site is not found, the zone is undefined and
    // the choice is left to the formatter.
    const { ianaTimeZoneName } = relatedData.sites.getOptional(order.siteId) ?? {};
    const isStartable = status === "startable";
    return (
      <CompletedOrderCard
        className={css.block({ disabled: !isStartable })}
        isDisabled={!isStartable}
      >
        <div className={css.element("icon-wrapper")}>
          <Icon className={css.element("icon")} name={assets.itemDeliveryPromptIconName} />
        </div>
        <div className={css.element("details")}>
          <p className={css.element("message")}>
            {i18n.template(
              getMessage(props, displayText),
              { availableAt },
              { date: { ianaTimeZoneName } },
            )}
          </p>
          {isStartable && (
            <Button
              color={ButtonColor.Primary}
              size={Size.Medium}
              label={displayText.itemDeliveryPromptStartButtonLabel}
              loading={isStarting}
              onClick={() => setIsModalShown(checkOnline(itemPreparationNoticeSource, displayText))}
            />
          )}
        </div>
        <ConfirmationModal
          className={css.element("modal")}
          show={isModalShown}
          heading={displayText.itemDeliveryPromptModalHeading}
          message={displayText.itemDeliveryPromptModalMessage}
          acceptLabel={displayText.itemDeliveryPromptModalAcceptButtonLabel}
          cancelLabel={displayText.itemDeliveryPromptModalCancelButtonLabel}
          isAccepting={isStarting}
          onAccept={start}
          onCancel={closeModal}
        />
      </CompletedOrderCard>
    );
  },
);
CompletedOrderItemDeliveryPrompt.displayName = "CompletedOrderItemDeliveryPrompt";
