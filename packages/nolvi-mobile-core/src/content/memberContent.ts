/*
 * Describes, purely as types, what a chain can set for its members and which texts the member
 * pages can show, so nothing here exists at run time. MemberTexts joins two sources: the shape of
 * the built-in memberTexts, mapped through Texts, and ChainTexts, whose fields have to come from
 * the chain. A question mark therefore marks where a reader must cope with undefined. Records
 * without one, such as general.pages.memberAccount, can be walked through directly, though the
 * texts at their end may still be absent.
 */
import type { CmsBarcodeType, CredentialForm } from "../defaults/vocabulary.ts";
import type { memberTexts } from "../defaults/texts/members.ts";
import type { Texts } from "./completeContent.ts";
import type { FormSettings } from "./FormSettings.ts";

/** What a member's balance is shown as first. */
type MemberBalanceValue = "BalanceUnits" | "MonetaryValue";

/**
 * Only memberDetails is required, and its own fields are optional, so an empty record there
 * satisfies the type. The other settings need a check before their fields are read.
 */
export interface LoyaltyConfiguration {
  /**
   * The pattern is a plain string: it has to be compiled before use, and a malformed one throws
   * only then, not when the content is parsed.
   */
  passwordRules?: readonly {
    text: string;
    regex: string;
    translations?: readonly { languageTag: string; text: string }[];
  }[];
  memberCardBarcodeType?: CmsBarcodeType;
  memberBalance?: { primaryValue?: MemberBalanceValue; showSecondaryValue?: boolean };
  memberDetails: {
    enabledCredentialForms?: readonly CredentialForm[];
    updateMemberDetailsForm?: FormSettings;
  };
  /** Its presence lets members keep their cards. */
  memberPaymentCardWallet?: { expiringSoonThresholdInMonths: number };
  /** Its presence shows members their rewards. */
  memberRewards?: { rewardIdsToHide?: readonly string[] };
  signIn?: { isRequired?: boolean };
  /** Its presence lets guests become members. */
  signUp?: { clubId?: number; signUpForm?: FormSettings };
}

/** Texts that a component of the library takes as they stand, with those of its fields. */
type ComponentTexts<Name extends string> = Partial<Record<Name, object>>;

interface CredentialPromptTexts {
  heading?: string;
  submitButtonLabel?: string;
}

/** The texts that only the chain has. */
interface ChainTexts {
  general: {
    /**
     * The values in context are unknown and have to be narrowed before use. Readonly guards only
     * the first level of the record.
     */
    omnichannel?: { context?: Readonly<Record<string, unknown>>; memberContext?: object };
    pages: {
      memberAccount: {
        upcomingOrdersCountHeading?: string;
        rewardsCountHeading?: string;
        signOutGuardMessage?: string;
      };
    };
  };
  signIn: {
    components?: { signInModal?: { promptText?: string } };
    omnichannel?: ComponentTexts<"signInForm">;
  };
  passwordReset?: {
    components?: {
      passwordResetCreateForm?: { heading?: string; promptText?: string };
      passwordResetCreateSuccessfulMessage?: { heading?: string; description?: string };
    };
    omnichannel?: {
      passwordResetCreateForm?: { submitButtonLabel?: string; errorApiFailedMessage?: string };
    };
  };
  memberOverview?: {
    omnichannel?: ComponentTexts<"memberBalance" | "memberCard"> & {
      memberDetails?: {
        memberClubMembershipLabel?: string;
        memberClubMembershipFormat?: string;
        viewCardButtonLabel?: string;
      };
    };
  };
  memberDetails: {
    pages: { updateMemberDetails: { updateMemberCredentialFormsHeading?: string } };
    components?: {
      updateMemberEmailPromptForm?: CredentialPromptTexts;
      updateMemberPasswordPromptForm?: CredentialPromptTexts;
      updateMemberUsernamePromptForm?: CredentialPromptTexts;
    };
    /**
     * The record itself is required, but ComponentTexts makes each of the six names optional and
     * types its value only as object, so single texts can't be read from it without narrowing.
     */
    omnichannel: ComponentTexts<
      | "deleteMemberButton"
      | "deleteMemberForm"
      | "updateEmailForm"
      | "updateMemberCredentialPromptForm"
      | "updatePasswordForm"
      | "updateUsernameForm"
    >;
  };
  memberRewards: { omnichannel?: ComponentTexts<"memberRewardList"> };
  memberBookingsAndTransactions: { omnichannel?: ComponentTexts<"memberTransactionList"> };
  memberCardWallet: {
    pages: {
      memberCardWallet: {
        addCardHeading?: string;
        cardAddedSuccessfullyMessage?: string;
        failedToAddCardMessage?: string;
      };
    };
    omnichannel?: ComponentTexts<"memberPaymentCardWallet">;
  };
  memberWatchlist: { omnichannel?: ComponentTexts<"memberFilmWatchlist"> };
  memberPhoto?: {
    omnichannel?: { memberPhotoUploader?: Readonly<Record<string, unknown>> };
  };
}

/** The app has few of these texts built in. */
export type MemberTexts = Texts<typeof memberTexts> & ChainTexts;
