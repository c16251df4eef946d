import type { PlanName } from "../seats/plans.ts";

export interface CinemaRow {
  id: string;
  name: string;
  street: string;
  town: string;
  phone?: string;
  zone: string;
  /** The plan of each auditorium, the largest first. */
  halls: PlanName[];
}

export const cinemas: CinemaRow[] = [
  {
    id: "hafenspeicher",
    name: "Hafenspeicher",
    street: "Speicherkai 12",
    town: "24103 Nordhaven",
    phone: "0431 5550 142",
    zone: "Europe/Berlin",
    halls: ["medium", "small"],
  },
  {
    id: "lichtspielhaus",
    name: "Lichtspielhaus am Markt",
    street: "Alter Markt 2",
    town: "24103 Nordhaven",
    zone: "Europe/Berlin",
    halls: ["medium", "small"],
  },
  {
    id: "reykjavik",
    name: "Bíó Vesturhöfn",
    street: "Grandagarður 31",
    town: "101 Reykjavík",
    phone: "+354 555 0172",
    zone: "Atlantic/Reykjavik",
    halls: ["small"],
  },
];
