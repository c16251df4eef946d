/*
 * Defines the refusals met while an order is being put together: its showtime, items, vouchers,
 * cards and subscription. The static `from` of a class matches the code in a 4xx body against that
 * operation's codes and passes the body to the constructor. Four of the classes then copy a detail
 * out of that body into a public field, since the payload itself is protected. A failure without a
 * known code is returned as it came.
 */
import { apiErrorFamily } from "./apiErrorFamily.ts";
import type { CodeIn } from "./apiErrorFamily.ts";

/**
 * Discounts and vouchers number the same reasons differently: not valid for the film is 10102 here
 * and 12010 for a voucher. 12007 concerns a voucher but is listed here, not in
 * AddVoucherErrorCode.
 */
export const SetShowtimeErrorCode = {
  SeatsUnavailable: 10000,
  InvalidLoyaltyRecognition: 10001,
  InvalidDiscount: 10100,
  DiscountInvalidForPublicHoliday: 10101,
  DiscountInvalidForFilm: 10102,
  DiscountInvalidForDistributor: 10103,
  ThirdPartySchemeLimitExceeded: 10107,
  VoucherRestrictedToSingleRedemption: 12007,
} as const;
export type SetShowtimeErrorCode = CodeIn<typeof SetShowtimeErrorCode>;
export class SetShowtimeError extends apiErrorFamily(
  "SetShowtimeError",
  "Failed to set showtime.",
  SetShowtimeErrorCode,
) {
  /**
   * Field initialisers run after the base constructor has returned, so the payload is already set.
   * A null from the server becomes undefined, which leaves callers one empty value to test.
   */
  readonly discountAvailabilityErrors = this.payload?.discountAvailabilityErrors ?? undefined;
}

/**
 * The seat families use some of these numbers too: 12000 is a wrong voucher here but a sold-out
 * showtime in SeatLayoutError.
 */
export const AddVoucherErrorCode = {
  VoucherCredentialsInvalid: 12000,
  VoucherAlreadyAdded: 12001,
  VoucherInvalidated: 12002,
  NoRedemptionsLeft: 12003,
  VoucherExpired: 12004,
  VoucherInvalidForOrder: 12006,
  DealNotAvailableOnSalesChannel: 12008,
  TicketVoucherInvalidForDistributor: 12009,
  TicketVoucherInvalidForFilm: 12010,
  TicketVoucherInvalidForPublicHoliday: 12011,
} as const;
export type AddVoucherErrorCode = CodeIn<typeof AddVoucherErrorCode>;
export class AddVoucherError extends apiErrorFamily(
  "AddVoucherError",
  "Failed to add voucher.",
  AddVoucherErrorCode,
) {
  /**
   * Undefined when the body has no range or a null one, so a caller must handle 12010 without
   * dates as well.
   */
  readonly filmUnavailableDateTimeRange = this.payload?.filmUnavailableDateTimeRange ?? undefined;
}

/**
 * 12005 isn't known to AddVoucherError, which would return such a refusal unchanged.
 */
export const RemoveVoucherErrorCode = {
  AlreadyInUse: 12005,
} as const;
export type RemoveVoucherErrorCode = CodeIn<typeof RemoveVoucherErrorCode>;
export class RemoveVoucherError extends apiErrorFamily(
  "RemoveVoucherError",
  "Failed to remove voucher.",
  RemoveVoucherErrorCode,
) {}

/**
 * A wrong number or PIN is 11050 when a card is added, but 40000 in GetGiftCardError.
 */
export const AddGiftCardErrorCode = {
  InvalidPaymentAmountRequested: 11000,
  NoRemainingBalanceToPay: 11001,
  InvalidCardNumberOrPin: 11050,
  Expired: 11051,
  InsufficientBalance: 11052,
  AlreadyAdded: 11053,
} as const;
export type AddGiftCardErrorCode = CodeIn<typeof AddGiftCardErrorCode>;
export class AddGiftCardError extends apiErrorFamily(
  "AddGiftCardError",
  "Failed to add gift card.",
  AddGiftCardErrorCode,
) {}

