/*
 * Writes the small print under a ticket: which voucher or card pays for it, and how limited a
 * discount or reward is. Each exported function returns undefined when it has nothing to say, and
 * the row details then draw no line. Vouchers and cards share the wording for codes and for single
 * or repeated use, but take their counts from different places.
 */
import {
  getOrderTicketRedemptionCard,
  getOrderVoucher,
  getOrderVoucherRedemptionDetails,
  getRedemptionCardTicketTypeAvailability,
  getTicketRedemptionCardTicketCount,
  getVoucherTicketCount,
} from "ulk-domain/order/contents";
import type { TicketOption } from "ulk-domain/order/contents";
import {
  getTicketPromotionExpiry,
  isRedemptionExpiringSoon,
  isTicketPromotionLimited,
} from "ulk-domain/order/prices";
import { getRemainingRedemptions, getTicketLimits } from "ulk-domain/order/seats-and-tickets";
import type { PersonName } from "ulk-domain/sales-api/contract";
import { formatMaskedNumber } from "../../texts/formatMaskedNumber.ts";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import type { TicketPickerTexts } from "./ticketPickerDisplayText.ts";

/** The number of a voucher or card, or the name of who holds it. */
const formatCodeDetails = (
  texts: TicketPickerTexts,
  i18n: I18nFormatter,
  maskedNumber: string,
  memberName?: PersonName,
) => {
  const maskedCode = formatMaskedNumber(maskedNumber);
  // Only cards pass a name here, so a voucher gets the text with just its code.
  return memberName
    ? i18n.template(texts.ticketRedemptionCodeDetailsNamedFormat, {
        maskedCode,
        formattedMemberName: i18n.personName(memberName),
      })
    : i18n.template(texts.ticketRedemptionCodeDetailsFormat, { maskedCode });
};

const formatVoucherDetails = (texts: TicketPickerTexts, i18n: I18nFormatter, voucherId: string) => {
  const formattedCodeDetails = formatCodeDetails(
    texts,
    i18n,
    getOrderVoucher(voucherId).maskedBarcode ?? "",
  );
  // The total, not what is left. A voucher for 5 with 4 chosen keeps the multi-use text, with 1
  // remaining of 5, and doesn't turn into a single-use one.
  const maximumRedemptions = getOrderVoucherRedemptionDetails(voucherId).availableRedemptions;
  if (maximumRedemptions === 1)
    return i18n.template(texts.ticketSingleUseRedemptionDetailsFormat, { formattedCodeDetails });
  return i18n.template(texts.ticketMultiUseRedemptionDetailsFormat, {
    formattedCodeDetails,
    remainingRedemptions: maximumRedemptions - getVoucherTicketCount(voucherId),
    maximumRedemptions,
  });
};

const formatCardDetails = (
  texts: TicketPickerTexts,
  i18n: I18nFormatter,
  cardId: string,
  showtimeId: string,
  ticket: TicketOption,
) => {
  const { maskedCardNumber, memberName } = getOrderTicketRedemptionCard(cardId);
  const formattedCodeDetails = formatCodeDetails(texts, i18n, maskedCardNumber, memberName);
  const { ticketTypeId } = ticket;
  // Looked up for the card and ticket type together, as one card can allow different numbers of
  // different types. If nothing is found, the ticket's limit below is used.
  const availability = getRedemptionCardTicketTypeAvailability(cardId, ticketTypeId);
  // Comes before the limit is read, because an unlimited card has no meaningful count to show.
  if (availability?.availableQuantity.isUnlimited)
    return i18n.template(texts.ticketUnlimitedUseRedemptionDetailsFormat, { formattedCodeDetails });
  const maximumRedemptions = getTicketLimits(showtimeId, ticket).maxForOrder;
  if (maximumRedemptions === 1)
    return i18n.template(texts.ticketSingleUseRedemptionDetailsFormat, { formattedCodeDetails });
  // With a limit of 4 and 1 ticket of this type already on the card, 3 of 4 remain. The count is
  // read from the order, so it falls as the guest chooses.
  return i18n.template(texts.ticketMultiUseRedemptionDetailsFormat, {
    formattedCodeDetails,
    remainingRedemptions:
      maximumRedemptions - getTicketRedemptionCardTicketCount(cardId, ticketTypeId),
    maximumRedemptions,
  });
};

/** Which voucher or card pays for the ticket, and for how many more; undefined for others. */
export const getTicketRedemptionDetails = (
  texts: TicketPickerTexts,
  i18n: I18nFormatter,
  showtimeId: string,
  ticket: TicketOption,
) => {
  // A voucher goes first: if a ticket had both ids, its card would not be mentioned.
  const { voucherId, ticketRedemptionCardId } = ticket;
  if (voucherId) return formatVoucherDetails(texts, i18n, voucherId);
  return ticketRedemptionCardId
    ? formatCardDetails(texts, i18n, ticketRedemptionCardId, showtimeId, ticket)
    : undefined;
};

/** How often and until when the member can have the price; undefined without limits. */
export const getTicketDiscountDetails = (
  texts: TicketPickerTexts,
  i18n: I18nFormatter,
  showtimeId: string,
  ticket: TicketOption,
) => {
  if (!ticket.discountId && !ticket.rewardId) return undefined;
  const isLimited = isTicketPromotionLimited(showtimeId, ticket);
  const isExpiringSoon = isRedemptionExpiringSoon(showtimeId, ticket);
  // Past this point at least one of the two is true, which the choice of format below relies on.
  if (!isLimited && !isExpiringSoon) return undefined;

  // Matters only for a limited price. Limited and expiring gives discountedTicketDetailsFormat,
  // limited alone gives the text about redemptions, and expiring alone gives the expiry text.
  const limitedFormat = isExpiringSoon
    ? texts.discountedTicketDetailsFormat
    : texts.discountedTicketWithLimitedRedemptionsDetailsFormat;
  // The same values go to each of the three formats, and a format uses those it has placeholders
  // for.
  return i18n.template(
    isLimited ? limitedFormat : texts.discountedTicketExpiringSoonDetailsFormat,
    {
      remainingRedemptions: getRemainingRedemptions(showtimeId, ticket),
      maximumRedemptions: getTicketLimits(showtimeId, ticket).maxForOrder,
      expiresAt: getTicketPromotionExpiry(showtimeId, ticket),
    },
  );
};
