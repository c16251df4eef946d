import type { IncomingHttpHeaders } from "node:http";
import { perChain } from "./chain.ts";

/** One request that the chain received, in the order of arrival. */
export interface LoggedRequest {
  /** The operation that answered, or undefined for an unknown path. */
  operation?: string;
  method: string;
  /** Path with its query. */
  path: string;
  headers: IncomingHttpHeaders;
  body?: unknown;
  /** Of the response; undefined until it is sent. */
  status?: number;
}

const keptRequests = 2000;

const createRequestLog = () => {
  const requests: LoggedRequest[] = [];
  return {
    requests,
    add: (request: LoggedRequest) => {
      requests.push(request);
      // Cut in halves, so that a long run does not shift the list at every request.
      if (requests.length > 2 * keptRequests) requests.splice(0, keptRequests);
    },
  };
};

export const requestLogOf = perChain(createRequestLog);