export const AddTicketRedemptionCardErrorCode = {
  Declined: 13000,
  AlreadyAddedForTicketType: 13001,
  ThirdPartyMemberCardHasNoValidTicketForShowtime: 13002,
  ThirdPartyMemberCardHasNoValidTicketForSelectedSeats: 13003,
  ThirdPartyMemberCardHasLoyaltyOnlyTicket: 13004,
} as const;
export type AddTicketRedemptionCardErrorCode = CodeIn<typeof AddTicketRedemptionCardErrorCode>;
export class AddTicketRedemptionCardError extends apiErrorFamily(
  "AddTicketRedemptionCardError",
  "Failed to add ticket redemption card.",
  AddTicketRedemptionCardErrorCode,
) {
  /**
   * Text from the response body, kept apart from `message`, which is built from the code and its
   * name alone.
   */
  readonly thirdPartyMemberSchemeResponseMessage =
    this.payload?.thirdPartyMemberSchemeResponseMessage ?? undefined;
}

/**
 * A frozen subscription is 15004 in an order, but 31003 when a future subscription is set.
 */
export const SetSubscriptionItemErrorCode = {
  InvalidBillingOptionId: 15000,
  SubscriptionNotAvailableForMember: 15001,
  CurrentSubscriptionMinimumRequiredPeriodNotMet: 15002,
  CurrentSubscriptionOnHold: 15003,
  CurrentSubscriptionFrozen: 15004,
  InvalidSubscriptionOrderAction: 15006,
} as const;
export type SetSubscriptionItemErrorCode = CodeIn<typeof SetSubscriptionItemErrorCode>;
export class SetSubscriptionItemError extends apiErrorFamily(
  "SetSubscriptionItemError",
  "Failed to set subscription item.",
  SetSubscriptionItemErrorCode,
) {}

export const SetItemsErrorCode = {
  CommentOnNonPrepItemOrDelivery: 18100,
  PackageChildItemsMustHaveAllOrNoneOnRequestSchedule: 18101,
  OutsideSessionDeliverableTimeRangeForDelivery: 18102,
  NonPrepDeliveryWithItemRequiringPrep: 18103,
  PrepDeliveryWithoutItemsRequiringPrep: 18104,
  NonPrepItemScheduledOnRequest: 18105,
  DeliveryTypeHasIncompatibleScheduling: 18106,
  ItemCommentExceedsMaximumLength: 18107,
  DeliveryCommentExceedsMaximumLength: 18108,
  OrderCommentExceedsMaximumLength: 18109,
  ItemsUnavailable: 18111,
  DiscountsUnavailable: 18112,
  DuplicateOrderLineIdentifiers: 18113,
  InvalidWeight: 18114,
  InvalidPostalDeliveryMethod: 18115,
  MultiplePostalDeliveries: 18116,
} as const;
export type SetItemsErrorCode = CodeIn<typeof SetItemsErrorCode>;
export class SetItemsError extends apiErrorFamily(
  "SetItemsError",
  "Failed to set items.",
  SetItemsErrorCode,
) {
  /**
   * Can hold several entries, one refusal covering more than one item. It is filled from the body
   * whatever the code, so its presence doesn't prove 18111.
   */
  readonly itemAvailabilityErrors = this.payload?.itemAvailabilityErrors ?? undefined;
}

export const GetGiftCardErrorCode = {
  InvalidCardNumberOrPin: 40000,
} as const;
export type GetGiftCardErrorCode = CodeIn<typeof GetGiftCardErrorCode>;
export class GetGiftCardError extends apiErrorFamily(
  "GetGiftCardError",
  "Failed to get gift card.",
  GetGiftCardErrorCode,
) {}
