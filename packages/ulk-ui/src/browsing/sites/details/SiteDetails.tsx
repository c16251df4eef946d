/*
 * Loads one cinema by its id and hands it to the loaded view, with a skeleton in the meantime and
 * a message after a failure. The cinema is read from the domain store during render, so the
 * observer draws again when it arrives or changes there. The wrapped export combines the component
 * with its defaults and its schema.
 */
import { observer } from "mobx-react-lite";
import { getSite, loadSite } from "ulk-domain/browsing";
import { logger } from "ulk-domain/logger";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { LoadedSiteDetails } from "./LoadedSiteDetails.tsx";
import { siteDetailsDefaults, siteDetailsSchema } from "./SiteDetails.defaults.ts";
import type { SiteDetailsProps } from "./SiteDetails.defaults.ts";
import { SiteDetailsSkeleton } from "./SiteDetailsSkeleton.tsx";

/** Introduces one cinema: its picture, name, address and phone number. */
export const SiteDetails = observer((props: SiteDetailsProps) => {
  const { siteId } = props;
  // An empty id is refused like a missing one, before the store is read or a load is set up.
  if (!siteId) throw new Error("Cannot render the site details component without a site id");
  return (
    <Loaded
      load={loadSite}
      args={[siteId]}
      data={getSite(siteId)}
      skeleton={<SiteDetailsSkeleton />}
      failed={getFailedMessage(props, "wx-site-details-message")}
      onError={() => logger.error(`Could not load site with ID ${siteId}`)}
    >
      {(site) => <LoadedSiteDetails {...props} site={site} />}
    </Loaded>
  );
});
SiteDetails.displayName = "SiteDetails";

export const WexelSiteDetailsComponent = publicComponent(
  SiteDetails,
  siteDetailsDefaults,
  siteDetailsSchema,
);
