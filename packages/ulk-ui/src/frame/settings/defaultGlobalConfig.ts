import { FilmCategory, TrailerProvider } from "ulk-domain/sales-api/contract";
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { defaultFormatterConfig } from "../../texts/formatterConfig.ts";
import type { CaptchaConfig } from "./captchaConfig.ts";
import { defaultSeatPickerConfig } from "./defaultSeatPickerConfig.ts";
import { defaultPasswordRules } from "./fieldValidation.ts";
import type { FieldValidationConfig } from "./fieldValidation.ts";

type ConfigOfType<Type> = Extract<FieldValidationConfig, { type: Type }>;

/** Something more that the chain offers for a film. */
export interface FilmCustomAction {
  title: TranslatableText;
  message?: TranslatableText;
  iconName?: string;
  href?: string;
  onClick?: () => void;
}

/** Mail domains besides those that the suggester knows: it would take some for misspelt others. */
const suggestedEmailDomains = `
  bigpond.com bigpond.net.au fastmail.com freenet.de gmx.at gmx.ch gmx.com gmx.de gmx.net
  hotmail.co.uk hotmail.com libero.it live.com mac.com mail.com mail.de mailbox.org outlook.com
  t-online.de virginmedia.com windowslive.com yahoo.co.uk yahoo.com zoho.eu`
  .trim()
  .split(/\s+/);

const { number, currency, date, personName } = defaultFormatterConfig;

export const defaultGlobalConfig = {
  /** Also asks the phone whether the guest wants less motion. */
  animation: { enableAnimations: true },
  enableClearableInputField: false,
  /** Faint plates while data loads; without them nothing is drawn until then. */
  enableSkeletonLoadingIndicators: true,
  film: {
    /** By film. */
    customActions: {} as Record<string, readonly FilmCustomAction[]>,
    showWatchlistButtons: false,
    preferredTrailerProvider: TrailerProvider.Quorvex as TrailerProvider,
  },
  filter: {
    /** What filters offer; all attributes unless given. */
    attributeIds: undefined as readonly string[] | undefined,
    showFullAttributeName: false,
    filmCategories: [
      FilmCategory.NowShowing,
      FilmCategory.ComingSoon,
      FilmCategory.AdvanceBooking,
    ] as readonly FilmCategory[],
  },
  form: {
    enableFloatingInputLabels: false,
    fieldValidation: {
      password: {
        type: "Password",
        required: true,
        maxLength: 64,
        rules: defaultPasswordRules,
      } as ConfigOfType<"Password">,
      itemComment: { type: "Text", required: false, maxLength: 25 } as ConfigOfType<"Text">,
      itemDeliveryComment: { type: "Text", required: false, maxLength: 35 } as ConfigOfType<"Text">,
    },
    suggestedEmailDomains,
  },
  locale: {
    currency,
    number,
    date: {
      formats: date.formats,
      ordinalStringFormatter: date.ordinalStringFormatter,
      startWeekOnSunday: false,
    },
    personName: { ...personName, listSeparator: ", " },
  },
  member: {
    paymentCards: { expiringSoonThresholdInMonths: 1 },
    subscriptions: {
      expiringSoonThresholdInMonths: 1,
      showThirdPartyPaymentProviderWarning: true,
      showMemberSubscriptionCardMemberPhotos: true,
    },
  },
  /** In milliseconds. */
  notification: { dismissalTime: 3500 },
  seating: defaultSeatPickerConfig,
  /** A chain without a captcha has none drawn, and no form waits for it. */
  security: { captcha: undefined as CaptchaConfig | undefined },
  /** Background colours by attribute. */
  showtime: { heroAttributeColours: {} as Record<string, string> },
};
export type GlobalConfig = typeof defaultGlobalConfig;
