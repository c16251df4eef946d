/*
 * Sorts the chain's texts for one language into the library's display and accessibility texts. The
 * shared texts are mapped in any case, the other areas only if they are there, and the fragments
 * are then merged. The merge matters because areas share branches: order texts come from the
 * shared, food and transaction texts, and form texts from the shared and loyalty ones. Nearly all
 * texts pass through two small helpers that copy by name and skip what is missing.
 */
import { seatDescriptionTexts, seatSelectionTextNames } from "ulk-ui/default-texts";
import type { LanguageTexts } from "../../content/documents.ts";
import { mergeAreas } from "./UlkContextSettings.ts";
import type { UlkContextSettings } from "./UlkContextSettings.ts";

type Settings = Partial<UlkContextSettings>;
/** A record of texts, which the chain may have left out. */
type Texts = unknown;

/**
 * The texts that are there, by their names in the library. One that the chain leaves out keeps the
 * library's own, as a component can't do without.
 */
const rename = (texts: Texts, names: Record<string, string>) => {
  // Missing texts count as an empty record, so callers can pass the result of an optional chain
  // without a check.
  const values = new Map<string, unknown>(Object.entries((texts ?? {}) as object));
  return Object.fromEntries(
    Object.entries(names).flatMap(([name, source]) => {
      // The key of names is the library's name and the value is the chain's. With title set to
      // "componentErrorTitle", the text is read from componentErrorTitle and returned as title.
      const text = values.get(source);
      // Only null and undefined are left out. An empty text is kept and so replaces the library's.
      return text === undefined || text === null ? [] : [[name, text]];
    }),
  );
};

/**
 * For texts that have the same name on both sides.
 */
const pick = (texts: Texts, ...names: string[]) =>
  rename(texts, Object.fromEntries(names.map((name) => [name, name])));

const mapShared = ({ shared }: LanguageTexts): Settings => {
  // Read without optional chaining, as the shared texts are required. Content without them fails
  // here.
  const texts = shared.shared.omnichannel.context;
  // The type of the shared texts doesn't declare the watchlist texts as they are used here, so the
  // cast adds them as optional.
  const { loyalty, security } = texts as typeof texts & {
    loyalty?: { memberFilmWatchlist?: object };
  };
  // The message for a search without results is left out when it is empty too, which pick alone
  // wouldn't do. The error title is used twice: under its own name, and as the title of
  // failedToLoad.
  return {
    displayText: {
      ...pick(texts, "componentErrorTitle", "cinemaChainName", "numberCounterFormat"),
      ...(texts.noSearchResultsFoundMessage ? pick(texts, "noSearchResultsFoundMessage") : {}),
      failedToLoad: {
        ...rename(texts, { title: "componentErrorTitle" }),
        ...rename(shared.shared.components?.button, { retryButtonLabel: "retryLabel" }),
        // The build's own may be in another language, and the content has none.
        message: "",
      },
      form: {
        ...rename(texts, { fieldOptionalSuffix: "formFieldOptionalSuffix" }),
        ...pick(texts, "charactersLeftFormat", "emailSuggestionFormat"),
      },
      order: pick(
        texts,
        "bookingFeeLabel",
        "includedBookingFeeLabel",
        "subtotalCostExcludingBookingFeeLabel",
        "subtotalCostIncludingBookingFeeLabel",
        "totalCostLabel",
        "totalRefundedLabel",
        "totalRefundableLabel",
        "totalSavingsLabel",
        "nonRefundableBookingFeeLabel",
        "taxLabel",
        "estimatedTaxLabel",
        "changeTipButtonLabel",
        "tipLabel",
        "tipPercentageLabel",
        "zeroTipLabel",
        "itemModifierDetailsPaidFormat",
        "itemModifierDetailsUnpaidFormat",
        "ticketDetailsFormat",
      ),
      seat: {
        ...pick(texts, "areaNameSeparator"),
        ...rename(texts, {
          groupFormat: "seatGroupFormat",
          groupSeparator: "seatGroupSeparator",
          labelFormat: "seatLabelFormat",
          placeholderLabel: "seatPlaceholderLabel",
        }),
      },
      film: loyalty?.memberFilmWatchlist ?? {},
      security: pick(security, "errorCaptchaRequiredMessage"),
    },
    accessibilityText: pick(texts, "modalCloseButtonAriaLabel", "filmPosterAltTextFormat"),
  };
};

const mapBrowsing = ({ browsing }: LanguageTexts): Settings => {
  // Only the parts below browsing are optional in this chain of reads. The area itself must be
  // there, which the check in mapTexts sees to.
  const texts = browsing.general?.omnichannel?.context;
  const accessibility = texts?.accessibility;
  // The three groups are copied whole, with plural names turned into singular ones, so the texts
  // inside them must already have the library's names. The accessibility texts also go on under
  // their own names, and pick only drops the absent ones.
  return {
    displayText: rename(texts, { film: "films", showtime: "showtimes", filter: "filters" }),
    accessibilityText: pick(accessibility, ...Object.keys(accessibility ?? {})),
  } as Settings;
};

