/*
 * Connects the cinemas in the domain store with the list that shows them. Loaded gets the loader,
 * the present data, a skeleton in the chosen mode and the message for a failure; once there are
 * cinemas, they go on to the loaded list with all settings. As the store is read during render, a
 * later load reaches the drawn list as new props.
 */
import { observer } from "mobx-react-lite";
import { getAllSites, loadSites } from "ulk-domain/browsing";
import { logger } from "ulk-domain/logger";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { LoadedSiteList } from "./LoadedSiteList.tsx";
import { siteListDefaults, siteListSchema } from "./SiteList.defaults.ts";
import type { SiteListProps } from "./SiteList.defaults.ts";
import { SiteListSkeleton } from "./SiteListSkeleton.tsx";

/** All cinemas of the chain, to search, open and pin. */
export const SiteList = observer((props: SiteListProps) => (
  <Loaded
    load={loadSites}
    data={getAllSites()}
    skeleton={<SiteListSkeleton mode={props.config.mode} />}
    failed={getFailedMessage(props, "wx-site-list-message")}
    onError={(error) => logger.error(`Failed to fetch sites. ${String(error)}`)}
  >
    {(sites) => <LoadedSiteList {...props} sites={sites} />}
  </Loaded>
));
// The arrow function given to the observer has no name of its own, so React's tools get one here.
SiteList.displayName = "SiteList";

/**
 * A config may leave settings out: the tests give only whether pins are enabled, and the mode
 * comes from the defaults.
 */
export const WexelSiteListComponent = publicComponent(SiteList, siteListDefaults, siteListSchema);
