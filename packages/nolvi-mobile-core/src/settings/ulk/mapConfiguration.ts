/*
 * Translates the areas of the chain's configuration into fragments of the library's settings. Each
 * mapper takes one area and returns a nested object with just the branches it knows, and several
 * of them write to the same branch, such as the order settings, so the fragments have to be merged
 * deeply. The mappers keep no state, but the loyalty one also reads the current language. One
 * function differs: it returns a food and beverage configuration again, with its tips adjusted,
 * and no settings.
 */
import {
  BookingFeeMode,
  MemberIdentifier,
  OrderTermsAndConditionsMode,
  TaxMode,
  TicketingMode,
} from "ulk-domain/configuration";
import { getLanguageTag } from "ulk-domain/language";
import { FilmCategory, TrailerProvider } from "ulk-domain/sales-api/contract";
import type {
  AreaConfiguration,
  FoodAndBeverageConfiguration,
  SharedConfiguration,
} from "../../content/documents.ts";
import type { LoyaltyConfiguration } from "../../content/memberContent.ts";
import type { ThemeMode } from "../../content/Theme.ts";
import {
  DefaultPageMobile,
  FilmTrailerSource,
  NavigationItemType,
} from "../../defaults/vocabulary.ts";
import type { UlkContextSettings } from "./UlkContextSettings.ts";

/**
 * Only the top level is optional in this type. The mappers still fill just parts of the deeper
 * levels, which is why the largest one needs a cast.
 */
type Settings = Partial<UlkContextSettings>;

/**
 * Compares with the values of the list and not with its keys. A name that is unknown or undefined
 * gives undefined, so callers add their own default with ??.
 */
const memberOf = <List extends Record<string, string>>(list: List, name: string | undefined) =>
  Object.values(list).find((member) => member === name) as List[keyof List] | undefined;

/**
 * The check for the page key comes before the comparison because not every kind of navigation item
 * has one.
 */
const hasWatchlistPage = ({ navigation }: SharedConfiguration) =>
  navigation.items.some(
    (item) =>
      item.type === NavigationItemType.DefaultPage &&
      "page" in item &&
      item.page === DefaultPageMobile.Watchlist,
  );

/** Without a key the chain has no captcha. */
const getCaptcha = ({ captcha }: SharedConfiguration["initial"]["services"]) =>
  captcha?.siteKey ? { type: "GoogleRecaptchaV2", ...captcha } : undefined;

/**
 * Takes the browsing area as well, since the trailer provider has to be chosen even if that area
 * is absent or has nothing set and its own mapper is skipped. In that case the choice is Quorvex.
 */
export const mapSharedConfiguration = (
  shared: SharedConfiguration,
  browsing: AreaConfiguration["browsing"] | undefined,
): Settings => {
  const { services, localisation } = shared.initial;
  // Takes the first day of the week out of the date settings under the library's name for it. The
  // rest goes on unchanged, so a new date setting of the chain passes through without a change
  // here.
  const { isSundayFirstDayOfWeek: startWeekOnSunday, ...date } = localisation.dateTime;
  const { decimalSeparator, thousandsSeparator } = localisation.currency;
  // May be missing for a chain without loyalty. Members are then identified by email, the club
  // isn't enforced, and the watchlist buttons are off even if the navigation has a watchlist page.
  const { loyalty } = shared;
  // Empty strings for the region, the second CDN and a language's icon become undefined, so that
  // they count as not set. An empty list of languages becomes undefined too, rather than a list
  // that offers none.
  return {
    domain: {
      api: {
        url: services.wexelOstrel.url,
        regionCode: services.wexelOstrel.regionCode || undefined,
      },
      cdn: {
        wexel: { url: services.wexelCdnUrl },
        quorvex: services.quorvexCdnUrl ? { url: services.quorvexCdnUrl } : undefined,
      },
      loyalty: {
        authentication: {
          memberIdentifier:
            memberOf(MemberIdentifier, loyalty?.memberIdentifier) ?? MemberIdentifier.Email,
          clubId: loyalty?.clubId,
          enforceClubIdOnSignIn: loyalty?.enforceClubIdOnSignIn ?? false,
        },
      },
      languages:
        localisation.languages.length > 0
          ? localisation.languages.map(({ languageTag, displayName, isDefault, iconName }) => ({
              languageTag,
              // A language is offered by its tag rather than not at all.
              label: displayName || languageTag,
              isDefault: Boolean(isDefault),
              iconName: iconName || undefined,
            }))
          : undefined,
    },
    config: {
      locale: {
        currency: localisation.currency,
        // Points are written like prices.
        number: { decimalSeparator, thousandsSeparator },
        date: { ...date, startWeekOnSunday },
      },
      film: {
        preferredTrailerProvider:
          browsing?.films?.filmTrailerSource === FilmTrailerSource.External
            ? TrailerProvider.External
            : TrailerProvider.Quorvex,
        showWatchlistButtons: Boolean(loyalty) && hasWatchlistPage(shared),
      },
      security: { captcha: getCaptcha(services) },
    },
  } as Settings;
};

/**
 * The first two categories are fixed. Advance booking joins them at the end only if the chain
 * turns it on, so a missing film filter gives two categories.
 */
export const mapBrowsing = ({ films }: AreaConfiguration["browsing"]): Settings => ({
  config: {
    filter: {
      filmCategories: [
        FilmCategory.NowShowing,
        FilmCategory.ComingSoon,
        ...(films?.filmFilter?.showAdvanceBookings ? [FilmCategory.AdvanceBooking] : []),
      ],
    },
  },
});

/**
 * A kind of comment that the chain doesn't configure adds no key at all, because spreading
 * undefined adds nothing.
 */
