/*
 * Draws one ticket as a row of four labelled cells: details, price, quantity and subtotal. The row
 * itself works out only what concerns it as a whole, namely its promotion tag, card holder photo
 * and state classes, and leaves the cells' contents to child components. Those get the ticket as a
 * prop and read the showtime from the picker's context. A changed quantity goes up through
 * onTicketQuantityChanged and comes back as a new count in the order.
 */
import { observer } from "mobx-react-lite";
import type { TicketOption } from "ulk-domain/order/contents";
import {
  isDiscountTicketPrice,
  isLoyaltyTicket,
  isMemberRewardTicketPrice,
} from "ulk-domain/order/prices";
import {
  findTicketPriceForTicket,
  getTicketLimitStatus,
  TicketLimitStatus,
} from "ulk-domain/order/seats-and-tickets";
import { PromotedTag, PromotedTagAlignment } from "../../basics/promoted-tag/PromotedTag.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import type { UlkContextValue } from "../../frame/useUlkContext.ts";
import { MemberPhotoUI } from "../../basics/member-photo/MemberPhotoUI.tsx";
import { getSubscriptionCardHolder } from "../getSubscriptionCardHolder.ts";
import { getDiscountLabel } from "../items/labels/itemPromotionLabels.ts";
import { columnHeadingId, useTicketPicker } from "./TicketPickerContext.ts";
import type { TicketPickerTableRowProps } from "./TicketPickerContext.ts";
import { TicketPickerTableRowDetails } from "./TicketPickerTableRowDetails.tsx";
import { TicketQuantityInput } from "./TicketQuantityInput.tsx";
import { TicketPrice, TicketSubtotal } from "./TicketPrice.tsx";

const css = cssBlock("wx-ticket-picker-table-row");

/** By how much a discount or reward lowers the price of the ticket. */
const getTicketPromotionLabel = (
  ulk: UlkContextValue,
  showtimeId: string,
  ticket: TicketOption,
) => {
  // There may be no price for the ticket, and then it has no label, just like a ticket at an
  // ordinary price.
  const price = findTicketPriceForTicket(showtimeId, ticket);
  return price && (isDiscountTicketPrice(price) || isMemberRewardTicketPrice(price))
    ? getDiscountLabel(ulk, price)
    : undefined;
};

/** A ticket with its price, and how many of it the guest takes. */
export const TicketPickerTableRow = observer((props: TicketPickerTableRowProps) => {
  const { ticket, ticketType, onTicketQuantityChanged } = props;
  const { showtimeId, componentId } = useTicketPicker();
  const ulk = useUlkContext();
  // Decides both the tag and the hasPromotion class below, so the styling can't announce a tag
  // that isn't drawn.
  const promotionLabel = getTicketPromotionLabel(ulk, showtimeId, ticket);
  // Looked up from the ticket's redemption card and the member settings. Without a holder the item
  // cell has no photo.
  const cardHolder = getSubscriptionCardHolder(ticket.ticketRedemptionCardId, ulk.config.member);
  // A single value, so a row is never disabled and invalid at once; other statuses add neither
  // class.
  const status = getTicketLimitStatus(showtimeId, ticket);

  // Makes the attributes that a cell needs to be announced with its column's name. The role
  // matters, since a plain div may not carry an accessible name. The column picks the heading and
  // the element picks the class, which are the same unless given apart: cell("price",
  // "price-wrapper") points to the price heading, but leaves the "price" class to the span that
  // TicketPrice draws in the same block.
  const cell = (column: Parameters<typeof columnHeadingId>[1], element: string = column) => ({
    role: "group",
    "aria-labelledby": columnHeadingId(componentId, column),
    className: css.element(element),
  });
  return (
    <section
      className={css.block({
        voucher: Boolean(ticket.voucherId),
        loyalty: isLoyaltyTicket(showtimeId, ticket),
        redemptionCard: Boolean(ticket.ticketRedemptionCardId),
        disabled: status === TicketLimitStatus.NotAllowed,
        invalid: status === TicketLimitStatus.Invalid,
        hasPromotion: Boolean(promotionLabel),
      })}
    >
      {promotionLabel && (
        <PromotedTag
          label={promotionLabel}
          alignment={PromotedTagAlignment.Left}
          className={css.element("promoted-tag")}
        />
      )}
      <div {...cell("item")}>
        {cardHolder && <MemberPhotoUI {...cardHolder} className={css.element("photo")} />}
        <TicketPickerTableRowDetails ticket={ticket} ticketType={ticketType} />
      </div>
      <div {...cell("price", "price-wrapper")}>
        <TicketPrice ticket={ticket} />
      </div>
      <div {...cell("quantity")}>
        <TicketQuantityInput ticket={ticket} onTicketQuantityChanged={onTicketQuantityChanged} />
      </div>
      <div {...cell("subtotal")}>
        <TicketSubtotal ticket={ticket} />
      </div>
    </section>
  );
});
TicketPickerTableRow.displayName = "TicketPickerTableRow";
