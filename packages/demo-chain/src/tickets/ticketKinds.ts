/*
 * Lists the kinds of tickets the chain knows, with their names, pictures, basic prices and the
 * contents of packages. The keys matter beyond this table: ticket type ids are built from them,
 * and discounts and fixed prices refer to them. Their order sets the display priority, so moving
 * an entry changes how tickets are sorted.
 */
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { text } from "../chain/texts.ts";
import type { GoodId } from "../items/goods.ts";

export interface TicketKindRow {
  /**
   * Used alone in the stalls; in other areas the area's name is added.
   */
  name: TranslatableText;
  about?: TranslatableText;
  /** The name of its picture. */
  picture: string;
  /** For everybody, in the stalls before the evening; undefined if it is not sold by itself. */
  price?: number;
  /**
   * Becomes the restriction "Member" on the price, and a buyer who isn't a member is refused.
   */
  isForMembers?: true;
  /** The tickets and items in a package. */
  tickets?: Record<string, number>;
  /**
   * Counted for the whole package. Items have an effect only beside nested tickets, since a kind
   * without those is no package.
   */
  items?: Partial<Record<GoodId, number>>;
}

/** In display order. */
export const ticketKinds = {
  adult: { name: text("Adult", "Adulte", "Erwachsene"), picture: "adult", price: 12.5 },
  child: {
    name: text("Child up to 12", "Enfant jusqu’à 12 ans", "Kind bis 12 Jahre"),
    picture: "child",
    price: 9.5,
  },
  student: {
    name: text("Student or trainee", "Étudiant ou apprenti", "Studium oder Ausbildung"),
    about: text("With a valid student card", "Sur présentation de la carte d’étudiant"),
    picture: "student",
    price: 10.5,
  },
  senior: {
    name: text("Over 65", "Plus de 65 ans", "Ab 65 Jahren"),
    picture: "senior",
    price: 10.5,
  },
  member: {
    name: text("Lichtkreis price", "Tarif Lichtkreis", "Lichtkreis-Preis"),
    picture: "member",
    price: 10.9,
    isForMembers: true,
  },
  family: {
    name: text("Family ticket", "Billet famille", "Familienkarte"),
    picture: "family",
    price: 49,
    tickets: { adult: 2, child: 2 },
    items: { "popcorn-large": 1, lemonade: 2 },
  },
  wheelchair: {
    name: text(
      "Schwerbehindertenausweis mit Begleitperson",
      "Carte d’invalidité avec accompagnateur",
    ),
    about: text("The companion sits free of charge", "L’accompagnateur ne paie pas"),
    picture: "wheelchair",
    price: 12.5,
    tickets: { adult: 1, companion: 1 },
  },
  companion: { name: text("Companion", "Accompagnateur", "Begleitperson"), picture: "companion" },
  pass: {
    name: text("With your subscription", "Avec votre abonnement", "Mit Ihrem Abo"),
    picture: "pass",
  },
} satisfies Record<string, TicketKindRow>;

/**
 * The keys stay exact because the table uses "satisfies" and not a type annotation.
 */
export type TicketKindId = keyof typeof ticketKinds;
