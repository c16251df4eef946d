/*
 * Turns the refusal of a password into a notification. A table leads from the error's code to a
 * pair: the last part of the notification's id and the key of a text. The text itself is looked up
 * in what the caller passes, so a chain's own wording is used where there is one. Errors without
 * an entry give undefined, which leaves them to the caller.
 */
import { MemberError, MemberErrorCode } from "ulk-domain/errors";
import { NotificationType } from "ulk-domain/notifications";
import { notificationId } from "../../basics/notification/notificationId.ts";

/** For passwords that only the server can refuse, or that a chain's rules in the app let pass. */
export const passwordNoticeTexts = {
  passwordContainsEmailErrorMessage: "Password cannot contain your email address.",
  passwordMaximumLengthExceededErrorMessage:
    "Password exceeds the value for maximum password length allowed.",
  passwordMinimumLengthNotMetErrorMessage: "Password doesn't meet the minimum length required.",
  passwordMinimumNumericCharactersNotMetErrorMessage:
    "Password doesn't meet the requirements for minimum number of numeric characters.",
  passwordMinimumNonNumericCharacterNotMetErrorMessage:
    "Password doesn't meet the requirements for minimum number of non-numeric characters.",
  passwordMinimumDistinctCharactersNotMetErrorMessage:
    "Password doesn't meet the requirements for minimum number of distinct characters.",
  passwordContainsUsernameErrorMessage: "Password cannot contain your username.",
  passwordContainsGivenOrSurnameErrorMessage: "Password cannot contain your given name or surname.",
  passwordKnownCompromisedErrorMessage: "The password you entered is a known compromised password.",
  passwordContainsDisallowedWordsErrorMessage: "Password contains words which are not allowed.",
};
/**
 * Derived from the defaults, so a text added there becomes one that callers have to pass.
 */
type PasswordNoticeTexts = typeof passwordNoticeTexts;

/**
 * The second part is a key rather than the text itself, because the wording is known only once a
 * form passes its display texts.
 */
type Notice = [name: string, text: keyof PasswordNoticeTexts];

/**
 * Partial makes a lookup possibly undefined, so the compiler insists on handling codes that have
 * no entry. A further password rule needs its text above and its entry here; without the entry,
 * the caller treats the error as none of the password's.
 */
const noticesByCode: Partial<Record<number, Notice>> = {
  [MemberErrorCode.PasswordContainsEmail]: [
    "password-contains-email",
    "passwordContainsEmailErrorMessage",
  ],
  [MemberErrorCode.PasswordContainsGivenOrSurname]: [
    "password-contains-name",
    "passwordContainsGivenOrSurnameErrorMessage",
  ],
  [MemberErrorCode.PasswordContainsUsername]: [
    "password-contains-username",
    "passwordContainsUsernameErrorMessage",
  ],
  [MemberErrorCode.PasswordContainsDisallowedWords]: [
    "password-contains-disallowed-words",
    "passwordContainsDisallowedWordsErrorMessage",
  ],
  [MemberErrorCode.PasswordMaximumLengthExceeded]: [
    "password-maximum-length-exceeded",
    "passwordMaximumLengthExceededErrorMessage",
  ],
  [MemberErrorCode.PasswordMinimumNumericCharactersNotMet]: [
    "password-minimum-numeric-characters-not-met",
    "passwordMinimumNumericCharactersNotMetErrorMessage",
  ],
  [MemberErrorCode.PasswordMinimumDistinctCharactersNotMet]: [
    "password-minimum-distinct-character-not-met",
    "passwordMinimumDistinctCharactersNotMetErrorMessage",
  ],
  [MemberErrorCode.PasswordMinimumLengthNotMet]: [
    "password-minimum-length-not-met",
    "passwordMinimumLengthNotMetErrorMessage",
  ],
  [MemberErrorCode.PasswordMinimumNonNumericCharactersNotMet]: [
    "password-minimum-non-numeric-characters-not-met",
    "passwordMinimumNonNumericCharacterNotMetErrorMessage",
  ],
  [MemberErrorCode.PasswordKnownCompromised]: [
    "password-known-compromised",
    "passwordKnownCompromisedErrorMessage",
  ],
};

/** Says which rule a password breaks; undefined for any other error. */
export const getPasswordErrorNotificationDetails = (
  source: string,
  displayText: PasswordNoticeTexts,
  error: unknown,
) => {
  // An error of another class has no code to look up and is treated like a code without an entry.
  const notice = error instanceof MemberError ? noticesByCode[error.errorCode] : undefined;
  if (!notice) return undefined;
  const [name, text] = notice;
  // One message and no title. With the source "member-sign-up-form", a password that contains the
  // guest's family name gives the id "member-sign-up-form-error-password-contains-name".
  return {
    id: notificationId(source, NotificationType.Error, name),
    messages: [displayText[text]],
  };
};
