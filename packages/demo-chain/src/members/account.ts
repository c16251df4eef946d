/*
 * Lets signed-in members read, change and delete their own account. Each change first goes through
 * checkChange, then through the checks of its own, and is written last, so a refused request
 * leaves the member as it was. The member's data is replaced by a changed copy, while the password
 * is kept beside it on the entry.
 */
import type {
  DeleteMemberRequest,
  MemberResponse,
  MemberCredentials,
  MemberPersonalDetails,
} from "ulk-domain/sales-api/contract";
import { spendCaptcha } from "../captcha/responses.ts";
import type { Chain } from "../chain/chain.ts";
import { operations, refuse } from "../chain/operations.ts";
import type { Call } from "../chain/operations.ts";
import { check, oneOf, optional, record, text } from "../chain/shapes.ts";
import type { Shape } from "../chain/shapes.ts";
import { checkEmail } from "./isEmail.ts";
import { memberResponse } from "./memberResponse.ts";
import { findMember, membersOf } from "./members.ts";
import type { MemberEntry } from "./members.ts";
import { checkNewPassword } from "./passwordRules.ts";
import { checkChoices, personalDetailsShape } from "./personalDetails.ts";
import { endSessions, requireMember } from "./session.ts";

const personalDetailsRequired = 30000;
const invalidCurrentPassword = 30013;
const emailTaken = 30014;
const usernameTaken = 30015;
const existingSubscription = 35000;
const validationNeedsPassword = 35001;

/** The signed-in member and their checked request; uses up its captcha response. */
const checkChange = <T>({ chain, headers, body }: Call, shape: Shape<T>) => {
  const entry = requireMember(chain, headers);
  const request = check(body, shape);
  // Comes after the session and the shape are checked, so a malformed request doesn't cost a
  // captcha response. A wrong password does, as it is checked later.
  spendCaptcha(chain, headers);
  return { entry, request };
};

const requiredDetails: Shape<MemberPersonalDetails> = (value, field) => {
  // Nothing at all and an empty object get the same refusal, before the shape is checked.
  if (Object.keys(value ?? {}).length === 0) throw refuse(personalDetailsRequired);
  return personalDetailsShape(value, field);
};

const checkPassword = ({ password }: MemberEntry, currentPassword: string | undefined) => {
  if (password !== currentPassword) throw refuse(invalidCurrentPassword);
};

const checkIsFree = (
  chain: Chain,
  entry: MemberEntry,
  credentials: MemberCredentials,
  refusal: number,
) => {
  const owner = findMember(chain, credentials);
  // Members may send the email or username they already have. This compares objects, not ids, so
  // both lookups have to give the same entry.
  if (owner && owner !== entry) throw refuse(refusal);
};

const changeCredentials = (entry: MemberEntry, changes: MemberCredentials) => {
  const { member } = entry;
  // Merges the changes, so a new email leaves the username as it is, and the other way round.
  entry.member = { ...member, credentials: { ...member.credentials, ...changes } };
};

export const accountOperations = operations({
  "GET members/current": ({ chain, headers, origin }): MemberResponse =>
    memberResponse(chain, requireMember(chain, headers), origin),

  "DELETE members/current": (call) => {
    const { chain } = call;
    const { entry, request } = checkChange(
      call,
      record<DeleteMemberRequest>({
        type: oneOf("ValidatePassword", "None"),
        currentPassword: optional(text),
      }),
    );
    // "None" is a valid type, so it passes the shape and gets a refusal of its own here.
    if (request.type === "None") throw refuse(validationNeedsPassword);
    checkPassword(entry, request.currentPassword);
    // Has to come before the deletion: a member with subscriptions stays, along with their
    // sessions.
    if (entry.member.subscriptions) throw refuse(existingSubscription);
    membersOf(chain).delete(entry.id);
    // Removing the entry doesn't touch the sessions here, so they are ended by the id of the
    // deleted member.
    endSessions(chain, entry.id);
  },

  "PUT members/current/personal-details": (call) => {
    const { entry, request } = checkChange(call, requiredDetails);
    checkChoices(call.chain, request);
    // Replaces all details instead of merging them: an optional one that the request leaves out is
    // gone afterwards.
    entry.member = { ...entry.member, personalDetails: request };
  },

  "PUT members/current/credentials/email": (call) => {
    const { entry, request } = checkChange(call, record({ email: text, currentPassword: text }));
    checkPassword(entry, request.currentPassword);
    checkEmail(request.email);
    // The password is checked before this, so that only someone who knows it learns whether an
    // email is taken.
    checkIsFree(call.chain, entry, { email: request.email }, emailTaken);
    changeCredentials(entry, { email: request.email });
  },

  "PUT members/current/credentials/username": (call) => {
    const { entry, request } = checkChange(call, record({ username: text, currentPassword: text }));
    checkPassword(entry, request.currentPassword);
    checkIsFree(call.chain, entry, { username: request.username }, usernameTaken);
    changeCredentials(entry, { username: request.username });
  },

  "PUT members/current/credentials/password": (call) => {
    const { entry, request } = checkChange(call, record({ password: text, currentPassword: text }));
    checkPassword(entry, request.currentPassword);
    const { credentials, personalDetails } = entry.member;
    // The new password is judged together with the member's present credentials and name, and is
    // stored only if this doesn't throw.
    checkNewPassword(request.password, { credentials, name: personalDetails.name });
    entry.password = request.password;
  },
});
