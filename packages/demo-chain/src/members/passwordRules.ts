import type { MemberCredentials, PersonName } from "ulk-domain/sales-api/contract";
import { refuse } from "../chain/operations.ts";

const minimum = { length: 8, numeric: 1, nonNumeric: 2, distinct: 5 };
const maximumLength = 64;

/** From lists of leaked passwords. */
const knownPasswords = ["password1", "qwertz123", "iloveyou1", "letmein123", "dragon1234"];
const disallowedWords = ["orla", "kino", "cinema", "password"];

interface Owner {
  credentials: MemberCredentials;
  name: PersonName;
}

const holds = (password: string, word = "") =>
  word.length > 2 && password.includes(word.toLowerCase());

/** The rules in the order in which they are checked; each is true for a password that breaks it. */
const rules: [code: number, isBrokenBy: (password: string, owner: Owner) => boolean][] = [
  [33000, ({ length }) => length > maximumLength],
  [33001, ({ length }) => length < minimum.length],
  [33002, (password) => password.replace(/\D/g, "").length < minimum.numeric],
  [33003, (password) => password.replace(/\d/g, "").length < minimum.nonNumeric],
  [33004, (password) => new Set(password).size < minimum.distinct],
  [33005, (password, { credentials }) => holds(password, credentials.email?.split("@")[0])],
  [33006, (password, { credentials }) => holds(password, credentials.username)],
  [
    33007,
    (password, { name }) => holds(password, name.givenName) || holds(password, name.familyName),
  ],
  [33008, (password) => knownPasswords.includes(password)],
  [33009, (password) => disallowedWords.some((word) => password.includes(word))],
];

/** Refuses a new password that breaks a rule. Upper and lower case count as the same letter. */
export const checkNewPassword = (password: string, owner: Owner) => {
  const broken = rules.find(([, isBrokenBy]) => isBrokenBy(password.toLowerCase(), owner));
  if (broken) throw refuse(broken[0]);
};
