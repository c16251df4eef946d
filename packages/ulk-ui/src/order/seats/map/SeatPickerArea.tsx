/*
 * Draws one area of the hall: its name, if the settings ask for it, and its seats in groups of the
 * same look. Each group asks for its look once, finds the icon in the sprite within the document
 * and repeats its markup at the place of each seat. Icons that can't be repeated fall back to one
 * element for each seat.
 */
import { memo } from "react";
import { groupBy } from "ulk-domain/records";
import { useSymbolVersion } from "../../../basics/icon-sprite/symbolChanges.ts";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { seatCss } from "../appearance/seatClasses.ts";
import type { HallArea, HallSeat } from "./createHall.ts";
import { getRepeatableIcon } from "./repeatableIcons.ts";
import { getSeatContentPlaces } from "./seatGeometry.ts";
import { getSeatLook, getSeatLookKey } from "./seatLook.ts";
import { SeatPickerSeat } from "./SeatPickerSeat.tsx";

interface AlikeSeatsProps {
  seats: readonly [HallSeat, ...HallSeat[]];
  config: SeatPickerConfig;
}

/** All by the same few paths: a hall of 800 elements takes three times as long. */
const AlikeSeats = ({ seats, config }: AlikeSeatsProps) => {
  // The tuple type promises at least one seat. Its look, type and size stand for the whole group,
  // so whatever affects these has to be part of the key that the seats are grouped by.
  const [first] = seats;
  const { className, style, appearance } = getSeatLook(first, config);
  const symbol = document.getElementById(`wx-icon_${appearance.iconName}`);
  // The icons are still loading.
  if (!symbol) return null;
  const icon = getRepeatableIcon(symbol as Element as SVGSymbolElement);
  // Without a repeatable form the seats are drawn one by one, and each works out its look again.
  if (!icon)
    return seats.map((hallSeat) => (
      <SeatPickerSeat key={hallSeat.seat.id} hallSeat={hallSeat} config={config} />
    ));

  const { icon: place, label } = getSeatContentPlaces(first.seat.type, first, appearance, config);
  // The group is scaled as a whole, so the places are divided by the scale first. An icon of 24
  // shown at 30 gives 1.25: a seat at x = 100 with no inset is written as 80, and the scaling
  // brings it back to 100. The labels are outside the scaled group and use the coordinates of the
  // hall as they are.
  const scale = place.size / icon.size;
  const places = seats.map(({ x, y }) => ({ x: (x + place.x) / scale, y: (y + place.y) / scale }));
  return (
    <g className={className} style={style}>
      <g
        className={seatCss.element("icon")}
        transform={scale === 1 ? undefined : `scale(${scale})`}
        // The sprite's own markup, which has been sanitised.
        dangerouslySetInnerHTML={{ __html: icon.repeat(places) }}
      />
      {appearance.showLabels &&
        seats.map(({ seat, x, y }) => (
          <text key={seat.id} className={seatCss.element("label")} x={x + label.x} y={y + label.y}>
            {seat.label}
          </text>
        ))}
    </g>
  );
};
AlikeSeats.displayName = "AlikeSeats";

interface SeatPickerAreaProps {
  hallArea: HallArea;
  config: SeatPickerConfig;
}

const css = cssBlock("wx-seat-picker-area");

export const SeatPickerArea = memo(({ hallArea, config }: SeatPickerAreaProps) => {
  // Called for its effect alone, as the result isn't used. The icons are looked up in the document
  // while drawing, and no prop of this memoised component changes when they arrive.
  useSymbolVersion();
  const i18n = useI18n();
  const { area, rows, x, y, width } = hallArea;
  // Rows no longer matter from here on: seats from different rows are in one group if their keys
  // are equal.
  const looks = groupBy(
    rows.flatMap(({ seats }) => seats),
    getSeatLookKey,
  );
  return (
    <g className={css.block({ category: area.areaCategoryId })}>
      {config.areaLabels.show && (
        <text className={css.element("label")} x={x + width / 2} y={y - config.areaLabels.margin}>
          {i18n.translatable(area.name)}
        </text>
      )}
      {[...looks].map(([key, seats]) => (
        <AlikeSeats key={key} seats={seats} config={config} />
      ))}
    </g>
  );
});
SeatPickerArea.displayName = "SeatPickerArea";
