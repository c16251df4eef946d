import type { RefObject } from "react";
import type { Box, Point, Size, ZoomGeometry, ZoomView } from "./ZoomGeometry.ts";

export interface ZoomElements {
  /** Scrolls. */
  viewport: HTMLElement;
  /** Gets its size from here. */
  content: HTMLElement;
  /** Those over the content, or beside it. */
  buttons: HTMLElement | null;
  /** A part of the content that stays at the left edge. It is drawn later. */
  pinned?: RefObject<HTMLElement | null>;
}

const zoomedInClass = "wx-zoom-controller-viewport--is-zoomed-in";
const allButtonsClass = "wx-zoom-controller-buttons--all";

/**
 * Shows a view without drawing a component. At rest, the content has its real size and the viewport
 * scrolls, so that it is sharp and the browser can scroll to a focused element. While it moves, only a
 * transform changes, as 800 seats can't be laid out 60 times a second.
 */
export const createZoomStage = ({ viewport, content, buttons, pinned }: ZoomElements) => {
  /** What the layout shows while the transform changes it. */
  let layout: { scale: number; start: Point } | undefined;
  /** In the viewport. */
  const getBox = (element: Element): Box => {
    const { left, top } = viewport.getBoundingClientRect();
    const box = element.getBoundingClientRect();
    return {
      left: box.left - left,
      right: box.right - left,
      top: box.top - top,
      bottom: box.bottom - top,
    };
  };
  const getLayers = () => (pinned?.current ? [content, pinned.current] : [content]);

  return {
    getViewportSize: (): Size => ({ width: viewport.clientWidth, height: viewport.clientHeight }),
    getScroll: (): Point => ({ x: viewport.scrollLeft, y: viewport.scrollTop }),
    isMoving: () => layout !== undefined,

    getButtonsWidth: () => {
      const zoomButtons = buttons?.querySelector("[class*='__zoom-buttons']");
      if (!zoomButtons) return 0;
      return Math.max(0, viewport.clientWidth - getBox(zoomButtons).left);
    },
    getBox,
    /** What will hide parts of the content once it is enlarged by this factor: also the edges of the viewport. */
    getCovers: (factor: number): Box[] => {
      // Only the buttons: the viewport itself changes at rest, with all its seats.
      buttons?.classList.add(allButtonsClass);
      const { width = 0 } = pinned?.current?.getBoundingClientRect() ?? {};
      const all = { left: -Infinity, right: Infinity, top: -Infinity, bottom: Infinity };
      return [
        { ...all, right: width * factor },
        { ...all, left: viewport.clientWidth },
        { ...all, bottom: 0 },
        { ...all, top: viewport.clientHeight },
        ...Array.from(buttons?.querySelectorAll("button") ?? [], getBox),
      ];
    },
    /** Whether it lies over the content. */
    isCover: (element: Element) =>
      Boolean(buttons?.contains(element) || pinned?.current?.contains(element)),

    /** `from` is the view at rest. */
    move: (geometry: ZoomGeometry, from: ZoomView, to: ZoomView) => {
      if (!layout) {
        layout = { scale: from.scale, start: geometry.getStart(from) };
        // Only now, as a layer of its own takes much memory.
        for (const { style } of getLayers()) style.willChange = "transform";
      }
      const start = geometry.getStart(to);
      const factor = geometry.getShownScale(to) / layout.scale;
      const [x, y] = [start.x - layout.start.x, start.y - layout.start.y];
      content.style.transform = `translate(${x}px, ${y}px) scale(${factor})`;
      const offset = Math.max(0, -start.x) / factor - Math.max(0, -layout.start.x);
      if (pinned?.current) pinned.current.style.transform = `translateX(${offset}px)`;
    },

    rest: (geometry: ZoomGeometry, { scale, scroll }: ZoomView) => {
      const { content: size, minimumScale, room, buttonsWidth } = geometry;
      layout = undefined;
      for (const { style } of getLayers()) style.transform = style.willChange = "";
      content.style.width = `${size.width * scale}px`;
      content.style.height = `${size.height * scale}px`;
      const isZoomedIn = scale > minimumScale;
      content.style.margin = isZoomedIn
        ? `${room.y}px ${room.x + buttonsWidth}px ${room.y}px ${room.x}px`
        : "";
      viewport.classList.toggle(zoomedInClass, isZoomedIn);
      buttons?.classList.toggle(allButtonsClass, isZoomedIn);
      // Otherwise there is nothing to scroll, and asking for it takes another layout.
      if (isZoomedIn) viewport.scrollTo(scroll.x, scroll.y);
    },
  };
};
