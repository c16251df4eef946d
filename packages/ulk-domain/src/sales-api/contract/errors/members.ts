/*
 * Defines the refusals that member operations can meet, from signing in and registering to
 * passwords, friends and subscriptions, as one class and one set of codes for each operation. A
 * failure goes through the static `from` of the matching class, which returns either an instance
 * with a known code or the failure itself. Most of the work is inherited; sign-in wraps it with
 * rules on status and grant type, and the email check goes by status alone. The operations that
 * set a password share one set of rule codes, so a broken rule has the same number in each of
 * them.
 */
import { GrantType } from "../member-account.ts";
import { apiErrorFamily } from "./apiErrorFamily.ts";
import type { CodeIn } from "./apiErrorFamily.ts";
import { getHttpStatus, isWebPage } from "./readApiError.ts";

/** What the chain may require of a new password. */
const passwordRules = {
  PasswordMaximumLengthExceeded: 33000,
  PasswordMinimumLengthNotMet: 33001,
  PasswordMinimumNumericCharactersNotMet: 33002,
  PasswordMinimumNonNumericCharactersNotMet: 33003,
  PasswordMinimumDistinctCharactersNotMet: 33004,
  PasswordContainsEmail: 33005,
  PasswordContainsUsername: 33006,
  PasswordContainsGivenOrSurname: 33007,
  PasswordKnownCompromised: 33008,
  PasswordContainsDisallowedWords: 33009,
} as const;

/**
 * 100 and 101 can also be assigned by SignInError.from when the server sends no such code. 32000
 * and 32001 come only from a response body.
 */
export const SignInErrorCode = {
  InvalidCredentials: 100,
  RefreshTokenExpired: 101,
  MemberLocked: 32000,
  DeviceLocked: 32001,
} as const;
export type SignInErrorCode = CodeIn<typeof SignInErrorCode>;
export class SignInError extends apiErrorFamily(
  "SignInError",
  "Failed to sign in.",
  SignInErrorCode,
) {
  /**
   * A refusal without a known code counts as wrong credentials. That of a renewal signs the member
   * out, so it must come from the server, not from a network's sign-in page.
   */
  static override async from(failure: unknown, grantType?: GrantType): Promise<unknown> {
    // Undefined for a failure that isn't an HttpError, such as a lost connection. That failure
    // passes the checks below and is returned as it is, so being offline doesn't count as wrong
    // credentials.
    const status = getHttpStatus(failure);
    const isRenewal = grantType === GrantType.RefreshToken;
    // Has to come before the status checks, or a network's HTML page would end up as an expired
    // token with status 401 and as wrong credentials with 400. An empty body isn't a page and goes
    // on.
    if (isRenewal && (await isWebPage(failure))) return failure;
    // The status decides, whatever code the body holds. A password sign-in with 401 falls through
    // to the next line and keeps its HttpError.
    if (status === 401 && isRenewal) return new SignInError(SignInErrorCode.RefreshTokenExpired);
    // Only a 400 is taken as a verdict on the credentials. A 403 or 500 is returned unchanged,
    // even with 32000 in its body.
    if (status !== 400) return failure;
    // `this` stays SignInError in a super call, so a known code such as 32000 gives an instance of
    // this class, not of its base.
    const error = await super.from(failure);
    // The base method returns the same object when it finds no known code, so identity is the
    // test. A 400 with 14003, or with no code, becomes 100.
    return error === failure ? new SignInError(SignInErrorCode.InvalidCredentials) : error;
  }
}

/**
 * The spread adds 33000 to 33009. Numbers must stay unique within one object: the name in the
 * message comes from a map keyed by number, where a later duplicate would replace the earlier
 * name.
 */
export const CreateMemberErrorCode = {
  EmailNotProvided: 14002,
  EmailAlreadyRegistered: 14003,
  UsernameAlreadyRegistered: 14004,
  MemberIdentifierNotUnique: 14005,
  TermsAndConditionsNotAccepted: 14006,
  ...passwordRules,
} as const;
export type CreateMemberErrorCode = CodeIn<typeof CreateMemberErrorCode>;
export class CreateMemberError extends apiErrorFamily(
  "CreateMemberError",
  "Failed to create member.",
  CreateMemberErrorCode,
) {}

/**
 * 30013 also occurs when the email, password or username is changed; the class tells which
 * operation failed.
 */
