/*
 * Connects the cinemas in the domain store with the picker. Loaded gets the loader, the present
 * data, the skeleton and the message for a failure, and passes the cinemas on to the loaded picker
 * once they are there. The choice itself isn't handled here: the loaded picker reads and changes
 * it in the store.
 */
import { observer } from "mobx-react-lite";
import { getAllSites, loadSites } from "ulk-domain/browsing";
import { logger } from "ulk-domain/logger";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { LoadedSitePicker } from "./LoadedSitePicker.tsx";
import { sitePickerDefaults, sitePickerSchema } from "./SitePicker.defaults.ts";
import type { SitePickerProps } from "./SitePicker.defaults.ts";
import { SitePickerSkeleton } from "./SitePickerSkeleton.tsx";

/** Chooses several cinemas at once, the same that the list of cinemas pins. */
export const SitePicker = observer((props: SitePickerProps) => (
  <Loaded
    load={loadSites}
    data={getAllSites()}
    skeleton={<SitePickerSkeleton />}
    failed={getFailedMessage(props, "wx-site-picker-message")}
    onError={(error) => logger.error(`Failed to fetch sites. ${String(error)}`)}
  >
    {(sites) => <LoadedSitePicker {...props} sites={sites} />}
  </Loaded>
));
SitePicker.displayName = "SitePicker";

/**
 * The picker can be drawn without any props, as the tests do; its texts and icons then come from
 * the defaults.
 */
export const WexelSitePickerComponent = publicComponent(
  SitePicker,
  sitePickerDefaults,
  sitePickerSchema,
);
