/*
 * Shows the seat picker in its typical states: with seats chosen, bound to a number of tickets,
 * with larger halls, with other settings, while loading and while disabled. Apart from the
 * skeleton, each example goes through Choice, which keeps the selected ids in its state and feeds
 * every reported change back into the picker, so that the examples can be used and not just looked
 * at.
 */
import { useState } from "react";
import type { SeatMapData } from "ulk-domain/seats";
import { exampleHalls } from "./exampleHalls.ts";
import { SeatPickerSkeleton } from "./SeatPickerSkeleton.tsx";
import { WexelSeatPickerComponent } from "./SeatPicker.tsx";

type Props = Parameters<typeof WexelSeatPickerComponent>[0];

/**
 * The chosen ids only fill the first state; a later change of that prop has no effect. Selected
 * ids or events given by an example are overridden, as they come after the spread.
 */
const Choice = ({ chosen = [], ...props }: Omit<Props, "ref"> & { chosen?: string[] }) => {
  const [selectedSeatIds, setSelectedSeatIds] = useState<readonly string[]>(chosen);
  return (
    <WexelSeatPickerComponent
      {...props}
      selectedSeatIds={selectedSeatIds}
      events={{ onSelectedSeatsChanged: (seats) => setSelectedSeatIds(seats.map(({ id }) => id)) }}
    />
  );
};

const { usual, square, large } = exampleHalls;
/**
 * Exactly three seats, both in total and in the stalls. The limits for the area repeat those for
 * the whole, as the picker is given both.
 */
const threeTickets: SeatMapData = {
  ...usual,
  friendSeatIds: ["D4"],
  seatSelectionLimits: { min: 3, max: 3, limitsPerAreaCategory: { stalls: { min: 3, max: 3 } } },
};

/**
 * The example for three tickets starts with F6 alone, so it shows a choice that is still two seats
 * short.
 */
export const seatPickerExamples = {
  "Three seats chosen": <Choice data={usual} chosen={["F6", "F7", "F8"]} />,
  "For three tickets": <Choice data={threeTickets} chosen={["F6"]} />,
  "18 rows of 18 seats": <Choice data={square} />,
  "800 seats": <Choice data={large} chosen={["A5"]} />,
  "With labels, the screen in front": (
    <Choice
      data={usual}
      config={{
        screen: { position: "Bottom" },
        seats: {
          appearance: { normal: { default: { iconName: "normal-seat", showLabels: true } } },
        },
        areaLabels: { show: true },
        legend: { position: "Bottom" },
        navigation: { showPanButtons: true },
        showKeyboardInstructions: true,
      }}
    />
  ),
  Loading: <SeatPickerSkeleton config={{ showCounter: true }} />,
  "While the order is saved": <Choice data={usual} chosen={["F6"]} isDisabled />,
};