export const DeleteMemberErrorCode = {
  InvalidCurrentPassword: 30013,
  ExistingSubscription: 35000,
  InvalidValidationTypeForMemberAuthenticationMethod: 35001,
} as const;
export type DeleteMemberErrorCode = CodeIn<typeof DeleteMemberErrorCode>;
export class DeleteMemberError extends apiErrorFamily(
  "DeleteMemberError",
  "Failed to delete member.",
  DeleteMemberErrorCode,
) {}

export const ValidateEmailAvailabilityErrorCode = {
  InvalidEmailFormat: 30009,
} as const;
export type ValidateEmailAvailabilityErrorCode = CodeIn<typeof ValidateEmailAvailabilityErrorCode>;
/**
 * The table makes a 400 mean 30009 without a look at the body, and keeps the failure in
 * `response`. Other statuses, and failures without one, have no entry and come back unchanged.
 */
export class ValidateEmailAvailabilityError extends apiErrorFamily(
  "ValidateEmailAvailabilityError",
  "Failed to validate email availability.",
  ValidateEmailAvailabilityErrorCode,
  {
    400: ValidateEmailAvailabilityErrorCode.InvalidEmailFormat,
  },
) {}

export const CreatePasswordResetCodeErrorCode = {
  EmailOrUsernameNotProvided: 33010,
} as const;
export type CreatePasswordResetCodeErrorCode = CodeIn<typeof CreatePasswordResetCodeErrorCode>;
export class CreatePasswordResetCodeError extends apiErrorFamily(
  "CreatePasswordResetCodeError",
  "Failed to create member password reset code.",
  CreatePasswordResetCodeErrorCode,
) {}

/**
 * 33011 concerns the reset code, not the new password, so it stays out of the shared rules.
 */
export const ResetPasswordErrorCode = {
  ...passwordRules,
  PasswordResetCodeInvalid: 33011,
} as const;
export type ResetPasswordErrorCode = CodeIn<typeof ResetPasswordErrorCode>;
export class ResetPasswordError extends apiErrorFamily(
  "ResetPasswordError",
  "Failed to reset member's password.",
  ResetPasswordErrorCode,
) {}

/**
 * Each kind of id has its own code, which tells the wrong field: 30003 is the pickup site, 30004
 * the primary site and 30005 a preferred one.
 */
export const UpdateMemberDetailsErrorCode = {
  MemberPersonalDetailsRequired: 30000,
  InvalidInterestId: 30001,
  InvalidContactMethodId: 30002,
  InvalidPickupSiteId: 30003,
  InvalidPrimarySiteId: 30004,
  InvalidPreferredSiteId: 30005,
  InvalidPreferredGenreId: 30006,
  InvalidEducationLevelId: 30007,
  InvalidOccupationId: 30008,
} as const;
export type UpdateMemberDetailsErrorCode = CodeIn<typeof UpdateMemberDetailsErrorCode>;
export class UpdateMemberDetailsError extends apiErrorFamily(
  "UpdateMemberDetailsError",
  "Failed to update member details.",
  UpdateMemberDetailsErrorCode,
) {}

/**
 * An address already registered is 30014 here but 14003 when a member is created. 30009 is read
 * from the body here, not derived from the status.
 */
export const UpdateEmailErrorCode = {
  InvalidEmail: 30009,
  InvalidCurrentPassword: 30013,
  EmailAlreadyRegistered: 30014,
} as const;
export type UpdateEmailErrorCode = CodeIn<typeof UpdateEmailErrorCode>;
export class UpdateEmailError extends apiErrorFamily(
  "UpdateEmailError",
  "Failed to update email.",
  UpdateEmailErrorCode,
) {}

export const UpdatePasswordErrorCode = {
  ...passwordRules,
  InvalidCurrentPassword: 30013,
} as const;
export type UpdatePasswordErrorCode = CodeIn<typeof UpdatePasswordErrorCode>;
export class UpdatePasswordError extends apiErrorFamily(
  "UpdatePasswordError",
  "Failed to update password.",
  UpdatePasswordErrorCode,
) {}

/**
 * A username already registered is 30015 here but 14004 when a member is created.
 */
