import { isJson } from "./expectedContent.ts";
import { HttpStatusCode, notNowStatuses, transientStatuses } from "./HttpStatusCode.ts";
import { readBody } from "./readBody.ts";

const readContent = async (answer: Response): Promise<unknown> => {
  const text = await (await readBody(answer)).text();
  return isJson(answer) ? JSON.parse(text) : text;
};

/** Made from an answer whose status is not 200 to 299. */
export class HttpError extends Error {
  override readonly name = "HttpError";
  readonly statusCode: number;
  readonly statusText: string;
  readonly isTransient: boolean;
  /** The server could answer and won't: asking again is no use. */
  readonly isRefusal: boolean;
  /** The record that a JSON body holds, else the body's text. */
  readonly body: () => Promise<unknown>;

  constructor(answer: Response) {
    super(`HTTP ${answer.status} ${answer.statusText}`.trimEnd());
    this.statusCode = answer.status;
    this.statusText = answer.statusText;
    this.isTransient = transientStatuses.includes(answer.status);
    this.isRefusal =
      answer.status < HttpStatusCode.InternalServerError && !notNowStatuses.includes(answer.status);
    // An answer can be read only once, and both who handles an error and who logs it ask.
    let content: Promise<unknown> | undefined;
    this.body = () => (content ??= readContent(answer));
  }
}
