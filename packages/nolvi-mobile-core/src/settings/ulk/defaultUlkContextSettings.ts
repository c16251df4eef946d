/*
 * Holds the app's own values for the library's settings, as one constant with the same nesting as
 * the settings that the mappers of the chain's content return. Most of it is plain data. The
 * loyalty part is live: it hands the library the functions that read and store the member's token
 * on the device, and one that tidies up after a sign-out.
 */
import { LoyaltyAuthenticationType, TaxMode, TicketingMode } from "ulk-domain/configuration";
import { FilmCategory } from "ulk-domain/sales-api/contract";
import { removeMembersStoredOrders } from "../../device/completedOrderRecords.ts";
import { getLoyaltyAuthToken, setLoyaltyAuthToken } from "../../device/loyaltyAuthToken.ts";
import type { UlkContextSettings } from "./UlkContextSettings.ts";

/**
 * The product is 30,240 minutes, as the duration is written in minutes and not in milliseconds.
 */
const threeWeeksInMinutes = 3 * 7 * 24 * 60;

/** The app's defaults for the component library. */
export const defaultUlkContextSettings: Partial<UlkContextSettings> = {
  domain: {
    loyalty: {
      authentication: {
        type: LoyaltyAuthenticationType.Token,
        getToken: getLoyaltyAuthToken,
        setToken: setLoyaltyAuthToken,
      },
      // The tickets of a member whose session the server has ended still count.
      onSignedOut: async (hasSessionEnded) => {
        // The stored orders go only when the flag is false. The removal is awaited, so the
        // returned promise settles after it and a failure reaches the caller.
        if (!hasSessionEnded) await removeMembersStoredOrders();
      },
    },
    fenra: { enabled: false },
    languages: [{ languageTag: "en", label: "English", isDefault: true }],
    order: {
      ticketingMode: TicketingMode.SeatFirst,
      unpaidBookingCutoffTime: 10,
      taxMode: TaxMode.Inclusive,
    },
    cache: { durations: { journeys: threeWeeksInMinutes } },
  },
  config: {
    showtime: {
      heroAttributeColours: {
        "0000000002": "#1E2129",
        "0000000043": "#1E2129",
        "0000000046": "#222222",
        "0000000020": "#1E2129",
      },
    },
    film: { showWatchlistButtons: true },
    filter: {
      // The icon beside it shows the short name.
      showFullAttributeName: true,
      filmCategories: [
        FilmCategory.NowShowing,
        FilmCategory.ComingSoon,
        FilmCategory.AdvanceBooking,
      ],
    },
  },
  accessibilityText: { modalCloseButtonAriaLabel: "Close modal" },
  assets: { filmWatchlistButtonIconName: "bookmark" },
};
