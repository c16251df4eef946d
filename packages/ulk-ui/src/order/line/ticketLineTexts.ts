import {
  findTicketItem,
  findTicketType,
  getRedemptionCardTicketTypeAvailability,
} from "ulk-domain/order/contents";
import { getRewardTicketTypeAvailability } from "ulk-domain/order/prices";
import { TicketKind } from "ulk-domain/sales-api/contract";
import type { Item, TicketSource, TicketType } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

/** Finds what is in a package: as it is sold for a showtime, or as an order has it. */
interface PackageRecords {
  findTicketType: (ticket: { ticketTypeId: string }) => TicketType | undefined;
  findItem: (item: { itemId: string }) => Item | undefined;
}

/** A text for each known ticket and item of a package. The format has `quantity` and `description`. */
export const getPackageContents = (
  ticketType: TicketType,
  { findTicketType, findItem }: PackageRecords,
  format: string,
  i18n: I18nFormatter,
) => {
  if (ticketType.type !== TicketKind.Package) return [];
  const tickets = (ticketType.tickets ?? []).map((ticket) => ({
    quantity: ticket.quantity,
    name: findTicketType(ticket)?.description,
  }));
  const items = (ticketType.items ?? []).map((item) => ({
    quantity: item.quantity,
    name: findItem(item)?.name,
  }));
  return [...tickets, ...items].flatMap(({ quantity, name }) =>
    name ? i18n.template(format, { quantity, description: i18n.translatable(name) }) : [],
  );
};

/** What a ticket type offers: in the chain's words, or the contents of a package. */
export const getTicketLineDescription = (
  showtimeId: string,
  ticketType: TicketType,
  format: string,
  i18n: I18nFormatter,
) => {
  const records: PackageRecords = {
    findTicketType: ({ ticketTypeId }) => findTicketType(showtimeId, ticketTypeId),
    findItem: ({ itemId }) => findTicketItem(showtimeId, itemId),
  };
  return (
    (ticketType.longDescription && i18n.translatable(ticketType.longDescription)) ||
    getPackageContents(ticketType, records, format, i18n).join(", ") ||
    undefined
  );
};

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
