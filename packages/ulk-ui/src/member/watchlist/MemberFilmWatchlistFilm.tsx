/*
 * Draws one film of the watchlist with its picture, title and buttons, and handles its removal.
 * The film's availability decides whether the details are wrapped in a link. FilmProvider hands
 * film and availability to the trailer and booking buttons, which do not get them as props. A
 * removal moves the focus first, then waits for the server, and ends in either a warning or the
 * onFilmRemoved event.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { getFilmCensorRating, getListedFilmAvailability } from "ulk-domain/browsing";
import { removeFilmFromWatchlist } from "ulk-domain/member/account";
import { NotificationType, showWarningNotification } from "ulk-domain/notifications";
import { FilmCategory } from "ulk-domain/sales-api/contract";
import type { Film } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Link } from "../../basics/link/Link.tsx";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { FilmProvider } from "../../browsing/films/context/FilmProvider.tsx";
import { FilmPromotedTag } from "../../browsing/films/details/FilmPromotedTag.tsx";
import { FilmThumbnailUI } from "../../browsing/films/thumbnail/FilmThumbnailUI.tsx";
import { FilmTitleUI } from "../../browsing/films/title/FilmTitleUI.tsx";
import { FilmTrailerButton } from "../../browsing/trailers/button/FilmTrailerButton.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { passFocusOn } from "../../frame/focusNextButton.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import type { MemberFilmWatchlistProps } from "./MemberFilmWatchlist.defaults.ts";
import { MemberFilmWatchlistFilmButton } from "./MemberFilmWatchlistFilmButton.tsx";

interface MemberFilmWatchlistFilmProps extends MemberFilmWatchlistProps {
  film: Film;
}

const css = cssBlock("wx-member-film-watchlist-film");
const detailsCss = cssBlock("wx-member-film-watchlist-film-details");

/**
 * Separate from the row because it is drawn either inside the link or without one. The thumbnail's
 * own watchlist button is turned off, as the row has a remove button, and a button should not sit
 * inside a link.
 */
const MemberFilmWatchlistFilmDetails = (
  props: MemberFilmWatchlistFilmProps & { showPromotedTag: boolean },
) => {
  const { film, config, cdnOptions, showPromotedTag } = props;
  return (
    <div className={detailsCss.block()}>
      <div className={detailsCss.element("thumbnail")}>
        <FilmThumbnailUI
          film={film}
          config={{ mediaType: config.filmMediaType, showWatchlistButton: false }}
          cdnOptions={cdnOptions}
          events={{}}
        />
        {showPromotedTag && <FilmPromotedTag />}
      </div>
      <FilmTitleUI
        as="div"
        film={film}
        censorRating={getFilmCensorRating(film)}
        censorRatingIconCdnOptions={cdnOptions.censorRatingIcon}
      />
    </div>
  );
};
MemberFilmWatchlistFilmDetails.displayName = "MemberFilmWatchlistFilmDetails";

export const MemberFilmWatchlistFilm = observer((props: MemberFilmWatchlistFilmProps) => {
  const { film, config, displayText, assets, events } = props;
  const i18n = useI18n();
  const { removeFromWatchlistButtonLabel } = useDisplayText().film;
  // Undefined for a film that is no longer listed.
  const filmAvailability = getListedFilmAvailability(film.id);
  // A film without availability counts as having no categories and so as unavailable. The same
  // goes for ["AdvanceBooking"], while ["NowShowing"] or ["ComingSoon"] gives true.
  const isAvailable = (filmAvailability?.categories ?? []).some(
    (category) => category === FilmCategory.NowShowing || category === FilmCategory.ComingSoon,
  );

  const root = useRef<HTMLDivElement>(null);
  // Handles its own failure, so the button's click handler never leaves a rejected promise behind
  // for a refused removal.
  const remove = async () => {
    // Has to happen before the removal: the row disappears at once, together with the focused
    // button, and keyboard users would lose their place.
    passFocusOn(root.current);
    try {
      await removeFilmFromWatchlist(film.id);
    } catch {
      showWarningNotification({
        id: notificationId(
          "memberFilmWatchlist",
          NotificationType.Warning,
          "failed-to-remove-film",
        ),
        messages: [displayText.failedToRemoveFilm],
      });
      // Keeps onFilmRemoved for removals that succeeded. The warning is enough here, as the film
      // returns to the list after a refusal.
      return;
    }
    events.onFilmRemoved?.(film);
  };

  // The promoted tag is tied to availability, so a film that has left the programme is not
  // advertised.
  const details = <MemberFilmWatchlistFilmDetails {...props} showPromotedTag={isAvailable} />;
  // The link covers the details alone and leaves the buttons outside, so using one of them does
  // not follow the link. The link gets a click handler only if the page listens for onFilmClicked.
  // The booking button reports its clicks through that same event, so the page handles both in one
  // place.
  return (
    <FilmProvider film={film} filmAvailability={filmAvailability}>
      <div ref={root} className={css.block({ unavailable: !isAvailable })}>
        {isAvailable ? (
          <Link
            className={css.element("link")}
            href={config.filmUrlFactory?.(film)}
            onClick={events.onFilmClicked && (() => events.onFilmClicked?.(film))}
          >
            {details}
          </Link>
        ) : (
          details
        )}
        <div className={css.element("buttons-wrapper")}>
          <Button
            className={css.element("remove-button")}
            color="Tertiary"
            iconOnly
            iconName={assets.removeFilmButtonIconName}
            // The list has one for each film.
            label={`${removeFromWatchlistButtonLabel}: ${i18n.translatable(film.title)}`}
            onClick={remove}
          />
          {config.playTrailerButton.show && (
            <FilmTrailerButton
              config={config.playTrailerButton}
              displayText={displayText}
              assets={assets}
              events={events}
            />
          )}
          <MemberFilmWatchlistFilmButton
            displayText={displayText}
            onClick={() => events.onFilmClicked?.(film)}
          />
        </div>
      </div>
    </FilmProvider>
  );
});
MemberFilmWatchlistFilm.displayName = "MemberFilmWatchlistFilm";
