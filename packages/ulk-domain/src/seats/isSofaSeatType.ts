/*
 * Tells whether a seat type is one of the three parts of a sofa.
 */
import { SeatType } from "../sales-api/contract/seats.ts";

const sofaSeatTypes: readonly SeatType[] = [
  SeatType.SofaLeft,
  SeatType.SofaMiddle,
  SeatType.SofaRight,
];

export const isSofaSeatType = (type: SeatType) => sofaSeatTypes.includes(type);
