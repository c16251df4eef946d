/*
 * Draws the head of the ticket. With a current showtime that is the film's title, followed by the
 * rows for time, screen and seats; without one, a heading says what kind of order it is. The
 * order, its state and the settings all come from the ticket's context, and the site's name
 * follows the title when the site is known.
 */
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import type { Site } from "ulk-domain/sales-api/contract";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Heading } from "../../basics/heading/Heading.tsx";
import { FilmTitleUI } from "../../browsing/films/title/FilmTitleUI.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderShowtimeSummary } from "./CompletedOrderShowtimeSummary.tsx";
import "./CompletedOrderSummary.css";

/**
 * Shared by both components below, so the site's element belongs to the same block as the summary.
 */
const css = cssBlock("wx-completed-order-summary");

/**
 * Shows the cinema's name, as a link in a new tab if the settings supply an address and as plain
 * text otherwise.
 */
const SiteLink = ({ site }: { site: Site }) => {
  const { config, assets } = useCompletedOrderComponent();
  const name = useI18n().translatable(site.name);
  // The factory is optional, and it may also return nothing for a certain site; both cases end in
  // the plain name.
  const href = config.siteUrlFactory?.(site);
  const link = { text: name, href, openInNewTab: true, iconName: assets.siteLinkIconName };
  return <DisplayText className={css.element("site")} label={href ? link : name} />;
};

/** The film, the cinema and the seats, or what else was bought. */
export const CompletedOrderSummary = () => {
  const { order, state, relatedData, config, displayText, cdnOptions } =
    useCompletedOrderComponent();
  // Decides between film and heading before the kind of order is looked at.
  const { currentShowtime } = state;
  const isStandard = isCompletedStandardOrder(order);
  // Only a standard order is asked for its siteId. Any other kind gets no site line, and so does a
  // site that the related data lacks.
  const site = isStandard ? relatedData.sites.getOptional(order.siteId) : undefined;
  const { itemOnlyOrderHeading, giftShopOrderHeading } = displayText;
  return (
    <section className={css.block()}>
      <div className={css.element("header")}>
        {currentShowtime ? (
          <FilmTitleUI
            as={config.orderHeadingLevel}
            film={currentShowtime.film}
            censorRating={currentShowtime.censorRating}
            censorRatingIconCdnOptions={cdnOptions.censorRatingIcon}
          />
        ) : (
          <Heading level={config.orderHeadingLevel} className={css.element("heading")}>
            {isStandard ? itemOnlyOrderHeading : giftShopOrderHeading}
          </Heading>
        )}
        {site && <SiteLink site={site} />}
      </div>
      {currentShowtime && <CompletedOrderShowtimeSummary orderShowtime={currentShowtime} />}
    </section>
  );
};
// Keeps the name in React's developer tools independent of how the build names functions.
CompletedOrderSummary.displayName = "CompletedOrderSummary";
