/*
 * Lists the cinemas of the demo chain as plain data, in the shape that CinemaRow describes.
 * chainCinemas.ts reads the table, supplies the defaults for what a row leaves out and derives
 * halls and extra cinemas from it. The order of the rows and of the plans within them therefore
 * carries meaning.
 */
import type { PlanName } from "../seats/plans.ts";

/**
 * Optional fields get their defaults in two places: zone when cinemasOf builds its cinemas, hall
 * when the auditoriums are built. Code that reads a row directly sees them still undefined.
 */
export interface CinemaRow {
  /**
   * Has to be unique, and is the stem of other ids: the halls of "zeche" are "zeche-1" and
   * "zeche-2". Its copies in other towns also append a number, starting at 2, so renaming a cinema
   * renames all of these.
   */
  id: string;
  /**
   * For the first eight rows the first word has to stand on its own, because a copy keeps just
   * that and adds its town: "Lichtspielhaus am Markt" becomes "Lichtspielhaus Altwarder".
   */
  name: string;
  /** Its name in French, where it has one. */
  french?: string;
  /** The lines of the address. */
  address: string[];
  /**
   * Text for display, spaces included: national form for the cinemas around Nordhaven,
   * international form with a plus sign for those abroad. The open-air cinema has none, and a
   * copied cinema keeps the number of its original.
   */
  phone?: string;
  /** Europe/Berlin unless another one is given. */
  zone?: string;
  /** Latitude and longitude. */
  at: [number, number];
  /**
   * A key for the image rather than a path. Copies share the key of their original and differ from
   * it by their variant.
   */
  picture: string;
  /** The word for an auditorium there; "Saal" by default. */
  hall?: string;
  /**
   * One entry for each auditorium, in the order of their numbers. A plan may occur twice: at the
   * Hafenspeicher "small" stands third and sixth, which makes halls 3 and 6. Inserting a plan in
   * the middle gives the later hall ids another plan, so append instead.
   */
  halls: PlanName[];
  /** Where guests can order at their table. */
  tables?: string[];
}

/**
 * The first eight rows serve as templates for the copies in other towns. Those copies replace
 * name, address, position and zone but carry over everything else, French name included. A row
 * with a French name, such as the planetarium, therefore belongs after the eighth place; otherwise
 * each copy would show its original's French name beside its own new one.
 */
export const cinemas: CinemaRow[] = [
  {
    id: "hafenspeicher",
    name: "Hafenspeicher",
    address: ["Speicherkai 12", "24103 Nordhaven"],
    phone: "0431 5550 142",
    at: [54.3195, 10.1402],
    picture: "speicher",
    halls: ["grand", "gallery", "small", "medium", "lounge", "small"],
    tables: ["bar", "terrace"],
  },
  {
    id: "lichtspielhaus",
    name: "Lichtspielhaus am Markt",
    address: ["Alter Markt 2", "24103 Nordhaven"],
    phone: "0431 5550 118",
    at: [54.3227, 10.1391],
    picture: "market",
    halls: ["gallery", "medium", "small"],
  },
  {
    id: "bahnhofskino",
    name: "Bahnhofskino Ostkreuz",
    address: ["Am Güterbahnhof 3", "24103 Nordhaven"],
    phone: "0431 5550 163",
    at: [54.3149, 10.1317],
    picture: "station",
    halls: ["medium", "small"],
  },
  {
    id: "schauburg",
    name: "Schauburg",
    address: ["Holtenauer Straße 112", "24105 Nordhaven"],
    phone: "0431 5550 107",
    at: [54.3384, 10.1345],
    picture: "castle",
    halls: ["medium", "gallery", "lounge"],
  },
  {
    id: "zeche",
    name: "Zeche Auguste",
    address: ["Förderturmplatz 5", "24146 Elmschenhagen"],
    phone: "0431 5550 190",
    at: [54.2893, 10.1811],
    picture: "colliery",
    halls: ["small", "medium"],
  },
  {
    id: "filmpalast",
    name: "Filmpalast Theaterstraße",
    address: ["Theaterstraße 41", "24105 Nordhaven"],
    phone: "0431 5550 155",
    at: [54.3312, 10.1288],
    picture: "palace",
    halls: ["grand", "medium", "medium", "small", "lounge"],
  },
  {
    id: "kurhaus",
    name: "Kurhaus-Lichtspiele Bad Elmenhorst",
    address: ["Strandpromenade 8", "24235 Bad Elmenhorst"],
    phone: "04343 5550 12",
    at: [54.4121, 10.2287],
    picture: "spa",
    halls: ["gallery"],
  },
  {
    id: "freiluftkino",
    name: "Freiluftkino im Volksparkstadion",
    address: ["Stadionallee 1", "24109 Nordhaven"],
    at: [54.3478, 10.0914],
    picture: "stadium",
    hall: "Wiese",
    halls: ["lawn"],
  },
  {
    id: "planetarium",
    name: "Planetarium-Kino Sternwarte",
    french: "Cinéma-planétarium Sternwarte",
    address: ["Sternwartenweg 20", "24116 Nordhaven"],
    phone: "0431 5550 174",
    at: [54.3266, 10.1109],
    picture: "planetarium",
    hall: "Kuppel",
    halls: ["dome"],
  },
  {
    id: "vesturhofn",
    name: "Kvikmyndahúsið Vesturhöfn",
    address: ["Vitabakki 31", "101 Reykjavík"],
    phone: "+354 555 0172",
    zone: "Atlantic/Reykjavik",
    at: [64.1531, -21.9472],
    picture: "harbour",
    hall: "Salur",
    halls: ["medium", "small"],
  },
  {
    id: "majakka",
    name: "Elokuvateatteri Majakka",
    address: ["Majakkalaituri 4", "00160 Helsinki"],
    phone: "+358 9 555 0134",
    zone: "Europe/Helsinki",
    at: [60.1655, 24.9702],
    picture: "lighthouse",
    hall: "Sali",
    halls: ["gallery", "small"],
  },
  {
    id: "cais",
    name: "Cinema Cais da Aurora",
    address: ["Rua do Cais da Aurora 27", "1200-109 Lisboa"],
    phone: "+351 21 555 0148",
    zone: "Europe/Lisbon",
    at: [38.7071, -9.1459],
    picture: "quay",
    hall: "Sala",
    halls: ["medium", "lounge"],
  },
  {
    id: "ferry-street",
    name: "Ferry Street Picture House",
    address: ["48 Ferry Street", "New York, NY 10038"],
    phone: "+1 212 555 0126",
    zone: "America/New_York",
    at: [40.7093, -74.0021],
    picture: "street",
    hall: "Screen",
    halls: ["gallery", "medium"],
  },
  {
    id: "lantern-point",
    name: "Lantern Point Cinema",
    address: ["9 Lantern Point Road", "Sydney NSW 2000"],
    phone: "+61 2 5550 0181",
    zone: "Australia/Sydney",
    at: [-33.8589, 151.2043],
    picture: "lantern",
    hall: "Screen",
    halls: ["medium", "small"],
  },
];
