/*
 * Holds the content of the tenant mirelune as plain data; brandOf.ts adds the tenant, its theme
 * and its name. Parts refer to each other by key: links and embedded pages name entries of
 * webPages, and a wrong key shows up only when the page is requested. The keys "terms" and
 * "house-rules" must exist even though nothing here links to them, because documents.ts puts their
 * addresses into the texts of every brand.
 */
import { text } from "../chain/texts.ts";
import type { ChainContent } from "./brand.ts";
import { english, french } from "./languages.ts";

/**
 * Lacks a type and a page, which the slide adds around the spread. The picture differs by language
 * too, so French readers get promotion/matinee-french.
 */
const matinee = {
  picture: text("promotion/matinee", "promotion/matinee-french"),
  altText: text(
    "Sunday matinée: under 12s pay €6.50",
    "Matinée du dimanche : 6,50 € pour les moins de 12 ans",
  ),
};

/**
 * French comes first, which makes it the primary and default language of this chain. The film and
 * site ids name records that the chain serves from elsewhere, so they have to match those. The
 * icon and rule lists are empty but still sent.
 */
export const mirelune: ChainContent = {
  regionCode: "FR",
  customIcons: [],
  seatMapRules: [],
  languages: [french, english],
  pictures: { ticketBanner: "promotion/hall", giftOrderBanner: "promotion/gift" },
  webPages: {
    "wallet-pass": [
      text("Your ticket is in your wallet", "Votre billet est dans votre portefeuille"),
      text(
        "It opens by itself when your film is near.",
        "Il s’ouvre tout seul quand votre séance approche.",
      ),
    ],
    terms: [
      text("Terms and Conditions", "Conditions générales"),
      text(
        "A ticket is a seat for one film, at one time. Seats can be changed, and tickets given back, until the film begins.",
        "Un billet donne droit à une place pour un film, à une heure. On peut changer de place, ou rendre son billet, jusqu’au début du film.",
      ),
    ],
    "house-rules": [
      text("Cinema rules", "Règles de la maison"),
      text(
        "Phones are dark while the film runs, and whispers wait until it is over.",
        "Les téléphones restent éteints pendant le film, et les chuchotements aussi.",
      ),
    ],
    "gift-vouchers": [
      text("Gift vouchers", "Chèques-cadeaux"),
      text(
        "One film, or a whole winter of them, to give away, at the box office.",
        "Un film, ou tout un hiver de films, à offrir en caisse.",
      ),
    ],
    "getting-here": [
      text("Getting here", "Venir au cinéma"),
      text(
        "Tram 4 and 9 stop at Speicherkai, one minute from the door.",
        "Trams 4 et 9, arrêt Speicherkai, à une minute.",
      ),
    ],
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
      heading: text("Opening hours & getting here", "Horaires et accès"),
      contents: [
        {
          type: "RichTextEditor",
          htmlContent: text(
            "<dl><dt>Monday to Thursday</dt><dd>1:00 pm – 11:30 pm</dd><dt>Friday, Saturday</dt><dd>11:00 am – 1:30 am</dd><dt>Sunday, public holidays</dt><dd>10:00 am – 11:00 pm</dd></dl>",
            "<dl><dt>Du lundi au jeudi</dt><dd>13 h – 23 h 30</dd><dt>Vendredi, samedi</dt><dd>11 h – 1 h 30</dd><dt>Dimanche et jours fériés</dt><dd>10 h – 23 h</dd></dl>",
          ),
        },
        { type: "Embed", webPage: "getting-here", height: "200px" },
      ],
    },
  ],
};
