/*
 * Defines how failed actions on an order are reported, with a table of codes and an error class
 * that accepts only these and the generic ones. Code that catches the error can read the class
 * from its name and the reason from its code.
 */
import { DomainError } from "./DomainError.ts";
import type { GenericErrorCode } from "./DomainError.ts";

/**
 * The numbers matter more than the names: CurrentSubscriptionFrozen is 40223 here but 30017 among
 * the member codes, so the two must not be mixed. The sequence skips from 40228 to 40231.
 */
export const OrderErrorCode = {
  GiftCardExpired: 40201,
  InsufficientGiftCardBalance: 40202,
  GiftCardCredentialsInvalid: 40203,
  VoucherCredentialsInvalid: 40204,
  VoucherAlreadyAdded: 40205,
  VoucherAlreadyInUse: 40206,
  VoucherExpired: 40207,
  VoucherInvalidForOrder: 40208,
  VoucherInvalidated: 40209,
  NoVoucherRedemptionsLeft: 40210,
  InvalidOrderType: 40211,
  ThirdPartyMemberCardDeclined: 40212,
  ThirdPartyMemberCardAlreadyAdded: 40213,
  NoValidTicketsAvailableForThirdPartyMemberCard: 40214,
  GiftCardAlreadyAdded: 40215,
  SeatsUnavailable: 40216,
  MemberTicketRedemptionCardDeclined: 40217,
  MemberTicketRedemptionCardAlreadyAddedForTicketType: 40218,
  InvalidSubscriptionBillingOptionId: 40219,
  SubscriptionNotAvailableForMember: 40220,
  CurrentSubscriptionMinimumRequiredPeriodNotMet: 40221,
  CurrentSubscriptionOnHold: 40222,
  CurrentSubscriptionFrozen: 40223,
  OrderNotCreated: 40224,
  OrderAlreadyCreated: 40225,
  NoValidTicketsAvailableForMemberTicketRedemptionCard: 40226,
  DealNotAvailableOnSalesChannel: 40227,
  OrderItemsUnavailable: 40228,
  TicketVoucherInvalidForDistributor: 40231,
  TicketVoucherInvalidForFilm: 40232,
  TicketVoucherInvalidForPublicHoliday: 40233,
  DiscountsUnavailable: 40234,
  DiscountInvalidForPublicHoliday: 40235,
  DiscountInvalidForFilm: 40236,
  DiscountInvalidForDistributor: 40237,
  FullRefundAlreadyCollected: 40238,
  FullRefundAlreadyRefunded: 40239,
  FullRefundShowtimeRefundWindowEnded: 40240,
  FullRefundPaymentDeclined: 40241,
  FullRefundPaymentUnsettled: 40242,
  FullRefundNonRefundableOrderLines: 40243,
  FullRefundNoRefundableOrderLines: 40244,
  FullRefundTooSoonAfterOrderConfirmation: 40245,
  ThirdPartySchemeLimitExceeded: 40246,
} as const;
/**
 * Derived from the table, so a code added there is at once accepted by OrderError.
 */
export type OrderErrorCode = (typeof OrderErrorCode)[keyof typeof OrderErrorCode];

/** An action on an order failed. */
export class OrderError extends DomainError<OrderErrorCode | GenericErrorCode> {
  /**
   * The field is set after the base constructor has run, so within that constructor the name isn't
   * "OrderError" yet.
   */
  override readonly name = "OrderError";
}
