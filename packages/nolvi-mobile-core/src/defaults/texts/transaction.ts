/*
 * Supplies the English default texts for ordering: the cart, vouchers, customer details, the
 * countdown and the order pages. It is plain data without functions, and everything leaves through
 * one nested object, which takes in the form texts from this module and two groups of texts from
 * the shared UI package. The placeholders stand in ordinary double-quoted strings, so JavaScript
 * leaves them as they are, and whoever shows a text has to fill them in. Turning such a string
 * into a template literal would make JavaScript look for a variable of that name at load time.
 * Some placeholders carry a date pattern after the last bar.
 */
import { dealVoucherTexts, orderContextTexts } from "ulk-ui/default-texts";

/**
 * Goes into the exported object by shorthand, so the name of this constant is also the key there,
 * and renaming one renames the other. A field that is typed in has four texts: its label and one
 * message each for a missing value, a wrong format and a wrong length. The choice to reuse the
 * delivery address has a label only, and the two texts about failed saving are plain strings
 * beside the fields, so code that loops over the keys can't expect the same shape everywhere. With
 * a maxLength of 50, the message for the given name ends in "less than 50 characters."
 */
const customerDetailsForm = {
  givenName: {
    label: "Given name",
    requiredMessage: "Please enter your given name.",
    formatMessage: "The given name you entered has an invalid format.",
    lengthMessage: "Your given name must contain less than ${maxLength} characters.",
  },
  familyName: {
    label: "Family name",
    requiredMessage: "Please enter your family name.",
    formatMessage: "The family name you entered has an invalid format.",
    lengthMessage: "Your family name must contain less than ${maxLength} characters.",
  },
  email: {
    label: "Email address",
    requiredMessage: "Please enter your email address.",
    formatMessage: "The email address you entered has an invalid format.",
    lengthMessage: "Your email address must contain less than ${maxLength} characters.",
  },
  phoneNumber: {
    label: "Phone number",
    requiredMessage: "Please enter your phone number.",
    formatMessage: "The phone number you entered has an invalid format.",
    lengthMessage: "Your phone number must contain less than ${maxLength} characters.",
  },
  taxName: {
    label: "Tax name",
    requiredMessage: "Please enter your tax name",
    formatMessage: "The tax name you entered has an invalid format",
    lengthMessage: "Tax name must contain ${maxLength} characters",
  },
  taxNumber: {
    label: "Tax number",
    requiredMessage: "Please enter your tax number",
    formatMessage: "The tax number you entered has an invalid format",
    lengthMessage: "Tax number must contain ${maxLength} characters",
  },
  address: {
    label: "Address",
    requiredMessage: "Please enter an address.",
    formatMessage: "The address you entered has an invalid format.",
    lengthMessage: "The address name must contain less than ${maxLength} characters.",
  },
  city: {
    label: "City",
    requiredMessage: "Please enter a city.",
    formatMessage: "The city you entered has an invalid format.",
    lengthMessage: "The city name must contain less than ${maxLength} characters.",
  },
  companyName: {
    label: "Company name",
    requiredMessage: "Please enter a company name.",
    formatMessage: "The company name you entered has an invalid format.",
    lengthMessage: "The company name must contain less than ${maxLength} characters.",
  },
  country: {
    label: "Country",
    requiredMessage: "Please enter a country.",
    formatMessage: "The country you entered has an invalid format.",
    lengthMessage: "The country name must contain less than ${maxLength} characters.",
  },
  postCode: {
    label: "Post code",
    requiredMessage: "Please enter a post code.",
    formatMessage: "The post code you entered has an invalid format.",
    lengthMessage: "The post code name must contain less than ${maxLength} characters.",
  },
  state: {
    label: "State",
    requiredMessage: "Please enter a state.",
    formatMessage: "The state you entered has an invalid format.",
    lengthMessage: "The state name must contain less than ${maxLength} characters.",
  },
  suburb: {
    label: "Suburb",
    requiredMessage: "Please enter a suburb.",
    formatMessage: "The suburb you entered has an invalid format.",
    lengthMessage: "The suburb name must contain less than ${maxLength} characters.",
  },
  useDeliveryAddressForBillingAddress: { label: "Same as delivery address" },
  errorFailedToSaveTitle: "Failed to save details!",
  errorFailedToSaveMessage: "Refresh your app to try saving again.",
};

/**
 * Some keys occur twice at different depths: orderCart under components names the cart's buttons
 * for screen readers, while the one under omnichannel holds its visible texts. In dealVoucherForm
 * the shared texts are spread first, so barcode, pin and submitButtonLabel replace shared entries
 * of the same name as a whole, without merging what is inside them. Units decide what a value must
 * bring along: 10 gives "10% off", but "Save ${discount}" needs the currency in the value. The
 * countdown pads nothing either: 4 and "05" give 4:05, whereas 4 and 5 give 4:5.
 */
