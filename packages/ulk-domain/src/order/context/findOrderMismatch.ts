/*
 * Compares a subject with the order in progress and returns a message about the first difference.
 * Site and location come first, and only if the order has a site; the showtime comes last. What
 * the subject leaves out never counts as a difference.
 */
import { getShowtime } from "../../browsing/showtimes.ts";
import { getOrderShowtimes } from "../contents/orderShowtimes.ts";
import { getOrderSiteId, getOrderSiteOrderLocationId } from "../lifecycle/currentOrder.ts";
import type { OrderSubject } from "./OrderSubject.ts";

const findSiteMismatch = ({ siteId }: OrderSubject, orderSiteId: string) =>
  siteId && siteId !== orderSiteId
    ? `The specified siteId: "${siteId}" does not match the siteId of the in-progress order: "${orderSiteId}"`
    : undefined;

const findLocationMismatch = ({ siteOrderLocationId }: OrderSubject) => {
  const orderLocationId = getOrderSiteOrderLocationId();
  return siteOrderLocationId && siteOrderLocationId !== orderLocationId
    ? `The specified siteOrderLocationId: "${siteOrderLocationId}" does not match the siteOrderLocationId of the in-progress order: "${orderLocationId}"`
    : undefined;
};

const findShowtimeMismatch = ({ showtimeId }: OrderSubject, orderSiteId: string | undefined) => {
  if (!showtimeId) return undefined;
  // A showtime that isn't loaded has no site to compare, so only its id is checked below.
  const siteId = getShowtime(showtimeId)?.siteId;
  if (siteId && orderSiteId && siteId !== orderSiteId)
    return `The specified siteId: "${siteId}" of the specified showtime: "${showtimeId}" does not match the siteId of the in-progress order: "${orderSiteId}"`;
  const showtimes = getOrderShowtimes();
  // An order without showtimes can still take one: "late" at "harbour" fits an order for "harbour"
  // that has none yet, but not one that already has "early".
  return showtimes.length > 0 && !showtimes.some((one) => one.showtimeId === showtimeId)
    ? `The specified showtimeId: "${showtimeId}" does not match a showtime in the in-progress order`
    : undefined;
};

/** Why the order in progress can't be continued for a subject; undefined if it can. */
export const findOrderMismatch = (subject: OrderSubject) => {
  const orderSiteId = getOrderSiteId();
  const placeMismatch = orderSiteId
    ? (findSiteMismatch(subject, orderSiteId) ?? findLocationMismatch(subject))
    : undefined;
  return placeMismatch ?? findShowtimeMismatch(subject, orderSiteId);
};
