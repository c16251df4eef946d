/** Servers describe their errors as "application/problem+json", too. */
export const isJson = (response: Response): boolean =>
  /application\/(\S+\+)?json/.test(response.headers.get("content-type") ?? "");

/** A record comes as JSON, a file as anything but a web page. */
export type ExpectedContent = "record" | "optional record" | "file";

/**
 * The sign-in page of a hotel's network and the maintenance page of a proxy have status 200 as
 * well, but don't come from the server. A response without a body has no content type.
 */
export const assertExpectedContent = (response: Response, expected: ExpectedContent) => {
  const type = response.headers.get("content-type");
  if (!response.ok || !type || response.headers.get("content-length") === "0") return;
  const isExpected = expected === "file" ? !type.includes("text/html") : isJson(response);
  if (!isExpected) throw new TypeError(`Expected a ${expected}, but the response is '${type}'.`);
};
