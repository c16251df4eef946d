/*
 * Puts the row labels and the map side by side as the content of one zoomable view. The widths of
 * both add up to the size that the zoom controller is told, and taps pass through to the map. The
 * labels are handed over as the pinned element, and the scroll position marks them once seats are
 * beneath.
 */
import { memo, useCallback, useRef } from "react";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { Point } from "../viewport/ZoomGeometry.ts";
import { ZoomController } from "../viewport/ZoomController.tsx";
import type { Hall, HallSeat } from "./createHall.ts";
import { getRowLabelsWidth } from "./seatGeometry.ts";
import { SeatPickerMap } from "./SeatPickerMap.tsx";
import { SeatPickerRowLabels } from "./SeatPickerRowLabels.tsx";
import "./SeatPickerZoomController.css";

interface SeatPickerZoomControllerProps {
  hall: Hall;
  screenName: string;
  /**
   * Goes to the zoom controller and also sets a class on both the labels and the map.
   */
  isDisabled: boolean;
  /** Undefined for a tap beside the seats. */
  onTap: (hallSeat: HallSeat | undefined) => unknown;
  onUndoTap: () => void;
}

const css = cssBlock("wx-seat-picker-zoom-controller");

/** The hall with its row labels, which stay at the left edge. */
export const SeatPickerZoomController = memo((props: SeatPickerZoomControllerProps) => {
  const { hall, screenName, isDisabled, onTap, onUndoTap } = props;
  const { map, config } = hall;
  const rowLabels = useRef<HTMLDivElement>(null);
  // The ref is read only when the position changes, so the callback needs no dependencies and
  // stays the same function. It writes to the element directly, and scrolling doesn't draw the
  // hall again.
  const markRowLabels = useCallback(
    // An attribute, as each change of the other classes would remove one more.
    ({ x }: Point) => rowLabels.current?.toggleAttribute("data-over-seats", x > 0),
    [],
  );
  // Both parts get their widths as shares of the sum: labels of 40 and a map of 760 make 800, so
  // 5% and 95%. That gives the two pictures one scale, which keeps the labels level with their
  // rows.
  const labelsWidth = getRowLabelsWidth(config);
  const width = labelsWidth + map.width;
  return (
    <ZoomController
      contentDimensions={{ width, height: map.height }}
      {...config.navigation}
      onScrollPositionChange={markRowLabels}
      pinned={rowLabels}
      isDisabled={isDisabled}
      onUndoTap={onUndoTap}
    >
      <div className={css.block()}>
        <div
          ref={rowLabels}
          className={css.element("row-labels", { disabled: isDisabled })}
          style={{ width: `${(100 * labelsWidth) / width}%` }}
        >
          <SeatPickerRowLabels hall={hall} />
        </div>
        <div
          className={css.element("map", { disabled: isDisabled })}
          style={{ width: `${(100 * map.width) / width}%` }}
        >
          <SeatPickerMap hall={hall} screenName={screenName} onTap={onTap} />
        </div>
      </div>
    </ZoomController>
  );
});
SeatPickerZoomController.displayName = "SeatPickerZoomController";
