import { isJson } from "./expectedContent.ts";
import * as HttpStatusCode from "./HttpStatusCode.ts";
import { readText } from "./readBody.ts";
import { transientStatuses, tryLaterStatuses } from "./retryStatuses.ts";

const readContent = async (response: Response): Promise<unknown> => {
  const text = await readText(response);
  return text && isJson(response) ? JSON.parse(text) : text;
};

/** A response whose status is not 200 to 299. */
export class HttpError extends Error {
  override readonly name = "HttpError";
  readonly statusCode: number;
  readonly statusText: string;
  readonly isTransient: boolean;
  /**
   * The server refused the request: trying again won't help. What isn't JSON comes from a proxy whose
   * server restarts, or from a hotel's network.
   */
  readonly isRefusal: boolean;
  readonly isJson: boolean;
  /** The parsed JSON body, or the text of any other. */
  readonly body: () => Promise<unknown>;

  constructor(response: Response) {
    super(`HTTP ${response.status} ${response.statusText}`.trimEnd());
    this.statusCode = response.status;
    this.statusText = response.statusText;
    this.isTransient = transientStatuses.includes(response.status);
    this.isJson = isJson(response);
    this.isRefusal =
      response.status < HttpStatusCode.InternalServerError &&
      !tryLaterStatuses.includes(response.status) &&
      (this.isJson || !response.headers.has("content-type"));
    // A response can be read only once, but error handling and logging both need its body.
    let content: Promise<unknown> | undefined;
    this.body = () => (content ??= readContent(response));
  }
}
