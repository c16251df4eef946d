/** No answer came in time. */
export class TimeoutError extends Error {
  override readonly name = "TimeoutError";
}