export const transactionTexts = {
  components: {
    completedOrderList: {
      carouselModeShowAllOrdersButtonLabel: "View all orders",
      itemOnlyOrderHeading: "Food & drink order",
      itemQuantityFormat: "x ${quantity}",
      listModeShowAllOrdersButtonLabel: "View all",
      noActiveOrdersMessage:
        "Your upcoming ticket orders and food & drink orders will be shown here.",
      orderCountFormat: "x ${quantity} orders",
      orderStatusShowtimeAdmittedLabel: "Enjoy the show!",
      orderStatusShowtimeAdmittingNowLabel: "Admitting now",
      orderStatusShowtimeNowPlayingLabel: "Now playing",
      orderStatusShowtimePendingFormat: "Up next\u2002|\u2002${startsAt|d|D/MM/YY}",
      orderStatusShowtimePendingTodayFormat: "Today\u2002|\u2002${startsAt|d|h:mm a}",
      showtimeStartsAtFormat: "${startsAt|d|ddd MMM D, h:mm a}",
      ticketQuantityFormat: "x ${quantity}",
    },
    dealVouchers: {
      addDealVoucherButton: "Add voucher",
      addDealVoucherModalHeading: "Add voucher",
      dealVouchersTitle: "Deal vouchers",
    },
    orderCart: {
      ariaLabel: "Cart",
      closeButtonAriaLabel: "Close cart",
      openButtonAriaLabel: "Open cart",
    },
  },
  omnichannel: {
    context: {
      availableFromDayLabel: "Available from ${nextAvailableAt|d|dddd}",
      availableFromTimeLabel: "Available from ${nextAvailableAt|d|h:mm A}",
      discountedPriceFormat: "Now ${price}",
      freeDiscountLabel: "Free",
      giftShopDeliveryFeeLabel: "Postage fee",
      inProgressItemLimitReachedMessage:
        "You have reached the maximum number of items allowed in an order.",
      inProgressItemRedemptionLimitReachedMessage:
        "You have reached the maximum number of items available for this price.",
      itemLimitReachedMessage:
        "You have added the maximum number of items that can be added to this order. Please remove existing items from your order to add new items.",
      itemPriceFormat: "${price}",
      percentageOffDiscountLabel: "${discount}% off",
      priceOffDiscountLabel: "Save ${discount}",
      soldOutLabel: "Sold out",
      unavailableForShowtimeLabel: "Not available for this showtime",
    },
    customerDetails: {
      changeDetailsButtonLabel: "Change",
      changeDetailsHeading: "Change details",
      customerDetailsPreviewHeading: "Your details",
    },
    customerDetailsForm,
    dealVoucherForm: {
      ...dealVoucherTexts,
      barcode: {
        label: "Voucher code",
        placeholder: "Enter your voucher code",
        requiredMessage: "You must enter a voucher code",
      },
      pin: {
        label: "PIN",
        placeholder: "Enter the PIN",
        requiredMessage: "You must enter a PIN",
      },
      submitButtonLabel: "Add",
    },
    orderCart: {
      actionButtonLabel: "Next",
      itemsSectionActionButtonLabel: "Add more",
      itemsSectionTitle: "Items",
      removeItemButtonLabel: "Remove item",
      ticketsSectionActionButtonLabel: "Edit",
      ticketsSectionTitle: "Tickets",
    },
    orderContext: orderContextTexts,
    orderExpiryCountdown: {
      countdownLabelFormat: "Time remaining: ${minutes}:${seconds}",
      expiredModalHeading: "Session expired",
      expiredModalMessage: "Your time to complete this booking has been exceeded",
      expiredModalAcceptButtonLabel: "Restart booking",
      expiredModalCancelButtonLabel: "Return to home",
      expiringSoonModalHeading: "Still here?",
      expiringSoonModalMessageFormat:
        "The time to complete your booking will expire soon, would you like to continue? (${minutes}:${seconds})",
      expiringSoonModalAcceptButtonLabel: "Extend my order time",
      expiringSoonModalCancelButtonLabel: "Cancel order",
      paidModalHeading: "You may have paid already",
      paidModalMessage:
        "Look for your tickets in your orders, or contact cinema support, before you pay again",
      resetExpiryFailedMessage: "Something went wrong. Your booking time has not been extended",
    },
    termsAndConditions: {
      label: "Yes, I agree to the Terms and Conditions of ${cinemaChainName}",
      requiredMessage: "You must accept the terms and conditions",
      errorTermsAndConditionsNotAcceptedMessage: "You must accept the terms and conditions",
    },
  },
  pages: {
    confirmOrder: { heading: "Your order", proceedButtonLabel: "Your details" },
    customerDetails: {
      completionFailedMessage: "Your order couldn't be completed. Please try again.",
      completionUnknownMessage:
        "We got no answer, so we don't know whether your order was completed. Please try again.",
      customerDetailsFormHeading: "Your details",
      failedToSubmitCustomerDetailsFormErrorMessage: "Could not save customer details.",
      heading: "Your details",
      proceedButtonPaidBookingLabel: "Payment",
      proceedButtonUnpaidBookingLabel: "Complete order",
    },
    orderConfirmation: {
      backButtonLabel: "Done",
      heading: "Order confirmation",
      notStoredMessage:
        "This order can't be saved on this device. Take a screenshot before you close the app.",
      orderFlowCompletedBackButtonLabel: "Back to home",
    },
  },
};
