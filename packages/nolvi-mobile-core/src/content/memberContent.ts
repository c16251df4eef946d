import type { CmsBarcodeType, CredentialForm } from "../defaults/vocabulary.ts";
import type { FormSettings } from "./FormSettings.ts";

/** What a member's balance is shown as first. */
type MemberBalanceValue = "BalanceUnits" | "MonetaryValue";

export interface LoyaltyConfiguration {
  passwordRules?: readonly {
    text: string;
    regex: string;
    translations?: readonly { languageTag: string; text: string }[];
  }[];
  memberCardBarcodeType?: CmsBarcodeType;
  memberBalance?: { primaryValue?: MemberBalanceValue; showSecondaryValue?: boolean };
  memberDetails?: {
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

/** The app has few of these texts built in. */
export interface MemberTexts {
  general?: {
    omnichannel?: { context?: Readonly<Record<string, unknown>>; memberContext?: object };
    pages?: {
      signInOrSignUp?: {
        heading?: string;
        signInTabLabel?: string;
        signUpTabLabel?: string;
        signInProceedButtonLabel?: string;
        signUpProceedButtonLabel?: string;
        passwordResetButtonLabel?: string;
      };
      memberAccount?: {
        heading?: string;
        memberDetailsNavigationLabel?: string;
        cardWalletNavigationLabel?: string;
        pastOrdersNavigationLabel?: string;
        upcomingOrdersCountHeading?: string;
        rewardsCountHeading?: string;
        viewAllRewardsButtonLabel?: string;
        signOutButtonLabel?: string;
        signOutGuardMessage?: string;
      };
    };
  };
  signIn?: {
    components?: { signInModal?: { promptText?: string } };
    omnichannel?: ComponentTexts<"signInForm">;
  };
  signUp?: { omnichannel?: ComponentTexts<"signUpForm"> };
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
  memberDetails?: {
    pages?: {
      updateMemberDetails?: {
        updateMemberDetailsFormHeading?: string;
        updateMemberCredentialFormsHeading?: string;
      };
    };
    components?: {
      updateMemberEmailPromptForm?: CredentialPromptTexts;
      updateMemberPasswordPromptForm?: CredentialPromptTexts;
      updateMemberUsernamePromptForm?: CredentialPromptTexts;
    };
    omnichannel?: ComponentTexts<
      | "deleteMemberButton"
      | "deleteMemberForm"
      | "updateEmailForm"
      | "updateMemberCredentialPromptForm"
      | "updatePasswordForm"
      | "updateUsernameForm"
    > & { updateMemberDetailsForm?: { submitButtonLabel?: string } };
  };
  memberRewards?: {
    pages?: { memberRewards?: { heading?: string } };
    omnichannel?: ComponentTexts<"memberRewardList">;
  };
  memberBookingsAndTransactions?: {
    pages?: {
      memberBookingsAndTransactions?: {
        heading?: string;
        upcomingBookingsTabLabel?: string;
        allTransactionsTabLabel?: string;
      };
    };
    omnichannel?: ComponentTexts<"memberTransactionList">;
  };
  memberCardWallet?: {
    pages?: {
      memberCardWallet?: {
        heading?: string;
        addCardHeading?: string;
        cardAddedSuccessfullyMessage?: string;
        failedToAddCardMessage?: string;
        cancelAddingCardWarningHeading?: string;
        cancelAddingCardWarningDescription?: string;
      };
    };
    omnichannel?: ComponentTexts<"memberPaymentCardWallet">;
  };
  memberWatchlist?: {
    pages?: { memberWatchlist?: { heading?: string } };
    omnichannel?: ComponentTexts<"memberFilmWatchlist">;
  };
  memberPhoto?: {
    omnichannel?: { memberPhotoUploader?: Readonly<Record<string, unknown>> };
  };
}
