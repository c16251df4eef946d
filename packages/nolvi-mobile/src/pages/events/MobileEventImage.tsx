import { EventImageMediaType, WexelEventImageComponent } from "ulk-ui/browsing/events";

const config = { mediaType: EventImageMediaType.Gallery };
const cdnOptions = { eventImage: { width: 600 } };

/** The picture of the surrounding event, as wide as the page. */
export const MobileEventImage = () => (
  <WexelEventImageComponent config={config} cdnOptions={cdnOptions} />
);
MobileEventImage.displayName = "MobileEventImage";
