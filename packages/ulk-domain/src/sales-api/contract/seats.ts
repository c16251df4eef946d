import type { TranslatableText } from "./shared.ts";

export const SeatType = {
  Normal: "Normal",
  Wheelchair: "Wheelchair",
  Companion: "Companion",
  SofaLeft: "SofaLeft",
  SofaMiddle: "SofaMiddle",
  SofaRight: "SofaRight",
} as const;
export type SeatType = keyof typeof SeatType;

export const SeatAvailabilityStatus = {
  Available: "Available",
  Sold: "Sold",
  Broken: "Broken",
  House: "House",
} as const;
export type SeatAvailabilityStatus = keyof typeof SeatAvailabilityStatus;

/** An auditorium. */
export interface Screen {
  id: string;
  name: TranslatableText;
}

/** Positions are numbers from -1 to 101: percentages of the plan's width or height. */
export interface SeatLayout {
  id: string;
  screenId: string;
  boundary: { left: number; right: number; top: number };
  screenBoundary: { left: number; right: number };
  areas: SeatLayoutArea[];
}

export interface SeatLayoutArea {
  number: number;
  areaCategoryId: string;
  name: TranslatableText;
  boundary: { left: number; top: number; right: number; bottom: number };
  columnCount: number;
  rowCount: number;
  rows: SeatLayoutRow[];
}

export interface SeatLayoutRow {
  number: number;
  label: string;
  /** In any order; a column without a seat is an aisle. */
  seats: Seat[];
}

export interface SeatPosition {
  areaNumber: number;
  rowNumber: number;
  /** Counted from the right as one faces the screen. */
  columnNumber: number;
}

export interface Seat {
  id: string;
  areaCategoryId: string;
  position: SeatPosition;
  /** The other seats of its sofa, or a wheelchair place and its companion seat. */
  seatGroupIds: string[];
  label?: string;
  rowLabel: string;
  type: SeatType;
}

/** A seat as an order keeps it. */
export interface OrderSeat {
  seatId: string;
  seatLabel?: string;
  rowLabel: string;
  position: SeatPosition;
  areaCategoryId: string;
  areaName: TranslatableText;
}

export interface AreaCategory {
  id: string;
  name: TranslatableText;
  hopk?: string;
  isAllocatedSeating: boolean;
  isInSeatItemDeliveryAvailable: boolean;
}

export interface ShowtimeAreaCategory {
  areaCategoryId: string;
  isAllocatedSeating: boolean;
}

export interface SeatAvailability {
  seatId: string;
  status: SeatAvailabilityStatus;
}

export interface ShowtimeSeatAvailability {
  seatAvailabilities: SeatAvailability[];
  isSoldOut: boolean;
  summary: { totalCount: number; availableCount: number };
  areaCategorySummaries: {
    areaCategoryId: string;
    totalCount: number;
    availableCount: number;
  }[];
}

export interface SeatLayoutResponse {
  seatLayout: SeatLayout;
  relatedData: { areaCategories: AreaCategory[]; screen: Screen };
}
