/*
 * Shows a signed-in member the films on their watchlist, and others a message asking them to sign
 * in. The page reads the session and the films while rendering inside observer, so signing in or
 * out swaps the content without navigation. Pressing a film opens its page.
 */
import { observer } from "mobx-react-lite";
import { enableTrailerFullscreen } from "nolvi-mobile-core/device";
import { useMemberWatchlistLanguageText, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { getWatchlistFilms } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { Message } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { WexelMemberFilmWatchlistComponent } from "ulk-ui/member";
import { useFilmThumbnailProps } from "../../browsing/films/useFilmThumbnailProps.ts";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useNavigateToFilm } from "../../navigation/destinations.ts";

const css = cssBlock("nm-watchlist-page");

/**
 * A component of its own, so its hooks run only for a signed-in member; the page mounts it
 * conditionally, which a hook call wouldn't allow.
 */
const MobileMemberFilmWatchlist = () => {
  const { config, cdnOptions } = useFilmThumbnailProps(false);
  // Languages without these texts give an empty object, so the list still gets an object to read
  // from.
  const displayText = useMemberWatchlistLanguageText().omnichannel?.memberFilmWatchlist ?? {};
  const navigateToFilm = useNavigateToFilm();
  return (
    <WexelMemberFilmWatchlistComponent
      config={{ filmMediaType: config.mediaType, emptyListButton: { show: false } }}
      cdnOptions={cdnOptions}
      displayText={displayText}
      events={{
        onFilmClicked: ({ id }) => navigateToFilm(id),
        onTrailerLoaded: enableTrailerFullscreen,
      }}
    />
  );
};
MobileMemberFilmWatchlist.displayName = "MobileMemberFilmWatchlist";

/** The films that the member wants to see. */
export const WatchlistPage = observer(() => {
  // The container below counts as empty both when the list has no films and when there is no list
  // yet, since a missing length is falsy too.
  const heading = useMemberWatchlistLanguageText().pages.memberWatchlist.heading;
  const { signInToViewYourWatchlistMessage } = useSharedLanguageText().components.general;
  return (
    <Page className={css.block()} heading={heading} enableRefresh>
      <PageSection className={css.element("container", { empty: !getWatchlistFilms()?.length })}>
        {isMemberSignedIn() ? (
          <MobileMemberFilmWatchlist />
        ) : (
          <Message iconName="watchlist-info-message" title={signInToViewYourWatchlistMessage} />
        )}
      </PageSection>
    </Page>
  );
});
WatchlistPage.displayName = "WatchlistPage";
