/*
 * Answers requests for cinemas straight from the catalogue: the whole list, or the one whose id is
 * in the path.
 */
import type { SiteResponse, SitesResponse } from "ulk-domain/sales-api/contract";
import { found, operations } from "../chain/operations.ts";
import { sitesOf } from "./catalogue.ts";

export const siteOperations = operations({
  "GET sites": ({ chain }): SitesResponse => ({ sites: [...sitesOf(chain).values()] }),

  "GET sites/{siteId}": ({ chain, path }): SiteResponse => ({
    site: found(sitesOf(chain).get(path.siteId), "site"),
  }),
});
