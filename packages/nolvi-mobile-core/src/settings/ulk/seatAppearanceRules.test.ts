/*
 * Checks the appearance rules in two ways. A table compares the ids, and so the number and order
 * of the rules made from one theme rule, and a second test compares a complete rule with its
 * colours. Both use a light mode filled up with the theme's defaults.
 */
import { expect, it } from "vitest";
import type { SeatMapRule } from "../../content/Theme.ts";
import { ThemeModeType } from "../../defaults/vocabulary.ts";
import { withThemeDefaults } from "../../theme/withThemeDefaults.ts";
import { createSeatAppearanceRules } from "./seatAppearanceRules.ts";

const [mode] = withThemeDefaults({ modes: [{ type: ThemeModeType.Light, isDefault: true }] }).modes;
const createRules = (rule: SeatMapRule) => createSeatAppearanceRules([rule], mode!);

const sofa = { icons: { left: "l", middle: "m", right: "r" } };

// The cases show that a look for all seats makes one rule and not one for each type, that a sofa
// makes three, and that a look for one part of it puts the general sofa look aside. A rule without
// looks makes none.
it.each<[SeatMapRule, string[]]>([
  [{ areaCategory: "VIP", available: { wheelchair: { icon: "chair" } } }, ["vip-wheelchair"]],
  [{ available: { all: { color: "#ff0000" } } }, ["all-areas-all"]],
  [{ available: { sofa } }, ["all-areas-sofaleft", "all-areas-sofamiddle", "all-areas-sofaright"]],
  [{ available: { sofa, sofaLeft: { icon: "l" } } }, ["all-areas-sofaleft"]],
  [{ available: { all: { icon: "a" } }, selected: {} }, ["all-areas-all"]],
  [{ areaCategory: "VIP" }, []],
])("makes of %o the rules %o", (rule, ids) => {
  expect(createRules(rule).map(({ id }) => id)).toEqual(ids);
});

it("keeps the state of a seat plain to see when the chain colours it", () => {
  const [rule] = createRules({
    areaCategory: "VIP",
    available: { normal: { color: "#ff0000" } },
    selected: { normal: { color: "#0000ff" } },
  });
  // Fill and stroke have the same colour. The hover colours are a fifth darker here: ff is 255,
  // and 204 is cc.
  const inColor = (color: string, hoverColor: string) => ({
    iconFillColor: color,
    iconStrokeColor: color,
    iconFillColorHover: hoverColor,
    iconStrokeColorHover: hoverColor,
  });
  // Unavailable and house seats share these colours although the rule sets none for them. In the
  // same way, the chain's blue for selected seats gives way to the green expected below.
  const taken = inColor("#e6e7eb", "#b8b9bc");
  expect(rule).toEqual({
    id: "vip-normal",
    criteria: { areaCategories: ["VIP"], seatTypes: ["Normal"] },
    customisations: {
      className: "rule-vip-normal",
      appearance: {
        default: inColor("#ff0000", "#cc0000"),
        selected: inColor("#00ac00", "#008a00"),
        unavailable: taken,
        house: taken,
      },
    },
  });
});
