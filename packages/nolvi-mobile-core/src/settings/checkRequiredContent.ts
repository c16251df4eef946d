/*
 * Compares the content that a chain has sent with what its enabled features need, and returns an
 * error for each required value that is missing. The conditions are worked out first, from the
 * feature set, the navigation and the sent settings. Lists of requirements then join them with a
 * root and a path, and findMissing turns the unmet ones into errors. The configuration is read as
 * sent, because merging fills in built-in areas that would hide a gap; the merged one serves only
 * to choose the language.
 */
import type { CmsData } from "../content/CmsData.ts";
import type { SentConfiguration } from "../content/documents.ts";
import { ContentSection, ContentType } from "../content/ContentSection.ts";
import { MissingContentError } from "../content/MissingContentError.ts";
import { DefaultPageMobile, FeatureName, NavigationItemType } from "../defaults/vocabulary.ts";
import { chooseLanguageTag } from "./chooseLanguageTag.ts";
import { mergeConfiguration } from "./mergeConfiguration.ts";

/** The value at a path, or undefined. */
const at = (content: unknown, path: string) =>
  path
    .split(".")
    .reduce<unknown>(
      (value, key) => (value as Record<string, unknown> | null | undefined)?.[key],
      content,
    );

/**
 * False, 0 and empty objects or lists count as there; only undefined, null and the empty string
 * are missing.
 */
const isThere = (value: unknown) => value !== undefined && value !== null && value !== "";

/** A value that a feature requires. */
interface Requirement {
  /** Whether this chain uses the feature. */
  when: boolean;
  /**
   * Where the path starts. If this is undefined itself, the value counts as missing.
   */
  within: unknown;
  path: string;
  section: ContentSection;
  /** The name in the message, if it isn't the path. */
  name?: string;
}

/**
 * Keeps the order of the requirements. The type applies to the whole list: with it a message reads
 * "Cannot render events.pages.events without events language text content.", while a missing block
 * is listed without it and puts the type in the name.
 */
const findMissing = (requirements: readonly Requirement[], type?: ContentType) =>
  requirements
    .filter(({ when, within, path }) => when && !isThere(at(within, path)))
    .map(({ name, path, section }) => new MissingContentError(name ?? path, section, type));

