/*
 * Turns a small table into full area categories, looked up by id. The table's keys serve both as
 * the ids and as the type `AreaCategoryId`, so an entry added there reaches both.
 */
import type { AreaCategory } from "ulk-domain/sales-api/contract";
import { text } from "../chain/texts.ts";

/** Kinds of places, each with its own prices. */
const categories = {
  stalls: { name: text("Stalls", "Orchestre", "Parkett"), code: "0000000001", food: true },
  balcony: { name: text("Balcony", "Balcon", "Rang"), code: "0000000002", food: false },
  lounge: { name: text("Lounge", "Salon", "Lounge"), code: "0000000003", food: true },
  open: { name: text("Open seating", "Placement libre", "Freie Platzwahl"), code: "0000000004" },
};

export type AreaCategoryId = keyof typeof categories;

/**
 * An entry without `food` gets no delivery to seats. `open` has none and is also the one category
 * without allocated seats.
 */
export const areaCategoriesById = new Map<string, AreaCategory>(
  Object.entries<{ name: AreaCategory["name"]; code: string; food?: boolean }>(categories).map(
    ([id, { name, code, food = false }]) => [
      id,
      {
        id,
        name,
        hopk: code,
        isAllocatedSeating: id !== "open",
        isInSeatItemDeliveryAvailable: food,
      },
    ],
  ),
);
