/*
 * Lists the cinemas and opens the page of the one that the guest taps. The list component brings
 * the sites and reports the tap; this page adds the frame, the texts and the navigation.
 */
import { useSitesLanguageText } from "nolvi-mobile-core/settings";
import { Heading } from "ulk-ui/basics";
import { SiteListMode, WexelSiteListComponent } from "ulk-ui/browsing/sites";
import { cssBlock } from "ulk-ui/frame";
import "../../browsing/sites/searchFieldLabel.css";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useNavigateToSite } from "../../navigation/destinations.ts";

const css = cssBlock("nm-sites-page");

/**
 * Doesn't depend on props or texts, so it stands outside the component and keeps its identity
 * between drawings.
 */
const siteListConfig = { mode: SiteListMode.List, enableSiteSelection: true };

/** All cinemas of the chain. */
export const SitesPage = () => {
  // One set of texts serves three places: the page's heading, the label of the search field and
  // the list itself.
  const { pages, components, omnichannel } = useSitesLanguageText();
  const navigateToSite = useNavigateToSite();
  return (
    <Page className={css.block()} heading={pages.sites.heading} enableRefresh>
      <PageSection>
        <Heading level="h2" className={css.element("search-field-label")}>
          {components.singleSitePicker.searchInputLabel}
        </Heading>
        <WexelSiteListComponent
          config={siteListConfig}
          displayText={omnichannel.siteList}
          events={{ onSiteClicked: ({ id }) => navigateToSite(id) }}
        />
      </PageSection>
    </Page>
  );
};
SitesPage.displayName = "SitesPage";
