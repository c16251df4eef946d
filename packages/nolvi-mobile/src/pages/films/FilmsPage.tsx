/*
 * Shows the films at the guest's cinemas, with tabs and a modal to filter them and a banner for
 * guests who are not signed in. The parts do not call each other: the tabs, the list and the modal
 * get the same filter id, and a choice in one reaches the others through it. The page itself keeps
 * just the open state of the modal.
 */
import { observer } from "mobx-react-lite";
import { useBrowsingLanguageText, useSharedConfiguration } from "nolvi-mobile-core/settings";
import { useState } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { Icon } from "ulk-ui/basics";
import { cssBlock, lazyComponent } from "ulk-ui/frame";
import { MobileFilmList } from "../../browsing/films/MobileFilmList.tsx";
import { MobileSingleFilter } from "../../browsing/films/MobileSingleFilter.tsx";
import { SignInBanner } from "../../browsing/SignInBanner.tsx";
import { OwnSiteSelector } from "../../browsing/sites/SiteSelector.tsx";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";

/**
 * Fetched by a dynamic import, so guests who do not open the filter need not load it.
 */
const FilmFilterModal = lazyComponent(
  async () => (await import("./FilmFilterModal.tsx")).FilmFilterModal,
);

const css = cssBlock("nm-films-page");

/** The tabs, the modal and the list share one filter. */
const filterId = "films-page-film-list-filter";

/** What is on at the guest's cinemas. */
export const FilmsPage = observer(() => {
  // The filter button has an icon and no text, so the modal's heading is also its accessible name.
  const { pages, components } = useBrowsingLanguageText().films;
  // Goes into the class names of the list, so that the styles can follow the kind of picture.
  const { filmThumbnailMediaType } = useSharedConfiguration().browsing;
  // Undefined until the filter is first opened, then true or false. The modal is mounted from the
  // first opening on.
  const [isFilterOpen, setIsFilterOpen] = useState<boolean>();
  return (
    <Page
      className={css.block()}
      heading={pages.films.heading}
      startButton={{
        ariaLabel: components.filmFilterModal.heading,
        icon: <Icon name="filter" className={css.element("filter-icon")} />,
        // Mounts the modal the first time; later it shows the one that is still mounted.
        onClick: () => setIsFilterOpen(true),
      }}
      enableRefresh
    >
      {!isMemberSignedIn() && (
        <PageSection>
          <SignInBanner />
        </PageSection>
      )}
      <PageSection className={css.element("site-picker")}>
        <OwnSiteSelector />
      </PageSection>
      <PageSection className={css.element("film-list-section")}>
        <MobileSingleFilter filterId={filterId} />
        <div className={css.element("film-list", { filmThumbnailMediaType })}>
          <MobileFilmList filterId={filterId} componentId="films-page-film-list" />
        </div>
      </PageSection>
      {isFilterOpen !== undefined && (
        <FilmFilterModal
          show={isFilterOpen}
          onClose={() => setIsFilterOpen(false)}
          filterId={filterId}
        />
      )}
    </Page>
  );
});
FilmsPage.displayName = "FilmsPage";
