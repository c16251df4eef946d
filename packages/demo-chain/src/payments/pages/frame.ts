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
  /** What there is to read and to fill in; the buttons are below, within reach of the thumb. */
  content: Markup;
  actions: Markup;
  /** Where the form is sent. */
  action?: string;
}

/** A page that a guest sees while paying. Its styles are inline, as the app may show the markup itself. */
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

/** Redirects the guest after a form; without an address the page stays empty. */
export const sendTo = (address: string | undefined) =>
  new HttpResponse("", address ? { Location: address } : asPage, address ? 303 : 200);
