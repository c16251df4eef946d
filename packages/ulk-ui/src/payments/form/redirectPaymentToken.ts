import {
  getUrlWithoutQueryParameter,
  hasUrlQueryParameter,
  removeUrlQueryParameter,
  setUrlQueryParameter,
} from "../../frame/urlQueryParameters.ts";

// Providers send the guest back with a token in the URL, unless the guest has left their page.

const name = "token";

export const hasRedirectPaymentToken = () => hasUrlQueryParameter(name);
export const setRedirectPaymentToken = (token: string) => setUrlQueryParameter(name, token);
export const removeRedirectPaymentToken = () => removeUrlQueryParameter(name);
export const getUrlWithoutRedirectPaymentToken = () => getUrlWithoutQueryParameter(name);
