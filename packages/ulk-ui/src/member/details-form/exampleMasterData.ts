/*
 * Stores a small, fixed set of loyalty master data. Its two custom preferences cover two kinds of
 * rule in `getFieldValidation`: the limit of 1 gives a required choice of type "Other", the limit
 * of 2 an optional "Checkbox" with a maximum. No preference here is unlimited.
 */
import { storeLoyaltyMasterData } from "ulk-domain/member/session";

/**
 * `translations` is empty, so `words` is the only wording there is for any language.
 */
const text = (words: string) => ({ text: words, translations: [] });

/** What members can choose from, for the component page. */
export const storeExampleMasterData = () =>
  storeLoyaltyMasterData({
    clubs: [],
    customPreferences: [
      {
        id: 1,
        name: text("Where do you like to sit?"),
        options: [
          { id: 11, name: text("In front") },
          { id: 12, name: text("At the back") },
        ],
        optionQuantityLimit: { isUnlimited: false, maximum: 1 },
      },
      {
        id: 2,
        name: text("What goes with a film?"),
        options: [
          { id: 21, name: text("Popcorn") },
          { id: 22, name: text("Something cold to drink") },
          { id: 23, name: text("Silence") },
        ],
        optionQuantityLimit: { isUnlimited: false, maximum: 2 },
      },
    ],
    educationLevels: [],
    genres: [
      { id: "drama", name: text("Drama") },
      { id: "mystery", name: text("Mystery") },
    ],
    interests: [],
    interestContactMethods: [],
    occupations: [],
    sites: [
      { id: "schauburg", name: text("Schauburg") },
      { id: "hafenspeicher", name: text("Hafenspeicher") },
    ],
  });
