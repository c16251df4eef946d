export { ApiClientHolder } from "./ApiClientHolder.ts";
export { createHttpClient } from "./createHttpClient.ts";
export { HttpError } from "./HttpError.ts";
export { HttpStatusCode } from "./HttpStatusCode.ts";
export { parseResponse } from "./parseResponse.ts";
export { poll } from "./poll.ts";
export type { PollingConfiguration } from "./poll.ts";
export { tokenRequestLimits } from "./sendRequest.ts";
export { withTimeout } from "./withTimeout.ts";
