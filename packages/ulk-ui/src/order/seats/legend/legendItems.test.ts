/*
 * Runs the three legend functions together, as the component does, and compares the labels that
 * remain with a list in order. The items are the default ones and one for a rule, so a change of
 * the default labels or their order also shows up here. The cases differ in the seats that have
 * the rule and in the ticket limits of the area categories.
 */
import type { SeatMapData } from "ulk-domain/seats";
import { expect, test } from "vitest";
import { defaultSeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type { LegendItem } from "../../../frame/settings/seatPickerVocabulary.ts";
import { createExampleHall } from "../picker/exampleHalls.ts";
import { filterLegendItems, getLegendSeatKinds, getUnruledSeatTypes } from "./legendItems.ts";

const hall = createExampleHall(
  { name: "Stalls", rows: ["oo()"] },
  { name: "Balcony", rows: ["wc"], front: 1 },
);
/**
 * The seat type plays no part here, as an item with a rule id is looked up by that id alone.
 */
const vip: LegendItem = { label: "VIP", seatType: "Normal", appearanceRuleId: "vip" };
const items = [...defaultSeatPickerConfig.legend.items, vip];
const always = "Selected, Unavailable";
/**
 * A maximum of 0 closes a category. The VIP label goes with the stalls, but the sofa there stays,
 * since the types of unruled seats are collected without regard to limits.
 */
const noTickets = { min: 0, max: 0 };

test.each([
  {
    what: "all kinds of seats that are there",
    labels: `${always}, Normal Seat, Sofa, Wheelchair Space, Companion, Reserved`,
  },
  {
    what: "seats with a look of their own, but not as usual ones",
    vipSeats: ["A1", "A2"],
    labels: `${always}, Sofa, Wheelchair Space, Companion, VIP`,
  },
  {
    what: "no special seats where the guest has no tickets",
    vipSeats: ["A1", "A2"],
    limits: { stalls: noTickets },
    labels: `${always}, Sofa, Wheelchair Space, Companion`,
  },
])("the legend shows $what", ({ vipSeats = [], limits, labels }) => {
  // The id has to equal the `appearanceRuleId` of the VIP item, or that item would not be shown.
  const rule = { id: "vip", criteria: {}, customisations: {} };
  const rules = new Map(vipSeats.map((id) => [id, rule]));
  const data: SeatMapData = {
    ...hall,
    seatSelectionLimits: { min: 1, max: 10, limitsPerAreaCategory: limits },
  };
  const kinds = getLegendSeatKinds(data, rules);
  const shown = filterLegendItems(items, kinds, getUnruledSeatTypes(data, rules));
  expect(
    shown.map(({ label }) => (typeof label === "string" ? label : label.text)).join(", "),
  ).toBe(labels);
});
