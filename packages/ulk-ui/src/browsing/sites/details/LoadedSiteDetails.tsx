/*
 * Draws the banner of a cinema whose record is already there: a gallery picture with the name, the
 * address, the phone number and, if enabled, a button to select the cinema. The record comes as a
 * prop, so nothing is loaded here and no failed loading is handled. The settings give the heading
 * level, the texts and the size of the picture, while the formatter and the format of the
 * picture's alternative text come from the context.
 */
import { observer } from "mobx-react-lite";
import { isSiteSelected } from "ulk-domain/browsing";
import { cdnClient } from "ulk-domain/media";
import type { Site } from "ulk-domain/sales-api/contract";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { HeroBanner } from "../../../basics/hero-banner/HeroBanner.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { SelectSiteButton } from "../select-button/SelectSiteButton.tsx";
import { SiteDetailsAddress } from "./SiteDetailsAddress.tsx";
import type { SiteDetailsProps } from "./SiteDetails.defaults.ts";
import "./SiteDetails.css";

/**
 * The record takes the place of the id, so the two can't differ.
 */
interface LoadedSiteDetailsProps extends Omit<SiteDetailsProps, "siteId"> {
  site: Site;
}

const css = cssBlock("wx-site-details");

/**
 * Whether the cinema is selected is read while this draws and isn't a prop, so the observer is
 * what lets the button follow a change in observable state.
 */
export const LoadedSiteDetails = observer((props: LoadedSiteDetailsProps) => {
  const { site, config, displayText, cdnOptions } = props;
  // If selection is off or left out, there is no button and the selection isn't looked up.
  const { siteNameHeadingLevel, enableSiteSelection } = config;
  const { i18n, accessibilityText } = useUlkContext();
  // Only the first number is shown. A cinema without a list of numbers, or with an empty one, gets
  // no phone line.
  const phoneNumber = site.contactDetails.phoneNumbers?.[0]?.number;
  // The sequence number follows the spread image options, so it is 1 whatever those hold.
  return (
    <HeroBanner
      className={css.block()}
      src={cdnClient.instance
        .site(site.id)
        .gallery({ ...cdnOptions.heroBannerImage, sequenceNumber: 1 })}
      placeholderType="siteGallery"
      alt={i18n.template(accessibilityText.siteGalleryImageAltTextFormat, {
        siteName: i18n.translatable(site.name),
      })}
    >
      <div className={css.element("content", { enableSiteSelection })}>
        <div className={css.element("details")}>
          <Heading level={siteNameHeadingLevel} className={css.element("name")}>
            {i18n.translatable(site.name)}
          </Heading>
          <div className={css.element("info")}>
            <SiteDetailsAddress site={site} />
            {phoneNumber && (
              <span className={css.element("phone-number")}>
                {i18n.template(displayText.phoneNumberLabel, { phoneNumber })}
              </span>
            )}
          </div>
        </div>
        {enableSiteSelection && (
          <SelectSiteButton
            className={css.element("selected-site-button")}
            site={site}
            isSelected={isSiteSelected(site.id)}
            errorMessage={displayText.maxSitesSelectedErrorMessage}
          />
        )}
      </div>
    </HeroBanner>
  );
});
LoadedSiteDetails.displayName = "LoadedSiteDetails";
