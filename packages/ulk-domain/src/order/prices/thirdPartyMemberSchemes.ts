/*
 * Loads the membership schemes that a cinema accepts, keeps them in the store by site, and ranks
 * them against a card number. The getters only read the store, so they give undefined until
 * loadThirdPartyMemberSchemes has succeeded for that site. Detection takes the schemes as an
 * argument and doesn't touch the store.
 */
import { warnOnce } from "../../logger/warnOnce.ts";
import type { ThirdPartyMemberScheme } from "../../sales-api/contract/tickets.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { ensureLoadable, getLastPayload } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";

/** The memberships outside the chain whose cards a cinema takes. */
export const getThirdPartyMemberSchemes = (siteId: string) =>
  getLastPayload(stores.salesData.data.thirdPartyMemberSchemesBySiteId.get(siteId));

export const getThirdPartyMemberScheme = (siteId: string, schemeId: string | undefined) =>
  getThirdPartyMemberSchemes(siteId)?.find(({ id }) => id === schemeId);

export const loadThirdPartyMemberSchemes = (siteId: string, reload = false) =>
  loadWithCache({
    api: () => ulkapiClient.instance.v1.sales.masterData.thirdPartyMemberSchemes.getForSite(siteId),
    state: ensureLoadable(stores.salesData.data.thirdPartyMemberSchemesBySiteId, siteId),
    cacheDuration: getCacheDuration("tickets"),
    onSuccess: ({ thirdPartyMemberSchemes }) => thirdPartyMemberSchemes,
    reloadCachedData: reload,
  });

const matches = (format: string | null | undefined, code: string) => {
  // Without a format nothing can be recognised, so the scheme gets no points but stays in the
  // list.
  if (!format) return false;
  try {
    // No anchors are added, so the format itself has to say with ^ and $ whether it covers the
    // whole number.
    return new RegExp(format).test(code);
  } catch {
    // The RegExp constructor throws on invalid syntax. Caught here, one bad format can't stop the
    // other schemes from being rated.
    warnOnce(`Ignoring a card number format that is no regular expression: ${format}`);
    return false;
  }
};

/** How well a number fits the cards of a membership: 2 for a whole number, 1 for the beginning. */
const rateScheme = ({ cardNumberFormat }: ThirdPartyMemberScheme, code: string) => {
  if (matches(cardNumberFormat?.fullFormat, code)) return 2;
  return matches(cardNumberFormat?.partialFormat, code) ? 1 : 0;
};

/** The memberships outside the chain, those first that the card number most likely belongs to. */
export const detectThirdPartyMemberSchemes = (
  schemes: readonly ThirdPartyMemberScheme[],
  code: string,
) => {
  const rated = schemes.map((scheme) => {
    const fit = rateScheme(scheme, code);
    // The prefix length counts only for schemes that fit, so the others tie at 0 and keep their
    // order.
    return { scheme, fit, prefixLength: fit ? (scheme.cardNumberFormat?.prefixLength ?? 0) : 0 };
  });
  // Fit goes first, then the longer prefix as the more specific one: fit 1 with prefix 4, fit 2
  // with prefix 0 and fit 1 with prefix 6 become 2/0, 1/6, 1/4. toSorted is stable and returns a
  // new array.
  const sorted = rated.toSorted((a, b) => b.fit - a.fit || b.prefixLength - a.prefixLength);
  const [first] = sorted;
  // Sorting alone always puts some scheme first, so it only counts as detected if it fits. With no
  // schemes there is none either.
  return {
    sortedSchemes: sorted.map(({ scheme }) => scheme),
    detectedSchemeId: first?.fit ? first.scheme.id : undefined,
  };
};
