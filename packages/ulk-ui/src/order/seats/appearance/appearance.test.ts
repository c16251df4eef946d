/*
 * Checks which icon and colour a seat gets from the default settings together with a rule's
 * appearance, and which seats a rule's criteria pick. The icon cases lay a partial state over a
 * free normal seat. The rule cases share one small hall of two areas and four seats.
 */
import type { SeatMapData } from "ulk-domain/seats";
import { describe, expect, it } from "vitest";
import { defaultSeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type { SeatAppearanceRule } from "../../../frame/settings/seatPickerVocabulary.ts";
import { getSeatAppearance } from "./getSeatAppearance.ts";
import { getAppearanceRulesBySeatId } from "./seatAppearanceRules.ts";

const free = {
  type: "Normal",
  isAvailable: true,
  isSelected: false,
  isFriend: false,
  isHouse: false,
} as const;

describe("a seat's icon", () => {
  const { appearance } = defaultSeatPickerConfig.seats;
  // The undefined iconName must not wipe out the icon of the settings: the chosen seat below still
  // expects "normal-seat-selected".
  const vip = { default: { iconFillColor: "gold" }, selected: { iconName: undefined } };
  it.each([
    { what: "free", state: {}, iconName: "normal-seat" },
    { what: "chosen", state: { isSelected: true }, iconName: "normal-seat-selected" },
    { what: "sold", state: { isAvailable: false }, iconName: "normal-seat" },
    { what: "house", state: { isAvailable: false, isHouse: true }, iconName: "normal-seat-house" },
    { what: "a friend's", state: { isFriend: true, isAvailable: false }, iconName: "friend-seat" },
    { what: "of a later server", state: { type: "Hammock" as "Normal" }, iconName: "normal-seat" },
  ])("$what", ({ state, iconName }) =>
    expect(getSeatAppearance({ ...free, ...state }, appearance, vip)).toMatchObject({
      iconName,
      iconFillColor: "gold",
    }),
  );
});

describe("a rule for the look of seats", () => {
  // The column is the one digit after the letter, so "A3" is in column 3 and an id like "A12"
  // would land in column 1.
  const seat = (id: string, type = "Normal") => ({
    id,
    type,
    position: { columnNumber: Number(id.charAt(1)) },
  });
  const rows = [{ number: 1, seats: [seat("A1"), seat("A2"), seat("A3", "Wheelchair")] }];
  const others = [{ number: 2, seats: [seat("B1")] }];
  // The second area's category isn't in areaCategories, so a criterion on categories can't exclude
  // it. That is why B1 turns up for "Parkett".
  const data = {
    siteId: "schauburg",
    seatLayout: {
      id: "hall",
      areas: [
        { number: 1, areaCategoryId: "stalls", rows },
        { number: 2, areaCategoryId: "unknown", rows: others },
      ],
    },
    areaCategories: [{ id: "stalls", hopk: "0001", name: { text: "Parkett" } }],
    friendSeatIds: ["A2"],
  } as unknown as SeatMapData;

  type Criteria = SeatAppearanceRule["criteria"];
  const rule = (id: string, criteria: Criteria) => ({ id, criteria, customisations: {} });
  // Different criteria must all hold, while the values in one list are alternatives. A2 counts as
  // "Friend" and so is missing from "Normal". "Balcony" with row 1 finds nothing: the stalls fail
  // on the category, and B1 is in row 2.
  it.each<{ criteria: Criteria; seats: string }>([
    { criteria: {}, seats: "A1 A2 A3 B1" },
    { criteria: { seatTypes: ["Friend"] }, seats: "A2" },
    { criteria: { seatTypes: ["Normal"] }, seats: "A1 B1" },
    { criteria: { areaCategories: ["0001"], areaNumbers: [1] }, seats: "A1 A2 A3" },
    { criteria: { areaCategories: ["Parkett"], columnNumbers: [1, 3] }, seats: "A1 A3 B1" },
    { criteria: { areaCategories: ["Balcony"], rowNumbers: [1] }, seats: "" },
    { criteria: { siteIds: ["filmpalast"] }, seats: "" },
    { criteria: { seatLayoutIds: ["hall"], rowNumbers: [2] }, seats: "B1" },
  ])("$criteria is for $seats", ({ criteria, seats }) => {
    const ids = [...getAppearanceRulesBySeatId([rule("one", criteria)], data).keys()];
    expect(ids.join(" ")).toBe(seats);
  });

  it("comes before a later one", () => {
    // Both rules match A3 and the earlier one has to win; A1 is left to the rule without criteria.
    const rules = [rule("wheelchair", { seatTypes: ["Wheelchair"] }), rule("all", {})];
    const bySeat = getAppearanceRulesBySeatId(rules, data);
    expect(["A1", "A3"].map((id) => bySeat.get(id)?.id)).toEqual(["all", "wheelchair"]);
  });
});
