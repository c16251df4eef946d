import type { AreaCategoryId } from "./areaCategories.ts";

/** An area of an auditorium; one without rows has no numbered seats. */
export interface PlannedArea {
  category: AreaCategoryId;
  /**
   * As the guests see it, the row nearest the screen first. `o` is a seat, `w` a wheelchair place
   * with its companion `c` beside it, `(--)` a sofa; a blank is an aisle.
   */
  rows: string[];
}

const repeat = (count: number, row: string) => Array.from({ length: count }, () => row);

export const plans = {
  /** 800 places. */
  grand: [
    {
      category: "stalls",
      rows: [
        "          oooooooooooooooooooo          ",
        "     ooo  oooooooooooooooooooo  ooo     ",
        "    oooo  oooooooooooooooooooo  oooo    ",
        "   ooooo  oooooooooooooooooooo  ooooo   ",
        "  oooooo  oooooooooooooooooooo  oooooo  ",
        " ooooooo  oooooooooooooooooooo  ooooooo ",
        ...repeat(8, "oooooooo  oooooooooooooooooooo  oooooooo"),
        "wc wc wc      wc   wc   wc      cw cw cw",
        ...repeat(7, "oooooooo  oooooooooooooooooooo  oooooooo"),
        ...repeat(2, "(--)(--)  (--)(--)(--)(--)(--)  (--)(--)"),
      ],
    },
  ],
  medium: [
    {
      category: "stalls",
      rows: [
        "  oooooooooooo  ",
        " oooooooooooooo ",
        ...repeat(8, "oooooooooooooooo"),
        "wc oooooooooo cw",
        "  ()()()()()()  ",
      ],
    },
  ],
  small: [
    {
      category: "stalls",
      rows: [...repeat(5, "oooo oooo"), "wc (-)(-)"],
    },
  ],
  lounge: [
    {
      category: "lounge",
      rows: ["  () () ()  ", ...repeat(3, "(-) (--) (-)"), "wc  (--)  ()"],
    },
  ],
  gallery: [
    {
      category: "stalls",
      rows: ["  oooooooooo  ", ...repeat(7, "oooooo  oooooo"), "wc  oooooo  cw"],
    },
    {
      category: "balcony",
      rows: ["oooooooooooooooo", "oooo oooooo oooo", "()() oooooo ()()"],
    },
  ],
  dome: [
    {
      category: "stalls",
      rows: [
        "   oooooooo   ",
        "  oooo  oooo  ",
        " ooooo  ooooo ",
        ...repeat(2, "oooooo  oooooo"),
        " ooooo  ooooo ",
        "  wc oooo cw  ",
      ],
    },
  ],
  lawn: [{ category: "open", rows: [] }],
} satisfies Record<string, PlannedArea[]>;

export type PlanName = keyof typeof plans;
