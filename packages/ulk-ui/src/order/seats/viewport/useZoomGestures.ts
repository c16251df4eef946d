import { useGesture } from "@use-gesture/react";
import { useEffect, useRef } from "react";
import type { MouseEvent, PointerEvent, RefObject } from "react";
import { usePreventMultiTouch } from "../../../frame/hooks/usePreventMultiTouch.ts";
import type { ZoomControls } from "./createZoomControls.ts";
import type { Point } from "./ZoomGeometry.ts";

/** In milliseconds and pixels. A mouse can click on two seats side by side as quickly. */
const doubleTap = { interval: 300, distance: 24, mouseDistance: 8 };
/** How far a finger moves in a tap, in pixels. A mouse stays where it is. */
const fingerTolerance = 8;
const getTapTolerance = (pointerType: string) => (pointerType === "mouse" ? 1 : fingerTolerance);
/** A single tap enlarges the hall only if its seats are too small for a finger. */
const smallScale = 0.75;

const noTap = { at: -Infinity, x: 0, y: 0, hasZoomed: false };

interface ZoomGestures {
  viewport: RefObject<HTMLElement | null>;
  controls: ZoomControls | undefined;
  isDisabled: boolean;
  /** A double tap zooms, but its first tap has already reached the content. */
  onUndoTap?: () => void;
}

/** Zooms by pinches and taps, and scrolls by drags. Returns the viewport's handlers. */
export const useZoomGestures = ({ viewport, controls, isDisabled, onUndoTap }: ZoomGestures) => {
  const press = useRef({ pointerType: "", x: 0, y: 0, hasMoved: false });
  const lastTap = useRef(noTap);
  usePreventMultiTouch(viewport);

  // The page around it would refresh, or go back, while the guest looks at other seats.
  useEffect(() => {
    const element = viewport.current;
    const keepTouch = (event: Event) => {
      if (controls?.isZoomedIn()) event.stopPropagation();
    };
    element?.addEventListener("touchstart", keepTouch, { passive: true });
    return () => element?.removeEventListener("touchstart", keepTouch);
  }, [viewport, controls]);

  const toViewportPoint = (x: number, y: number): Point => {
    const { left = 0, top = 0 } = viewport.current?.getBoundingClientRect() ?? {};
    return { x: x - left, y: y - top };
  };

  useGesture(
    {
      onDrag: ({ event, delta: [x, y], distance, pinching }) => {
        const { pointerType } = press.current;
        if (Math.max(...distance) >= getTapTolerance(pointerType)) press.current.hasMoved = true;
        // The whole hall stays in its place, and the page scrolls below the finger.
        if (pinching || !controls?.isZoomedIn()) return;
        event.preventDefault();
        if (press.current.hasMoved) controls.drag(x, y);
      },
      onDragEnd: ({ pinching }) => {
        if (!pinching) controls?.endGesture();
      },
      onPinch: ({ event, origin: [x, y], movement: [factor], memo }) => {
        event.preventDefault();
        press.current.hasMoved = true;
        const centre = toViewportPoint(x, y);
        const follow =
          (memo as ReturnType<ZoomControls["startPinch"]>) ?? controls?.startPinch(centre);
        follow?.(factor, centre);
        return follow;
      },
      onPinchEnd: ({ origin: [x, y] }) => controls?.endGesture(toViewportPoint(x, y)),
    },
    {
      target: viewport,
      enabled: !isDisabled,
      eventOptions: { passive: false },
      // Arrow keys lead to the next seat.
      drag: { pointer: { keys: false } },
    },
  );

  return {
    onPointerDownCapture: ({ isPrimary, pointerType, clientX, clientY }: PointerEvent) => {
      if (isPrimary) press.current = { pointerType, x: clientX, y: clientY, hasMoved: false };
    },
    /** Before the content gets the click. */
    onClickCapture: (event: MouseEvent) => {
      // A click without a press comes from the keyboard or a screen reader.
      if (isDisabled || !controls || event.detail === 0) return;
      const { clientX: x, clientY: y, timeStamp: at } = event;
      const { pointerType, hasMoved, x: startX, y: startY } = press.current;
      // A busy phone can skip the moves between the press and its end.
      const isDrag = hasMoved || Math.hypot(x - startX, y - startY) >= fingerTolerance;
      if (isDrag) return event.stopPropagation();

      const last = lastTap.current;
      const point = toViewportPoint(x, y);
      const otherScale = controls.isZoomedIn() ? controls.getMinimumScale() : 1;
      const isTouch = pointerType !== "mouse";
      const isSecond =
        at - last.at < doubleTap.interval &&
        Math.hypot(x - last.x, y - last.y) <
          (isTouch ? doubleTap.distance : doubleTap.mouseDistance);
      const enlarges = isTouch && !controls.isZoomedIn() && controls.getScale() <= smallScale;

      lastTap.current = { at, x, y, hasZoomed: false };
      if (isSecond && last.hasZoomed) {
        // The first tap has done it.
        lastTap.current = noTap;
        event.stopPropagation();
      } else if (enlarges || (isSecond && controls.canZoomTo(otherScale))) {
        event.stopPropagation();
        if (isSecond) onUndoTap?.();
        lastTap.current = isSecond ? noTap : { at, x, y, hasZoomed: true };
        controls.zoomTo(otherScale, point);
      }
    },
  };
};
