import type { SiteAnswer, SitesAnswer } from "ulk-domain/sales-api/contract";
import { found, operations } from "../chain/operations.ts";
import { sitesOf } from "./catalogue.ts";

export const siteOperations = operations({
  "GET sites": ({ chain }): SitesAnswer => ({ sites: [...sitesOf(chain).values()] }),

  "GET sites/{siteId}": ({ chain, path }): SiteAnswer => ({
    site: found(sitesOf(chain).get(path.siteId), "site"),
  }),
});
