/*
 * Builds the markup that shows an order on a payment page. The order is joined once with its
 * related records, which are then looked up by id for each showtime and item. Names are translated
 * into the page's language, times are given in the cinema's own time zone, and amounts go through
 * formatMoney. The paid part is not read from the order: it is what the total has above the
 * outstanding amount.
 */
import type { Order, OrderRelatedData, TranslatableText } from "ulk-domain/sales-api/contract";
import type { Chain } from "../../chain/chain.ts";
import { minus } from "../../chain/money.ts";
import { inLanguage } from "../../chain/texts.ts";
import { outstandingAmount, relatedToOrders } from "../../orders/orderResponse.ts";
import { html } from "./markup.ts";
import { formatMoney } from "./money.ts";
import { textsIn } from "./texts.ts";

/**
 * Lets a missing name through as undefined, so callers can chain it onto a lookup that found
 * nothing.
 */
const translate = (name: TranslatableText | undefined, languageTag: string) =>
  name && inLanguage(name, languageTag);

const byId = <T extends { id: string }>(records: T[], id: string | undefined) =>
  records.find((record) => record.id === id);

/** Such as "Tue 22 Dec, 7:30 PM", as in the app. */
const formatStart = (startsAt: string, timeZone: string | undefined, languageTag: string) => {
  const format = (options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(languageTag, { ...options, timeZone }).format(Date.parse(startsAt));
  // Formats each part by itself, so weekday, day and month keep this order in every language.
  const day = [{ weekday: "short" }, { day: "numeric" }, { month: "short" }] as const;
  return `${day.map(format).join(" ")}, ${format({ timeStyle: "short" })}`;
};

const showtimeLines = (
  { showtimeId, seats }: Order["showtimes"][number],
  { showtimes, films, sites, screens }: OrderRelatedData,
  languageTag: string,
) => {
  const showtime = byId(showtimes, showtimeId);
  const site = byId(sites, showtime?.siteId);
  const startsAt = showtime?.schedule.startsAt ?? "";
  const time = formatStart(startsAt, site?.ianaTimeZoneName, languageTag);
  const places = [site?.name, byId(screens, showtime?.screenId)?.name].map((name) =>
    translate(name, languageTag),
  );
  const labels = seats.map(({ rowLabel, seatLabel }) => `${rowLabel}${seatLabel ?? ""}`);
  return html`<section class="bought">
    <h2>${translate(byId(films, showtime?.filmId)?.title, languageTag)}</h2>
    <p>${places.join(", ")}</p>
    <p>${[time, ...labels].join(" · ")}</p>
  </section>`;
};

/** What the order contains, and how much is left to pay. */
export const orderSummary = (chain: Chain, order: Order, languageTag: string) => {
  const texts = textsIn(languageTag);
  const related = relatedToOrders(chain, [order]);
  const names = order.items.map(({ itemId }) =>
    translate(byId(related.items, itemId)?.name, languageTag),
  );
  const due = outstandingAmount(order);
  // With a total of 27.50 and 17.50 due, 10 is paid. It is shown negated, as a deduction.
  const paid = minus(order.totalPrice.valueIncludingTax, due);
  return html` ${order.showtimes.map((showtime) => showtimeLines(showtime, related, languageTag))}
    ${names.length > 0 && html`<p class="bought">${names.join(", ")}</p>`}
    ${paid > 0 && html`<p class="line">${texts.paid} <span>${formatMoney(chain, -paid, languageTag)}</span></p>`}
    <p class="due">${texts.toPay} <strong>${formatMoney(chain, due, languageTag)}</strong></p>`;
};