export const UpdateUsernameErrorCode = {
  InvalidCurrentPassword: 30013,
  UsernameAlreadyRegistered: 30015,
} as const;
export type UpdateUsernameErrorCode = CodeIn<typeof UpdateUsernameErrorCode>;
export class UpdateUsernameError extends apiErrorFamily(
  "UpdateUsernameError",
  "Failed to update username.",
  UpdateUsernameErrorCode,
) {}

export const SetPhotoErrorCode = {
  Todo: 1,
} as const;
export type SetPhotoErrorCode = CodeIn<typeof SetPhotoErrorCode>;
export class SetPhotoError extends apiErrorFamily(
  "SetPhotoError",
  "Failed to set the current member's photo.",
  SetPhotoErrorCode,
) {}

export const CreateFriendCodeErrorCode = {
  MemberDoesNotHaveAnActiveSubscription: 34000,
  MembersFriendLimitReached: 34003,
} as const;
export type CreateFriendCodeErrorCode = CodeIn<typeof CreateFriendCodeErrorCode>;
export class CreateFriendCodeError extends apiErrorFamily(
  "CreateFriendCodeError",
  "Failed to create friend code.",
  CreateFriendCodeErrorCode,
) {}

/**
 * 34003 is the limit of the member who enters the code, 34004 that of the friend. A missing
 * subscription is 34001 here, while creating a code reports 34000.
 */
export const AddFriendFromCodeErrorCode = {
  MemberDoesNotHaveASubscription: 34001,
  FriendCodeInvalid: 34002,
  MembersFriendLimitReached: 34003,
  FriendsFriendLimitReached: 34004,
  FriendCodeBelongsToMember: 34005,
  FriendCodeBelongsToExistingFriend: 34006,
} as const;
export type AddFriendFromCodeErrorCode = CodeIn<typeof AddFriendFromCodeErrorCode>;
export class AddFriendFromCodeError extends apiErrorFamily(
  "AddFriendFromCodeError",
  "Failed to add friend from code.",
  AddFriendFromCodeErrorCode,
) {}

/**
 * Each side has its own code for lacking an active subscription: 34000 for the member, 34007 for
 * the friend.
 */
export const SetSubscriptionSharingErrorCode = {
  MemberDoesNotHaveAnActiveSubscription: 34000,
  FriendDoesNotHaveAnActiveSubscription: 34007,
} as const;
export type SetSubscriptionSharingErrorCode = CodeIn<typeof SetSubscriptionSharingErrorCode>;
export class SetSubscriptionSharingError extends apiErrorFamily(
  "SetSubscriptionSharingError",
  "Failed to set subscription sharing details.",
  SetSubscriptionSharingErrorCode,
) {}

export const SetFutureRecurringSubscriptionErrorCode = {
  SubscriptionBillingOptionNotFound: 31000,
  SubscriptionBillingOptionNotRecurring: 31001,
  CurrentSubscriptionDoesNotExist: 31002,
  CurrentSubscriptionFrozen: 31003,
  CurrentSubscriptionNonWexelPayment: 31004,
  FutureSubscriptionCannotBeSet: 31005,
  PrimaryPaymentCardNotFound: 31006,
} as const;
export type SetFutureRecurringSubscriptionErrorCode = CodeIn<
  typeof SetFutureRecurringSubscriptionErrorCode
>;
export class SetFutureRecurringSubscriptionError extends apiErrorFamily(
  "SetFutureRecurringSubscriptionError",
  "Failed to select future recurring subscription.",
  SetFutureRecurringSubscriptionErrorCode,
) {}

/**
 * A subset of the codes above: 31004 and 31006 aren't listed, so a refusal with either is returned
 * as the original failure.
 */
export const CreateFutureRecurringPaymentCardErrorCode = {
  SubscriptionBillingOptionNotFound: 31000,
  SubscriptionBillingOptionNotRecurring: 31001,
  CurrentSubscriptionDoesNotExist: 31002,
  CurrentSubscriptionFrozen: 31003,
  FutureSubscriptionCannotBeSet: 31005,
} as const;
export type CreateFutureRecurringPaymentCardErrorCode = CodeIn<
  typeof CreateFutureRecurringPaymentCardErrorCode
>;
export class CreateFutureRecurringPaymentCardError extends apiErrorFamily(
  "CreateFutureRecurringPaymentCardError",
  "Failed to create future recurring subscription payment card.",
  CreateFutureRecurringPaymentCardErrorCode,
) {}
