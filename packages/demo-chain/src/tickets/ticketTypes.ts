/*
 * Combines every area with every kind of ticket and keeps the results in maps by ticket type id.
 * The three maps come from the same loop, so they have the same keys. A kind with nested tickets
 * becomes a package whose parts lie in the same area.
 */
import type { AreaCategory, TicketType, TranslatableText } from "ulk-domain/sales-api/contract";
import { areaCategoriesById } from "../seats/areaCategories.ts";
import { ticketKinds } from "./ticketKinds.ts";
import type { TicketKindRow } from "./ticketKinds.ts";

/**
 * Its tickets keep the bare kind as id and the plain name: "adult" here, but "adult-balcony" in
 * the balcony.
 */
const firstArea = "stalls";

/** Each kind of ticket has a separate type for each area. */
export const ticketTypeIdIn = (areaCategoryId: string, kind: string) =>
  areaCategoryId === firstArea ? kind : `${kind}-${areaCategoryId}`;

/**
 * The languages are those of the kind's name; where the area lacks one, its untranslated text is
 * added instead.
 */
const nameIn = (area: TranslatableText, kind: TranslatableText): TranslatableText => ({
  text: `${kind.text}, ${area.text}`,
  translations: kind.translations.map(({ languageTag, text }) => {
    const translated = area.translations.find((one) => one.languageTag === languageTag);
    return { languageTag, text: `${text}, ${translated?.text ?? area.text}` };
  }),
});

/**
 * Nested ids get the area too, so family-balcony contains adult-balcony and child-balcony. Display
 * priorities start at 1 again in each area.
 */
const toTicketType = (
  area: AreaCategory,
  kind: string,
  { name, about, isForMembers, tickets, items = {} }: TicketKindRow,
  index: number,
): TicketType => ({
  id: ticketTypeIdIn(area.id, kind),
  areaCategoryId: area.id,
  isRestrictedToMembers: isForMembers ?? false,
  displayPriority: index + 1,
  description: area.id === firstArea ? name : nameIn(area.name, name),
  longDescription: about,
  ...(tickets
    ? {
        type: "Package",
        tickets: Object.entries(tickets).map(([nested, quantity]) => ({
          ticketTypeId: ticketTypeIdIn(area.id, nested),
          quantity,
        })),
        items: Object.entries(items).map(([itemId, quantity]) => ({ itemId, quantity })),
      }
    : { type: "Normal" }),
});

/** A map with one value for each ticket type, by its id. */
const forEachType = <T>(create: (...of: Parameters<typeof toTicketType>) => T) =>
  new Map(
    [...areaCategoriesById.values()].flatMap((area) =>
      Object.entries<TicketKindRow>(ticketKinds).map(([kind, row], index): [string, T] => [
        ticketTypeIdIn(area.id, kind),
        create(area, kind, row, index),
      ]),
    ),
  );

export const ticketTypesById = forEachType(toTicketType);

/** The kind of each ticket type, without its area. */
export const kindsByType = forEachType((_area, kind) => kind);

/** The names of their pictures. */
export const ticketPictures = forEachType((_area, _kind, { picture }) => ({ picture }));
