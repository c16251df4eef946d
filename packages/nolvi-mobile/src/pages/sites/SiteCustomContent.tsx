/*
 * Draws the rows that the configuration holds for one cinema, folded into a single accordion
 * section, or nothing if there are none.
 */
import { useStandardPagesConfiguration } from "nolvi-mobile-core/settings";
import { Accordion, AccordionSection } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { CustomContentContainer } from "../../browsing/custom-content/CustomContentContainer.tsx";
import "./SiteCustomContent.css";

/**
 * The same block name as in SitePage, so the classes of both belong to one block.
 */
const css = cssBlock("nm-site-page");

/** What the chain adds to a cinema's page, such as its opening hours. */
export const SiteCustomContent = ({ siteId }: { siteId: string }) => {
  const page = useStandardPagesConfiguration()?.siteDetails?.find(({ id }) => id === siteId);
  const rows = page?.content?.rows;
  // Covers a cinema without a configured page, a page without content and an empty list of rows,
  // so no empty accordion appears.
  if (!rows?.length) return null;
  return (
    <Accordion headingLevel="h2" className={css.element("custom-content-accordion")}>
      <AccordionSection id="custom-content" title={page?.heading ?? ""} drawWhenOpened>
        <CustomContentContainer rows={rows} />
      </AccordionSection>
    </Accordion>
  );
};
SiteCustomContent.displayName = "SiteCustomContent";
