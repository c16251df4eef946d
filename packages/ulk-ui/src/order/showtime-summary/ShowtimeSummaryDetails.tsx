/*
 * Lists the cinema, screen, start, runtime and chosen seats of one showtime as a definition list.
 * The site and screen are looked up by the ids in the showtime and have to be in the browsing
 * store before this is drawn, while the film is handed in by the parent. Each value is turned into
 * text first and then passed to a small item component, which drops out when there is no text.
 * Seats are read from the order during rendering, so the observer follows changes to them.
 */
import { observer } from "mobx-react-lite";
import { getScreen, getSite } from "ulk-domain/browsing";
import { getOrderShowtimeSeats } from "ulk-domain/order/contents";
import type { Film, Showtime } from "ulk-domain/sales-api/contract";
import { Icon } from "../../basics/icon/Icon.tsx";
import { formatRuntime } from "../../browsing/films/details/filmTexts.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import { formatSeatLabels } from "../seats/labels/seatLabels.ts";
import type { ShowtimeSummaryProps } from "./ShowtimeSummary.defaults.ts";

/**
 * Takes its settings from the summary's own props, so their types can't drift apart.
 */
interface ShowtimeSummaryDetailsProps extends Pick<
  ShowtimeSummaryProps,
  "config" | "displayText" | "assets"
> {
  film: Film;
  showtime: Showtime;
}

interface DetailItemProps {
  /**
   * Also becomes a modifier of the item's CSS class, so renaming an id changes the class name.
   */
  id: "site" | "screen" | "startsAt" | "runtime" | "seats";
  heading: string;
  /** Without it the whole item is left out. */
  detail: string | undefined;
  iconName: string;
}

const css = cssBlock("wx-showtime-summary-details");
const itemCss = cssBlock("wx-showtime-summary-showtime-detail-item");

/**
 * An undefined or empty detail is returned as it is, and React draws nothing for either, so no
 * heading is left without a value.
 */
const DetailItem = ({ id, heading, detail, iconName }: DetailItemProps) =>
  detail && (
    <div className={itemCss.block({ [id]: true })}>
      <dt>
        <Icon name={iconName} className={itemCss.element("icon")} />
        {heading}
      </dt>
      <dd>{detail}</dd>
    </div>
  );
DetailItem.displayName = "DetailItem";

/** Where and when a showtime is, and the seats that are chosen for it. */
export const ShowtimeSummaryDetails = observer((props: ShowtimeSummaryDetailsProps) => {
  const { film, showtime, config, displayText: texts, assets } = props;
  const i18n = useI18n();
  const globalTexts = useDisplayText();
  const site = getSite(showtime.siteId);
  // The site gives both a name and the time zone for the start, so there is no sensible way to go
  // on without it.
  if (!site) throw new Error("Cannot render showtime summary details without site");
  const screen = getScreen(showtime.screenId);
  if (!screen) throw new Error("Cannot render showtime summary details without screen");

  const { startsAt } = showtime.schedule;
  // With the seat summary switched off, the list is empty, just as for an order without seats, and
  // the seats item disappears in both cases.
  const seats = config.showSeatsSummary ? getOrderShowtimeSeats(showtime.id) : [];
  return (
    <dl className={css.element("details-grid", { mediaType: config.filmThumbnail.mediaType })}>
      <DetailItem
        id="site"
        heading={texts.siteNameLabel}
        detail={i18n.translatable(site.name)}
        iconName={assets.siteIconName}
      />
      <DetailItem
        id="screen"
        heading={texts.screenNameLabel}
        detail={i18n.translatable(screen.name)}
        iconName={assets.screenIconName}
      />
      <DetailItem
        id="startsAt"
        heading={texts.startsAtLabel}
        detail={i18n.template(
          texts.startsAtFormat,
          { startsAt },
          { date: { ianaTimeZoneName: site.ianaTimeZoneName } },
        )}
        iconName={assets.startsAtIconName}
      />
      <DetailItem
        id="runtime"
        heading={texts.runtimeLabel}
        detail={formatRuntime(film.runtimeInMinutes, globalTexts.film.runtimeFormat, i18n)}
        iconName={assets.runtimeIconName}
      />
      <DetailItem
        id="seats"
        heading={texts.selectedSeatsLabel}
        detail={formatSeatLabels(seats, globalTexts.seat, i18n)}
        iconName={assets.seatIconName}
      />
    </dl>
  );
});
ShowtimeSummaryDetails.displayName = "ShowtimeSummaryDetails";
