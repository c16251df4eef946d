/*
 * Answers requests for the calendar event and the wallet passes of an order. visitOf gathers the
 * film, place and times from the order's first showtime, and the calendar file and the Apple pass
 * are built from them. Both wallet operations go through visitForPass, which adds the ticket
 * check; the calendar event does without it. The Google operation returns only a link.
 */
import { strToU8, zipSync } from "fflate";
import type { GoogleWalletPassResponse, Order } from "ulk-domain/sales-api/contract";
import { filmsOf, sitesOf } from "../browsing/catalogue.ts";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { HttpResponse, found, operations } from "../chain/operations.ts";
import { toUtcText } from "../chain/time.ts";
import { completedOrder, currentOrder } from "../orders/orders.ts";
import { checkTickets } from "./checkTickets.ts";

/** The data for a calendar event and a wallet pass. */
const visitOf = (chain: Chain, order: Order) => {
  const showtime = findShowtime(chain, order.showtimes[0]?.showtimeId ?? "");
  if (!showtime) return undefined;
  // An unknown site or a missing address line is tolerated: the flatMap below drops absent parts,
  // so the place has no stray commas.
  const site = sitesOf(chain).get(showtime.siteId);
  const { line1, line2 } = site?.contactDetails.addressV2 ?? {};
  return {
    film: filmsOf(chain).get(showtime.filmId)?.title.text ?? "",
    place: [site?.name, line1, line2].flatMap((line) => line?.text ?? []).join(", "),
    ...showtime.schedule,
  };
};

const visitForPass = (chain: Chain, order: Order) => {
  // The result is not used, so this check can stop a pass only by throwing. It runs before the
  // lookup, so its error comes ahead of the 404 for a showtime.
  checkTickets(order);
  return found(visitOf(chain, order), "showtime");
};

/** 20261224T193000Z */
const calendarTime = (milliseconds: number) => toUtcText(milliseconds).replace(/[-:]|\.\d+/g, "");

/**
 * These characters have a meaning of their own in calendar text. One pass puts a backslash before
 * each, so "Hall 1, Berlin" becomes "Hall 1\, Berlin" and added backslashes are not escaped again.
 */
const calendarText = (text: string) => text.replace(/[\\;,]/g, "\\$&");

export const assetOperations = operations({
  "GET orders/completed/{orderId}/assets/calendar-event": ({ chain, path }) => {
    const { order } = completedOrder(chain, path.orderId);
    const visit = found(visitOf(chain, order), "showtime in this order");
    const lines = [
      "BEGIN:VCALENDAR",
      "VERSION:2.0",
      "PRODID:-//Demo chain//Tickets//EN",
      "BEGIN:VEVENT",
      `UID:${order.id}`,
      `DTSTAMP:${calendarTime(chain.now())}`,
      `DTSTART:${calendarTime(Date.parse(visit.startsAt))}`,
      `DTEND:${calendarTime(Date.parse(visit.endsAt))}`,
      `SUMMARY:${calendarText(visit.film)}`,
      `LOCATION:${calendarText(visit.place)}`,
      `DESCRIPTION:${calendarText(`Booking ${order.booking.id}`)}`,
      "END:VEVENT",
      "END:VCALENDAR",
    ];
    // The calendar format ends every line with CRLF, the last one included.
    return new HttpResponse(`${lines.join("\r\n")}\r\n`, { "Content-Type": "text/calendar" });
  },

  "GET orders/completed/{orderId}/assets/apple-wallet-pass": ({ chain, path }) => {
    const { order } = currentOrder(chain, path.orderId);
    const { film, place, startsAt } = visitForPass(chain, order);
    const pass = {
      formatVersion: 1,
      serialNumber: order.id,
      description: film,
      relevantDate: startsAt,
      eventTicket: { primaryFields: [{ key: "film", label: place, value: film }] },
      barcodes: [
        { format: "PKBarcodeFormatQR", message: order.booking.id, messageEncoding: "utf-8" },
      ],
    };
    // A pass is an archive, and so is what several of them come in.
    const file = zipSync({ "pass.json": strToU8(JSON.stringify(pass)) });
    return new HttpResponse(zipSync({ "ticket.pkpass": file }), {
      "Content-Type": "application/vnd.apple.pkpasses",
    });
  },

  "GET orders/completed/{orderId}/assets/google-wallet-pass": ({
    chain,
    path,
    origin,
  }): GoogleWalletPassResponse => {
    const { order } = currentOrder(chain, path.orderId);
    // Called only for its refusals: the link needs just the order's id, but an order without a
    // showtime must not get one.
    visitForPass(chain, order);
    return { url: `${origin}/cms/pages/wallet-pass?order=${order.id}` };
  },
});
