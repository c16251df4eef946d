/*
 * Pairs the error codes of operations on an order, such as seat swaps, refunds and wallet passes,
 * with classes that callers can test with instanceof. A caller hands a caught failure to the
 * static `from` of the operation's class, which reads the body of a 4xx response and looks its
 * code up in that family alone. A known code becomes an instance of the class; anything else comes
 * back as the same failure, so the result can be thrown either way. The families share some
 * numbers, but a shared number need not mean the same in both.
 */
import { apiErrorFamily } from "./apiErrorFamily.ts";
import type { CodeIn } from "./apiErrorFamily.ts";

/**
 * A swap refused with status 400 and code 16008 gives the message "Failed to swap seats. API error
 * code 16008: SomeSeatsUnavailable". The keys end up in that text, so renaming one changes the
 * message.
 */
export const SwapSeatsErrorCode = {
  SwapSeatsNotEnabled: 16000,
  ShowtimeDoesNotHaveAllocatedSeating: 16001,
  OrderHasNoSeats: 16002,
  OrderIncludesPackageTickets: 16003,
  OrderIncludesInSeatDeliveryItems: 16004,
  OrderRefunded: 16005,
  SomeSeatsDoNotExist: 16006,
  SomeSeatsInInvalidCategory: 16007,
  SomeSeatsUnavailable: 16008,
  DuplicateSeats: 16009,
  ShowtimeEnded: 16010,
  OrderBookingModeUnpaid: 16011,
  OrderExpired: 16300,
} as const;
/**
 * The union of the numbers themselves, not of the names. It is this narrow only through `as
 * const`; without that it would widen to number.
 */
export type SwapSeatsErrorCode = CodeIn<typeof SwapSeatsErrorCode>;
export class SwapSeatsError extends apiErrorFamily(
  "SwapSeatsError",
  "Failed to swap seats.",
  SwapSeatsErrorCode,
) {}

/**
 * 16100 means invalid items here, but in the delivery families below that no preparation is
 * required. Check the class before comparing the code.
 */
export const StartOrderPreparationErrorCode = {
  InvalidItems: 16100,
  AlreadyStarted: 16101,
  OrderExpired: 16300,
} as const;
export type StartOrderPreparationErrorCode = CodeIn<typeof StartOrderPreparationErrorCode>;
export class StartOrderPreparationError extends apiErrorFamily(
  "StartOrderPreparationError",
  "Failed to start order preparation.",
  StartOrderPreparationErrorCode,
) {}

/**
 * The numbers match those of PrepareItemDeliveryError, yet the classes are unrelated: instanceof
 * on one doesn't catch the other.
 */
export const PrepareAllItemDeliveriesErrorCode = {
  PreparationNotRequired: 16100,
  AlreadyStarted: 16101,
  UnsupportedDeliverySchedules: 16102,
  PreparationUnavailable: 16103,
  OrderExpired: 16300,
} as const;
export type PrepareAllItemDeliveriesErrorCode = CodeIn<typeof PrepareAllItemDeliveriesErrorCode>;
export class PrepareAllItemDeliveriesError extends apiErrorFamily(
  "PrepareAllItemDeliveriesError",
  "Failed to prepare order item deliveries.",
  PrepareAllItemDeliveriesErrorCode,
) {}

export const PrepareItemDeliveryErrorCode = {
  PreparationNotRequired: 16100,
  AlreadyStarted: 16101,
  UnsupportedDeliverySchedule: 16102,
  PreparationUnavailable: 16103,
  OrderExpired: 16300,
} as const;
export type PrepareItemDeliveryErrorCode = CodeIn<typeof PrepareItemDeliveryErrorCode>;
export class PrepareItemDeliveryError extends apiErrorFamily(
  "PrepareItemDeliveryError",
  "Failed to prepare item delivery.",
  PrepareItemDeliveryErrorCode,
) {}

/**
 * 16101 stands for an earlier request here, while in the families above it means that preparation
 * has started.
 */
export const SetItemDeliveriesAsRequestedErrorCode = {
  PreparationNotRequired: 16100,
  AlreadyRequested: 16101,
  UnsupportedDeliverySchedule: 16102,
  PreparationUnavailable: 16103,
  OrderExpired: 16300,
} as const;
export type SetItemDeliveriesAsRequestedErrorCode = CodeIn<
  typeof SetItemDeliveriesAsRequestedErrorCode
>;
export class SetItemDeliveriesAsRequestedError extends apiErrorFamily(
  "SetItemDeliveriesAsRequestedError",
  "Failed to set item deliveries as requested.",
  SetItemDeliveriesAsRequestedErrorCode,
) {}

/**
 * 16300 isn't listed, unlike in the other families of this module, so a refusal with it comes back
 * as the original HttpError.
 */
export const GetPrintStreamsErrorCode = {
  AlreadyCollected: 16200,
  PrintingInProgress: 16201,
} as const;
export type GetPrintStreamsErrorCode = CodeIn<typeof GetPrintStreamsErrorCode>;
export class GetPrintStreamsError extends apiErrorFamily(
  "GetPrintStreamsError",
  "Failed to get  print streams.",
  GetPrintStreamsErrorCode,
) {}

export const SetAsCollectedErrorCode = {
  AlreadyCollected: 16200,
  OrderExpired: 16300,
} as const;
export type SetAsCollectedErrorCode = CodeIn<typeof SetAsCollectedErrorCode>;
export class SetAsCollectedError extends apiErrorFamily(
  "SetAsCollectedError",
  "Failed to set order as collected.",
  SetAsCollectedErrorCode,
) {}

/**
 * A collected order is 19000 here but 16200 when printing or collecting. Numbers left out of the
 * range, such as 19004, leave the failure as it was.
 */
export const CreateFullRefundErrorCode = {
  AlreadyCollected: 19000,
  ShowtimeRefundWindowEnded: 19001,
  TooSoonAfterEmailConfirmation: 19002,
  AlreadyRefunded: 19003,
  NonRefundableOrderLines: 19006,
  RefundPaymentDeclined: 19008,
  PaymentUnsettled: 19009,
  NoRefundableOrderLines: 19010,
  OrderExpired: 16300,
} as const;
export type CreateFullRefundErrorCode = CodeIn<typeof CreateFullRefundErrorCode>;
export class CreateFullRefundError extends apiErrorFamily(
  "CreateFullRefundError",
  "Failed to create full refund.",
  CreateFullRefundErrorCode,
) {}

export const GetAppleWalletPassErrorCode = {
  OrderExpired: 16300,
  InvalidOrderType: 16301,
  NoTickets: 16302,
} as const;
export type GetAppleWalletPassErrorCode = CodeIn<typeof GetAppleWalletPassErrorCode>;
export class GetAppleWalletPassError extends apiErrorFamily(
  "GetAppleWalletPassError",
  "Failed to get Apple Wallet pass.",
  GetAppleWalletPassErrorCode,
) {}

/**
 * Same codes as for the Apple pass, but a class of its own, so code that offers both passes has to
 * test for both.
 */
export const GetGoogleWalletPassErrorCode = {
  OrderExpired: 16300,
  InvalidOrderType: 16301,
  NoTickets: 16302,
} as const;
export type GetGoogleWalletPassErrorCode = CodeIn<typeof GetGoogleWalletPassErrorCode>;
export class GetGoogleWalletPassError extends apiErrorFamily(
  "GetGoogleWalletPassError",
  "Failed to get Google Wallet pass.",
  GetGoogleWalletPassErrorCode,
) {}
