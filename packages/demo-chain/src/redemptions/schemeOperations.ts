/*
 * Answers with the one list of schemes, whichever site is asked about; the site is looked up only
 * so that an unknown one is refused.
 */
import type { ThirdPartyMemberSchemesResponse } from "ulk-domain/sales-api/contract";
import { sitesOf } from "../browsing/catalogue.ts";
import { found, operations } from "../chain/operations.ts";
import { schemes } from "./schemes.ts";

export const schemeOperations = operations({
  "GET sites/{siteId}/third-party-member-schemes": ({
    chain,
    path,
  }): ThirdPartyMemberSchemesResponse => {
    found(sitesOf(chain).get(path.siteId), "site");
    return { thirdPartyMemberSchemes: schemes };
  },
});
