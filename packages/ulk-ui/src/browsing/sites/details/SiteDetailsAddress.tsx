/*
 * Draws the address of one cinema as one span per line, in the order in which the helper's object
 * lists them.
 */
import type { Site } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { getSiteAddressLines } from "../siteAddress.ts";

const css = cssBlock("wx-site-details-address");

export const SiteDetailsAddress = ({ site }: { site: Site }) => {
  // The entry names serve as React keys below. An empty or missing line leaves out its span.
  const lines = Object.entries(getSiteAddressLines(site, useI18n()));
  return (
    <div className={css.block()}>
      {lines.map(
        ([name, line]) =>
          line && (
            <span key={name} className={css.element("text")}>
              {line}
            </span>
          ),
      )}
    </div>
  );
};
SiteDetailsAddress.displayName = "SiteDetailsAddress";
