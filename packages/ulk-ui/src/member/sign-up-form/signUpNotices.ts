/*
 * Chooses the notification for a sign-up that failed. Password errors are tried first, then an
 * unknown outcome, then the codes about e-mail address and username, and what remains is reported
 * as a failure to save. Each notice has a name that becomes the end of its id, so different
 * failures can be told apart, and its wording comes from the texts passed in.
 */
import { MemberError, MemberErrorCode, UnknownChangeError } from "ulk-domain/errors";
import { NotificationType } from "ulk-domain/notifications";
import { notificationId } from "../../basics/notification/notificationId.ts";
import type { memberFormMessages } from "../details-form/memberFormTexts.ts";
import { getPasswordErrorNotificationDetails, passwordNoticeTexts } from "./passwordNotices.ts";

export const signUpNoticeTexts = {
  errorEmailFormatMessage: "The email you entered is invalid.",
  errorEmailAlreadyRegisteredTitle: "This email is already registered!",
  errorEmailAlreadyRegisteredMessage:
    "Try using a different email or sign in using the given email.",
  errorUsernameAlreadyRegisteredTitle: "This username is already registered!",
  errorUsernameAlreadyRegisteredMessage:
    "Try using a different username or sign in using the given username.",
  errorMemberIdentifierNotUniqueTitle: "These details are already registered!",
  errorMemberIdentifierNotUniqueMessage: "Please try signing in.",
  errorUnknownTitle: "We don't know whether you are signed up",
  errorUnknownMessage:
    "We got no answer. Try to sign in with this email and password, and sign up again if that fails.",
  ...passwordNoticeTexts,
};
/**
 * The messages of the member form contribute the texts for a failed save. The title for the e-mail
 * format is added as optional because the defaults here have no wording for it.
 */
type SignUpNoticeTexts = typeof signUpNoticeTexts &
  typeof memberFormMessages & { errorEmailFormatTitle?: string };

const source = "member-sign-up-form";

const getNotice = (error: unknown, texts: SignUpNoticeTexts) => {
  // Kept apart from a plain failure, because the guest may have become a member although no answer
  // came. The text therefore suggests signing in first.
  if (error instanceof UnknownChangeError)
    return { name: "unknown", title: texts.errorUnknownTitle, message: texts.errorUnknownMessage };
  // An error that is no MemberError switches on undefined and so ends in the default case,
  // together with codes that have no case of their own.
  switch (error instanceof MemberError ? error.errorCode : undefined) {
    case MemberErrorCode.InvalidEmailFormat:
      // The title can be undefined, and the notice then consists of its message.
      return {
        name: "invalid-email-format",
        title: texts.errorEmailFormatTitle,
        message: texts.errorEmailFormatMessage,
      };
    case MemberErrorCode.EmailAlreadyRegistered:
      return {
        name: "email-already-registered",
        title: texts.errorEmailAlreadyRegisteredTitle,
        message: texts.errorEmailAlreadyRegisteredMessage,
      };
    case MemberErrorCode.UsernameAlreadyRegistered:
      return {
        name: "username-already-registered",
        title: texts.errorUsernameAlreadyRegisteredTitle,
        message: texts.errorUsernameAlreadyRegisteredMessage,
      };
    case MemberErrorCode.MemberIdentifierNotUnique:
      return {
        name: "member-identifier-not-unique",
        title: texts.errorMemberIdentifierNotUniqueTitle,
        message: texts.errorMemberIdentifierNotUniqueMessage,
      };
    default:
      return {
        name: "failed-to-save",
        title: texts.errorFailedToSaveTitle,
        message: texts.errorFailedToSaveMessage,
      };
  }
};

/** Says why a guest could not become a member. */
export const getSignUpErrorNotificationDetails = (error: unknown, texts: SignUpNoticeTexts) => {
  // Comes first, because getNotice has no case for password codes and would report them as a
  // failure to save.
  const passwordNotice = getPasswordErrorNotificationDetails(source, texts, error);
  if (passwordNotice) return passwordNotice;
  const { name, title, message } = getNotice(error, texts);
  // For a taken e-mail address, the id is "member-sign-up-form-error-email-already-registered".
  return { id: notificationId(source, NotificationType.Error, name), title, messages: [message] };
};
