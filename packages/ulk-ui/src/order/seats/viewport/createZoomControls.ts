import { animate } from "motion/react";
import { createZoomStage } from "./createZoomStage.ts";
import type { ZoomElements } from "./createZoomStage.ts";
import { getWayOut, ZoomGeometry } from "./ZoomGeometry.ts";
import type { Point, Size, ZoomView } from "./ZoomGeometry.ts";

const transition = { duration: 0.4, ease: [0.25, 1, 0.5, 1] } as const;

/** Ends exactly at `to`: a hall that is a trace too large counts as zoomed in. */
const interpolate = (from: number, to: number, progress: number) =>
  from * (1 - progress) + to * progress;

/** Zooms and scrolls a content. Its state is outside of React, as it changes 60 times a second. */
export const createZoomControls = (elements: ZoomElements, content: Size, isAnimated: boolean) => {
  const stage = createZoomStage(elements);
  const listeners = new Set<() => void>();
  const measure = () => new ZoomGeometry(stage.getViewportSize(), content, stage.getButtonsWidth());
  let geometry = measure();
  let view: ZoomView = { scale: geometry.minimumScale, scroll: { x: 0, y: 0 } };
  let animation: { stop: () => void } | undefined;

  const report = () => {
    for (const listener of listeners) listener();
  };
  const isZoomedIn = () => view.scale > geometry.minimumScale;
  const getCentre = (): Point => ({
    x: geometry.viewport.width / 2,
    y: geometry.viewport.height / 2,
  });

  const move = (next: ZoomView) => {
    stage.move(geometry, view, next);
    view = next;
    report();
  };

  const rest = ({ scale, scroll }: ZoomView) => {
    animation?.stop();
    animation = undefined;
    view = { scale, scroll: geometry.limitScroll({ scale, scroll }) };
    stage.rest(geometry, view);
    report();
  };

  const showAll = () => rest({ scale: geometry.minimumScale, scroll: { x: 0, y: 0 } });

  /** `getView` goes from 0, the current view, to 1. */
  const animateTo = (getView: (progress: number) => ZoomView) => {
    animation?.stop();
    if (!isAnimated) return rest(getView(1));
    animation = animate(0, 1, {
      ...transition,
      onUpdate: (progress) => move(getView(progress)),
      onComplete: () => rest(getView(1)),
    });
  };

  const scrollTo = (to: Point) => {
    const { scale, scroll } = view;
    animateTo((progress) => ({
      scale,
      scroll: {
        x: interpolate(scroll.x, to.x, progress),
        y: interpolate(scroll.y, to.y, progress),
      },
    }));
  };

  /**
   * Keeps what is at this point of the viewport in its place. If buttons or the pinned part will lie over what was
   * tapped there, it moves aside. Returns whether it does.
   */
  const zoomTo = (target: number, point = getCentre(), tapped?: Element | null) => {
    const from = view.scale;
    const to = geometry.snapScale(target);
    const place = geometry.getPlaceAt(point, view);
    let way: Point = { x: 0, y: 0 };
    if (tapped && to > from) {
      const factor = to / from;
      const { left, right, top, bottom } = stage.getBox(tapped);
      const box = {
        left: interpolate(point.x, left, factor),
        right: interpolate(point.x, right, factor),
        top: interpolate(point.y, top, factor),
        bottom: interpolate(point.y, bottom, factor),
      };
      way = getWayOut(box, point, stage.getCovers(factor), geometry.viewport);
    }
    animateTo((progress) => {
      const goal = { x: point.x + way.x * progress, y: point.y + way.y * progress };
      return geometry.getViewOf(place, goal, interpolate(from, to, progress));
    });
    return way.x !== 0;
  };

  showAll();

  return {
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    getScale: () => view.scale,
    getMinimumScale: () => geometry.minimumScale,
    getScroll: () => geometry.limitScroll(view),
    /** Where the content starts in the viewport. */
    getStart: () => geometry.getStart(view),
    getScrollRange: () => geometry.getRange(view.scale),
    isZoomedIn,

    zoomTo,
    isCover: stage.isCover,
    /** Whether zooming there would change anything. */
    canZoomTo: (target: number) => geometry.snapScale(target) !== view.scale,
    /** By parts of the viewport's width and height. */
    panBy: (x: number, y: number) => {
      const { scale, scroll } = view;
      const { width, height } = geometry.viewport;
      const target = { x: scroll.x + x * width, y: scroll.y + y * height };
      scrollTo(geometry.limitScroll({ scale, scroll: target }));
    },

    drag: (x: number, y: number) => {
      animation?.stop();
      const { scale, scroll } = view;
      move({ scale, scroll: { x: scroll.x - x, y: scroll.y - y } });
    },
    /** Returns a function that follows the fingers by their distance, relative to the start. */
    startPinch: (origin: Point) => {
      animation?.stop();
      const { scale } = view;
      const place = geometry.getPlaceAt(origin, view);
      return (factor: number, centre: Point) =>
        move(geometry.getViewOf(place, centre, scale * factor));
    },
    /** Lets the content spring back into its limits. */
    endGesture: (point?: Point) => {
      if (!stage.isMoving()) return;
      const scale = geometry.limitScale(view.scale);
      const scroll = geometry.limitScroll(view);
      if (scale !== view.scale) zoomTo(scale, point);
      else if (scroll.x === view.scroll.x && scroll.y === view.scroll.y) rest(view);
      else scrollTo(scroll);
    },

    /** Keeps the scale if the guest has zoomed in. */
    handleResize: () => {
      const size = stage.getViewportSize();
      const { width, height } = geometry.viewport;
      // A hidden page has no size.
      if (size.width === 0 || (size.width === width && size.height === height)) return;
      const wasZoomedIn = isZoomedIn();
      const corner = { x: 0, y: 0 };
      const place = geometry.getPlaceAt(corner, view);
      geometry = measure();
      if (wasZoomedIn && isZoomedIn()) rest(geometry.getViewOf(place, corner, view.scale));
      else showAll();
    },
    /** After the browser has scrolled by itself. */
    handleScroll: () => {
      if (stage.isMoving()) return;
      view = { scale: view.scale, scroll: stage.getScroll() };
      report();
    },
    stop: () => animation?.stop(),
  };
};
export type ZoomControls = ReturnType<typeof createZoomControls>;
