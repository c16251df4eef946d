/*
 * Tests the payment view's helpers in a browser: the addresses of the web shop's pages, the status
 * bar that follows from the header colour, and the life of the listeners. The hooks run for real,
 * with a configuration built from the defaults and the plugin's web implementation behind them.
 * The token client, the language tag and the root element's style are shared state that the tests
 * set before they read a result.
 */
import { authTokenApiClient } from "nolvi-mobile-core/auth-token";
import { PaymentViewEvent } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  buildTenantFallbackConfig,
  defaultTenantMobileConfig,
  MobileConfigContext,
} from "nolvi-mobile-core/settings";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import type { ReactNode } from "react";
import { setLanguageTag } from "ulk-domain/language";
import { deepMerge } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";
import { expect, it, test, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { paymentViewPluginWeb } from "../../../nolvi-mobile-core/src/device/payment-view/PaymentViewPluginWeb.ts";
import { getPaymentViewTheme } from "./getPaymentViewTheme.ts";
import { useStandaloneAddPaymentCardUrl, useStandalonePaymentUrl } from "./standaloneUrls.ts";
import { usePaymentViewListeners } from "./usePaymentViewListeners.ts";

// The sales channel set here is the "Mobile" in the expected paths.
authTokenApiClient.update({ apiDomain: "shop.example", salesChannel: "Mobile" });

const fallback = buildTenantFallbackConfig(defaultTenantMobileConfig);
const services = { nolviBaseUrl: "https://shop.example" };
/**
 * Each language variant gets the same base address, so the expected addresses differ between
 * languages only by their prefix.
 */
const languageVariantConfiguration = Object.fromEntries(
  Object.keys(fallback.configuration.configuration.languageVariantConfiguration).map((tag) => [
    tag,
    { shared: { initial: { services } } },
  ]),
);
const config = deepMerge<MobileConfig>(fallback, {
  configuration: { configuration: { languageVariantConfiguration } },
} as DeepPartial<MobileConfig>);
const wrapper = ({ children }: { children: ReactNode }) => (
  <MobileConfigContext value={config}>{children}</MobileConfigContext>
);

/**
 * The web plugin returns to the app's own index page; it is encoded here because the hooks encode
 * it as a query value.
 */
const back = encodeURIComponent(`${location.origin}/index.html`);

// English is the primary language and adds nothing to the address, while French adds its tag as
// the first part of the path.
it.each([
  { languageTag: "en", start: "https://shop.example" },
  { languageTag: "fr", start: "https://shop.example/fr" },
])("opens the web shop's pages in $languageTag", async ({ languageTag, start }) => {
  setLanguageTag(languageTag);
  const { result: payment } = await renderHook(useStandalonePaymentUrl, { wrapper });
  // The order id contains "&" and "=". Encoded as %26 and %3D they stay part of the id and can't
  // pass for a second platform parameter.
  expect(await payment.current("1&platform=x")).toBe(
    `${start}/order/payment/standalone/Mobile?orderId=1%26platform%3Dx&platform=ios&redirectUrl=${back}`,
  );
  const { result: card } = await renderHook(useStandaloneAddPaymentCardUrl, { wrapper });
  expect(await card.current()).toBe(
    `${start}/member/payment-cards/add-payment-card/standalone/Mobile?&platform=ios&redirectUrl=${back}`,
  );
});

// The last colour is black too, yet it expects "Default": the style follows from how the colour is
// written, not only from how dark it is.
it.each([
  { color: "#0b1d17", statusBarStyle: "Dark" },
  { color: "#fff", statusBarStyle: "Light" },
  { color: "rgb(0 0 0)", statusBarStyle: "Default" },
])("gives the view the status bar of a header in $color", ({ color, statusBarStyle }) => {
  document.documentElement.style.setProperty("--wx-color-background-header", color);
  expect(getPaymentViewTheme()).toMatchObject({ headerBackgroundColor: color, statusBarStyle });
});

test("a page that is gone doesn't hear the view, even if it went before the phone was ready", async () => {
  const remove = vi.fn(async () => {});
  // The mocked addListener resolves only when getReady is called, which plays a phone that is slow
  // to add listeners. A promise runs its executor at once, so getReady is already the real
  // resolver when the test uses it.
  let getReady = () => {};
  const isReady = new Promise<void>((resolve) => (getReady = resolve));
  const addListener = vi
    .spyOn(paymentViewPluginWeb, "addListener")
    .mockReturnValue(isReady.then(() => ({ remove })));
  const warn = vi.spyOn(mobileCoreLogger, "warn").mockReturnValue();
  const useListeners = () =>
    usePaymentViewListeners(vi.fn(), PaymentViewEvent.PaymentComplete, vi.fn());
  const { unmount } = await renderHook(useListeners);
  // Three listeners: logging, dismissal and the event that was passed in. They are added in
  // effects, hence the polling.
  await expect.poll(() => addListener.mock.calls.length).toBe(3);
  const [, log] = addListener.mock.calls.find(([event]) => event === "pluginLogging") ?? [];
  // "loud" is no known level, so the message must arrive as a warning instead of being dropped.
  log?.({ response: JSON.stringify({ level: "loud", message: "Hello" }) });
  expect(warn).toHaveBeenCalledWith("[PaymentPlugin]: Unknown logging level. Hello");

  await unmount();
  // The clean-up has run, but its listeners are still pending, so there is nothing to remove yet.
  expect(remove).not.toHaveBeenCalled();
  getReady();
  // Once the phone is ready, each of the three waiting clean-ups removes its listener.
  await expect.poll(() => remove.mock.calls.length).toBe(3);
});
