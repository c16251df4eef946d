/*
 * Holds the content of the first tenant, which brandOf.ts also gives to tenants without an entry
 * of their own, so a change here can reach several chains. It is data without logic, apart from
 * the function that draws the two seat icons. Parts refer to each other by name: seat map rules to
 * icons, links and embedded pages to webPages, slides and site pages to films and cinemas that the
 * chain serves. Texts stay in both languages here and are resolved when a document or page is
 * built.
 */
import { text } from "../chain/texts.ts";
import type { ChainContent } from "./brand.ts";
import { english, french } from "./languages.ts";

/** An armchair. Both icons have a gradient with the same id, which an app must keep apart. */
const armchair = (from: string, to: string, more: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 44 44"><defs><linearGradient id="velvet" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><path fill="url(#velvet)" d="M11 4h22a5 5 0 0 1 5 5v6h4v16a7 7 0 0 1-7 7H9a7 7 0 0 1-7-7V15h4V9a5 5 0 0 1 5-5z"/>${more}</svg>`;

/**
 * Used twice, as a slide and as an image on the cinema's page. Each use spreads it and adds its
 * own type, and then either the page the slide leads to or a caption. Since both copies take the
 * same texts, a new price has to be changed in one place only, but in both languages: €6.50 and
 * 6,50 €.
 */
const matinee = {
  picture: text("promotion/matinee", "promotion/matinee-french"),
  altText: text(
    "Sunday matinée: under 12s pay €6.50",
    "Matinée du dimanche : 6,50 € pour les moins de 12 ans",
  ),
};

/**
 * English comes first and is therefore the primary language and the default. The icon names must
 * equal those in the seat map rules, although the two travel apart: documents.ts puts icons among
 * the assets and rules into the theme. The two links differ in embedPage, so both ways of opening
 * a page occur, and the cinema's page has one piece of each kind that languageVariant.ts handles:
 * rich text, image and embedded page. As in mirelune, "terms" and "house-rules" are needed by the
 * texts and must stay, and "getting-here" by the embedded page.
 */
export const orla: ChainContent = {
  regionCode: "DE",
  customIcons: [
    { name: "lounge-seat", content: armchair("#3fa283", "#006b4c", "") },
    {
      name: "lounge-seat-selected",
      // With a script, as real content may have: an app must draw the icon without running it.
      content: armchair(
        "#e0694f",
        "#b8402a",
        '<path fill="none" stroke="#fff" stroke-width="4" d="m13 22 6 6 12-13"/><script>document.title = "An icon ran its script"</script>',
      ),
    },
  ],
  seatMapRules: [
    {
      areaCategory: "Lounge",
      available: {
        normal: { icon: "lounge-seat", showOnLegend: true, legendLabel: "Lounge chair" },
      },
      selected: { normal: { icon: "lounge-seat-selected" } },
    },
  ],
  languages: [english, french],
  pictures: {
    ticketBanner: "promotion/hall",
    giftOrderBanner: "promotion/gift",
  },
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
        "Whoever buys a ticket has a seat for that film, at that time. Seats can be changed, and tickets given back, until the film begins.",
        "Un billet donne droit à une place pour un film, à une heure. On peut changer de place, ou rendre son billet, jusqu’au début du film.",
      ),
      text(
        "Points count for a year after the day they were earned.",
        "Les points valent un an à partir du jour où ils ont été gagnés.",
      ),
    ],
    "house-rules": [
      text("Cinema rules", "Règles de la maison"),
      text(
        "Your own snacks are welcome if they make no noise and don't smell. Phones are dark while the film runs.",
        "Vos propres snacks sont les bienvenus s’ils ne font pas de bruit et ne sentent rien. Les téléphones restent éteints pendant le film.",
      ),
    ],
    "gift-vouchers": [
      text("Gift vouchers", "Bons cadeaux"),
      text(
        "A voucher for one film, or for a whole winter of them, at the box office of every cinema.",
        "Un bon pour un film, ou pour tout un hiver de films, à la caisse de chaque cinéma.",
      ),
    ],
    accessibility: [
      text("Accessibility in our cinemas", "Accessibilité dans nos cinémas"),
      text(
        "Every cinema has places for wheelchairs with a seat for a companion beside them. The companion pays nothing.",
        "Chaque cinéma a des emplacements pour fauteuil roulant, avec une place d’accompagnant à côté. L’accompagnant ne paie rien.",
      ),
      text(
        "Headphones for the audio description are at the box office.",
        "Les casques pour l’audiodescription sont à la caisse.",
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
      embedPage: false,
      title: text("Gift vouchers", "Bons cadeaux"),
    },
    {
      page: "accessibility",
      embedPage: true,
      title: text("Accessibility in our cinemas", "Accessibilité dans nos cinémas"),
    },
  ],
  slides: [
    { type: "Film", filmId: "signal" },
    {
      type: "Image",
      ...matinee,
      page: "Films",
    },
    { type: "Film", filmId: "ferry" },
  ],
  sitePages: [
    {
      siteId: "hafenspeicher",
      heading: text("Opening hours & getting here", "Horaires et accès"),
      contents: [
        {
          type: "RichTextEditor",
          htmlContent: text(
            "<dl><dt>Monday to Thursday</dt><dd>1:00 pm – 11:30 pm</dd><dt>Friday, Saturday</dt><dd>11:00 am – 1:30 am</dd><dt>Sunday, public holidays</dt><dd>10:00 am – 11:00 pm</dd></dl><p>Step-free from the quay; the lift to screens 3 to 6 is beside the box office.</p>",
            "<dl><dt>Du lundi au jeudi</dt><dd>13 h – 23 h 30</dd><dt>Vendredi, samedi</dt><dd>11 h – 1 h 30</dd><dt>Dimanche et jours fériés</dt><dd>10 h – 23 h</dd></dl><p>Accès de plain-pied depuis le quai ; l’ascenseur vers les salles 3 à 6 est à côté de la caisse.</p>",
          ),
        },
        {
          type: "Image",
          ...matinee,
          caption: text("Every Sunday at 11", "Chaque dimanche à 11 h"),
        },
        { type: "Embed", webPage: "getting-here", height: "200px" },
      ],
    },
  ],
};
