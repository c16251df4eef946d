/*
 * Draws the booking button of a watchlist row. Film and availability come from the surrounding
 * FilmProvider; the availability gives a status, and the status selects the label and whether the
 * button can be clicked.
 */
import { observer } from "mobx-react-lite";
import { Button } from "../../basics/button/Button.tsx";
import { useFilmContext } from "../../browsing/films/context/FilmContextValue.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import {
  filmButtonLabels,
  getFilmButtonStatus,
  MemberFilmWatchlistFilmButtonStatus,
} from "./filmButtonStatus.ts";
import type { MemberFilmWatchlistProps } from "./MemberFilmWatchlist.defaults.ts";

interface MemberFilmWatchlistFilmButtonProps extends Pick<MemberFilmWatchlistProps, "displayText"> {
  onClick: () => void;
}

const css = cssBlock("wx-member-film-watchlist-film-button");

/** Leads to the showtimes of the surrounding film, or says why there are none to book. */
export const MemberFilmWatchlistFilmButton = observer(
  ({ displayText, onClick }: MemberFilmWatchlistFilmButtonProps) => {
    const { film, filmAvailability } = useFilmContext();
    const i18n = useI18n();
    // Without an availability there is no status to work out, so a film that has left the listing
    // gets no button.
    if (!film || !filmAvailability) return null;
    const status = getFilmButtonStatus(filmAvailability);
    // With a status other than BookNow the disabled button serves as a notice, for example of the
    // date when sales start.
    return (
      <Button
        className={css.block()}
        color="Primary"
        size="Large"
        label={filmButtonLabels[status](displayText, film, i18n)}
        disabled={status !== MemberFilmWatchlistFilmButtonStatus.BookNow}
        onClick={onClick}
      />
    );
  },
);
MemberFilmWatchlistFilmButton.displayName = "MemberFilmWatchlistFilmButton";
