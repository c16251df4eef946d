/*
 * Connects a page to the events of the payment view: its log messages, its dismissal and one event
 * that the caller names. Each goes through useListener, which adds the listener when the page
 * becomes visible and removes it when the page is hidden or unmounted. Handlers get the response
 * as text and parse it themselves.
 */
import { PaymentView, PaymentViewEvent, PaymentViewLogLevel } from "nolvi-mobile-core/device";
import type { PaymentViewLogEntry } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useEffectEvent } from "react";
import { useIsPageVisible } from "../navigation/useIsPageVisible.ts";

type Handler = (response: string) => unknown;

const loggers: Record<PaymentViewLogLevel, (message: string) => void> = {
  [PaymentViewLogLevel.Info]: mobileCoreLogger.info,
  [PaymentViewLogLevel.Warning]: mobileCoreLogger.warn,
  [PaymentViewLogLevel.Error]: mobileCoreLogger.error,
};

const log = (response: string) => {
  const { level, message } = JSON.parse(response) as PaymentViewLogEntry;
  // The level comes from parsed JSON, so the type alone can't promise a logger for it; the cast
  // makes the check below necessary.
  const logMessage = loggers[level] as (typeof loggers)[typeof level] | undefined;
  if (logMessage) logMessage(`[PaymentPlugin]: ${message}`);
  else mobileCoreLogger.warn(`[PaymentPlugin]: Unknown logging level. ${message}`);
};

const useListener = (event: PaymentViewEvent, handler: Handler) => {
  const isPageVisible = useIsPageVisible();
  // Calls the handler of the latest render without being a dependency of the effect, so a new
  // inline function doesn't remove and add the listener again.
  const handle = useEffectEvent(handler);
  useEffect(() => {
    if (!isPageVisible) return undefined;
    const listener = PaymentView.addListener(event, ({ response }) => void handle(response));
    // Also if the page is left before the phone has added the listener.
    return () => void listener.then(({ remove }) => remove());
  }, [isPageVisible, event]);
};

/** Listens to the payment view while the page is visible: only that page has opened it. */
export const usePaymentViewListeners = (
  onDismissed: () => unknown,
  event: PaymentViewEvent,
  onEvent: Handler,
) => {
  useListener(PaymentViewEvent.PluginLogging, log);
  useListener(PaymentViewEvent.ViewDismissed, onDismissed);
  useListener(event, onEvent);
};
