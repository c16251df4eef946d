/*
 * Puts together the page of the cinema in the route: its details, the chain's own content and the
 * showtimes by date. The site id from the route goes to all three parts, which find their data
 * with it. The custom content may draw nothing, and the showtimes then follow the divider
 * directly.
 */
import { enableTrailerFullscreen } from "nolvi-mobile-core/device";
import { useSitesLanguageText } from "nolvi-mobile-core/settings";
import { WexelSiteDetailsComponent } from "ulk-ui/browsing/sites";
import { cssBlock } from "ulk-ui/frame";
import { MobileDateShowtimePicker } from "../../browsing/showtimes/MobileDateShowtimePicker.tsx";
import { Page } from "../../frame/Page.tsx";
import { Divider, PageSection } from "../../frame/PageSection.tsx";
import { BrowsingRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { SiteCustomContent } from "./SiteCustomContent.tsx";

const css = cssBlock("nm-site-page");

/**
 * The assertion keeps the heading level as the literal type "h2"; without it the property would
 * widen to string.
 */
const siteDetailsConfig = { siteNameHeadingLevel: "h2" as const, enableSiteSelection: true };
/**
 * Made once for all drawings, so the showtime picker gets the same events object each time.
 */
const pickerEvents = { onTrailerLoaded: enableTrailerFullscreen };

/** One cinema: where it is, what it says about itself, and its showtimes. */
export const SitePage = () => {
  // A missing id turns into the page's error message below.
  const { siteId } = useRouteParams(BrowsingRoutePath.Site);
  const { pages, omnichannel } = useSitesLanguageText();
  return (
    <Page
      className={css.block()}
      heading={pages.site.heading}
      pageStateErrorMessage={siteId ? undefined : "siteId is null"}
      enableRefresh
    >
      <WexelSiteDetailsComponent
        siteId={siteId}
        config={siteDetailsConfig}
        displayText={omnichannel.siteDetails}
      />
      <Divider />
      <SiteCustomContent siteId={siteId} />
      <PageSection className={css.element("showtime-section")}>
        <MobileDateShowtimePicker
          siteId={siteId}
          showFilmDetails
          showSiteDetails={false}
          showFilmActionLink
          showActionButton={false}
          showActionButtonOnMessage={false}
          events={pickerEvents}
        />
      </PageSection>
    </Page>
  );
};
SitePage.displayName = "SitePage";
