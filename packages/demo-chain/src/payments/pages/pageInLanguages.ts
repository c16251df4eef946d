/*
 * Registers one page under two routes that share a handler, which settles the language before it
 * calls the page's own send function.
 */
import type { Chain } from "../../chain/chain.ts";
import { found } from "../../chain/operations.ts";
import type { HttpResponse, Call } from "../../chain/operations.ts";
import { brandOf } from "../../content/brandOf.ts";

type PageCall = Pick<Call, "chain" | "query"> & { path: { language?: string } };

/** A web shop page at its two addresses, with a language and, for the chain's own, without one. */
export const pageInLanguages = <Path extends `${string}/{channel}`>(
  path: Path,
  send: (chain: Chain, query: URLSearchParams, languageTag: string) => HttpResponse,
) => {
  const handler = ({ chain, query, path: { language } }: PageCall) => {
    const { tag } = found(
      brandOf(chain).languages.find((one) => !language || one.tag === language),
      `language ${language}`,
    );
    return send(chain, query, tag);
  };
  type Addresses = `GET /web-shop/${Path}` | `GET /web-shop/{language}/${Path}`;
  return {
    [`GET /web-shop/${path}`]: handler,
    [`GET /web-shop/{language}/${path}`]: handler,
  } as Record<Addresses, typeof handler>;
};
