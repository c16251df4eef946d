import { WebPlugin } from "@capacitor/core";
import { createCompactUuid, getLinkAddress } from "ulk-domain/records";
import { createPaymentModal } from "./createPaymentModal.ts";
import { PaymentViewEvent, PaymentViewType } from "./PaymentView.ts";
import type {
  PaymentCompleteResponse,
  PaymentViewOpenOptions,
  PaymentViewPlugin,
} from "./PaymentView.ts";

const urlHasQueryParameter = (address: string, name: string) =>
  new URL(address).searchParams.has(name);

/** Replaces an earlier value. */
const withQueryParameter = (address: string, name: string, value: string) => {
  const url = new URL(address);
  url.searchParams.set(name, value);
  return url.href;
};

/** The app's own URL: a payment page that returns here has finished. */
const getReturnAddress = async () => ({ redirectUrl: `${location.origin}/index.html` });

const withMember = ({ url, memberAuthToken }: PaymentViewOpenOptions) =>
  memberAuthToken
    ? withQueryParameter(url, "nolviMemberAuthToken", encodeURIComponent(memberAuthToken))
    : url;

/**
 * The window's URL if it is back on the app; undefined on other pages. URLs of other origins can't
 * be read, and the demo chain's pages are on the app's own.
 */
const getOwnAddress = (page: Window) => {
  try {
    return page.document.getElementById("root") ? page.location.href : undefined;
  } catch {
    return undefined;
  }
};

/** Opens the page in a new window, and sends the same events as the phone's view. */
class PaymentViewPluginWeb extends WebPlugin implements PaymentViewPlugin {
  getEmbeddedPaymentRedirectUrl = getReturnAddress;
  getRedirectPaymentRedirectUrl = getReturnAddress;
  getAddMemberPaymentCardRedirectUrl = getReturnAddress;

  async open(options: PaymentViewOpenOptions) {
    const { type, translations } = options;
    // Such as "javascript:", which would run in the app.
    if (!getLinkAddress(options.url)) throw new Error("The payment page has no web address.");
    const id = createCompactUuid();
    // First: browsers only open windows during the handling of a tap.
    const page = window.open(
      withMember(options),
      `payment-frame-${id}`,
      "popup=true,width=400,height=800",
    );
    if (!page) throw new Error("windowProxy not found");
    // The app can watch the page, but the page can't access the app.
    page.opener = null;

    const modal = await createPaymentModal(id, translations);
    await modal.present();
    const watch = setInterval(() => {
      const address = page.closed ? undefined : getOwnAddress(page);
      if (!page.closed && !address) return;
      clearInterval(watch);
      // At once, before the app loads again in that window.
      page.close();
      if (!address) return void modal.dismiss(undefined, PaymentViewEvent.ViewDismissed);
      const success = type !== PaymentViewType.Redirect || urlHasQueryParameter(address, "token");
      const response: PaymentCompleteResponse = { type, success };
      return void modal.dismiss(response, PaymentViewEvent.PaymentComplete);
    }, 250);

    const { role, data } = await modal.onDidDismiss<PaymentCompleteResponse>();
    clearInterval(watch);
    page.close();
    if (role !== PaymentViewEvent.PaymentComplete)
      return this.notifyListeners(PaymentViewEvent.ViewDismissed, {});
    const event =
      type === PaymentViewType.AddMemberPaymentCard
        ? PaymentViewEvent.AddMemberPaymentCardComplete
        : PaymentViewEvent.PaymentComplete;
    return this.notifyListeners(event, { response: JSON.stringify(data) });
  }
}

/** Shared: separate instances would miss each other's events. */
export const paymentViewPluginWeb = new PaymentViewPluginWeb();
