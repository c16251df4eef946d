/*
 * Creates members and answers two questions that come up before signing in: whether an e-mail
 * address is free, and a request for a password reset code. A sign-up passes the shape check and
 * the captcha, then createMember applies the chain's own rules and stores the member. The
 * requested authentication type decides whether a session is opened, and whether its token travels
 * in the response or in cookies.
 */
import { randomInt, randomUUID } from "node:crypto";
import type {
  CreateMemberResponse,
  CreateMemberRequest,
  MemberPersonalDetails,
} from "ulk-domain/sales-api/contract";
import { homeZone } from "../browsing/chainCinemas.ts";
import { spendCaptcha } from "../captcha/responses.ts";
import type { Chain } from "../chain/chain.ts";
import { operations, refuse, Refusal } from "../chain/operations.ts";
import { check, flag, number, oneOf, optional, record, text } from "../chain/shapes.ts";
import { localDate } from "../chain/time.ts";
import { withSessionCookies } from "./cookies.ts";
import { checkEmail, isEmail } from "./isEmail.ts";
import { memberResponse } from "./memberResponse.ts";
import { addMember, findMember } from "./members.ts";
import { clubsById } from "./memberships.ts";
import { checkNewPassword } from "./passwordRules.ts";
import { checkChoices, personalDetailsShape } from "./personalDetails.ts";
import { openSession } from "./session.ts";

const emailNotProvided = 14002;
const emailTaken = 14003;
const usernameTaken = 14004;
const identifierNotUnique = 14005;
const termsNotAccepted = 14006;
const identifierNotProvided = 33010;

const firstLevel = 1;

type SignUpRequest = CreateMemberRequest & { personalDetails: MemberPersonalDetails };

/**
 * Email, username and password are optional here so that createMember can refuse a missing address
 * with its own code instead of a general shape error.
 */
const signUpShape = record<SignUpRequest>({
  credentials: record<CreateMemberRequest["credentials"]>({
    email: optional(text),
    username: optional(text),
    password: optional(text),
  }),
  clubMembership: record({ clubId: optional(number) }),
  personalDetails: personalDetailsShape,
  acceptedTermsAndConditions: flag,
  authenticationType: oneOf("Token", "Cookie", "None"),
});

/** E-mail addresses and user names must be unique, also among each other. */
const checkIsFree = (chain: Chain, { email, username }: CreateMemberRequest["credentials"]) => {
  if (findMember(chain, { email })) throw refuse(emailTaken);
  if (findMember(chain, { username })) throw refuse(usernameTaken);
  // Looks the two up crosswise: the new username as an e-mail address and the new address as a
  // username. Otherwise someone could take another member's address as a username, and a sign-in
  // name would no longer point to one member.
  if (findMember(chain, { email: username, username: email })) throw refuse(identifierNotUnique);
};

const welcomePoints = 500;

const createMember = (chain: Chain, request: SignUpRequest) => {
  const { credentials, clubMembership, personalDetails, acceptedTermsAndConditions } = request;
  const { email, username, password = "" } = credentials;
  // A sign-up that names no club joins club 1.
  const { clubId = 1 } = clubMembership;
  if (!email) throw refuse(emailNotProvided);
  if (!isEmail(email)) throw new Refusal(400, { message: "No post gets to this e-mail address." });
  if (!acceptedTermsAndConditions) throw refuse(termsNotAccepted);
  checkIsFree(chain, credentials);
  if (!clubsById.has(clubId)) throw new Refusal(400, { message: `There is no club ${clubId}.` });
  // The name goes to addMember as a field of its own, and the password check gets it too; the
  // other details are stored together.
  const { name, ...details } = personalDetails;
  checkNewPassword(password, { credentials, name });
  checkChoices(chain, personalDetails);
  // Comes after all the checks, so a refused sign-up stores nothing. The upper bound of randomInt
  // is exclusive: the card number ends in 10000000 to 99999999, which makes 16 digits with the
  // prefix.
  return addMember(chain, {
    id: randomUUID(),
    name,
    email,
    username,
    password,
    clubId,
    clubLevelId: firstLevel,
    since: localDate(chain.now(), homeZone),
    cardNumber: `70043188${randomInt(10_000_000, 100_000_000)}`,
    points: welcomePoints,
    details,
  });
};

export const signUpOperations = operations({
  "POST members": ({ chain, headers, body, origin }) => {
    const request = check(body, signUpShape);
    // The captcha is spent once the body has the right shape, but before the rules in
    // createMember, so a sign-up refused for a taken address has used it up.
    spendCaptcha(chain, headers);
    const entry = createMember(chain, request);
    const memberDetails = memberResponse(chain, entry, origin);
    // Returns before openSession, so this member exists but still has to sign in.
    if (request.authenticationType === "None") return { memberDetails };
    const token = openSession(chain, entry.id);
    if (request.authenticationType === "Cookie")
      return withSessionCookies(chain, token, { memberDetails });
    return { memberDetails, authenticationToken: token } satisfies CreateMemberResponse;
  },

  "POST members/email-availability": ({ chain, headers, body }) => {
    const { email } = check(body, record({ email: text }));
    spendCaptcha(chain, headers);
    checkEmail(email);
    return { isAvailable: !findMember(chain, { email }) };
  },

  /** Doesn't reveal whether there is such a member. */
  "POST members/password-reset-code": ({ chain, headers, body }) => {
    const { email, username } = check(
      body,
      record<{ email?: string; username?: string; languageTag?: string }>({
        email: optional(text),
        username: optional(text),
        languageTag: optional(text),
      }),
    );
    spendCaptcha(chain, headers);
    // A request with either identifier ends here without looking the member up, so known and
    // unknown ones get the same empty answer.
    if (!email && !username) throw refuse(identifierNotProvided);
  },
});
