import { isMotionValue } from "motion/react";
import type { MotionValue } from "motion/react";
import { itemDeliveryMethodSchema } from "ulk-domain/order/deliveries";
import type { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import type { GoogleWalletPassResponse, Order, Site } from "ulk-domain/sales-api/contract";
import type { SeatState } from "ulk-domain/seats";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import { BarcodeType, barcodeTypeSchema } from "../../basics/barcode/Barcode.tsx";
import { headingLevelSchema, imageSizeSchema } from "../../frame/propChecks.ts";
import { seatSelectionTextNames } from "../../frame/settings/seatSelectionTexts.ts";
import { checkEach, textsSchema } from "../../frame/settings/textsSchema.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import { createSiteMapLink } from "../map-links/createMapLink.ts";
import { itemDeliveryTexts } from "./itemDeliveryTexts.ts";
import { orderActionTexts } from "./orderActionTexts.ts";
import { refundTexts } from "./refundTexts.ts";
import { ticketTexts } from "./ticketTexts.ts";

const { array, boolean, fn, nonEmptyString, number, object, optional } = validators;

const levels = { h1: "h1", h2: "h2", h3: "h3" } as const satisfies Record<string, HeadingLevel>;

export const completedOrderDefaults = {
  config: {
    barcodeType: BarcodeType.QrCode,
    orderHeadingLevel: levels.h1,
    orderSectionHeadingLevel: levels.h2,
    orderDetailsSectionHeadingLevel: levels.h3,
    showtimeCountdownThresholdInMinutes: 120,
    refunds: { showButton: true },
    itemDeliveries: { show: true, showPreparationPrompt: true, showItemImages: true },
    addToWallet: { showAppleWalletButton: true, showGoogleWalletButton: true },
    addToCalendar: { showButton: true },
    swapSeats: { showButton: true },
    addFood: { show: false },
    surveys: { showPrompt: true },
    siteUrlFactory: createSiteMapLink,
  },
  displayText: {
    ...ticketTexts,
    ...itemDeliveryTexts,
    ...orderActionTexts,
    ...refundTexts,
    createRefundErrorFailedPaymentDeclinedTitle: refundTexts.createRefundErrorFailedTitle,
    createRefundErrorFailedPaymentUnsettledTitle: refundTexts.createRefundErrorFailedTitle,
    createRefundErrorFailedTooSoonAfterEmailConfirmationTitle:
      refundTexts.createRefundErrorFailedTitle,
  },
  assets: {
    addFoodButtonIconName: "popcorn",
    addFoodModalAcceptButtonIconName: "chevron-right",
    addFoodModalCustomLocationDeliveryOptionIconName: "table-and-chairs",
    addFoodModalInSeatDeliveryOptionIconName: "seat-cropped",
    addFoodModalPickupOptionIconName: "person-walk",
    addToCalendarButtonIconName: "calendar",
    backgroundLoadingIndicatorOfflineIconName: "wifi-offline",
    backgroundLoadingIndicatorRefetchFailedIconName: "warning-circle",
    backgroundLoadingIndicatorRefetchingIconName: "spinner",
    itemDeliveryPromptIconName: "popcorn",
    refundAvailableButtonIconName: "refund",
    refundUnavailableButtonIconName: "refund-strike",
    siteLinkIconName: "arrow-square-out-bold",
    swapSeatsAvailableButtonIconName: "swap-seats",
    swapSeatsFailedToLoadDataIconName: "generic-error-message",
    swapSeatsLoadingButtonIconName: "spinner",
    swapSeatsUnavailableButtonIconName: "swap-seats-strike",
  },
  cdnOptions: {
    heroBannerImage: { height: 640 },
    censorRatingIcon: { height: 60 },
    itemDeliveryItemImage: { width: 190 },
  },
  events: {},
};

const showButtonSchema = object({ showButton: boolean() });

const motionValueSchema: SchemaCheck<MotionValue<number>> = (value, report, path) => {
  const isValid = isMotionValue(value);
  if (!isValid) report(`${path} is not a motion value.`);
  return isValid;
};

export const completedOrderSchema = object({
  config: object({
    barcodeType: barcodeTypeSchema,
    /** Of the film's title. */
    orderHeadingLevel: headingLevelSchema,
    orderSectionHeadingLevel: headingLevelSchema,
    orderDetailsSectionHeadingLevel: headingLevelSchema,
    /** From when the time until the showtime is counted down; 0 for never. */
    showtimeCountdownThresholdInMinutes: number({ min: 0 }),
    refunds: showButtonSchema,
    itemDeliveries: object({
      show: boolean(),
      showPreparationPrompt: boolean(),
      showItemImages: boolean(),
    }),
    addToWallet: object({ showAppleWalletButton: boolean(), showGoogleWalletButton: boolean() }),
    addToCalendar: showButtonSchema,
    swapSeats: showButtonSchema,
    addFood: object({
      show: boolean(),
      /** By default all that the cinema offers. */
      availableMethods: optional(array({ items: itemDeliveryMethodSchema })),
    }),
    surveys: object({ showPrompt: boolean() }),
    /** By default the cinema's place on the map. */
    siteUrlFactory: optional(fn<(site: Site) => string | undefined>()),
  }),
  displayText: textsSchema(
    completedOrderDefaults.displayText,
    // Of the seat map in which the guest chooses other seats.
    checkEach(seatSelectionTextNames, optional(nonEmptyString)),
  ),
  assets: textsSchema(completedOrderDefaults.assets),
  cdnOptions: object({
    heroBannerImage: object({
      width: optional(number({ min: 1 })),
      height: optional(number({ min: 1 })),
      /** Addresses of pictures for orders without a film. */
      giftShopOrderSource: optional(nonEmptyString),
      fallbackSource: optional(nonEmptyString),
    }),
    censorRatingIcon: imageSizeSchema,
    itemDeliveryItemImage: imageSizeSchema,
  }),
  events: object({
    /** Gets the order's calendar file, which is otherwise downloaded. */
    onAddToCalendar: optional(fn<(calendarEvent: Blob) => unknown>()),
    /** Gets the order's pass, which is otherwise downloaded. */
    onAddToAppleWallet: optional(fn<(pass: Blob) => unknown>()),
    /** Gets the link that adds the pass, which is otherwise opened in a new window. */
    onAddToGoogleWallet: optional(fn<(pass: GoogleWalletPassResponse) => unknown>()),
    /** Called for each seat tapped while the guest changes seats; false ignores the tap. */
    onSwapSeatsSeatClicked: optional(fn<(seatState: SeatState) => unknown>()),
    /** Called when the first answers are saved. */
    onSurveyStarted: optional(fn<(order: Order) => unknown>()),
    /** Buttons show that they are loading until the promise settles. */
    onAddFoodStarted: optional(fn<(order: Order, mode: ItemDeliveryMode) => unknown>()),
  }),
  /** How far the page is scrolled, from 0 to 1; by default the ticket itself. */
  scrollYProgress: optional(motionValueSchema),
});

export type CompletedOrderProps = CheckedBy<typeof completedOrderSchema>;
