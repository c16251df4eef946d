/*
 * Lays out the home tab from top to bottom: the site picker, the guest's orders and rewards, the
 * film carousel and the hero banner. It loads nothing itself; it reads texts and settings and
 * leaves the data to the sections. The sign-in banner stands above the orders and rewards only
 * while no member is signed in. The hero banner brings its own page section, as it may turn out
 * empty.
 */
import { observer } from "mobx-react-lite";
import { promptForAppRating } from "nolvi-mobile-core/device";
import {
  useCinemaLogo,
  useSharedConfiguration,
  useSharedLanguageText,
} from "nolvi-mobile-core/settings";
import { useEffect } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { FilmListMode } from "ulk-ui/browsing/films";
import { cssBlock } from "ulk-ui/frame";
import { homeFilmList } from "../../browsing/films/filmLists.ts";
import { MobileFilmList } from "../../browsing/films/MobileFilmList.tsx";
import { MobileSingleFilter } from "../../browsing/films/MobileSingleFilter.tsx";
import { SignInBanner } from "../../browsing/SignInBanner.tsx";
import { OwnSiteSelector } from "../../browsing/sites/SiteSelector.tsx";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { HeroBannerSection } from "./HeroBannerSection.tsx";
import { OrdersAndRewards } from "./OrdersAndRewards.tsx";

const css = cssBlock("nm-mobile-home-page");

/** The first tab: what is on at the guest's cinemas. */
export const MobileHomePage = observer(() => {
  // The empty dependency list asks once per mount, not at each render. The void matters: React
  // takes what an effect returns as its cleanup, and a promise isn't one.
  useEffect(() => void promptForAppRating(), []);
  const { homeLabel } = useSharedLanguageText().components.navigation;
  // Becomes a modifier of the film list's container, so the styles can follow the kind of
  // thumbnail.
  const { filmThumbnailMediaType } = useSharedConfiguration().browsing;
  return (
    <Page className={css.block()} logoUrl={useCinemaLogo()} label={homeLabel} enableRefresh>
      <PageSection className={css.element("site-picker")}>
        <OwnSiteSelector />
      </PageSection>
      <PageSection className={css.element("orders-and-rewards-section")}>
        {!isMemberSignedIn() && <SignInBanner />}
        <OrdersAndRewards />
      </PageSection>
      <PageSection>
        <div className={css.element("film-list-container", { filmThumbnailMediaType })}>
          <MobileSingleFilter filterId={homeFilmList.filterId} />
          <MobileFilmList
            {...homeFilmList}
            showPlayTrailerButton={false}
            mode={FilmListMode.Carousel}
          />
        </div>
      </PageSection>
      <HeroBannerSection />
    </Page>
  );
});
MobileHomePage.displayName = "MobileHomePage";
