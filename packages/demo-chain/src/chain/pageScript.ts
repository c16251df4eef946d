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

/** In syntax that old web views know, as the scripts of real providers are. */
export const sendScript = async (code: string) => {
  const { transformWithOxc } = await import("vite");
  const { code: sent } = await transformWithOxc(code, "script.js", { target: "es2019" });
  return new HttpResponse(sent, { "Content-Type": "text/javascript; charset=utf-8" });
};
