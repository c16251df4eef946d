import { ApiClientHolder, createHttpClient, followDateHeader } from "ulk-domain/http";
import { toKebabCase } from "ulk-domain/records";

/** The apps that the auth-token service has tokens for. */
export const ZavClientSalesChannel = {
  Kiosk: "Kiosk",
  Mobile: "Mobile",
  Web: "Web",
  MobileIOS: "Mobile-Ios",
  MobileAndroid: "Mobile-Android",
} as const;
export type ZavClientSalesChannel =
  (typeof ZavClientSalesChannel)[keyof typeof ZavClientSalesChannel];

interface AuthTokenClientSettings {
  /** A host name, with its port unless that is the usual one. */
  apiDomain: string;
  salesChannel: ZavClientSalesChannel;
  maxAttempts?: number;
  requestTimeoutInMilliseconds?: number;
}

/** The page's own host may have no https, as on a developer's computer. */
const getOrigin = (host: string) =>
  host === globalThis.location?.host ? globalThis.location.origin : `https://${host}`;

const createAuthTokenApiClient = ({
  apiDomain,
  salesChannel,
  maxAttempts = 3,
  requestTimeoutInMilliseconds = 30_000,
}: AuthTokenClientSettings) => {
  const channelPath = `zav-token/api/v1/auth-token/sales-channels/${toKebabCase(salesChannel)}`;
  const { get } = createHttpClient({
    baseUrl: `${getOrigin(apiDomain)}/${channelPath}`,
    maxAttempts,
    requestTimeoutInMilliseconds,
    // A cached response would contain an old token.
    cache: "no-store",
    onResponse: followDateHeader,
  });
  const getCurrentAuthToken = async () => {
    const token = await get<unknown>("current");
    // A train's Wi-Fi may answer every request with its own page.
    if (typeof token === "string" && /^[\w-]+\.[\w-]+\.[\w-]*$/.test(token)) return token;
    throw new Error("The answer for the auth token holds none.");
  };
  return { salesChannel, getCurrentAuthToken };
};

/** The service whose tokens let the app itself use the sales API, with or without a member. */
export const authTokenApiClient = new ApiClientHolder(createAuthTokenApiClient);

let requestedAhead: Promise<string> | undefined;

/** Requests the next token early, while the app still waits for something else. */
export const requestAuthTokenAhead = () => {
  const request = authTokenApiClient.instance.getCurrentAuthToken();
  requestedAhead = request;
  const discard = () => {
    if (requestedAhead === request) requestedAhead = undefined;
  };
  // Unused for long it would expire.
  setTimeout(discard, 60_000);
  // The caller that needs the token gets the error.
  request.catch(() => {});
};

export const getCurrentAuthToken = () => {
  const token = requestedAhead ?? authTokenApiClient.instance.getCurrentAuthToken();
  requestedAhead = undefined;
  return token;
};
