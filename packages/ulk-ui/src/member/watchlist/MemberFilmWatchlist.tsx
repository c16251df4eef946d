/*
 * Lists the films on the signed-in member's watchlist. Loaded fetches the watchlist and the film
 * availabilities, then chooses between skeleton, empty message, failure message and the list. The
 * film ids are turned into films and sorted here, and each row is left to MemberFilmWatchlistFilm,
 * which gets the same props plus its film.
 */
import { observer } from "mobx-react-lite";
import {
  areFilmAvailabilitiesLoaded,
  getFilms,
  loadAllFilmAvailabilities,
} from "ulk-domain/browsing";
import { getWatchlistFilmIds, loadWatchlistFilms } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { Button } from "../../basics/button/Button.tsx";
import { getFailedMessage } from "../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { Message } from "../../basics/message/Message.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { RowList } from "../../basics/row-list/RowList.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRefreshMember } from "../../frame/hooks/useRefreshMember.ts";
import {
  memberFilmWatchlistDefaults,
  memberFilmWatchlistSchema,
} from "./MemberFilmWatchlist.defaults.ts";
import type { MemberFilmWatchlistProps } from "./MemberFilmWatchlist.defaults.ts";
import { MemberFilmWatchlistFilm } from "./MemberFilmWatchlistFilm.tsx";
import { MemberFilmWatchlistSkeleton } from "./MemberFilmWatchlistSkeleton.tsx";
import "./MemberFilmWatchlist.css";

const css = cssBlock("wx-member-film-watchlist");
/**
 * Shared by the empty and the failed message, which differ in their type modifier.
 */
const messageCss = cssBlock("wx-member-film-watchlist-message");
/**
 * Kept outside the component, so RowList gets the same object on each render.
 */
const spring = { stiffness: 500, damping: 40 };

/**
 * Both are needed for a row, and Promise.all rejects as soon as one fails, so a failure of either
 * counts as a failure of the whole list.
 */
const loadWatchlist = () => Promise.all([loadWatchlistFilms(), loadAllFilmAvailabilities()]);

/**
 * The button does nothing by itself: where it leads is up to onEmptyListButtonClicked, and without
 * that handler a click has no effect.
 */
const EmptyWatchlist = ({ config, displayText, assets, events }: MemberFilmWatchlistProps) => (
  <Message
    className={messageCss.block({ type: "EmptyMemberFilmWatchlist" })}
    iconName={assets.emptyWatchlistIconName}
    title={displayText.emptyWatchlistTitle}
  >
    {config.emptyListButton.show && (
      <Button
        className={messageCss.element("action-button", {}, "wx-button--full-width")}
        color="Primary"
        size="Large"
        label={displayText.emptyWatchlistActionButtonLabel}
        onClick={() => events.onEmptyListButtonClicked?.()}
      />
    )}
  </Message>
);
EmptyWatchlist.displayName = "EmptyWatchlist";

/** The films that the member wants to see, the newest first. */
export const MemberFilmWatchlist = observer((props: MemberFilmWatchlistProps) => {
  // Rewards open films for booking earlier.
  useRefreshMember();
  // Comes after the hook above, because React needs the same hooks on each render, signed in or
  // not.
  if (!isMemberSignedIn()) return null;
  // The data stays undefined until the availabilities are there, or films would briefly look as if
  // they had left the programme. Sorting compares the release dates as text, which needs them
  // written with the year first: of "2024-01-10" and "2024-03-02" the second comes first. As
  // toSorted makes a copy, the array from getFilms is left as it was.
  return (
    <Loaded
      load={loadWatchlist}
      data={areFilmAvailabilitiesLoaded() ? getWatchlistFilmIds() : undefined}
      skeleton={<MemberFilmWatchlistSkeleton mediaType={props.config.filmMediaType} />}
      empty={<EmptyWatchlist {...props} />}
      failed={getFailedMessage(props, messageCss.block({ type: "FailedToLoadData" }))}
    >
      {(filmIds) => (
        <div className={css.block()}>
          <RowList
            items={getFilms(filmIds).toSorted((one, other) =>
              other.releaseDate.localeCompare(one.releaseDate),
            )}
            className={css.element("grid")}
            itemClassName={css.element("list-item")}
            spring={spring}
          >
            {(film) => <MemberFilmWatchlistFilm {...props} film={film} />}
          </RowList>
        </div>
      )}
    </Loaded>
  );
});
MemberFilmWatchlist.displayName = "MemberFilmWatchlist";

export const WexelMemberFilmWatchlistComponent = publicComponent(
  MemberFilmWatchlist,
  memberFilmWatchlistDefaults,
  memberFilmWatchlistSchema,
);