const mapFoodAndBeverage = ({ foodAndBeverage }: LanguageTexts): Settings => {
  const texts = foodAndBeverage.foodAndBeverage?.omnichannel?.context;
  return {
    displayText: { order: pick(texts, "patronCommentFormat") },
    accessibilityText: pick(texts, "itemImageAltTextFormat"),
  };
};

const mapLoyalty = ({ loyalty }: LanguageTexts): Settings => {
  const texts = loyalty?.general?.omnichannel?.context;
  const uploader = loyalty?.memberPhoto?.omnichannel?.memberPhotoUploader;
  // The help text for passwords lands in the same form group as some of the shared texts. Only the
  // label of the rotate button has another name in the library.
  return {
    displayText: {
      member: pick(
        texts,
        "defaultBalanceTypeName",
        "defaultBalanceTypeUnitName",
        "memberBalanceFormat",
        "rewardExclusiveLabel",
      ),
      form: pick(texts, "passwordRuleCheckerHelpText"),
    },
    accessibilityText: {
      ...pick(
        texts,
        "memberPhotoAltTextFormat",
        "memberRewardImageAltTextFormat",
        "passwordRuleMetAriaLabel",
        "passwordRuleNotMetAriaLabel",
      ),
      ...rename(uploader, {
        imageCropperRotateButtonAriaLabel: "imageCropperRotateButtonLabel",
      }),
    },
  };
};

const mapSeatMap = ({ seatMap }: LanguageTexts): Settings => {
  const texts = seatMap.seatMap?.omnichannel?.context;
  // The library's own lists decide which texts are taken, one given as names and the other as the
  // keys of its default texts. Other texts of the seat map are ignored.
  return {
    displayText: {
      seatPicker: pick(texts, ...seatSelectionTextNames),
    },
    accessibilityText: pick(texts, ...Object.keys(seatDescriptionTexts)),
  };
};

const mapTransaction = ({ transaction }: LanguageTexts): Settings => {
  // Takes the price texts out by name, and all that remains counts as order texts. A new order
  // text therefore needs no change, but a new price text must be named both here and in price
  // below, or it ends up among the order texts.
  const {
    percentageOffDiscountLabel,
    priceOffDiscountLabel,
    availableFromDayLabel,
    availableFromTimeLabel,
    discountedPriceFormat,
    freeDiscountLabel,
    itemPriceFormat,
    soldOutLabel,
    unavailableForShowtimeLabel,
    ...order
  } = transaction.transaction?.omnichannel?.context ?? {};
  // Two names change from Label to Format on the way. Texts that the chain lacks are undefined
  // here, and pick removes them afterwards.
  const price = {
    availableFromDayLabel,
    availableFromTimeLabel,
    discountedPriceFormat,
    freeDiscountLabel,
    itemPriceFormat,
    soldOutLabel,
    unavailableForShowtimeLabel,
    percentageOffDiscountFormat: percentageOffDiscountLabel,
    priceOffDiscountFormat: priceOffDiscountLabel,
  };
  // The payment texts serve as accessibility texts only, and are passed on under their own names.
  const payment = transaction.payment?.omnichannel?.context;
  return {
    displayText: {
      price: pick(price, ...Object.keys(price)),
      order: pick(order, ...Object.keys(order)),
    },
    accessibilityText: pick(payment, ...Object.keys(payment ?? {})),
  };
};

const mapLivingTicket = ({ livingTicket }: LanguageTexts): Settings => ({
  accessibilityText: pick(
    livingTicket.livingTicketV2?.omnichannel?.context,
    "addToAppleWalletButtonAriaLabel",
    "addToGoogleWalletButtonAriaLabel",
  ),
});

/**
 * Pairs each mapper with the area that must be there before it runs. Most of these mappers read
 * from their area directly and would throw without it, so a new one has to be paired with the area
 * it reads.
 */
const areas: [keyof LanguageTexts, (texts: LanguageTexts) => Settings][] = [
  ["browsing", mapBrowsing],
  ["foodAndBeverage", mapFoodAndBeverage],
  ["loyalty", mapLoyalty],
  ["seatMap", mapSeatMap],
  ["transaction", mapTransaction],
  ["livingTicket", mapLivingTicket],
];

/** The component library's texts of one language. Only the shared ones must be there. */
export const mapTexts = (texts: LanguageTexts) =>
  mergeAreas(
    mapShared(texts),
    ...areas.flatMap(([area, map]) => (texts[area] ? [map(texts)] : [])),
  );
