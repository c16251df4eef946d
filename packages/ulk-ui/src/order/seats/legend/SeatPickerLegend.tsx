/*
 * Draws the list that explains the icons of the seat map. The seat data and the rules by seat id
 * give two sets, which decide what configured items remain, and each of these becomes a list entry
 * with an icon and a translated label. The icons have no real seat behind them: a seat state is
 * put together from the flags of the item and goes through the same appearance and class helpers
 * that real seats would need.
 */
import { memo } from "react";
import { SeatType } from "ulk-domain/sales-api/contract";
import { isSofaSeatType } from "ulk-domain/seats";
import type { SeatMapData } from "ulk-domain/seats";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type {
  LegendItem,
  SeatAppearanceRule,
} from "../../../frame/settings/seatPickerVocabulary.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { getSeatAppearance } from "../appearance/getSeatAppearance.ts";
import { getSeatModifiers, getSeatStyle, seatCss } from "../appearance/seatClasses.ts";
import { filterLegendItems, getLegendSeatKinds, getUnruledSeatTypes } from "./legendItems.ts";
import "./SeatPickerLegend.css";

interface LegendItemProps {
  item: LegendItem;
  config: SeatPickerConfig;
}

/**
 * The type can be given apart from the item, as a sofa is drawn with the types of its two ends and
 * not with the one that the item names.
 */
const getState = (item: LegendItem, type = item.seatType) => ({
  type,
  isAvailable: !item.showAsUnavailable,
  isSelected: Boolean(item.showAsSelected),
  isFriend: Boolean(item.showAsFriend),
  isHouse: Boolean(item.showAsHouse),
});

/** One icon, or the two ends of a sofa. */
const SeatPickerLegendItemIcons = ({ item, config }: LegendItemProps) => {
  const isSofa = isSofaSeatType(item.seatType);
  const { legend, seats } = config;
  const size = legend.seatSize;
  // An item with any sofa type becomes a left and a right end, so a sofa has one entry however its
  // item is configured.
  const types = isSofa ? [SeatType.SofaLeft, SeatType.SofaRight] : [item.seatType];
  // With a seat size of 20 and a margin of 4 a sofa is 44 wide. Its second icon starts at 1 * (44
  // - 20) = 24, just after the margin, while the first icon and a single seat start at 0.
  const width = isSofa ? 2 * size + seats.margin : size;
  const appearances = types.map((type) =>
    getSeatAppearance(getState(item, type), seats.appearance),
  );
  // The two ends share one colour, used for both fill and stroke: that of the item, or else that
  // of the first end.
  const color = item.iconFillColor ?? appearances[0]?.iconFillColor;
  // The classes belong to the whole picture, so the first type speaks for both ends of a sofa.
  const modifiers = getSeatModifiers(getState(item, types[0]));
  const css = cssBlock(`wx-seat-picker-legend-item-${isSofa ? "sofa" : "seat"}`);
  return (
    <svg
      className={css.block(modifiers, seatCss.block(modifiers, item.customClass))}
      style={getSeatStyle({ iconFillColor: color, iconStrokeColor: color })}
      width={width}
      height={size}
      viewBox={`0 0 ${width} ${size}`}
      aria-hidden="true"
    >
      {appearances.map(({ iconName }, index) => (
        <use
          key={types[index]}
          className={seatCss.element("icon")}
          href={`#wx-icon_${item.customIconName ?? iconName}`}
          x={index * (width - size)}
          width={size}
          height={size}
        />
      ))}
    </svg>
  );
};
SeatPickerLegendItemIcons.displayName = "SeatPickerLegendItemIcons";

const itemCss = cssBlock("wx-seat-picker-legend-item");

const SeatPickerLegendItem = ({ item, config }: LegendItemProps) => (
  <li className={itemCss.block()}>
    <SeatPickerLegendItemIcons item={item} config={config} />
    <span className={itemCss.element("label")}>{useI18n().translatable(item.label)}</span>
  </li>
);
SeatPickerLegendItem.displayName = "SeatPickerLegendItem";

export interface SeatPickerLegendProps {
  data: SeatMapData;
  config: SeatPickerConfig;
  /** Which rule of the chain changes the look of a seat. */
  rulesBySeatId: ReadonlyMap<string, SeatAppearanceRule>;
}

const css = cssBlock("wx-seat-picker-legend");

/**
 * As `memo` compares props by identity, a new map of rules draws the legend again even if its
 * entries are equal.
 */
export const SeatPickerLegend = memo((props: SeatPickerLegendProps) => {
  const { data, config, rulesBySeatId } = props;
  const kinds = getLegendSeatKinds(data, rulesBySeatId);
  const seatTypes = getUnruledSeatTypes(data, rulesBySeatId);
  return (
    <ul className={css.block()}>
      {filterLegendItems(config.legend.items, kinds, seatTypes).map((item, index) => (
        <SeatPickerLegendItem key={index} item={item} config={config} />
      ))}
    </ul>
  );
});
SeatPickerLegend.displayName = "SeatPickerLegend";
