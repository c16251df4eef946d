/*
 * Draws the link under a film that leads to more about it, by an address from the settings, an
 * event, or both.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { Link } from "../../../basics/link/Link.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";

const css = cssBlock("wx-showtime-picker-film-action-link");

export const ShowtimePickerFilmActionLink = ({ film }: { film: Film }) => {
  const { config, displayText, events } = useShowtimePicker();
  // Without a listener the link gets no click handler at all, instead of one that would call
  // undefined.
  const { onFilmActionLinkClicked } = events;
  return (
    <Link
      className={css.block()}
      href={config.filmActionLink.urlFactory?.(film)}
      onClick={onFilmActionLinkClicked && (() => onFilmActionLinkClicked(film))}
    >
      {displayText.filmActionLinkText}
    </Link>
  );
};
ShowtimePickerFilmActionLink.displayName = "ShowtimePickerFilmActionLink";
