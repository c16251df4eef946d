import type { BalanceType } from "./members.ts";
import type { TranslatableText } from "./shared.ts";

export const OrderPaymentType = {
  CinemaProcessed: "CinemaProcessed",
  Embedded: "Embedded",
  GiftCard: "GiftCard",
  Redirect: "Redirect",
  MemberBalance: "MemberBalance",
} as const;
export type OrderPaymentType = keyof typeof OrderPaymentType;

export const PaymentStatus = {
  NotStarted: "NotStarted",
  Pending: "Pending",
  Declined: "Declined",
  Completed: "Completed",
} as const;
export type PaymentStatus = keyof typeof PaymentStatus;

export const WebPaymentMethodType = {
  Redirect: "Redirect",
  Embedded: "Embedded",
} as const;
export type WebPaymentMethodType = keyof typeof WebPaymentMethodType;

export interface OrderPayment {
  id: string;
  type: OrderPaymentType;
  /** The amount paid, including tax. */
  value: number;
  /** Of a gift card. */
  maskedCardNumber?: string;
  /** Of a member balance. */
  units?: number;
  balanceTypeId?: string;
}

export interface WebPaymentMethod {
  id: number;
  name: TranslatableText;
  type: WebPaymentMethodType;
  isRecurringBillingSupported: boolean;
  displayPriority: number;
}

export interface WebPaymentMethodsResponse {
  webPaymentMethods: WebPaymentMethod[];
}

export interface GiftCardCredentials {
  cardNumber: string;
  pin?: string;
}

export interface WebPaymentRequest {
  webPaymentMethodId: number;
  /** Where the provider's page sends the guest afterwards; an embedded payment may have none. */
  redirectReturnUrl?: string;
  languageTag?: string;
}

/** A payment on a provider's page, to which the guest is sent. */
export interface RedirectPayment {
  redirectUrl: string;
  status: PaymentStatus;
  updatedOrderExpiresAt: string;
}

/** A payment whose form the provider's scripts draw inside a page of the web shop. */
export interface EmbeddedPayment {
  clientData: {
    sdkScriptUrls: string[];
    connectorScriptUrls: string[];
    connectorFunctionName: string;
    connectorParametersJson: string;
    completePaymentUrl: string;
    isPaymentButtonIncluded: boolean;
  };
  status: PaymentStatus;
  updatedOrderExpiresAt: string;
}

/** How much of an order the member's balance can pay. */
export interface MemberBalancePayment {
  balanceTypeId: string;
  availableUnits: number;
  maximumUnits: number;
  maximumValue: number;
}

export interface MaximumMemberBalanceResponse {
  payment: MemberBalancePayment;
  relatedData: { balanceType: BalanceType };
}
