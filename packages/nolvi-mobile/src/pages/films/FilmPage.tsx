/*
 * Shows a film's summary above its showtimes, both for the film id of the route. While the guest
 * scrolls, the page compares the position with the height of the summary and changes its heading
 * to the film's title further down. The showtimes have their own cinema selector, and the picker
 * waits until the cinemas are loaded.
 */
import { observer } from "mobx-react-lite";
import { useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { useRef, useState } from "react";
import { getFilm } from "ulk-domain/browsing";
import { cssBlock, useI18n } from "ulk-ui/frame";
import { MobileDateShowtimePicker } from "../../browsing/showtimes/MobileDateShowtimePicker.tsx";
import { SiteSelector } from "../../browsing/sites/SiteSelector.tsx";
import { useSingleSite } from "../../browsing/sites/useSingleSite.ts";
import { Page } from "../../frame/Page.tsx";
import { Divider, PageSection } from "../../frame/PageSection.tsx";
import { BrowsingRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { FilmSummary } from "./FilmSummary.tsx";

const css = cssBlock("nm-film-page");

/** In pixels. Further down, the film's own title is out of sight. */
const summaryHeight = 250;

/** Inside the page, so that a refresh loads the cinemas, too: one may have closed. */
const FilmShowtimes = observer(({ filmId }: { filmId: string }) => {
  const singleSite = useSingleSite();
  // Lets the picker's action button open the cinema selector by clicking its button. If the
  // selector has no element at that moment, nothing happens.
  const siteSelector = useRef<HTMLButtonElement>(null);
  const { isLoading, isSingleSite } = singleSite;
  return (
    <PageSection className={css.element("showtime-section", { isSingleSite })}>
      <SiteSelector {...singleSite} ref={siteSelector} />
      {!isLoading && (
        <MobileDateShowtimePicker
          filmId={filmId}
          showSiteDetails
          showFilmDetails={false}
          showFilmActionLink={false}
          showActionButton={false}
          showActionButtonOnMessage={false}
          events={{ onActionButtonClicked: () => siteSelector.current?.click() }}
        />
      )}
    </PageSection>
  );
});
FilmShowtimes.displayName = "FilmShowtimes";

/** A film with its showtimes at the guest's cinemas. */
export const FilmPage = observer(() => {
  const { filmId } = useRouteParams(BrowsingRoutePath.Film);
  const { heading } = useBrowsingLanguageText().films.pages.filmDetails;
  const i18n = useI18n();
  // True at first, as the page opens at the top. A scroll position of 250 still counts as in sight
  // and keeps the general heading; 251 brings the title.
  const [isSummaryInSight, setIsSummaryInSight] = useState(true);
  // Undefined as long as the film is unknown. The general heading then stays, however far the
  // guest scrolls.
  const title = getFilm(filmId)?.title;
  return (
    <Page
      className={css.block()}
      heading={title && !isSummaryInSight ? i18n.translatable(title) : heading}
      pageStateErrorMessage={filmId ? undefined : "filmId is null"}
      onContentScroll={(scrollTop) => setIsSummaryInSight(scrollTop <= summaryHeight)}
      enableRefresh
    >
      <FilmSummary filmId={filmId} />
      <Divider />
      <FilmShowtimes filmId={filmId} />
    </Page>
  );
});
FilmPage.displayName = "FilmPage";
