/*
 * Draws the ticket table once its tickets are known, along with the seat counter, validation
 * message and captcha. The errors belong to the parent: this component shows them and calls
 * onErrorsCleared as soon as a quantity changes. Quantities go straight to the order state,
 * limited at the moment of the change. While a member's rewards are loading the skeleton is shown,
 * and an empty list of tickets gives a message instead of a table.
 */
import { observer } from "mobx-react-lite";
import { useCallback, useEffect } from "react";
import { dismissNotification, NotificationType } from "ulk-domain/notifications";
import type { TicketOption } from "ulk-domain/order/contents";
import { getMatchingTicketCount } from "ulk-domain/order/contents";
import {
  getTicketLimits,
  setOrderTicketQuantityForShowtime,
  TicketValidationError,
} from "ulk-domain/order/seats-and-tickets";
import { hasAllocatedSeating } from "ulk-domain/seats";
import { CounterStyle } from "../../basics/counter/Counter.tsx";
import { Message } from "../../basics/message/Message.tsx";
import { Notification } from "../../basics/notification/Notification.tsx";
import { AnimateOut } from "../../basics/presence/AnimateOut.tsx";
import { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import type { FormCaptcha } from "../../forms/captcha/useFormCaptcha.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ShowtimeCaptcha } from "../save-showtime/ShowtimeCaptcha.tsx";
import { useTicketPicker } from "./TicketPickerContext.ts";
import { TicketPickerCounter } from "./TicketPickerCounter.tsx";
import { TicketPickerTableBody } from "./TicketPickerTableBody.tsx";
import type { TicketPickerTexts } from "./ticketPickerDisplayText.ts";
import { invalidSelectionId } from "./ticketSaveNotices.ts";
import { useMemberRewards } from "./useMemberRewards.ts";
import "./TicketPicker.css";

interface LoadedTicketPickerProps {
  tickets: readonly TicketOption[];
  /**
   * Found by the parent; an empty list means there is nothing to show.
   */
  errors: readonly TicketValidationError[];
  onErrorsCleared: () => void;
  captcha?: FormCaptcha;
  noStandardTicketsIconName: string;
}

const css = cssBlock("wx-ticket-picker");

/**
 * Being a Record, this must name a text for every validation error, and the key type admits only
 * texts that start with "error".
 */
const errorTexts: Record<TicketValidationError, keyof TicketPickerTexts & `error${string}`> = {
  [TicketValidationError.NoTicketsSelected]: "errorNoTicketsSelectedMessage",
  [TicketValidationError.TooManyTickets]: "errorTooManyTicketsSelectedMessage",
  [TicketValidationError.TooFewTickets]: "errorTooFewTicketsSelectedMessage",
  [TicketValidationError.TicketsDoNotMatchSelectedSeats]:
    "errorTicketsDoNotMatchAreaCategoriesMessage",
};

export const LoadedTicketPicker = observer((props: LoadedTicketPickerProps) => {
  const { tickets, errors, onErrorsCleared, captcha } = props;
  const { config, displayText, subcomponents, showtimeId } = useTicketPicker();
  const isLoadingRewards = useMemberRewards(showtimeId, displayText);

  const hasErrors = errors.length > 0;
  // When not inline, the message lives in the shared notification list, which outlasts this
  // component's own markup.
  const isInList = !config.displayErrorsInline;
  // Once the errors are gone, a listed message has to be dismissed by its id; an inline one leaves
  // with the element below.
  useEffect(() => {
    if (isInList && !hasErrors) dismissNotification(invalidSelectionId);
  }, [isInList, hasErrors]);

  // Kept stable between draws, as long as the showtime and the parent's callback stay the same.
  const setQuantity = useCallback(
    (ticket: TicketOption, quantity: number) => {
      // The stepper may not have been drawn since another choice lowered its limit.
      const limit = getTicketLimits(showtimeId, ticket).maxForCurrentTicketSelections;
      const current = getMatchingTicketCount(showtimeId, ticket);
      // The current count is always allowed, even above a lowered limit, so a choice is never cut
      // by surprise. Asking for 5 with limit 3 and current 2 gives min(5, max(3, 2)) = 3. Asking
      // for 4 with limit 2 and current 3 keeps 3, and asking for 2 then still lowers it to 2.
      const allowed = Math.min(quantity, Math.max(limit, current));
      setOrderTicketQuantityForShowtime(showtimeId, ticket, allowed);
      // The old errors describe the previous choice, so they go with the first change; the parent
      // validates again later.
      onErrorsCleared();
    },
    [showtimeId, onErrorsCleared],
  );

  // The early returns stand after all hooks, since React needs the same hooks in the same order on
  // every draw.
  if (isLoadingRewards) return <subcomponents.Skeleton />;
  if (tickets.length === 0)
    return (
      <Message
        className="wx-ticket-picker-message"
        iconName={props.noStandardTicketsIconName}
        title={displayText.errorNoStandardTicketsAvailableTitle}
        description={displayText.errorNoStandardTicketsAvailableMessage}
      />
    );
  // The counter compares tickets with chosen seats, so it appears only for showtimes with
  // allocated seating, and only if configured. It turns to a warning while there are errors.
  return (
    <div className={css.block()}>
      {config.showCounter && hasAllocatedSeating(showtimeId) && (
        <TicketPickerCounter
          label={displayText.counterLabel}
          style={hasErrors ? CounterStyle.Warning : CounterStyle.Info}
        />
      )}
      <subcomponents.Header />
      <TicketPickerTableBody tickets={tickets} onTicketQuantityChanged={setQuantity} />
      <AnimateOut>
        {hasErrors && (
          <Notification
            id={invalidSelectionId}
            type={NotificationType.Warning}
            // Too many or too few tickets never match the seats, so one message says it all.
            messages={errors.slice(0, 1).map((error) => displayText[errorTexts[error]])}
            displayInline={config.displayErrorsInline}
            wrapperClassName="wx-ticket-picker-notification"
          />
        )}
      </AnimateOut>
      <ShowtimeCaptcha
        css={css}
        action={CaptchaAction.SetTickets}
        config={config.captcha}
        captcha={captcha}
      />
    </div>
  );
});
LoadedTicketPicker.displayName = "LoadedTicketPicker";
