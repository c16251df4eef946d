import { authTokenApiClient } from "nolvi-mobile-core/auth-token";
import { isAndroid, PaymentView } from "nolvi-mobile-core/device";
import { useMobileConfig, useSharedConfiguration } from "nolvi-mobile-core/settings";
import { getLanguageTag } from "ulk-domain/language";

// Pages of the web shop that do one thing for the app, and then return to it.

const useBaseUrl = () => {
  const { nolviBaseUrl } = useSharedConfiguration().initial.services;
  const { primaryLanguageTag } = useMobileConfig().configuration.languages;
  return () => {
    const languageTag = getLanguageTag();
    const isPrimary = !languageTag || languageTag === primaryLanguageTag;
    return isPrimary ? nolviBaseUrl : `${nolviBaseUrl}/${languageTag}`;
  };
};

const getPlatformName = () => (isAndroid() ? "android" : "ios");

const getChannel = () => authTokenApiClient.instance.salesChannel;

/** Where the guest pays by card. */
export const useStandalonePaymentUrl = () => {
  const getBaseUrl = useBaseUrl();
  return async (orderId: string) => {
    const { redirectUrl } = await PaymentView.getEmbeddedPaymentRedirectUrl();
    const query = [
      `orderId=${encodeURIComponent(orderId)}`,
      `platform=${getPlatformName()}`,
      `redirectUrl=${encodeURIComponent(redirectUrl)}`,
    ].join("&");
    return `${getBaseUrl()}/order/payment/standalone/${getChannel()}?${query}`;
  };
};

/** Where a member adds a card to their wallet. */
export const useStandaloneAddPaymentCardUrl = () => {
  const getBaseUrl = useBaseUrl();
  return async () => {
    const { redirectUrl } = await PaymentView.getAddMemberPaymentCardRedirectUrl();
    const path = `member/payment-cards/add-payment-card/standalone/${getChannel()}`;
    // The web shop expects the "&".
    const query = `&platform=${getPlatformName()}&redirectUrl=${encodeURIComponent(redirectUrl)}`;
    return `${getBaseUrl()}/${path}?${query}`;
  };
};