/** Returns the missing values of all features that the chain has enabled. */
export const checkRequiredContent = (
  { configuration: document, languageText }: CmsData,
  deviceLanguageTag: string,
) => {
  const configuration: NonNullable<SentConfiguration["configuration"]> =
    document.configuration ?? {};
  // The sent document may lack its languages; the merged one has them settled.
  const languageTag = chooseLanguageTag(mergeConfiguration(document), deviceLanguageTag);
  // Undefined if the chain has no texts in this language. With loyalty enabled, both the shared
  // and the loyalty block are then reported.
  const texts = languageText.languageText[languageTag];
  // Looks at the chosen language only. Without sent settings for it no page counts as being in the
  // navigation, so the texts of events and the watchlist aren't required.
  const shared = configuration.languageVariantConfiguration?.[languageTag]?.shared;

  const has = (feature: FeatureName) =>
    Boolean(document.featureSet?.features?.some((entry) => entry?.name === feature));
  const hasPage = (page: DefaultPageMobile) =>
    (shared?.navigation?.items ?? []).some(
      (item) => item?.type === NavigationItemType.DefaultPage && at(item, "page") === page,
    );

  // The feature alone isn't enough: the events page must be in the navigation too. Root, path and
  // section are added in the list below.
  const events = { when: has(FeatureName.Browsing) && hasPage(DefaultPageMobile.Events) };
  const food = { when: has(FeatureName.FoodAndBeverage), section: ContentSection.FoodAndBeverage };
  // These texts are needed only by a chain that has settings for ticket redemption.
  const tickets = {
    when: has(FeatureName.Ticketing) && isThere(configuration.tickets?.ticketRedemption),
    within: texts?.tickets?.tickets,
    section: ContentSection.Tickets,
  };

  const hasMembers = has(FeatureName.Loyalty);
  const [sharedTexts, memberTexts] = [texts?.shared?.shared, texts?.loyalty];
  // Details are looked for only when both blocks are there. If the loyalty texts are gone, the
  // guest's chain gets one error for the block instead of one for each text in it.
  const areTextsThere = hasMembers && isThere(sharedTexts) && isThere(memberTexts);
  const everywhere = { when: areTextsThere, within: sharedTexts, section: ContentSection.Shared };
  const members = { when: areTextsThere, within: memberTexts };
  const hasWatchlist = isThere(shared?.loyalty) && hasPage(DefaultPageMobile.Watchlist);

  const { loyalty } = configuration;
  // The same holds for settings: without the loyalty area only that area is reported. If just
  // memberDetails is missing, there are three errors: one for it and one each for the form's
  // sections and fields.
  const memberSettings = { when: hasMembers && isThere(loyalty), within: loyalty };
  const updateForm = {
    ...memberSettings,
    section: ContentSection.MemberDetails,
    name: "memberDetails.updateMemberDetailsForm",
  };
  // A chain that sends no sign-up form needs no club ID either. An empty form object does count as
  // sent, and then its sections and fields are required.
  const signUp = {
    when: memberSettings.when && isThere(at(loyalty, "signUp.signUpForm")),
    within: loyalty,
    section: ContentSection.SignUp,
  };

  // The order of these lists is the order of the errors. Within an entry, what follows the spread
  // wins: that is how the tip form and the watchlist narrow the condition that they share with
  // others, so the spread has to stay first.
  const errors = [
    ...findMissing(
      [
        ...["components.eventDetailsModal", "pages.events", "pages.eventDetails"].map((path) => ({
          ...events,
          within: texts?.browsing,
          path: `events.${path}`,
          section: ContentSection.Events,
        })),
        { ...food, within: texts?.foodAndBeverage, path: "foodAndBeverage.pages.foodAndBeverage" },
        {
          ...food,
          when: food.when && Boolean(configuration.foodAndBeverage?.tips?.order),
          within: texts?.foodAndBeverage,
          path: "foodAndBeverage.omnichannel.orderTipForm",
        },
      ],
      ContentType.LanguageText,
    ),
    ...findMissing([
      {
        when: hasMembers,
        within: texts,
        path: "shared.shared",
        section: ContentSection.Shared,
        name: ContentType.LanguageText,
      },
      {
        when: hasMembers,
        within: texts,
        path: "loyalty",
        section: ContentSection.Loyalty,
        name: ContentType.LanguageText,
      },
    ]),
    ...findMissing(
      [
        { ...everywhere, path: "components.general.signInBannerDescription" },
        { ...everywhere, path: "components.appBar.memberSignedInButtonAriaLabel" },
        { ...everywhere, path: "components.appBar.memberNotSignedInButtonAriaLabel" },
        {
          ...members,
          path: "memberDetails.pages.updateMemberDetails",
          section: ContentSection.MemberDetails,
          name: "pages.updateMemberDetails",
        },
        { ...members, path: "general.pages.signInOrSignUp", section: ContentSection.SignUp },
        { ...members, path: "signIn", section: ContentSection.SignIn },
        {
          ...members,
          path: "memberRewards.pages.memberRewards",
          section: ContentSection.MemberRewards,
          name: "pages.memberRewards",
        },
        {
          ...members,
          when: members.when && hasWatchlist,
          path: "memberWatchlist.pages.memberWatchlist",
          section: ContentSection.MemberWatchlist,
        },
        {
          ...members,
          path: "memberBookingsAndTransactions.pages.memberBookingsAndTransactions",
          section: ContentSection.MemberBookingsAndTransactions,
        },
        { ...tickets, path: "components.ticketRedemptionCodeForm" },
        { ...tickets, path: "components.ticketRedemptionCodeFormModal" },
      ],
      ContentType.LanguageText,
    ),
    ...findMissing([
      {
        when: hasMembers,
        within: configuration,
        path: "loyalty",
        section: ContentSection.Loyalty,
        name: ContentType.Configuration,
      },
      {
        ...memberSettings,
        path: "memberDetails",
        section: ContentSection.MemberDetails,
        name: ContentType.Configuration,
      },
    ]),
    ...findMissing(
      [
        { ...updateForm, path: "memberDetails.updateMemberDetailsForm.sections" },
        { ...signUp, path: "signUp.signUpForm.sections", name: "signUp.signupForm" },
        { ...signUp, path: "signUp.clubId" },
        { ...signUp, path: "signUp.signUpForm.fields", name: "signUp.signupForm.fields" },
        { ...updateForm, path: "memberDetails.updateMemberDetailsForm.fields" },
        {
          when: has(FeatureName.FoodAndBeverage) || has(FeatureName.Ticketing),
          within: configuration,
          path: "transaction.customerDetails",
          section: ContentSection.CustomerDetails,
        },
      ],
      ContentType.Configuration,
    ),
  ];
  // The literal types let a caller reach the errors only after testing success.
  return errors.length === 0 ? { success: true as const } : { success: false as const, errors };
};
