export const isJson = (answer: Response): boolean =>
  answer.headers.get("content-type")?.includes("application/json") ?? false;

/** A record comes as JSON, a file as anything but a web page. */
export type ExpectedContent = "record" | "optional record" | "file";

/**
 * The sign-in page of a hotel's network and the maintenance page of a proxy have status 200 as well,
 * but aren't answers of the server. An answer without a body names no type.
 */
export const assertExpectedContent = (answer: Response, expected: ExpectedContent) => {
  const type = answer.headers.get("content-type");
  if (!answer.ok || !type || answer.headers.get("content-length") === "0") return;
  const isExpected = expected === "file" ? !type.includes("text/html") : isJson(answer);
  if (!isExpected) throw new TypeError(`Expected a ${expected}, but the answer is '${type}'.`);
};
