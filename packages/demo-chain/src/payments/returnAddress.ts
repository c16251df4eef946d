import { Refusal } from "../chain/operations.ts";
import { text } from "../chain/shapes.ts";
import type { Shape } from "../chain/shapes.ts";

/** The app's pages are on the web, or on a phone with their own scheme. */
const schemes = ["http:", "https:", "capacitor:"];

/** Where a payment page sends the guest back to. Other schemes could run a script. */
export const returnAddress: Shape<string> = (value, field) => {
  const address = text(value, field);
  if (!URL.canParse(address) || !schemes.includes(new URL(address).protocol))
    throw new Refusal(400, { message: `${field} must be the address of a page.`, field });
  return new URL(address).href;
};
