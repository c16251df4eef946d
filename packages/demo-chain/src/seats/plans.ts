import type { AreaCategoryId } from "./areaCategories.ts";

/**
 * An area as its guests see it, the row nearest the screen first. `o` is a seat, `w` a wheelchair
 * place with its companion `c` beside it, `(--)` a sofa; a blank is an aisle.
 */
export interface PlannedArea {
  category: AreaCategoryId;
  rows: string[];
}

export const plans = {
  medium: [
    {
      category: "stalls",
      rows: [
        "  oooooooo  ",
        " oooooooooo ",
        "oooooooooooo",
        "oooooooooooo",
        "oooooooooooo",
        "oooooooooooo",
        "wc oooooo cw",
        "()()()()()()",
      ],
    },
  ],
  small: [{ category: "stalls", rows: ["oooo oooo", "oooo oooo", "oooo oooo", "wc  (--) "] }],
} satisfies Record<string, PlannedArea[]>;

export type PlanName = keyof typeof plans;
