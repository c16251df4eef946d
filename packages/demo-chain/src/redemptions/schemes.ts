import type { PersonName, ThirdPartyMemberScheme } from "ulk-domain/sales-api/contract";
import { text } from "../chain/texts.ts";
import type { AreaCategoryId } from "../seats/areaCategories.ts";
import type { TicketKindId } from "../tickets/ticketKinds.ts";

/** Memberships outside the chain whose cards give special ticket prices. */
export const schemes: ThirdPartyMemberScheme[] = [
  {
    id: "filmklub",
    name: text("Filmklub der Eisenbahner", "Ciné-club des cheminots"),
    cardNumberFormat: { fullFormat: "^84\\d{8}$", partialFormat: "^84", prefixLength: 2 },
    seatLimitPerCard: { isUnlimited: true },
  },
  {
    id: "uferpass",
    name: text("Uferpass Nordhaven", "Pass des quais Nordhaven"),
    cardNumberFormat: { fullFormat: "^8401\\d{6}$", partialFormat: "^8401", prefixLength: 4 },
    seatLimitPerCard: { isUnlimited: false, value: 2 },
  },
];

export interface SchemeCard {
  schemeId: string;
  holder: PersonName;
  isBlocked?: true;
  /** The area and kind of ticket that it is valid for, if not all. */
  area?: AreaCategoryId;
  kind?: TicketKindId;
}

const person = (givenName: string, familyName: string): PersonName => ({ givenName, familyName });

/** The cards that guests can try, by number. */
export const schemeCards = new Map<string, SchemeCard>([
  ["8401220518", { schemeId: "uferpass", holder: person("Ida", "Kjelstrup") }],
  ["8422007314", { schemeId: "filmklub", holder: person("Emil", "Rasch") }],
  ["8401990001", { schemeId: "uferpass", holder: person("Otto", "Brandt"), isBlocked: true }],
  ["8401330007", { schemeId: "uferpass", holder: person("Hanne", "Sievers"), area: "balcony" }],
  ["8466110023", { schemeId: "filmklub", holder: person("Lene", "Wiborg"), kind: "student" }],
]);
