/*
 * Defines how failed actions on the member or the session are reported: a table of codes, an error
 * class limited to them and the generic ones, and a handler that turns a caught error into a
 * thrown one. An action passes the handler its own map from the server's codes to member codes.
 */
import { DomainError } from "./DomainError.ts";
import type { GenericErrorCode } from "./DomainError.ts";
import { translateApiError } from "./translateApiError.ts";

/**
 * Screens choose their text by these numbers, so a new failure needs a number not yet used here.
 */
export const MemberErrorCode = {
  NoSignedInMember: 30001,
  InvalidCredentials: 30002,
  InvalidEmailFormat: 30009,
  EmailAlreadyRegistered: 30010,
  UsernameAlreadyRegistered: 30011,
  MemberIdentifierNotUnique: 30012,
  InvalidCurrentPassword: 30013,
  SubscriptionBillingOptionNotFound: 30014,
  SubscriptionBillingOptionNotRecurring: 30015,
  CurrentSubscriptionDoesNotExist: 30016,
  CurrentSubscriptionFrozen: 30017,
  CurrentSubscriptionNonWexelPayment: 30018,
  FutureSubscriptionCannotBeSet: 30019,
  PrimaryPaymentCardNotFound: 30020,
  PasswordMaximumLengthExceeded: 30021,
  PasswordMinimumLengthNotMet: 30022,
  PasswordMinimumNumericCharactersNotMet: 30023,
  PasswordMinimumNonNumericCharactersNotMet: 30024,
  PasswordMinimumDistinctCharactersNotMet: 30025,
  PasswordContainsEmail: 30026,
  PasswordContainsUsername: 30027,
  PasswordContainsGivenOrSurname: 30028,
  PasswordKnownCompromised: 30029,
  PasswordContainsDisallowedWords: 30030,
  PasswordResetCodeInvalid: 30031,
  NoEmailOrUsername: 30032,
  MemberLocked: 30033,
  RefreshTokenExpired: 30034,
  MemberDoesNotHaveAnActiveSubscription: 30035,
  MembersFriendLimitReached: 30036,
  FriendsFriendLimitReached: 30037,
  FriendCodeInvalid: 30038,
  MemberDoesNotHaveASubscription: 30039,
  FriendCodeBelongsToMember: 30040,
  FriendCodeBelongsToExistingFriend: 30041,
  FriendDoesNotHaveAnActiveSubscription: 30042,
  FriendDoesNotExist: 30043,
  DeviceLocked: 30044,
  CurrentSubscriptionExists: 30045,
  InvalidValidationTypeForMemberAuthenticationMethod: 30046,
} as const;
/**
 * The union of the numbers, not of the names, so a code can be checked against the class that
 * carries it.
 */
export type MemberErrorCode = (typeof MemberErrorCode)[keyof typeof MemberErrorCode];

/** An action on the member or the session failed. */
export class MemberError extends DomainError<MemberErrorCode | GenericErrorCode> {
  /**
   * Narrows the base class's string to this one text, which lets the name tell the error classes
   * apart.
   */
  override readonly name = "MemberError";
}

/** For `catch`: fails with a `MemberError` when the server refused. */
export const failAsMemberError =
  (codes: Readonly<Record<number, MemberErrorCode | undefined>>) =>
  (error: unknown): never => {
    // The handler always throws and so returns never, which leaves the type of the promise it is
    // attached to unchanged.
    throw translateApiError(error, MemberError, codes);
  };
