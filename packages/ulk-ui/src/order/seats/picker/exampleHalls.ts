/*
 * Builds seat map data from rows of characters, so that a hall can be written as it looks. Each
 * area is first given its defaults, number and size; from these come the extent of the hall and
 * the size of a seat, and then the areas, rows and seats. Building the layout also fills the list
 * of availabilities, from which the summary is counted afterwards. Positions run against the
 * drawing in both directions: the leftmost place has the highest column number and the row nearest
 * the screen the highest row number.
 */
import type { Seat, SeatAvailabilityStatus, SeatType } from "ulk-domain/sales-api/contract";
import type { SeatMapData } from "ulk-domain/seats";

/** Each place of a row: free, or with another status. A blank is an aisle. */
const places: Record<string, [SeatType, SeatAvailabilityStatus?]> = {
  o: ["Normal"],
  x: ["Normal", "Sold"],
  h: ["Normal", "House"],
  w: ["Wheelchair"],
  c: ["Companion"],
  "(": ["SofaLeft"],
  "-": ["SofaMiddle"],
  ")": ["SofaRight"],
  "[": ["SofaLeft", "Sold"],
  "=": ["SofaMiddle", "Sold"],
  "]": ["SofaRight", "Sold"],
};

interface ExampleArea {
  /**
   * In lower case it is the id of the area's category, so areas of the same name share one
   * category.
   */
  name: string;
  /** As the guests see them, the row nearest the screen first. */
  rows: readonly string[];
  /** Where it begins, counted in seats from the left and from the screen. */
  left?: number;
  front?: number;
}

const letters = "ABCDEFGHJKLMNPQRSTUVWXYZ";
const text = (words: string) => ({ text: words, translations: [] });

/** A seat's id is its label, such as "F6"; further areas put their number before it. */
export const createExampleHall = (...areas: readonly ExampleArea[]): SeatMapData => {
  // The defaults come before the area, so that its own left and front win. There must be at least
  // one area with at least one row, as Math.max of nothing is -Infinity.
  const placed = areas.map((area, index) => ({
    left: 0,
    front: 0,
    ...area,
    id: area.name.toLowerCase(),
    number: index + 1,
    columnCount: Math.max(...area.rows.map((row) => row.length)),
    rowCount: area.rows.length,
  }));
  const columns = Math.max(...placed.map(({ left, columnCount }) => left + columnCount));
  const lines = Math.max(...placed.map(({ front, rowCount }) => front + rowCount));
  // The longer side of the hall fills 99 units and seats stay square. The usual hall has 15
  // columns and 11 rows, so a seat measures 99 / 15 = 6.6 and the hall is 99 wide and 72.6 high.
  const size = 99 / Math.max(columns, lines);
  const seatAvailabilities: SeatMapData["showtimeSeatAvailability"]["seatAvailabilities"] = [];

  // The seats' availabilities are pushed while this is built, so nothing may count them before it.
  const seatLayout = {
    id: "hall",
    screenId: "saal-4",
    boundary: { left: 0, right: columns * size, top: 99 - lines * size },
    screenBoundary: { left: columns * size * 0.1, right: columns * size * 0.9 },
    areas: placed.map(({ id, name, number, rows, left, front, columnCount, rowCount }) => ({
      number,
      areaCategoryId: id,
      name: text(name),
      columnCount,
      rowCount,
      boundary: {
        left: (columns - left - columnCount) * size,
        right: (columns - left) * size,
        top: 99 - (front + rowCount) * size,
        bottom: 99 - front * size,
      },
      rows: rows.map((row, index) => {
        // Of 11 rows, the first one written gets number 11 and the last one number 1.
        const rowNumber = rowCount - index;
        // Counted from the screen and not from the start of the area, so areas side by side share
        // their letters: with a front of 10, the first row is L.
        const rowLabel = letters.charAt((front + index) % letters.length);
        // Counts seats only, while place counts the aisles too. In "oooo ooxxoo ooo" the first
        // seat after the aisle has label 5 but place 5 of 15, and so column 15 - 5 = 10.
        let seatCount = 0;
        const seats = row.split("").flatMap((character, place): Seat[] => {
          // A character that isn't in the table makes no seat, as a blank does, but still takes up
          // its place.
          const [type, status = "Available"] = places[character] ?? [];
          if (!type) return [];
          const label = String((seatCount += 1));
          const seatId = `${number > 1 ? number : ""}${rowLabel}${label}`;
          seatAvailabilities.push({ seatId, status });
          return [
            {
              id: seatId,
              areaCategoryId: id,
              position: { areaNumber: number, rowNumber, columnNumber: columnCount - place },
              seatGroupIds: [],
              label,
              rowLabel,
              type,
            },
          ];
        });
        return { number: rowNumber, label: rowLabel, seats };
      }),
    })),
  };
  // Sold and House seats count towards the total only.
  const availableCount = seatAvailabilities.filter(({ status }) => status === "Available").length;
  const summary = { totalCount: seatAvailabilities.length, availableCount };
  return {
    seatLayout,
    areaCategories: [...new Set(placed.map(({ name }) => name))].map((name) => ({
      id: name.toLowerCase(),
      name: text(name),
      isAllocatedSeating: true,
      isInSeatItemDeliveryAvailable: false,
    })),
    showtimeSeatAvailability: {
      seatAvailabilities,
      isSoldOut: false,
      summary,
      areaCategorySummaries: [],
    },
    reservedSeatIds: [],
    seatSelectionLimits: { min: 1, max: 10 },
    screen: { id: "saal-4", name: text("Saal 4") },
    siteId: "schauburg",
  };
};

const repeat = (count: number, row: string) => Array.from({ length: count }, () => row);

/** 800 seats in 8 areas. */
export const createLargeHall = () =>
  createExampleHall(
    ...Array.from({ length: 8 }, (_, index) => ({
      name: `Block ${index + 1}`,
      rows: repeat(10, "o".repeat(10)),
      left: (index % 2) * 10,
      front: Math.floor(index / 2) * 10,
    })),
  );

/**
 * Built once when the module is loaded and shared by its users, so they mustn't be changed in
 * place. The square hall has 18 times 18, or 324, seats.
 */
export const exampleHalls = {
  /** As most halls: an aisle, wheelchair places in front, sofas at the back. */
  usual: createExampleHall({
    name: "Stalls",
    rows: [
      " ooo oooooo oo ",
      "wc o oooooo ocw",
      "oooo ooxxoo ooo",
      "oooo oxxxxo ooo",
      "ooxx oooxxo oxx",
      "oooo oooooo ooo",
      "ooox xxxxoo ooo",
      "oxxo ooxxxx xxo",
      "oooo oooooo hhh",
      "oooo xxoooo ooo",
      "()() []()() (-)",
    ],
  }),
  square: createExampleHall({ name: "Stalls", rows: repeat(18, "o".repeat(18)) }),
  large: createLargeHall(),
};
