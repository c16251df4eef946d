/*
 * Holds the fixed lists from which members fill in their profile, and serves them as one object
 * through a single operation. The lists are built once when the module loads; only the sites
 * depend on the chain. Member records store just the ids of these choices, and the member response
 * looks the ids up in the same object, so forms and profiles agree on the names.
 */
import type {
  CustomPreference,
  LoyaltyMasterData,
  MemberChoice,
} from "ulk-domain/sales-api/contract";
import { genresById, sitesOf } from "../browsing/catalogue.ts";
import { perChain } from "../chain/chain.ts";
import { operations } from "../chain/operations.ts";
import { text } from "../chain/texts.ts";
import { clubsById } from "./memberships.ts";

/**
 * The keys become the ids, and since none of them looks like a number, the choices keep the order
 * in which they are written. That order is the one in the response.
 */
const choices = (names: Record<string, MemberChoice["name"]>): MemberChoice[] =>
  Object.entries(names).map(([id, name]) => ({ id, name }));

/**
 * Members refer to these by `interestId`, each together with the contact methods they want for it,
 * so renaming a key cuts existing references.
 */
const interests = choices({
  previews: text("Previews and premieres", "Avant-premières", "Vorpremieren"),
  classics: text("Film classics", "Classiques du cinéma", "Filmklassiker"),
  children: text("Films for children", "Films pour enfants", "Kinderfilme"),
  food: text("New on the menu", "Nouveautés de la carte", "Neues von der Theke"),
});

/**
 * These belong to a single interest: a member may want previews by email and the menu by post.
 */
const interestContactMethods = choices({
  email: text("By email", "Par e-mail", "Per E-Mail"),
  sms: text("By text message", "Par SMS", "Per SMS"),
  mail: text("By post", "Par courrier", "Mit der Post"),
});

/**
 * A member has at most one of these, as `educationLevelId`; the same goes for occupations.
 */
const educationLevels = choices({
  school: text("School", "École", "Schule"),
  apprenticeship: text("Apprenticeship", "Apprentissage", "Ausbildung"),
  university: text("University", "Université", "Studium"),
});

const occupations = choices({
  student: text("Still learning", "En formation", "In Ausbildung"),
  care: text("Care and health", "Soins et santé", "Pflege und Gesundheit"),
  engineering: text("Engineering", "Ingénierie", "Technik"),
  harbour: text("Harbour and shipping", "Port et navigation", "Hafen und Schifffahrt"),
  retired: text("Retired", "À la retraite", "Im Ruhestand"),
});

/**
 * Each option's id starts with the id of its question, as 21 to 25 do under question 2, so an
 * option is unique across all questions. The limit says how many options of a question may be
 * chosen: one seat, up to three snacks, any number of times.
 */
const customPreferences: CustomPreference[] = [
  {
    id: 1,
    name: text("Where do you like to sit?", "Où aimez-vous vous asseoir ?"),
    options: [
      { id: 11, name: text("In front", "Devant") },
      { id: 12, name: text("In the middle", "Au milieu") },
      { id: 13, name: text("At the back", "Au fond") },
    ],
    optionQuantityLimit: { isUnlimited: false, maximum: 1 },
  },
  {
    id: 2,
    name: text("What goes with a film?", "Que faut-il avec un film ?"),
    options: [
      { id: 21, name: text("Popcorn, salted", "Pop-corn salé") },
      { id: 22, name: text("Popcorn, sweet", "Pop-corn sucré") },
      { id: 23, name: text("Nachos", "Nachos") },
      { id: 24, name: text("Something cold to drink", "Une boisson fraîche") },
      { id: 25, name: text("Silence", "Le silence") },
    ],
    optionQuantityLimit: { isUnlimited: false, maximum: 3 },
  },
  {
    id: 3,
    name: text("When do you have time?", "Quand avez-vous le temps ?"),
    options: [
      { id: 31, name: text("On weekday afternoons", "En semaine, l’après-midi") },
      { id: 32, name: text("On weekday evenings", "En semaine, le soir") },
      { id: 33, name: text("At the weekend", "Le week-end") },
    ],
    optionQuantityLimit: { isUnlimited: true },
  },
  {
    id: 4,
    name: text("Which version do you prefer?", "Quelle version préférez-vous ?"),
    options: [
      { id: 41, name: text("The original, with subtitles", "L’originale, sous-titrée") },
      { id: 42, name: text("The dubbed one", "La version doublée") },
    ],
    optionQuantityLimit: { isUnlimited: false, maximum: 1 },
  },
];

/** The choices in the member programme's forms. */
export const masterDataOf = perChain((chain): LoyaltyMasterData => ({
  clubs: [...clubsById.values()],
  customPreferences,
  educationLevels,
  friendConfiguration: { maximumFriends: 5 },
  genres: [...genresById.values()],
  interests,
  interestContactMethods,
  occupations,
  photoRequirements: { maximumSizeInBytes: 2_000_000, mediaTypes: ["image/jpeg", "image/png"] },
  sites: [...sitesOf(chain).values()].map(({ id, name }) => ({ id, name })),
}));

/**
 * Needs no session: the handler reads nothing but the chain.
 */
export const masterDataOperations = operations({
  "GET loyalty-master-data": ({ chain }) => masterDataOf(chain),
});
