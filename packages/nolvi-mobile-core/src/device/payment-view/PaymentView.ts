import { registerPlugin } from "@capacitor/core";
import type { PluginListenerHandle } from "@capacitor/core";

export const PaymentViewType = {
  Embedded: "Embedded",
  Redirect: "Redirect",
  AddMemberPaymentCard: "AddMemberPaymentCard",
} as const;
export type PaymentViewType = (typeof PaymentViewType)[keyof typeof PaymentViewType];

export const PaymentViewEvent = {
  PaymentComplete: "paymentComplete",
  AddMemberPaymentCardComplete: "addMemberPaymentCardComplete",
  ViewDismissed: "viewDismissed",
  PluginLogging: "pluginLogging",
} as const;
export type PaymentViewEvent = (typeof PaymentViewEvent)[keyof typeof PaymentViewEvent];

/** By the background of the status bar's icons. */
export const PaymentViewStatusBarStyle = {
  Default: "Default",
  Light: "Light",
  Dark: "Dark",
} as const;
export type PaymentViewStatusBarStyle =
  (typeof PaymentViewStatusBarStyle)[keyof typeof PaymentViewStatusBarStyle];

export const PaymentViewLogLevel = { Info: "info", Warning: "warn", Error: "error" } as const;
export type PaymentViewLogLevel = (typeof PaymentViewLogLevel)[keyof typeof PaymentViewLogLevel];

export interface PaymentViewTranslations {
  okLabel: string;
  cancelLabel: string;
  /** The question before the guest leaves. */
  closeWarningTitle: string;
  closeWarningMessage: string;
  /** The view's title. */
  connectorName: string;
}

/** Colours as in the CSS. */
export interface PaymentViewTheme {
  headerTextColor: string;
  headerBackgroundColor: string;
  screenBackgroundColor: string;
  loadingIndicator: string;
  statusBarStyle: PaymentViewStatusBarStyle;
}

export interface PaymentViewOpenOptions {
  url: string;
  type: PaymentViewType;
  translations: PaymentViewTranslations;
  /** Empty for a guest who isn't signed in. */
  memberAuthToken: string;
  theme: PaymentViewTheme;
}

/** In the `response` of the two completion events, as JSON. */
export interface PaymentCompleteResponse {
  type: PaymentViewType;
  success: boolean;
}

/** In the `response` of a `PluginLogging` event, as JSON. */
export interface PaymentViewLogEntry {
  level: PaymentViewLogLevel;
  message: string;
}

/** The URL that a page must open to close the view. */
type ReturnAddress = Promise<{ redirectUrl: string }>;

export interface PaymentViewPlugin {
  /**
   * Resolves after the view has closed and its event was sent. Fails if there was no page to show.
   */
  open: (options: PaymentViewOpenOptions) => Promise<void>;
  getEmbeddedPaymentRedirectUrl: () => ReturnAddress;
  getRedirectPaymentRedirectUrl: () => ReturnAddress;
  getAddMemberPaymentCardRedirectUrl: () => ReturnAddress;
  addListener: (
    event: PaymentViewEvent,
    handler: (event: { response: string }) => void,
  ) => Promise<PluginListenerHandle>;
}

/** A native web view for payment pages; in a browser a new window. */
export const PaymentView = registerPlugin<PaymentViewPlugin>("PaymentView", {
  web: async () => (await import("./PaymentViewPluginWeb.ts")).paymentViewPluginWeb,
});
