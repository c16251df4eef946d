/*
 * Defines what the completed order list accepts: its data, its default settings and the schema
 * that its props are checked against. The texts and icons objects are used twice, as default
 * values and as input for the schema, so a key added there reaches both. The prop type is derived
 * from the schema, and the components that render the list take their types from it.
 */
import { CompletedOrderListType } from "ulk-domain/order/completion";
import type { EntityMap } from "ulk-domain/records";
import type {
  Film,
  Item,
  Order,
  Showtime,
  Site,
  Subscription,
  SubscriptionBillingOption,
} from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import { carouselConfigSchema } from "../../basics/carousel/CarouselConfig.ts";
import { FilmThumbnailMediaType } from "../../browsing/films/thumbnail/filmThumbnailProps.ts";
import { childrenSchema, headingLevelSchema, imageSizeSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";

const { boolean, fn, nonEmptyString, number, object, oneOf, optional } = validators;

/**
 * Keys and values are spelled alike, so the type below, built from the keys, also describes the
 * values, and plain strings such as "Carousel" are accepted.
 */
export const CompletedOrderListMode = { List: "List", Carousel: "Carousel" } as const;
export type CompletedOrderListMode = keyof typeof CompletedOrderListMode;

/** The orders, with all records that they refer to. */
export interface CompletedOrderListData {
  /**
   * Parent and child orders lie side by side in this flat array. They are put into groups only
   * when the list renders.
   */
  orders: readonly Order[];
  /**
   * Keyed by id, because the components find a film, site or item through the id that an order or
   * showtime holds.
   */
  relatedData: {
    films: EntityMap<Film>;
    items: EntityMap<Item>;
    showtimes: EntityMap<Showtime>;
    sites: EntityMap<Site>;
    subscriptions: EntityMap<Subscription>;
    subscriptionBillingOptions: EntityMap<SubscriptionBillingOption>;
  };
}

/**
 * The placeholders stand in ordinary double-quoted strings, so JavaScript leaves them alone and
 * i18n.template fills them in at render time. Turning one into a backtick string would make
 * JavaScript evaluate the placeholder at once. The comma in showtimeStartsAtFormat matters as
 * well: the order ticket splits the finished text at its last comma to style the hour separately.
 */
const texts = {
  itemOnlyOrderHeading: "Food & drink order",
  giftShopOrderHeading: "Gift shop order",
  subscriptionOrderHeading: "Subscription order",
  refundedOrderTagLabel: "Refunded",
  itemQuantityFormat: "x ${quantity}",
  ticketQuantityFormat: "x ${quantity}",
  orderCountFormat: "x ${quantity} orders",
  showtimeStartsAtFormat: "${startsAt|d|ddd MMM D, h:mm a}",
  orderStatusShowtimeAdmittedLabel: "Enjoy the show!",
  orderStatusShowtimeAdmittingNowLabel: "Admitting now",
  orderStatusShowtimeNowPlayingLabel: "Now playing",
  orderStatusShowtimePendingFormat: "Up next\u2002|\u2002${startsAt|d|D/MM/YY}",
  orderStatusShowtimePendingTodayFormat: "Today\u2002|\u2002${startsAt|d|h:mm a}",
  noActiveOrdersTitle: "You don't have any upcoming orders.",
  noActiveOrdersMessage: "Your upcoming ticket orders and food & drink orders will be shown here.",
  noExpiredOrdersTitle: "You don't have any recent orders.",
  noExpiredOrdersMessage: "Your recent orders will be shown here.",
  noOrdersActionButtonLabel: "Browse films",
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage: "Refresh your browser to try loading your orders again.",
  recurringSubscriptionTagLabel: "Recurring",
  nonRecurringSubscriptionTagLabel: "One-off payment",
};

/**
 * The icon for an empty list is kept out of here, since the schema makes that one optional and the
 * rest are passed to textsSchema as they stand.
 */
const icons = {
  ticketCountIconName: "ticket",
  itemCountIconName: "popcorn",
  giftShopItemCountIconName: "gift",
  orderCountIconName: "receipt",
  failedToLoadDataIconName: "generic-error-message",
};

/**
 * The casts widen single values such as "List" to their full union, as the type of the defaults
 * would otherwise allow just that one value. Settings without a default, such as maximumOrders and
 * orderUrlFactory, are left out and are optional in the schema.
 */
export const completedOrderListDefaults = {
  config: {
    listType: CompletedOrderListType.Active as CompletedOrderListType,
    mode: CompletedOrderListMode.List as CompletedOrderListMode,
    filmThumbnailMediaType: FilmThumbnailMediaType.Poster as FilmThumbnailMediaType,
    orderHeadingLevel: "h3" as HeadingLevel,
    showNoOrdersMessage: true,
    showUpNextOrderStatus: true,
    carousel: {
      disabled: false,
      config: {
        showPositionIndicators: false,
        settings: { slidesToScroll: "auto" as const, watchDrag: true, dragFree: true },
      },
    },
  },
  displayText: texts,
  assets: { ...icons, noOrdersIconName: "transactions-info-message" },
  cdnOptions: {
    filmThumbnailImage: { width: 300 },
    itemImage: { width: 190 },
    subscriptionLogo: { height: 50 },
  },
  events: {},
};

/** The records are checked when they arrive. */
const dataSchema: SchemaCheck<CompletedOrderListData> = (value, report, path) => {
  // Optional chaining lets a null or undefined value end up as "not an array", so it is reported
  // like an object without orders instead of throwing. An empty array passes, and leads to the
  // message for no orders.
  const isValid = Array.isArray((value as Partial<CompletedOrderListData> | undefined)?.orders);
  if (!isValid) report(`${path} has no orders.`);
  return isValid;
};

/**
 * Each key of the defaults has its counterpart here, so a new setting has to be entered in both
 * places, or be optional if it gets no default.
 */
export const completedOrderListSchema = object({
  data: dataSchema,
  config: object({
    /** Expired ones are listed one by one. */
    listType: oneOf(CompletedOrderListType),
    mode: oneOf(CompletedOrderListMode),
    /** By default all. */
    maximumOrders: optional(number({ min: 1 })),
    /** An order without an address looks disabled. */
    orderUrlFactory: optional(fn<(order: Order) => string | undefined>()),
    filmThumbnailMediaType: oneOf(FilmThumbnailMediaType),
    orderHeadingLevel: headingLevelSchema,
    showNoOrdersMessage: boolean(),
    /** Whether the next ticket says when it starts. */
    showUpNextOrderStatus: boolean(),
    carousel: object({ disabled: boolean(), config: carouselConfigSchema }),
  }),
  displayText: textsSchema(texts),
  assets: textsSchema(icons, { noOrdersIconName: optional(nonEmptyString) }),
  cdnOptions: object({
    filmThumbnailImage: imageSizeSchema,
    itemImage: imageSizeSchema,
    subscriptionLogo: imageSizeSchema,
  }),
  events: object({
    onOrderClicked: optional(fn<(order: Order) => void>()),
    /** Without it the message has no button. */
    onNoOrdersActionButtonClicked: optional(fn<() => void>()),
  }),
  className: optional(nonEmptyString),
  /** After the last order, such as a link to all of them. */
  children: optional(childrenSchema),
});

/**
 * Describes the props after the defaults are filled in, which is why the components read nested
 * values such as config.carousel.config without checking for undefined.
 */
export type CompletedOrderListProps = CheckedBy<typeof completedOrderListSchema>;
