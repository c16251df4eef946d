/*
 * Builds four cinemas that satisfy the contract from an id, a name, a street and a town each. The
 * examples draw them, and tests of the list and the picker send some of them as the chain's
 * answer.
 */
import type { Site } from "ulk-domain/sales-api/contract";

const text = (words: string) => ({ text: words, translations: [] });

/**
 * Everything but the four arguments is the same for each cinema, the phone number included, so
 * these can't be told apart by it.
 */
const site = (id: string, name: string, street: string, town: string): Site => ({
  id,
  name: text(name),
  ianaTimeZoneName: "Europe/Berlin",
  contactDetails: {
    phoneNumbers: [{ type: "Business", number: "0431 5550 142" }],
    addressV2: { line1: text(street), line2: text(town) },
  },
  hasSellableItems: true,
  allowedItemDeliveryMethods: [],
});

/** For the component page. Their pictures are the demo chain's. */
export const exampleSites = [
  site("hafenspeicher", "Hafenspeicher", "Speicherkai 12", "24103 Nordhaven"),
  site(
    "kurhaus",
    "Kurhaus-Lichtspiele Bad Elmenhorst",
    "Strandpromenade 8",
    "24235 Bad Elmenhorst",
  ),
  site("schauburg", "Schauburg", "Holtenauer Straße 112", "24105 Nordhaven"),
  site("zeche", "Zeche Auguste", "Förderturmplatz 5", "24146 Elmschenhagen"),
] as const;
