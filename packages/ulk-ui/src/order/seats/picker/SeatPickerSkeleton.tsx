/*
 * Draws a placeholder with the layout of the seat picker: a legend, and a map with a screen and
 * rows of seats. The legend's position and the navigation settings come from the same merged
 * settings as the real picker's, so that the parts keep their places when the hall appears. The
 * map sits in a disabled ZoomController, which gives it its proportions and its buttons.
 */
import { cssBlock } from "../../../frame/cssBlock.ts";
import { ZoomController } from "../viewport/ZoomController.tsx";
import type { SeatPickerProps } from "./SeatPicker.defaults.ts";
import { useSeatingConfig } from "./useSeatPickerSettings.ts";
import "./SeatPicker.css";
import "./SeatPickerSkeleton.css";

const css = cssBlock("wx-seat-picker-skeleton");
/**
 * In pixels. ZoomController takes the proportions of the map from it, here 740 to 500.
 */
const mapSize = { width: 740, height: 500 };
const legendItems = Array.from({ length: 4 }, (_, index) => index);
/**
 * With 13 seats in each row, 8 rows make 104 seats.
 */
const rows = Array.from({ length: 8 }, (_, index) => index);
/** Four seats, an aisle, five seats, an aisle and four seats. */
const places = "ssssasssssassss".split("").map((place) => (place === "s" ? "seat" : "aisle"));

/**
 * The places never change their order, so the index will do as a key.
 */
const SeatPickerSkeletonRow = () => (
  <div className={css.element("row")}>
    {places.map((place, index) => (
      <div key={index} className={css.element(place)} />
    ))}
  </div>
);
SeatPickerSkeletonRow.displayName = "SeatPickerSkeletonRow";

/** The outline of a seat map while the hall is loading. */
export const SeatPickerSkeleton = ({ config }: Pick<SeatPickerProps, "config">) => {
  // Merged with the settings of all seat maps, since the given ones may be partial.
  const { legend, navigation } = useSeatingConfig(config);
  // The map's wrapper has its class written out, because it belongs to the block of the real
  // picker and css would put the skeleton's own name before it.
  return (
    <div className={css.block()}>
      {config.showCounter && (
        <div className={css.element("counter-container")}>
          <div className={css.element("counter", {}, "wx-skeleton")} />
        </div>
      )}
      <div className={css.element("legend", { [legend.position]: true })}>
        {legendItems.map((index) => (
          <div key={index} className={css.element("legend-item")}>
            <div className={css.element("legend-item-seat", {}, "wx-skeleton")} />
            <div className={css.element("legend-item-label", {}, "wx-skeleton")} />
          </div>
        ))}
      </div>
      <div className="wx-seat-picker__map">
        <ZoomController contentDimensions={mapSize} {...navigation} isDisabled>
          <div className={css.element("map", {}, "wx-skeleton")}>
            <div className={css.element("screen")} />
            <div className={css.element("area")}>
              {rows.map((index) => (
                <SeatPickerSkeletonRow key={index} />
              ))}
            </div>
          </div>
        </ZoomController>
      </div>
    </div>
  );
};
SeatPickerSkeleton.displayName = "SeatPickerSkeleton";
