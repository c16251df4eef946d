export { WexelMemberBalanceComponent } from "./balance/MemberBalance.tsx";
export { WexelMemberClubMembershipComponent } from "./club-membership/MemberClubMembership.tsx";
export { WexelMemberContextComponent } from "./context/MemberContext.tsx";
export { WexelMemberFilmWatchlistComponent } from "./watchlist/MemberFilmWatchlist.tsx";
export { WexelMemberNameComponent } from "./name/MemberName.tsx";
export { WexelMemberPaymentCardWalletComponent } from "./card-wallet/MemberPaymentCardWallet.tsx";
export { WexelMemberPhotoComponent } from "./photo/MemberPhoto.tsx";
export {
  memberRewardListDefaults,
  MemberRewardListMode,
  RewardActionButtonMode,
} from "./rewards/MemberRewardList.defaults.ts";
export { WexelMemberRewardListComponent } from "./rewards/MemberRewardList.tsx";
export { WexelMemberTransactionListComponent } from "./transactions/MemberTransactionList.tsx";
export { WexelMemberViewCardButtonComponent } from "./view-card-button/MemberViewCardButton.tsx";
export { WexelUpdateMemberCredentialPromptFormComponent } from "./credentials/UpdateMemberCredentialPromptForm.tsx";
export { MemberCredentialField } from "./credentials/UpdateMemberCredentialPromptForm.tsx";
export {
  WexelUpdateMemberEmailFormFieldComponent,
  WexelUpdateMemberPasswordFormFieldComponent,
  WexelUpdateMemberUsernameFormFieldComponent,
} from "./credentials/credentialFields.tsx";
export { WexelUpdateMemberEmailFormComponent } from "./credentials/UpdateMemberEmailForm.tsx";
export { WexelUpdateMemberPasswordFormComponent } from "./credentials/UpdateMemberPasswordForm.tsx";
export { WexelUpdateMemberUsernameFormComponent } from "./credentials/UpdateMemberUsernameForm.tsx";
export {
  deleteMemberButtonDefaults,
  WexelDeleteMemberButtonComponent,
} from "./delete-member/DeleteMemberButton.tsx";
export { WexelDeleteMemberFormFieldComponent } from "./delete-member/DeleteMemberFormField.tsx";
export type { MemberPasswordResetCreateFormHandle } from "./password-reset/MemberPasswordResetCreateForm.tsx";
export { WexelMemberPasswordResetCreateFormComponent } from "./password-reset/MemberPasswordResetCreateForm.tsx";
export { WexelMemberPasswordResetCreateFormFieldComponent } from "./password-reset/MemberPasswordResetCreateFormField.tsx";
export type { MemberSignInFormHandle } from "./sign-in-form/MemberSignInForm.tsx";
export {
  memberSignInFormDefaults,
  WexelMemberSignInFormComponent,
} from "./sign-in-form/MemberSignInForm.tsx";
export { WexelMemberSignInFormFieldComponent } from "./sign-in-form/MemberSignInFormField.tsx";
export type { MemberSignUpFormHandle } from "./sign-up-form/MemberSignUpForm.tsx";
export {
  memberSignUpFormDefaults,
  WexelMemberSignUpFormComponent,
} from "./sign-up-form/MemberSignUpForm.tsx";
export { WexelMemberSignUpFormCustomPreferencesSectionComponent } from "./sign-up-form/MemberSignUpFormCustomPreferencesSection.tsx";
export {
  MemberSignUpFormFieldName,
  WexelMemberSignUpFormFieldComponent,
} from "./sign-up-form/MemberSignUpFormField.tsx";
export {
  updateMemberDetailsFormDefaults,
  WexelUpdateMemberDetailsFormComponent,
} from "./update-details/UpdateMemberDetailsForm.tsx";
export { WexelUpdateMemberDetailsFormCustomPreferencesSectionComponent } from "./update-details/UpdateMemberDetailsFormCustomPreferencesSection.tsx";
export { WexelUpdateMemberDetailsFormFieldComponent } from "./update-details/UpdateMemberDetailsFormField.tsx";
export { MemberFormFieldName } from "./details-form/memberFormFields.ts";
