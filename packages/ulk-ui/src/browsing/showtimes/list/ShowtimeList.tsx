/*
 * Draws the showtimes as a list of buttons under an optional heading, and a skeleton of the same
 * shape for the time before they are there. All props but the showtimes go unchanged to each
 * button, so its settings, texts and events are given to the list. Sorting works on a copy, which
 * leaves the caller's array as it is.
 */
import { compareShowtimesByStart } from "ulk-domain/browsing";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { HeadingLevel } from "../../../frame/vocabulary.ts";
import { ShowtimeButton } from "../button/ShowtimeButton.tsx";
import type { ShowtimeButtonProps } from "../button/ShowtimeButtonUi.tsx";
import "./ShowtimeList.css";

/**
 * A single showtime is left out of the props, as the list gives each button its own.
 */
interface ShowtimeListProps extends Omit<ShowtimeButtonProps, "showtime"> {
  showtimes: readonly Showtime[];
  /**
   * Without a heading no heading element is drawn, and headingLevel has no effect.
   */
  displayText: ShowtimeButtonProps["displayText"] & { heading?: DisplayTextLabel };
  config: ShowtimeButtonProps["config"] & { headingLevel: HeadingLevel };
}

const css = cssBlock("wx-showtime-list");

/** Showtimes as buttons, the earliest first. */
export const ShowtimeList = ({ showtimes, ...props }: ShowtimeListProps) => {
  const { displayText, config } = props;
  return (
    <div className={css.block()}>
      {displayText.heading && (
        <Heading level={config.headingLevel} className={css.element("heading")}>
          <DisplayText label={displayText.heading} className={css.element("heading-label")} />
        </Heading>
      )}
      <ul className={css.element("list")}>
        {showtimes.toSorted(compareShowtimesByStart).map((showtime) => (
          <li key={showtime.id} className={css.element("item")}>
            <div className={css.element("button-wrapper")}>
              <ShowtimeButton {...props} showtime={showtime} />
            </div>
          </li>
        ))}
      </ul>
    </div>
  );
};
ShowtimeList.displayName = "ShowtimeList";

/**
 * Uses the block and elements of the real list, so the same styles lay out both. The index will do
 * as a key, since the placeholders have no identity or state; zero gives an empty list.
 */
export const ShowtimeListSkeleton = ({ numberOfShowtimes }: { numberOfShowtimes: number }) => (
  <div className={css.block()}>
    <ul className={css.element("list")}>
      {Array.from({ length: numberOfShowtimes }, (_, index) => (
        <li key={index} className={css.element("item")}>
          <div className={css.element("button-wrapper", { skeleton: true }, "wx-skeleton")} />
        </li>
      ))}
    </ul>
  </div>
);
ShowtimeListSkeleton.displayName = "ShowtimeListSkeleton";
