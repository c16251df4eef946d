/*
 * Builds the props of the shared cart component from the chain's settings and the few choices that
 * differ between pages. Action buttons, film title and item images are off in each case.
 */
import {
  useFoodAndBeverageConfiguration,
  useFoodAndBeverageLanguageText,
  useTicketsConfiguration,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import type { ComponentProps } from "react";
import type { WexelOrderCartComponent } from "ulk-ui/order/cart";

/**
 * Both flags are required, so each page has to decide on them.
 */
interface OrderCartOptions {
  showRemoveButton: boolean;
  /** Orders of food alone have none. */
  forceHideBookingFee: boolean;
  onChangeTipButtonClick: () => void;
}

export type OrderCartProps = ComponentProps<typeof WexelOrderCartComponent>;

/** The cart as the app shows it: the page around it has the titles and the buttons. */
export const useOrderCartProps = (options: OrderCartOptions): OrderCartProps => {
  const { showRemoveButton, forceHideBookingFee, onChangeTipButtonClick } = options;
  const { deliveryComments } = useFoodAndBeverageConfiguration();
  const { bookingFees } = useTicketsConfiguration();
  const transactionTexts = useTransactionLanguageText().transaction.omnichannel;
  const foodTexts = useFoodAndBeverageLanguageText().omnichannel;
  // The booking fee needs both sides to agree: with `forceHideBookingFee` true it is hidden even
  // if `showOnOrder` is true. Where the two sets of texts share a key, the food text wins, being
  // spread last.
  return {
    config: {
      actionButton: { show: false },
      filmTitle: { show: false },
      tickets: { showActionButton: false },
      items: {
        show: true,
        showActionButton: false,
        showImage: false,
        showRemoveButton,
        showDeliveriesComment: Boolean(deliveryComments),
      },
      showBookingFee: !forceHideBookingFee && bookingFees.showOnOrder,
    },
    displayText: { ...transactionTexts.orderCart, ...foodTexts.orderCart },
    events: { onChangeTipButtonClick },
  };
};
