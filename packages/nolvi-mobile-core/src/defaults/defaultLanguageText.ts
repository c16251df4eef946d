import type { DisplayTextArea } from "./displayTextArea.ts";
import { browsingTexts } from "./texts/browsing.ts";
import { foodAndBeverageTexts } from "./texts/foodAndBeverage.ts";
import { livingTicketTexts } from "./texts/livingTicket.ts";
import { memberTexts } from "./texts/members.ts";
import { paymentTexts } from "./texts/payment.ts";
import { seatMapTexts } from "./texts/seatMap.ts";
import { sharedTexts } from "./texts/shared.ts";
import { sitesTexts } from "./texts/sites.ts";
import { ticketsTexts } from "./texts/tickets.ts";
import { transactionTexts } from "./texts/transaction.ts";

/**
 * The English texts under those of the chain. They also stand in for what it leaves out in another language: a
 * button without a word is worse than one in English.
 */
export const defaultLanguageText = {
  browsing: browsingTexts,
  foodAndBeverage: foodAndBeverageTexts,
  livingTicket: livingTicketTexts,
  loyalty: memberTexts,
  seatMap: seatMapTexts,
  shared: sharedTexts,
  sites: sitesTexts,
  tickets: ticketsTexts,
  transaction: { payment: paymentTexts, transaction: transactionTexts },
} satisfies Record<string, DisplayTextArea>;
