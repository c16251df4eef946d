import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import type { KeyboardEvent, ReactNode, RefObject } from "react";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { ZoomButtonsPosition } from "../../../frame/settings/seatPickerVocabulary.ts";
import { useAnimationConfig } from "../../../frame/useUlkContext.ts";
import { createZoomControls } from "./createZoomControls.ts";
import type { ZoomControls } from "./createZoomControls.ts";
import type { ZoomElements } from "./createZoomStage.ts";
import { useZoomGestures } from "./useZoomGestures.ts";
import { zoomActions, ZoomControllerButtons } from "./ZoomControllerButtons.tsx";
import type { ZoomControllerButtonType } from "./ZoomControllerButtons.tsx";
import type { Point, Size } from "./ZoomGeometry.ts";
import "./ZoomController.css";

interface ZoomControllerProps {
  /** The content's own size in pixels. */
  contentDimensions: Size;
  showZoomButtons: boolean;
  showPanButtons: boolean;
  zoomButtonsPosition: ZoomButtonsPosition;
  /** With how far the content reaches beyond the left and the upper edge. */
  onScrollPositionChange?: (position: Point) => void;
  /** Called before a double tap zooms, as its first tap has already reached the content. */
  onUndoTap?: () => void;
  /** A part of the content that stays at the left edge. */
  pinned?: RefObject<HTMLElement | null>;
  /** Only the keys still zoom and scroll. */
  isDisabled?: boolean;
  className?: string;
  children?: ReactNode;
}

const css = cssBlock("wx-zoom-controller");
const viewportCss = cssBlock("wx-zoom-controller-viewport");

const typesOfKeys = new Map<string, ZoomControllerButtonType>([
  ["+", "ZoomIn"],
  ["=", "ZoomIn"],
  ["-", "ZoomOut"],
  ["_", "ZoomOut"],
  ["ArrowUp", "PanUp"],
  ["ArrowDown", "PanDown"],
  ["ArrowLeft", "PanLeft"],
  ["ArrowRight", "PanRight"],
]);

/** Shows all of a large content first, and lets the guest zoom in and move around. */
export const ZoomController = (props: ZoomControllerProps) => {
  const { contentDimensions, onScrollPositionChange, onUndoTap, pinned, className, children } =
    props;
  const { isDisabled = false, showZoomButtons, showPanButtons, zoomButtonsPosition } = props;
  const { width, height } = contentDimensions;
  const { enableAnimations } = useAnimationConfig();
  const viewport = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const buttons = useRef<HTMLDivElement>(null);
  const [controls, setControls] = useState<ZoomControls>();
  const madeFor = useRef("");

  const getControls = useEffectEvent((elements: ZoomElements) => {
    const key = [width, height, enableAnimations].join();
    // A refresh of the page leaves the hall as large as the guest has made it.
    if (controls && madeFor.current === key) return controls;
    madeFor.current = key;
    controls?.stop();
    return createZoomControls(elements, { width, height }, enableAnimations);
  });
  useLayoutEffect(() => {
    if (!viewport.current || !content.current) return undefined;
    const created = getControls({
      viewport: viewport.current,
      content: content.current,
      buttons: buttons.current,
      pinned,
    });
    setControls(created);
    const observer = new ResizeObserver(created.handleResize);
    observer.observe(viewport.current);
    return () => observer.disconnect();
  }, [width, height, enableAnimations, pinned]);

  useEffect(
    () =>
      controls?.subscribe(() => {
        const { x, y } = controls.getStart();
        onScrollPositionChange?.({ x: -x, y: -y });
      }),
    [controls, onScrollPositionChange],
  );

  const gestures = useZoomGestures({ viewport, controls, isDisabled, onUndoTap });

  const handleKeyDown = (event: KeyboardEvent) => {
    const type = typesOfKeys.get(event.key);
    if (!type || !controls) return;
    event.preventDefault();
    event.stopPropagation();
    zoomActions[type].act(controls);
  };

  return (
    <div
      className={css.block({ showPanButtons, showZoomButtons }, className)}
      onKeyDown={handleKeyDown}
      {...gestures}
    >
      {/* Gives the viewport the proportions of its content. */}
      <svg
        className={css.element("proportions")}
        viewBox={`0 0 ${width} ${height}`}
        style={{ maxWidth: width }}
        aria-hidden="true"
      />
      <div ref={viewport} className={viewportCss.block()} onScroll={controls?.handleScroll}>
        <div className={viewportCss.element("content-wrapper")}>
          <div ref={content} className={viewportCss.element("content")}>
            {/* Once its size is known, so that it is laid out only once. */}
            {controls && children}
          </div>
        </div>
      </div>
      <ZoomControllerButtons
        ref={buttons}
        {...{ controls, isDisabled, showPanButtons, showZoomButtons, zoomButtonsPosition }}
      />
    </div>
  );
};
ZoomController.displayName = "ZoomController";
