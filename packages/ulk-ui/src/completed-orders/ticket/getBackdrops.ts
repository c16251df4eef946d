/*
 * Lists picture addresses by preference: the film's backdrop if there is a showtime, the gift
 * shop's picture for its orders, and then the general fallback. Undefined entries are dropped, so
 * the list can be empty and callers have to allow for that.
 */
import type { CompletedOrderState } from "ulk-domain/order/completion";
import { OrderType } from "ulk-domain/sales-api/contract";
import type { Order } from "ulk-domain/sales-api/contract";
import { FilmImageMediaType, getFilmImageUrl } from "../../browsing/films/image/filmImages.ts";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";

/** Addresses of pictures behind the barcode. Each is seen when those before it can't be loaded. */
export const getBackdrops = (
  { type }: Order,
  { currentShowtime }: CompletedOrderState,
  { heroBannerImage }: CompletedOrderProps["cdnOptions"],
) => {
  // What remains beside the two addresses is the size that the film's picture is asked for.
  const { giftShopOrderSource, fallbackSource, ...size } = heroBannerImage;
  return [
    currentShowtime && getFilmImageUrl(currentShowtime.film, FilmImageMediaType.Backdrop, size),
    type === OrderType.GiftShop ? giftShopOrderSource : undefined,
    fallbackSource,
  ].filter((address) => address !== undefined);
};
