/**
 * Looks for `application/json` in the content type; without the header, it's false.
 */
export const isJson = (answer: Response): boolean =>
  answer.headers.get("content-type")?.includes("application/json") ?? false;
