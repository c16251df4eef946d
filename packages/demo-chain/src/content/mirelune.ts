import { text } from "../chain/texts.ts";
import type { ChainContent } from "./brand.ts";
import { english, french } from "./languages.ts";
import { frenchPhrases } from "./texts/frenchPhrases.ts";

const matinee = {
  picture: "promotion/matinee",
  altText: "Matinée du dimanche : 6,50 € pour les moins de 12 ans",
};

export const mirelune: ChainContent = {
  regionCode: "FR",
  customIcons: [],
  seatMapRules: [],
  languages: [french, english],
  phrases: { fr: frenchPhrases },
  pictures: { ticketBanner: "promotion/hall", giftOrderBanner: "promotion/gift" },
  webPages: {
    "wallet-pass": [
      "Votre billet est dans votre portefeuille",
      "Il s’ouvre tout seul quand votre séance approche.",
    ],
    terms: [
      "Conditions générales",
      "Un billet donne droit à une place pour un film, à une heure. On peut changer de place, ou rendre son billet, jusqu’au début du film.",
    ],
    "house-rules": [
      "Règles de la maison",
      "Les téléphones restent éteints pendant le film, et les chuchotements aussi.",
    ],
    "gift-vouchers": ["Chèques-cadeaux", "Un film, ou tout un hiver de films, à offrir en caisse."],
    "getting-here": ["Venir au cinéma", "Trams 4 et 9, arrêt Speicherkai, à une minute."],
  },
  links: [
    {
      page: "gift-vouchers",
      embedPage: true,
      title: text("Gift vouchers", "Chèques-cadeaux"),
    },
  ],
  slides: [
    { type: "Film", filmId: "moon" },
    { type: "Image", ...matinee, page: "Films" },
    { type: "Film", filmId: "whale" },
  ],
  sitePages: [
    {
      siteId: "hafenspeicher",
      heading: "Horaires et accès",
      contents: [
        {
          type: "RichTextEditor",
          htmlContent:
            "<dl><dt>Du lundi au jeudi</dt><dd>13 h – 23 h 30</dd><dt>Vendredi, samedi</dt><dd>11 h – 1 h 30</dd><dt>Dimanche et jours fériés</dt><dd>10 h – 23 h</dd></dl>",
        },
        { type: "Embed", webPage: "getting-here", height: "200px" },
      ],
    },
  ],
};
