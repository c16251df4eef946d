/*
 * Draws a showtime as a link with its start time, screen, availability and attributes. The
 * showtime holds only ids, so attributes and screen are looked up in the store, and the observer
 * draws again when the data it has read there changes. Attributes are split into three kinds: the
 * standard ones form a list beside the time, while at most one hero and one promoted attribute are
 * shown on their own.
 */
import { observer } from "mobx-react-lite";
import { getAttributesByIds, getScreen, isClosedToGuest } from "ulk-domain/browsing";
import type { MediaSizeOptions } from "ulk-domain/media";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { Attribute } from "../../../basics/attributes/Attribute.tsx";
import {
  getFirstPromotedAttribute,
  getHeroAttributes,
  getStandardAttributes,
} from "../../../basics/attributes/attributeKinds.ts";
import { AttributeList } from "../../../basics/attributes/AttributeList.tsx";
import { Link } from "../../../basics/link/Link.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import "../../../basics/ticket-stub/ticketShape.css";
import "./ShowtimeButton.css";

export interface ShowtimeButtonProps {
  showtime: Showtime;
  /** Already shown above the cinema's showtimes. */
  hiddenAttributeIds?: readonly string[];
  /** The cinema's time zone. */
  ianaTimeZoneName?: string;
  displayText: { showtimeTimeFormat: string; showtimeAmPmFormat: string };
  /**
   * Without `showtimeUrlFactory` the link has no `href`, so a click then depends on
   * `onShowtimeClicked`.
   */
  config: { showtimeUrlFactory?: (showtime: Showtime) => string; showScreenName?: boolean };
  cdnOptions: Record<
    "attributeIcon" | "heroAttributeIcon" | "promotedAttributeIcon",
    MediaSizeOptions
  >;
  /**
   * Gets the whole showtime and not the click event.
   */
  onShowtimeClicked?: (showtime: Showtime) => void;
}

const css = cssBlock("wx-showtime-button");

/** A showtime in the cinema's local time, with its attributes. */
export const ShowtimeButtonUi = observer((props: ShowtimeButtonProps) => {
  const { showtime, hiddenAttributeIds, ianaTimeZoneName, cdnOptions, config } = props;
  const { onShowtimeClicked } = props;
  const { i18n, displayText } = useUlkContext();

  const attributes = getAttributesByIds(showtime.attributeIds);
  // Only the first hero attribute is shown, and none if the list is empty.
  const [heroAttribute] = getHeroAttributes(attributes, i18n);
  const promotedAttribute = getFirstPromotedAttribute(attributes, i18n);
  // The hidden ids are applied to the standard attributes only; a hero or promoted attribute is
  // shown even if its id is among them.
  const standardAttributes = getStandardAttributes(attributes, i18n, hiddenAttributeIds);

  // The `time` element gets this moment in UTC, such as "2026-12-22T18:30:00.000Z", while the
  // visible text is in the cinema's time zone. A date that can't be parsed would make
  // `toISOString` throw.
  const { startsAt } = showtime.schedule;
  const format = (wanted: string) => i18n.date(startsAt, { format: wanted, ianaTimeZoneName });
  // Formatted apart from the time so that it can be styled on its own; an empty result leaves out
  // its element.
  const amPm = format(props.displayText.showtimeAmPmFormat);
  // May be undefined, in which case the name is left out even with `showScreenName`.
  const screen = getScreen(showtime.screenId);
  // Being sold out comes first: such a showtime isn't also marked as closed, so at most one of the
  // two labels appears.
  const isClosed = !showtime.isSoldOut && isClosedToGuest(showtime.id);
  // Either reason disables the link, though its time and attributes stay visible.
  const disabled = showtime.isSoldOut || isClosed;

  return (
    <Link
      className={css.block({ disabled })}
      href={config.showtimeUrlFactory?.(showtime)}
      disabled={disabled}
      // Without a handler the link opens its `href`.
      onClick={onShowtimeClicked && (() => onShowtimeClicked(showtime))}
    >
      <div className={css.element("detail-wrapper")}>
        <div className={css.element("detail-start-time-wrapper")}>
          <time
            className={css.element("detail-start-time")}
            dateTime={new Date(startsAt).toISOString()}
          >
            {format(props.displayText.showtimeTimeFormat)}
          </time>
          {amPm && <span className={css.element("detail-start-time-ampm")}>{amPm}</span>}
        </div>
        {config.showScreenName && screen && (
          <div className={css.element("screen-name")}>{i18n.translatable(screen.name)}</div>
        )}
        {showtime.isSoldOut && (
          <div className={css.element("sold-out")}>{displayText.showtime.soldOutLabel}</div>
        )}
        {isClosed && (
          <div className={css.element("unavailable")}>
            {displayText.price.unavailableForShowtimeLabel}
          </div>
        )}
        {standardAttributes.length > 0 && (
          <AttributeList
            className={css.element("attribute-list")}
            attributes={standardAttributes}
            iconCdnOptions={cdnOptions.attributeIcon}
          />
        )}
      </div>
      {heroAttribute && (
        <Attribute attribute={heroAttribute} cdnOptions={cdnOptions.heroAttributeIcon} />
      )}
      {promotedAttribute && (
        <Attribute attribute={promotedAttribute} cdnOptions={cdnOptions.promotedAttributeIcon} />
      )}
    </Link>
  );
});
ShowtimeButtonUi.displayName = "ShowtimeButtonUi";
