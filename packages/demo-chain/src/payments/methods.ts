import type { WebPaymentMethod } from "ulk-domain/sales-api/contract";
import { text } from "../chain/texts.ts";

/** How guests pay on the web. An app offers the first embedded one, and all that redirect. */
export const webPaymentMethods = [
  {
    id: 1,
    name: text("Card", "Carte", "Karte"),
    type: "Embedded",
    isRecurringBillingSupported: true,
    displayPriority: 1,
  },
  {
    id: 2,
    name: text("Taler"),
    type: "Embedded",
    isRecurringBillingSupported: false,
    displayPriority: 2,
  },
  {
    id: 3,
    name: text("Kwik"),
    type: "Redirect",
    isRecurringBillingSupported: false,
    displayPriority: 3,
  },
] as const satisfies WebPaymentMethod[];

/** The picture of each method that has one, by id. */
export const paymentPictures = new Map([
  ["2", { picture: "taler" }],
  ["3", { picture: "kwik" }],
]);