export const mapFoodAndBeverage = (food: FoodAndBeverageConfiguration): Settings => {
  const { itemComments, deliveryComments } = food;
  // The limit stays undefined if the comments are configured without a length.
  const limit = (comments: { maximumAllowedLength?: number }) => ({
    maxLength: comments.maximumAllowedLength,
  });
  return {
    config: {
      form: {
        fieldValidation: {
          ...(itemComments && { itemComment: limit(itemComments) }),
          ...(deliveryComments && { itemDeliveryComment: limit(deliveryComments) }),
        },
      },
    },
  };
};

/** A mandatory service fee is shown with the tips. */
export const withTipsOfMandatoryFees = (
  food: FoodAndBeverageConfiguration,
): FoodAndBeverageConfiguration => {
  // With a fee on order and a tip on inSeatDelivery, the tips come out as true for inSeatDelivery,
  // false for locationItemDelivery and true for order. The fee itself is true for order alone.
  const { tips = {}, mandatoryFee } = food;
  const isOn = (place: keyof typeof tips) => Boolean(mandatoryFee?.[place] || tips[place]);
  const isDue = (place: keyof typeof tips) => Boolean(mandatoryFee?.[place]);
  // Goes through the same three places for both results, so a place that is missing in the content
  // becomes a plain false. A new place must be added here to be kept.
  const ofEachPlace = (test: typeof isOn) => ({
    inSeatDelivery: test("inSeatDelivery"),
    locationItemDelivery: test("locationItemDelivery"),
    order: test("order"),
  });
  // The input isn't changed. The two members come after the spread because they have to replace
  // those of the copy.
  return {
    ...food,
    tips: ofEachPlace(isOn),
    ...(mandatoryFee && { mandatoryFee: ofEachPlace(isDue) }),
  };
};

export const mapLoyalty = (loyalty: LoyaltyConfiguration): Settings => {
  const { passwordRules, memberPaymentCardWallet } = loyalty;
  // Read at each call, so the rules are in the language that is current when the settings are
  // built. They have to be mapped again after a change of language.
  const languageTag = getLanguageTag();
  // An empty translation counts as missing and gives way to the rule's general text. Without any
  // rules in the content the result is undefined and no password validation is written, while an
  // empty list is written as it is.
  const rules = passwordRules?.map(({ text, regex, translations }) => ({
    displayText:
      translations?.find((translation) => translation.languageTag === languageTag)?.text || text,
    regExpression: regex,
  }));
  return {
    config: {
      ...(rules && { form: { fieldValidation: { password: { rules } } } }),
      ...(memberPaymentCardWallet && {
        member: {
          paymentCards: {
            expiringSoonThresholdInMonths: memberPaymentCardWallet.expiringSoonThresholdInMonths,
          },
        },
      }),
    },
  };
};

export const mapLivingTicket = (ticket: AreaConfiguration["livingTicket"]): Settings => {
  // Only an explicit false disables the schedule below. If the setting or the whole group is
  // missing, the comparison gives false and the schedule stays enabled.
  const isOnRequest = ticket.itemDeliveries?.enableInSeatDeliveryOnRequestScheduleForChildOrders;
  return {
    domain: {
      order: {
        admittingDuration: ticket.admittingDuration,
        disableInSeatDeliveryOnRequestScheduleForChildOrders: isOnRequest === false,
      },
    },
  };
};

/**
 * Once this area is mapped, what it lacks still gets a definite value for three settings: tickets
 * before seats, the booking fee on top of the price, and a cutoff time of 0. The others stay
 * undefined.
 */
export const mapTickets = (tickets: AreaConfiguration["tickets"]): Settings => ({
  domain: {
    order: {
      maximumSeatsPerOrder: tickets.maximumAllowedTicketsInAnOrder,
      ticketingMode: tickets.isSeatFirstOrdering
        ? TicketingMode.SeatFirst
        : TicketingMode.TicketFirst,
      isBookingFeeApplicableToUnpaidBookings: tickets.bookingFees?.isApplicableToUnpaidBookings,
      bookingFeeMode: tickets.bookingFees?.isInclusiveInPrice
        ? BookingFeeMode.Inclusive
        : BookingFeeMode.Exclusive,
      unpaidBookingCutoffTime: tickets.unpaidBookings?.unpaidBookingCutoffTime || 0,
      redemptionExpiringSoonDurationInDays: tickets.redemptionExpiringSoonDurationInDays,
    },
  },
});

export const mapTransaction = (transaction: AreaConfiguration["transaction"]): Settings => {
  // A missing tax mode counts as exclusive, and terms with an unknown mode or none at all count as
  // None.
  const { customerDetails, termsAndConditions, isTaxInclusiveMode } = transaction;
  return {
    domain: {
      order: {
        maximumItemsPerOrder: transaction.maximumAllowedItemsInAnOrder,
        taxMode: isTaxInclusiveMode ? TaxMode.Inclusive : TaxMode.Exclusive,
        autofillMemberDetails: customerDetails?.autofillMemberDetails,
        autofillMemberTaxDetails: customerDetails?.autofillMemberTaxDetails,
        termsAndConditionsMode:
          memberOf(OrderTermsAndConditionsMode, termsAndConditions?.termsAndConditionsMode) ??
          OrderTermsAndConditionsMode.None,
      },
    },
  };
};

/**
 * Turns the list of ids and colours into a record by id. If an id occurs twice, the later colour
 * wins. Without a mode the record is empty.
 */
export const mapThemeMode = (mode: ThemeMode | undefined): Settings => ({
  config: {
    showtime: {
      heroAttributeColours: Object.fromEntries(
        (mode?.colorScheme.heroAttributes ?? []).map(({ id, color }) => [id, color]),
      ),
    },
  },
});
