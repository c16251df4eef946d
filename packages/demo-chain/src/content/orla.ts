import { text } from "../chain/texts.ts";
import type { Brand, ColourMode } from "./brand.ts";

const light: ColourMode = {
  type: "Light",
  isDefault: true,
  colorScheme: {
    primary: "#006b4c",
    secondary: "#b8402a",
    accent: "#ffc23d",
    buttons: [
      { type: "Primary", colorPalette: "Primary", text: "#ffffff" },
      { type: "Secondary", colorPalette: "Primary", text: "#005a40" },
    ],
    background: { screen: "#ffffff", card: "#ffffff", input: "#ffffff", header: "#ffffff" },
    border: { card: "#ccd5d0", input: "#74827b" },
    notification: { error: "#c3122f", warning: "#9a5b00", success: "#12753a" },
    typography: {
      header: "#10201a",
      heading: "#10201a",
      label: "#10201a",
      paragraph: "#24332d",
      supporting: "#52625b",
    },
    accessibility: { focusRing: "#0a58d0" },
    heroAttributes: [{ id: "premiere", color: "#b8402a" }],
  },
};

const dark: ColourMode = {
  type: "Dark",
  isDefault: false,
  colorScheme: {
    primary: "#4cc898",
    secondary: "#f08a70",
    accent: "#ffc23d",
    buttons: [
      { type: "Primary", colorPalette: "Primary", text: "#06150f" },
      { type: "Secondary", colorPalette: "Primary", text: "#7fdcb8" },
    ],
    background: { screen: "#0c1310", card: "#151e1a", input: "#151e1a", header: "#0c1310" },
    border: { card: "#33413b", input: "#7d8d85" },
    notification: { error: "#ff7d86", warning: "#ffc05c", success: "#62d68c" },
    typography: {
      header: "#f5f9f7",
      heading: "#f5f9f7",
      label: "#f5f9f7",
      paragraph: "#dfe8e4",
      supporting: "#a5b4ad",
    },
    accessibility: { focusRing: "#8ab8ff" },
    heroAttributes: [{ id: "premiere", color: "#c06e5a" }],
  },
};

/** The frame of a deep armchair; both looks of it paint with a gradient of the same inner id. */
const armchair = (from: string, to: string, more: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 44 44"><defs><linearGradient id="velvet" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><path fill="url(#velvet)" d="M11 4h22a5 5 0 0 1 5 5v6h4v16a7 7 0 0 1-7 7H9a7 7 0 0 1-7-7V15h4V9a5 5 0 0 1 5-5z"/>${more}</svg>`;

const euros = {
  symbol: "€",
  format: "%s%v",
  decimalSeparator: ".",
  thousandsSeparator: ",",
  decimalPrecision: 2,
  nonNumberPlaceholder: "–",
};

export const orla: Brand = {
  name: "Orla Lichtspiele",
  shortName: "orla",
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
  theme: {
    radiusStyle: "Rounded",
    cardBorderWidth: 1,
    buttons: [
      { type: "Primary", isFilled: true, borderWidth: 1 },
      { type: "Secondary", isFilled: false, borderWidth: 1 },
    ],
    typography: {
      fontFamilyGroups: {
        heading:
          '"sans-serif-condensed", "Roboto Condensed", "Avenir Next Condensed", "Arial Narrow", -apple-system, sans-serif',
        body: '"Roboto", -apple-system, BlinkMacSystemFont, "Segoe UI", sans-serif',
      },
      fontWeights: { button: 700, heading: 700, label: 500, paragraph: 400, supporting: 400 },
    },
    modes: [light, dark],
    seatMapRules: [
      {
        areaCategory: "Lounge",
        available: {
          normal: { icon: "lounge-seat", showOnLegend: true, legendLabel: "Lounge chair" },
        },
        selected: { normal: { icon: "lounge-seat-selected" } },
      },
    ],
  },
  languages: [
    {
      tag: "en",
      name: "English",
      currency: euros,
      dateTime: {
        formats: {
          dateLong: "D MMMM YYYY",
          // One letter a part: a field for dates must leave room for December the 25th.
          dateShort: "M/D/YYYY",
          timeLong: "HH:mm:ss",
          timeShort: "HH:mm",
        },
        isSundayFirstDayOfWeek: false,
      },
      captcha: { type: "CloudflareTurnstile", siteKey: "orla-demo-site" },
    },
    {
      tag: "fr",
      name: "Français",
      currency: { ...euros, format: "%v %s", decimalSeparator: ",", thousandsSeparator: " " },
      dateTime: {
        formats: {
          dateLong: "D MMMM YYYY",
          dateShort: "DD/MM/YYYY",
          timeLong: "HH:mm:ss",
          timeShort: "HH:mm",
        },
        isSundayFirstDayOfWeek: false,
      },
      captcha: { type: "GoogleRecaptchaV2", siteKey: "orla-demo-site" },
    },
  ],
  pictures: {
    logos: { light: "light", dark: "dark" },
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
