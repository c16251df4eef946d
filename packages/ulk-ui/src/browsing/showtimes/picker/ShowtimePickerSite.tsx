/*
 * Draws one cinema's part of a film: the cinema's name, then its showtimes or a label that there
 * are none. The cinema is looked up by its id, while the config, the texts and an optional
 * callback for that label come from the picker's context. If there are showtimes, a further
 * component groups them and handles clicks on them.
 */
import { observer } from "mobx-react-lite";
import { getSite } from "ulk-domain/browsing";
import type { Showtime, Site } from "ulk-domain/sales-api/contract";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";
import { ShowtimePickerSiteShowtimes } from "./ShowtimePickerSiteShowtimes.tsx";

interface ShowtimePickerSiteProps {
  siteId: string;
  filmId: string;
  /** Of this film at this cinema. */
  showtimes: readonly Showtime[];
}

const css = cssBlock("wx-showtime-picker-site");
const detailsCss = cssBlock("wx-showtime-picker-site-details");

const SiteDetails = ({ site }: { site: Site }) => {
  const { filmDetails, siteDetails } = useShowtimePicker().config;
  const siteName = useI18n().translatable(site.name);
  // Comes after the hooks, so that their order stays the same if the heading level is set or
  // removed later.
  if (!siteDetails.headingLevel) return null;
  return (
    <div className={detailsCss.block({ withoutFilmDetails: !filmDetails.show })}>
      <Heading level={siteDetails.headingLevel} className={detailsCss.element("heading")}>
        {siteName}
      </Heading>
    </div>
  );
};

/** A cinema with its showtimes of a film. */
export const ShowtimePickerSite = observer((props: ShowtimePickerSiteProps) => {
  const { siteId, filmId, showtimes } = props;
  // The callback may be absent, or may return nothing for this cinema and film. In both cases the
  // label is the title for no showtimes.
  const { config, displayText, getNoShowtimesForSiteDisplayTextProps } = useShowtimePicker();
  const site = getSite(siteId);
  // An id for which no cinema is found draws nothing, not even the label for no showtimes.
  if (!site) return null;
  return (
    <section className={css.block()}>
      {config.siteDetails.show && <SiteDetails site={site} />}
      {showtimes.length > 0 ? (
        <ShowtimePickerSiteShowtimes site={site} filmId={filmId} showtimes={showtimes} />
      ) : (
        <DisplayText
          className={css.element("empty-list-label")}
          {...(getNoShowtimesForSiteDisplayTextProps?.(siteId, filmId) ?? {
            label: displayText.noShowtimesTitle,
          })}
        />
      )}
    </section>
  );
});
ShowtimePickerSite.displayName = "ShowtimePickerSite";
