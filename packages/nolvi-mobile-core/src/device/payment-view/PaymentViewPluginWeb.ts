import { WebPlugin } from "@capacitor/core";
import { createCompactUuid } from "ulk-domain/records";
import { createPaymentSheet } from "./createPaymentSheet.ts";
import { PaymentViewEvent, PaymentViewType } from "./PaymentView.ts";
import type {
  PaymentCompleteResponse,
  PaymentViewOpenOptions,
  PaymentViewPlugin,
} from "./PaymentView.ts";

const urlHasQueryParameter = (address: string, name: string) =>
  new URL(address).searchParams.has(name);

/** An earlier value goes. */
const withQueryParameter = (address: string, name: string, value: string) => {
  const url = new URL(address);
  url.searchParams.set(name, value);
  return url.href;
};

/** The app itself: a page that comes back here has ended. */
const getReturnAddress = async () => ({ redirectUrl: `${location.origin}/index.html` });

const withMember = ({ url, memberAuthToken }: PaymentViewOpenOptions) =>
  memberAuthToken
    ? withQueryParameter(url, "nolviMemberAuthToken", encodeURIComponent(memberAuthToken))
    : url;

/**
 * Where the app is in the window; nothing while that shows a page of somebody else. Pages of another
 * origin don't tell, and those of the demo chain lie beside the app.
 */
const getOwnAddress = (page: Window) => {
  try {
    return page.document.getElementById("root") ? page.location.href : undefined;
  } catch {
    return undefined;
  }
};

/** Shows the page in a window of its own, and tells the app of its end as the phone's view does. */
class PaymentViewPluginWeb extends WebPlugin implements PaymentViewPlugin {
  getEmbeddedPaymentRedirectUrl = getReturnAddress;
  getRedirectPaymentRedirectUrl = getReturnAddress;
  getAddMemberPaymentCardRedirectUrl = getReturnAddress;

  async open(options: PaymentViewOpenOptions) {
    const { type, translations } = options;
    const id = createCompactUuid();
    // First, while the browser still knows of the guest's tap.
    const page = window.open(
      withMember(options),
      `payment-frame-${id}`,
      "popup=true,width=400,height=800",
    );
    if (!page) throw new Error("windowProxy not found");
    // The app watches the page, which gets no hold of the app.
    page.opener = null;

    const sheet = await createPaymentSheet(id, translations);
    await sheet.present();
    const watch = setInterval(() => {
      const address = page.closed ? undefined : getOwnAddress(page);
      if (!page.closed && !address) return;
      clearInterval(watch);
      // At once, before the app starts there a second time.
      page.close();
      if (!address) return void sheet.dismiss(undefined, PaymentViewEvent.ViewDismissed);
      const success = type !== PaymentViewType.Redirect || urlHasQueryParameter(address, "token");
      const response: PaymentCompleteResponse = { type, success };
      return void sheet.dismiss(response, PaymentViewEvent.PaymentComplete);
    }, 250);

    const { role, data } = await sheet.onDidDismiss<PaymentCompleteResponse>();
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

/** One for all: calls that come at once would each make their own, and miss the others' events. */
export const paymentViewPluginWeb = new PaymentViewPluginWeb();
