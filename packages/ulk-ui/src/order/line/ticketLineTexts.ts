import {
  findTicketType,
  getRedemptionCardTicketTypeAvailability,
  getSalesItem,
} from "ulk-domain/order/contents";
import { getRewardTicketTypeAvailability } from "ulk-domain/order/prices";
import { TicketKind } from "ulk-domain/sales-api/contract";
import type { TicketSource, TicketType } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

/** A text for each known ticket and item of a package. The format has `quantity` and `description`. */
export const getPackageContents = (ticketType: TicketType, format: string, i18n: I18nFormatter) => {
  if (ticketType.type !== TicketKind.Package) return [];
  const tickets = (ticketType.tickets ?? []).map(({ ticketTypeId, quantity }) => ({
    quantity,
    name: findTicketType(ticketTypeId)?.description,
  }));
  const items = (ticketType.items ?? []).map(({ itemId, quantity }) => ({
    quantity,
    name: getSalesItem(itemId)?.name,
  }));
  return [...tickets, ...items].flatMap(({ quantity, name }) =>
    name ? i18n.template(format, { quantity, description: i18n.translatable(name) }) : [],
  );
};

/** What a ticket type offers: in the chain's words, or the contents of a package. */
export const getTicketLineDescription = (
  ticketType: TicketType,
  format: string,
  i18n: I18nFormatter,
) =>
  (ticketType.longDescription && i18n.translatable(ticketType.longDescription)) ||
  getPackageContents(ticketType, format, i18n).join(", ") ||
  undefined;

/** Why the guest's card or reward can't pay for this ticket type; undefined if it can. */
export const getTicketLineRedemptionMessage = (
  showtimeId: string,
  ticketType: TicketType,
  { ticketRedemptionCardId, rewardId }: TicketSource,
  displayText: { errorTicketUnavailableForTicketRedemptionCardMessage: string },
  i18n: I18nFormatter,
) => {
  if (ticketRedemptionCardId)
    return getRedemptionCardTicketTypeAvailability(ticketRedemptionCardId, ticketType.id)
      ?.isAvailable
      ? undefined
      : displayText.errorTicketUnavailableForTicketRedemptionCardMessage;
  const availability =
    rewardId && getRewardTicketTypeAvailability(rewardId, showtimeId, ticketType.id);
  return availability && availability.unavailableMessage
    ? i18n.translatable(availability.unavailableMessage)
    : undefined;
};
