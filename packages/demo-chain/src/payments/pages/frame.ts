import { perChain } from "../../chain/chain.ts";
import type { Chain } from "../../chain/chain.ts";
import { HttpResponse } from "../../chain/operations.ts";
import { brandOf } from "../../content/brandOf.ts";
import { lookOf } from "./look.ts";
import { html, Markup } from "./markup.ts";

const styleOf = perChain((chain) => new Markup(lookOf(brandOf(chain))));

export interface Page {
  languageTag: string;
  heading: string;
  /** What there is to read and to fill in, and below it, at the thumb, what can be done. */
  content: Markup;
  actions: Markup;
  /** Where the page sends what was filled in. */
  action?: string;
}

/** A page that a guest sees while paying. It is complete in itself, since an app may take it over. */
export const pageMarkup = (
  chain: Chain,
  { languageTag, heading, content, actions, action }: Page,
) =>
  html`<!doctype html>
    <html lang="${languageTag}">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, viewport-fit=cover" />
      <title>${heading} – ${brandOf(chain).name}</title>
      <style>${styleOf(chain)}</style>
      <body>
        <form method="post" action="${action}">
          <main>
            <h1>${heading}</h1>
            ${content}
          </main>
          <footer>${actions}</footer>
        </form>
      </body>
    </html>`.text;

const asPage = { "Content-Type": "text/html; charset=utf-8" };

export const sendPage = (chain: Chain, page: Page) =>
  new HttpResponse(pageMarkup(chain, page), asPage);

/** Sends the guest on after a form; a payment without a way back ends on an empty page. */
export const sendTo = (address: string | undefined) =>
  new HttpResponse("", address ? { Location: address } : asPage, address ? 303 : 200);
