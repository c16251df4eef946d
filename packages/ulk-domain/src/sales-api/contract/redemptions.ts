/*
 * Covers the means of redemption that can be put on an order: vouchers, identified by barcode, and
 * cards that pay for tickets. An add request carries full credentials or the id of a card, while
 * the stored voucher or card shows only a masked number. The answer to adding one also tells what
 * it can still be used for.
 */
import type { PersonName, QuantityValue, TranslatableText } from "./shared.ts";

export const VoucherType = {
  Ticket: "Ticket",
  Subscription: "Subscription",
  Deal: "Deal",
} as const;
export type VoucherType = keyof typeof VoucherType;

export const TicketRedemptionCardType = {
  MemberSubscriptionCard: "MemberSubscriptionCard",
  ThirdPartyMemberCard: "ThirdPartyMemberCard",
} as const;
export type TicketRedemptionCardType = keyof typeof TicketRedemptionCardType;

export const MemberSubscriptionCardStatus = {
  Active: "Active",
  Frozen: "Frozen",
  OnHold: "OnHold",
} as const;
export type MemberSubscriptionCardStatus = keyof typeof MemberSubscriptionCardStatus;

/**
 * Not interchangeable with TicketRedemptionCardType: a member's own card is requested as
 * "MemberTicketRedemptionCard", a value that a stored card's type never has.
 */
export const AddTicketRedemptionCardType = {
  ThirdPartyMemberCard: "ThirdPartyMemberCard",
  MemberTicketRedemptionCard: "MemberTicketRedemptionCard",
} as const;
export type AddTicketRedemptionCardType = keyof typeof AddTicketRedemptionCardType;

export interface OrderVoucher {
  id: string;
  type: VoucherType;
  voucherTypeCode: string;
  maskedBarcode?: string;
}

/** A card that pays for tickets: of the member's subscription or of a membership elsewhere. */
export interface TicketRedemptionCard {
  id: string;
  type: TicketRedemptionCardType;
  status?: MemberSubscriptionCardStatus;
  memberName?: PersonName;
  maskedCardNumber: string;
  subscriptionId?: string;
  thirdPartyMemberSchemeId?: string;
  friendId?: string;
}

/** Barcode with the PIN that some vouchers have. */
export interface BarcodeCredentials {
  barcode: string;
  pin?: string;
}

export interface AddVoucherRequest {
  type: VoucherType;
  credentials: BarcodeCredentials;
  /** For ticket vouchers. */
  showtimeId?: string;
}

export interface AddVoucherResponse {
  voucher: OrderVoucher;
  /** How many tickets or deals the voucher still pays for. */
  availableRedemptions: number;
}

export interface ThirdPartyMemberCardCredentials {
  thirdPartyMemberSchemeId: string;
  cardNumber: string;
}

export interface AddTicketRedemptionCardRequest {
  type: AddTicketRedemptionCardType;
  showtimeId: string;
  /**
   * This id goes with a MemberTicketRedemptionCard and credentials with a ThirdPartyMemberCard;
   * both are optional in the type, so the caller has to match them to it.
   */
  memberTicketRedemptionCardId?: string;
  credentials?: ThirdPartyMemberCardCredentials;
}

export interface TicketTypeAvailability {
  ticketTypeId: string;
  isAvailable: boolean;
  availableQuantity: QuantityValue;
  unavailableMessage?: TranslatableText;
}

export interface AddTicketRedemptionCardResponse {
  ticketRedemptionCard: TicketRedemptionCard;
  /**
   * Availability is given per ticket type, so a card that was added can still be unusable for some
   * of them.
   */
  ticketTypeAvailabilities: TicketTypeAvailability[];
}
