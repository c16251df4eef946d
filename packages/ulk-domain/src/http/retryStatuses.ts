import * as HttpStatusCode from "./HttpStatusCode.ts";

/** Statuses after which the same request may succeed later. */
export const tryLaterStatuses: readonly number[] = [
  HttpStatusCode.RequestTimeout,
  HttpStatusCode.TooManyRequests,
];

/** Statuses of a proxy whose server is unavailable: trying again at once may help. */
export const transientStatuses: readonly number[] = [
  HttpStatusCode.BadGateway,
  HttpStatusCode.ServiceUnavailable,
  HttpStatusCode.GatewayTimeout,
  HttpStatusCode.NetworkConnectTimeoutError,
];
