/*
 * Offers the cards with which a signed-in member can pay for the showtime, and adds the chosen one
 * to the order. Loading fills the shared stores; drawing then reads the cards, the remaining
 * ticket count and the state of the order from there, and the observer draws again when they
 * change. useAddCard creates an order if needed, sends the card and turns failures into
 * notifications. Afterwards the component looks after the keyboard focus. Refusals are kept in
 * component state, so they are forgotten once it unmounts.
 */
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { OrderError, OrderErrorCode } from "ulk-domain/errors";
import { logger } from "ulk-domain/logger";
import { loadMemberTicketRedemptionCards } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { createStandardOrder, hasOrder, isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { addMemberTicketRedemptionCard, getAddableMemberCards } from "ulk-domain/order/redemptions";
import { getRemainingTicketCount } from "ulk-domain/order/seats-and-tickets";
import type { TicketRedemptionCard } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Heading } from "../../basics/heading/Heading.tsx";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { focusNextButton } from "../../frame/focusNextButton.ts";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import { isFocusLost } from "../../frame/isFocusLost.ts";
import { whenPainted } from "../../frame/prefetch.ts";
import { headingLevelSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import { useShowtimeStandardOrderContext } from "../context/StandardOrderContextValue.ts";
import { MemberTicketRedemptionCardPickerCard } from "./MemberTicketRedemptionCardPickerCard.tsx";
import { redemptionCardPickerTexts } from "./redemptionCardPickerTexts.ts";
import "./MemberTicketRedemptionCardPicker.css";

/**
 * The cast widens the level, so that its type isn't just "h3".
 */
const defaults = {
  config: {
    headingLevel: "h3" as HeadingLevel,
    memberSubscriptionCards: { showCardNumber: false, showSubscriptionName: true },
  },
  displayText: redemptionCardPickerTexts,
  assets: { addCardButtonIconName: "plus-circle" },
};

const { boolean, object } = validators;

/**
 * The type of the component's props is derived from this, so a new setting needs an entry here as
 * well as in the defaults.
 */
const schema = object({
  config: object({
    headingLevel: headingLevelSchema,
    /** Cards of other memberships always have their number. */
    memberSubscriptionCards: object({ showCardNumber: boolean(), showSubscriptionName: boolean() }),
  }),
  displayText: textsSchema(redemptionCardPickerTexts),
  assets: textsSchema(defaults.assets),
});

const css = cssBlock("wx-member-ticket-redemption-card-picker");

/**
 * Signed out, this gives false without a request. The showtime isn't used, but as one of the
 * arguments it makes a change of showtime count as a change. Outside the component the function
 * also stays the same from one drawing to the next.
 */
const loadCardsIf = async (isSignedIn: boolean, _showtimeId: string) =>
  isSignedIn && loadMemberTicketRedemptionCards();

type Texts = typeof redemptionCardPickerTexts;
/**
 * The name becomes part of the notification's id. The other two are keys, not texts, so the
 * wording is taken from the settings in use and a misspelt key doesn't compile.
 */
type Refusal = [name: string, title: keyof Texts, message: keyof Texts];

/** For cards that this showtime never accepts. */
const refusals: Partial<Record<number, Refusal>> = {
  [OrderErrorCode.MemberTicketRedemptionCardDeclined]: [
    "card-declined",
    "errorCardDeclinedTitle",
    "errorCardDeclinedMessage",
  ],
  [OrderErrorCode.NoValidTicketsAvailableForMemberTicketRedemptionCard]: [
    "card-unavailable",
    "errorCardUnavailableTitle",
    "errorCardUnavailableMessage",
  ],
};
/**
 * For failures that don't mark the card as refused, such as a missing showtime; the card can be
 * tried again.
 */
const otherFailure: Refusal = [
  "add-card-failed",
  "errorAddCardFailedTitle",
  "errorAddCardFailedMessage",
];

/** Adds cards to the order, and keeps in mind which ones were refused. */
const useAddCard = (displayText: Texts) => {
  const { showtime, showtimeId } = useShowtimeStandardOrderContext();
  const i18n = useI18n();
  // The card on its way to the order, or undefined when there is none.
  const [addedId, setAddedId] = useState<string>();
  const [declinedIds, setDeclinedIds] = useState<readonly string[]>([]);

  const addCard = async ({ id, maskedCardNumber }: TicketRedemptionCard) => {
    // Set before the first await, so the card shows at once that it is being added.
    setAddedId(id);
    try {
      // Thrown inside the try, so the guest gets the general failure notification rather than an
      // unhandled rejection.
      if (!showtime) throw new Error("Cannot add ticket redemption card without a showtime.");
      // The card needs an order to go into. If it is then refused, the new order remains, and the
      // next attempt skips this step.
      if (!hasOrder()) await createStandardOrder({ siteId: showtime.siteId });
      await addMemberTicketRedemptionCard(showtimeId, id);
    } catch (error) {
      // A code without an entry gives undefined, just like an error that isn't an OrderError.
      const refusal = error instanceof OrderError ? refusals[error.errorCode] : undefined;
      // Adds to the latest list through a function, because the one seen by this call may be
      // outdated after the awaits.
      if (refusal) setDeclinedIds((ids) => [...ids, id]);
      const [name, title, message] = refusal ?? otherFailure;
      showErrorNotification(
        {
          id: notificationId("member-ticket-redemption-card-picker", NotificationType.Error, name),
          title: displayText[title],
          messages: [i18n.template(displayText[message], { maskedCardNumber })],
        },
        error,
      );
    }
    // Reached after a failure too, as the catch block doesn't throw the error again; otherwise the
    // card would go on looking busy.
    setAddedId(undefined);
  };
  return { addCard, addedId, declinedIds };
};

/** The member's own cards and those of friends that pay for tickets of the showtime. */
export const MemberTicketRedemptionCardPicker = observer((props: CheckedBy<typeof schema>) => {
  const { config, displayText, assets } = props;
  const { showtime, showtimeId } = useShowtimeStandardOrderContext();
  const { addCard, addedId, declinedIds } = useAddCard(displayText);
  // Stands before the early return, since hooks have to run in the same order at each drawing.
  useLoadingState({
    load: loadCardsIf,
    args: [isMemberSignedIn(), showtimeId],
    // The guest sees no message for this; the picker goes on with whatever cards the stores have.
    onError: (error) => logger.error("Failed to load the member's cards.", error),
  });
  const root = useRef<HTMLDivElement>(null);
  // Without a session or a showtime there is nothing to offer, whatever the stores still hold.
  const cards = isMemberSignedIn() && showtime ? getAddableMemberCards() : [];
  if (cards.length === 0) return null;

  /** The card goes with its button. Its ticket, which comes first after the cards, takes the focus. */
  const add = async (card: TicketRedemptionCard) => {
    // Stays when the last card goes.
    const before = root.current?.previousElementSibling;
    // Comes back after a refusal as well, so the steps for the focus follow in both cases.
    await addCard(card);
    // The button is still on the page until React has drawn the shorter list, so a check right
    // away would come too early.
    await whenPainted();
    // With two cards, adding one leaves the root in place. With a single card the component draws
    // nothing afterwards and the ref is null, so the search starts from the element that stood
    // before it.
    const place = root.current ?? before;
    // Moves the focus only if it was lost, so a guest who has already gone on to another field
    // isn't pulled back.
    if (place && isFocusLost()) focusNextButton(place, true);
  };

  // Applies to all cards: with 0 tickets left none can be added, and a running order action blocks
  // a second one. What concerns a single card, being refused or being added, is passed to it
  // separately.
  const isDisabled = getRemainingTicketCount(showtimeId) <= 0 || isOrderActionInProgress();
  return (
    <div ref={root} className={css.block()}>
      <Heading level={config.headingLevel} className={css.element("heading")}>
        {displayText.heading}
      </Heading>
      <ul className={css.element("list")}>
        {cards.map((card) => (
          <MemberTicketRedemptionCardPickerCard
            key={card.id}
            card={card}
            {...config.memberSubscriptionCards}
            iconName={assets.addCardButtonIconName}
            isDisabled={isDisabled}
            isDeclined={declinedIds.includes(card.id)}
            isBeingAdded={addedId === card.id}
            onAdd={add}
          />
        ))}
      </ul>
    </div>
  );
});
MemberTicketRedemptionCardPicker.displayName = "MemberTicketRedemptionCardPicker";

/**
 * The component itself expects complete settings; this wrapper gets the defaults and the schema to
 * go with them.
 */
export const WexelMemberTicketRedemptionCardPickerComponent = publicComponent(
  MemberTicketRedemptionCardPicker,
  defaults,
  schema,
);
