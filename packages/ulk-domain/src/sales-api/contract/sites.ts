import type { ItemDeliveryMethod } from "./deliveries.ts";
import type { Address, PhoneNumber, TranslatableText } from "./shared.ts";

/** A cinema. */
export interface Site {
  id: string;
  name: TranslatableText;
  /** All showtimes and selling hours of the site are read in this zone. */
  ianaTimeZoneName: string;
  contactDetails: {
    phoneNumbers: PhoneNumber[];
    address?: Address;
    /** The address as lines ready to print. */
    addressV2?: Partial<Record<"line1" | "line2" | "line3" | "line4", TranslatableText>>;
  };
  location?: { latitude: number; longitude: number };
  hasSellableItems: boolean;
  allowedItemDeliveryMethods: ItemDeliveryMethod[];
}

export interface SitesResponse {
  sites: Site[];
}

export interface SiteResponse {
  site: Site;
}
