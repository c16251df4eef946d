import { text } from "../chain/texts.ts";
import type { ChainContent } from "./brand.ts";
import { english, french } from "./languages.ts";

/** The frame of a deep armchair; both looks of it paint with a gradient of the same inner id. */
const armchair = (from: string, to: string, more: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 44 44"><defs><linearGradient id="velvet" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><path fill="url(#velvet)" d="M11 4h22a5 5 0 0 1 5 5v6h4v16a7 7 0 0 1-7 7H9a7 7 0 0 1-7-7V15h4V9a5 5 0 0 1 5-5z"/>${more}</svg>`;

export const orla: ChainContent = {
  regionCode: "DE",
  customIcons: [
    { name: "lounge-seat", content: armchair("#3fa283", "#006b4c", "") },
    {
      name: "lounge-seat-selected",
      // As careless as a chain's content can be: an app must draw the icon and run nothing of it.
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
    "wallet-pass": ["Your ticket is in your wallet", "It opens by itself when your film is near."],
    terms: [
      "Terms and Conditions",
      "Whoever buys a ticket has a seat for that film, at that time. Seats can be changed, and tickets given back, until the film begins.",
      "Points count for a year after the day they were earned.",
    ],
    "house-rules": [
      "House rules",
      "Your own snacks are welcome if they make no noise and don't smell. Phones are dark while the film runs.",
    ],
    "gift-vouchers": [
      "Gift vouchers",
      "A voucher for one film, or for a whole winter of them, at the box office of every cinema.",
    ],
    accessibility: [
      "Accessibility in our cinemas",
      "Every cinema has places for wheelchairs with a seat for a companion beside them. The companion pays nothing.",
      "Headphones for the audio description are at the box office.",
    ],
    "getting-here": ["Getting here", "Tram 4 and 9 stop at Speicherkai, one minute from the door."],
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
      picture: "promotion/matinee",
      altText: "Sunday matinée: under 12s pay €6.50",
      page: "Films",
    },
    { type: "Film", filmId: "ferry" },
  ],
  sitePages: [
    {
      siteId: "hafenspeicher",
      heading: "Opening hours & getting here",
      contents: [
        {
          type: "RichTextEditor",
          htmlContent:
            "<dl><dt>Monday to Thursday</dt><dd>1:00 pm – 11:30 pm</dd><dt>Friday, Saturday</dt><dd>11:00 am – 1:30 am</dd><dt>Sunday, public holidays</dt><dd>10:00 am – 11:00 pm</dd></dl><p>Step-free from the quay; the lift to screens 3 to 6 is beside the box office.</p>",
        },
        {
          type: "Image",
          picture: "promotion/matinee",
          altText: "Sunday matinée: under 12s pay €6.50",
          caption: "Every Sunday at 11",
        },
        { type: "Embed", webPage: "getting-here", height: "200px" },
      ],
    },
  ],
};
