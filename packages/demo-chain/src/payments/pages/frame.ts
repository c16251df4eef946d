import { Answer } from "../../chain/operations.ts";
import { orla } from "../../content/orla.ts";
import { lookOf } from "./look.ts";
import { html, Markup } from "./markup.ts";

const look = new Markup(lookOf(orla));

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
export const pageMarkup = ({ languageTag, heading, content, actions, action }: Page) =>
  html`<!doctype html>
    <html lang="${languageTag}">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, viewport-fit=cover" />
      <title>${heading} – ${orla.name}</title>
      <style>${look}</style>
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

export const sendPage = (page: Page, status = 200) => new Answer(pageMarkup(page), asPage, status);

/** Sends the guest on after a form; a payment without a way back ends on an empty page. */
export const sendTo = (address: string | undefined) =>
  new Answer("", address ? { Location: address } : asPage, address ? 303 : 200);
