/*
 * Translates the chain's settings into what the ticket component takes: which buttons and sections
 * it shows, and which pictures it may use. Both hooks build a new object at each call.
 */
import {
  useFoodAndBeverageConfiguration,
  useLivingTicketConfiguration,
  useMobileConfig,
} from "nolvi-mobile-core/settings";
import { ItemDeliveryMethod } from "ulk-domain/sales-api/contract";

/** In minutes. */
const countdownThreshold = 60;

const { CounterPickup, ServiceAreaPickup, ElectronicDelivery, InSeatDelivery } = ItemDeliveryMethod;

/** What the chain lets guests do with their tickets. */
export const useTicketConfig = () => {
  // Without a setting for item deliveries the section is hidden and its prompt is false; the
  // prompt needs an explicit true.
  const ticket = useLivingTicketConfiguration();
  // Adds delivery to the seat as a fourth way to get food; without it the three others remain.
  const { inSeatItemDelivery } = useFoodAndBeverageConfiguration();
  return {
    // Below the page's own heading.
    orderHeadingLevel: "h2" as const,
    barcodeType: ticket.barcodeType,
    showtimeCountdownThresholdInMinutes: countdownThreshold,
    refunds: { showButton: ticket.refundEnabled },
    swapSeats: { showButton: ticket.swapSeatsEnabled },
    itemDeliveries: {
      show: Boolean(ticket.itemDeliveries),
      showPreparationPrompt: ticket.itemDeliveries?.showPreparationPrompt === true,
    },
    addToWallet: {
      showAppleWalletButton: ticket.appleWalletEnabled,
      showGoogleWalletButton: ticket.googlePayEnabled,
    },
    addToCalendar: { showButton: ticket.addToCalendarEnabled },
    addFood: {
      show: ticket.addFoodEnabled,
      availableMethods: [
        CounterPickup,
        ServiceAreaPickup,
        ElectronicDelivery,
        ...(inSeatItemDelivery ? [InSeatDelivery] : []),
      ],
    },
  };
};

/**
 * Lets through nothing but a string with content, so a missing or oddly typed asset becomes
 * undefined and not a broken picture source.
 */
const toAddress = (value: unknown) => (typeof value === "string" && value ? value : undefined);

/** The pictures behind the barcode of an order without a film. */
export const useTicketPictures = () => {
  const { assets } = useMobileConfig();
  return {
    heroBannerImage: {
      fallbackSource: toAddress(assets.bannerFallbackBackdropImage),
      giftShopOrderSource: toAddress(assets.bannerGiftShopOrderBackdropImage),
    },
  };
};
