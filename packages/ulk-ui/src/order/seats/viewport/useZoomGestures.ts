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

interface Tap extends Point {
  at: number;
  hasZoomed?: boolean;
  /** What was tapped, if it has moved aside from below the finger. */
  aside?: HTMLElement | null;
}

const noTap: Tap = { at: -Infinity, x: 0, y: 0 };

interface ZoomGestures {
  viewport: RefObject<HTMLElement | null>;
  controls: ZoomControls | undefined;
  isDisabled: boolean;
  /** A double tap zooms, but its first tap has already reached the content. */
  onUndoTap?: () => void;
}

/** Zooms by pinches and taps, and scrolls by drags. Returns the handlers of the viewport with its buttons. */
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
        // The second tap of a double tap lets the first one finish.
        if (!pinching && press.current.hasMoved) controls?.endGesture();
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
      if (!isPrimary) return;
      if (press.current.hasMoved) lastTap.current = noTap;
      press.current = { pointerType, x: clientX, y: clientY, hasMoved: false };
    },
    // A busy phone can skip the moves between the press and its end. The click itself is no measure: browsers move it to
    // what is nearest to the finger.
    onPointerUpCapture: ({ isPrimary, clientX, clientY }: PointerEvent) => {
      const { x, y } = press.current;
      if (isPrimary && Math.hypot(clientX - x, clientY - y) >= fingerTolerance)
        press.current.hasMoved = true;
    },
    /** Before the content gets the click. */
    onClickCapture: (event: MouseEvent) => {
      // A click without a press comes from the keyboard or a screen reader.
      if (isDisabled || !controls || event.detail === 0) return;
      const { clientX: x, clientY: y, timeStamp: at } = event;
      const target = event.target as Element;
      const isOnContent = viewport.current?.contains(target);
      const { pointerType, hasMoved } = press.current;
      if (hasMoved && isOnContent) return event.stopPropagation();

      const last = lastTap.current;
      lastTap.current = noTap;
      const isTouch = pointerType !== "mouse";
      const distance = isTouch ? doubleTap.distance : doubleTap.mouseDistance;
      const isSamePlace = Math.hypot(x - last.x, y - last.y) < distance;
      const isSecond = isSamePlace && at - last.at < doubleTap.interval;
      if (isSecond && last.hasZoomed) {
        // The first tap has done it.
        lastTap.current = { ...last, at: -Infinity };
        event.stopPropagation();
        return;
      }
      if (isSamePlace && last.aside && controls.isCover(target)) {
        // A letter or button has come below the finger, which still means what it has enlarged.
        event.stopPropagation();
        last.aside.click();
        return;
      }
      if (!isOnContent) return;

      const otherScale = controls.isZoomedIn() ? controls.getMinimumScale() : 1;
      const enlarges = isTouch && !controls.isZoomedIn() && controls.getScale() <= smallScale;
      if (enlarges || (isSecond && controls.canZoomTo(otherScale))) {
        event.stopPropagation();
        if (isSecond) onUndoTap?.();
        const tapped = target.closest<HTMLElement>("[role='button']");
        const aside = controls.zoomTo(otherScale, toViewportPoint(x, y), tapped) ? tapped : null;
        // After a double tap, a third one is a tap of its own.
        lastTap.current = { at: isSecond ? -Infinity : at, x, y, hasZoomed: true, aside };
      } else lastTap.current = { at, x, y };
    },
  };
};
