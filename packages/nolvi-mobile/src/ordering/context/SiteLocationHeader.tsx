/*
 * Draws a location pin with the name of a cinema beside it, in the guest's language.
 */
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { Icon } from "ulk-ui/basics";
import { cssBlock, useI18n } from "ulk-ui/frame";
import "./SiteLocationHeader.css";

const css = cssBlock("nm-site-location-header");

/** The cinema of an order without a showtime. */
export const SiteLocationHeader = ({ siteName }: { siteName: TranslatableText }) => {
  // The name comes with its translations, so it has to pass through `translatable` before it can
  // be shown as text.
  const i18n = useI18n();
  return (
    <div className={css.block()}>
      <Icon name="location-pin" className={css.element("location-icon")} />
      <span className={css.element("text")}>{i18n.translatable(siteName)}</span>
    </div>
  );
};
SiteLocationHeader.displayName = "SiteLocationHeader";
