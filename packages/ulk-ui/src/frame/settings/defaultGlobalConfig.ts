import { FilmCategory, TrailerProvider } from "ulk-domain/sales-api/contract";
import type { Film, TranslatableText } from "ulk-domain/sales-api/contract";
import { defaultFormatterConfig } from "../../texts/formatterConfig.ts";
import type { CaptchaConfig } from "./captchaConfig.ts";
import { defaultSeatPickerConfig } from "./defaultSeatPickerConfig.ts";
import { defaultPasswordRules } from "./fieldValidation.ts";
import type { FieldValidationConfig } from "./fieldValidation.ts";

type ConfigOfType<Type> = Extract<FieldValidationConfig, { type: Type }>;

/** An extra button that the chain offers for a film. */
export interface FilmCustomAction {
  title: TranslatableText;
  message?: TranslatableText;
  iconName?: string;
  href?: string;
  onClick?: (film: Film) => void;
}

/** E-mail domains that the spell checker doesn't know: it would take some for misspelt others. */
const suggestedEmailDomains = `
  bigpond.com bigpond.net.au fastmail.com freenet.de gmx.at gmx.ch gmx.com gmx.de gmx.net
  hotmail.co.uk hotmail.com libero.it live.com mac.com mail.com mail.de mailbox.org outlook.com
  t-online.de virginmedia.com windowslive.com yahoo.co.uk yahoo.com zoho.eu`
  .trim()
  .split(/\s+/);

const { number, currency, date, personName } = defaultFormatterConfig;

export const defaultGlobalConfig = {
  /** Off in any case when the phone is set to reduced motion. */
  animation: { enableAnimations: true },
  enableClearableInputField: false,
  /** Skeletons while data loads; otherwise nothing is shown until then. */
  enableSkeletonLoadingIndicators: true,
  film: {
    /** By film id. */
    customActions: {} as Record<string, readonly FilmCustomAction[]>,
    showWatchlistButtons: false,
    preferredTrailerProvider: TrailerProvider.Quorvex as TrailerProvider,
  },
  filter: {
    /** The attributes that filters offer; by default all. */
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
  /** If undefined, forms have no captcha. */
  security: { captcha: undefined as CaptchaConfig | undefined },
  /** Background colours by attribute id. */
  showtime: { heroAttributeColours: {} as Record<string, string> },
};
export type GlobalConfig = typeof defaultGlobalConfig;
