import type { RefObject } from "react";
import type { Point, Size, ZoomGeometry, ZoomView } from "./ZoomGeometry.ts";

export interface ZoomElements {
  /** Scrolls. */
  viewport: HTMLElement;
  /** Gets its size from here. */
  content: HTMLElement;
  /** A part of the content that stays at the left edge. It is drawn later. */
  pinned?: RefObject<HTMLElement | null>;
}

const zoomedInClass = "wx-zoom-controller-viewport--is-zoomed-in";

/**
 * Shows a view without drawing a component. At rest, the content has its real size and the viewport
 * scrolls, so that it is sharp and the browser can scroll to a focused element. While it moves, only a
 * transform changes, as 800 seats can't be laid out 60 times a second.
 */
export const createZoomStage = ({ viewport, content, pinned }: ZoomElements) => {
  /** What the layout shows while the transform changes it. */
  let layout: { scale: number; start: Point; scrollX: number } | undefined;
  const getLayers = () => (pinned?.current ? [content, pinned.current] : [content]);

  return {
    getViewportSize: (): Size => ({ width: viewport.clientWidth, height: viewport.clientHeight }),
    getScroll: (): Point => ({ x: viewport.scrollLeft, y: viewport.scrollTop }),
    isMoving: () => layout !== undefined,

    /** `from` is the view at rest. */
    move: (geometry: ZoomGeometry, from: ZoomView, to: ZoomView) => {
      if (!layout) {
        layout = { scale: from.scale, start: geometry.getStart(from), scrollX: from.scroll.x };
        // Only now, as a layer of its own takes much memory.
        for (const { style } of getLayers()) style.willChange = "transform";
      }
      const start = geometry.getStart(to);
      const factor = geometry.getShownScale(to) / layout.scale;
      const [x, y] = [start.x - layout.start.x, start.y - layout.start.y];
      content.style.transform = `translate(${x}px, ${y}px) scale(${factor})`;
      const offset = Math.max(0, -start.x) / factor - layout.scrollX;
      if (pinned?.current) pinned.current.style.transform = `translateX(${offset}px)`;
    },

    rest: ({ content: size, minimumScale }: ZoomGeometry, { scale, scroll }: ZoomView) => {
      layout = undefined;
      for (const { style } of getLayers()) style.transform = style.willChange = "";
      content.style.width = `${size.width * scale}px`;
      content.style.height = `${size.height * scale}px`;
      const isZoomedIn = scale > minimumScale;
      viewport.classList.toggle(zoomedInClass, isZoomedIn);
      // Otherwise there is nothing to scroll, and asking for it takes another layout.
      if (isZoomedIn) viewport.scrollTo(scroll.x, scroll.y);
    },
  };
};
