import { HttpResponse } from "./operations.ts";

/**
 * A script that calls the function with these values, once it is in a page. The function is sent
 * as text: it must not use anything from outside its own braces.
 */
export const callInPage = <Values extends unknown[]>(
  run: (...values: Values) => unknown,
  ...values: Values
) => {
  const asCode = (value: unknown) =>
    typeof value === "function" ? value.toString() : JSON.stringify(value);
  return `(${asCode(run)})(${values.map(asCode).join(", ")});`;
};

export const sendScript = (code: string) =>
  new HttpResponse(code, { "Content-Type": "text/javascript; charset=utf-8" });
