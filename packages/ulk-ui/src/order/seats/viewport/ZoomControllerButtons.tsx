/*
 * Defines what zooming and panning do and when they are possible, and draws the buttons for them.
 * The table of actions is shared: the buttons use both parts of an action, while the key handler
 * of ZoomController calls only act. Each button subscribes to the controls itself and reads from
 * them whether its action is available, so the state of the zoom stays in the controls and not in
 * React.
 */
import { useSyncExternalStore } from "react";
import type { Ref } from "react";
import { Button } from "../../../basics/button/Button.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { ZoomButtonsPosition } from "../../../frame/settings/seatPickerVocabulary.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import type { ZoomControls } from "./createZoomControls.ts";
import { maximumScale } from "./ZoomGeometry.ts";

export const ZoomControllerButtonType = {
  ZoomIn: "ZoomIn",
  ZoomOut: "ZoomOut",
  ResetZoom: "ResetZoom",
  PanUp: "PanUp",
  PanDown: "PanDown",
  PanLeft: "PanLeft",
  PanRight: "PanRight",
} as const;
export type ZoomControllerButtonType = keyof typeof ZoomControllerButtonType;

/**
 * Zooming in multiplies by this and zooming out divides by it, so a scale of 1 goes to 1.5 and
 * back to 1.
 */
const zoomStep = 1.5;
/** Of the viewport's size. */
const panStep = 0.25;

/**
 * act doesn't ask isAvailable first, and the keys call it without asking, so the controls have to
 * cope with a movement beyond the edge.
 */
interface ButtonAction {
  act: (controls: ZoomControls) => void;
  isAvailable: (controls: ZoomControls) => boolean;
}

/**
 * One of x and y is -1 or 1 and the other is 0. For PanLeft, pan(-1, 0) moves by -0.25 of the
 * viewport's width.
 */
const pan = (x: number, y: number): ButtonAction => ({
  act: (controls) => controls.panBy(x * panStep, y * panStep),
  // Only one axis is looked at, so a diagonal step would be judged by x alone. Towards the start
  // any position above 0 will do; towards the end more than 1 pixel must be left, so with a range
  // of 300 a position of 298 allows another step and 299.5 doesn't.
  isAvailable: (controls) => {
    const [axis, direction] = x ? (["x", x] as const) : (["y", y] as const);
    const position = controls.getScroll()[axis];
    // The browser rounds scroll positions.
    return direction < 0 ? position > 0 : controls.getScrollRange()[axis] - position > 1;
  },
});

export const zoomActions: Record<ZoomControllerButtonType, ButtonAction> = {
  ZoomIn: {
    act: (controls) => controls.zoomTo(controls.getScale() * zoomStep),
    isAvailable: (controls) => controls.getScale() < maximumScale,
  },
  ZoomOut: {
    act: (controls) => controls.zoomTo(controls.getScale() / zoomStep),
    // At the smallest scale the whole content is in view, so neither this nor a reset has anything
    // to do.
    isAvailable: (controls) => controls.isZoomedIn(),
  },
  ResetZoom: {
    act: (controls) => controls.zoomTo(controls.getMinimumScale()),
    isAvailable: (controls) => controls.isZoomedIn(),
  },
  PanUp: pan(0, -1),
  PanDown: pan(0, 1),
  PanLeft: pan(-1, 0),
  PanRight: pan(1, 0),
};

/**
 * Kept outside the component, because useSyncExternalStore subscribes again whenever it is given
 * another function.
 */
const noSubscription = () => () => undefined;

interface ZoomControllerButtonProps {
  type: ZoomControllerButtonType;
  /** Undefined before the content is measured. */
  controls: ZoomControls | undefined;
  isDisabled: boolean;
}

const buttonCss = cssBlock("wx-zoom-controller-button");

const ZoomControllerButton = ({ type, controls, isDisabled }: ZoomControllerButtonProps) => {
  // The names of the icon and the label are built from the type, as in
  // zoomControllerZoomInButtonIconName, so renaming a type means renaming those keys too.
  const { assets, accessibilityText } = useUlkContext();
  const { act, isAvailable } = zoomActions[type];
  // Drawn again only when it changes, not for each movement.
  const isUsable = useSyncExternalStore(controls?.subscribe ?? noSubscription, () =>
    controls ? isAvailable(controls) : false,
  );
  return (
    <Button
      className={buttonCss.block({ type })}
      iconOnly
      iconName={assets[`zoomController${type}ButtonIconName`]}
      label={accessibilityText[`zoomController${type}ButtonAriaLabel`]}
      disabled={isDisabled || !isUsable}
      onClick={() => controls && act(controls)}
    />
  );
};
ZoomControllerButton.displayName = "ZoomControllerButton";

interface ZoomControllerButtonsProps extends Omit<ZoomControllerButtonProps, "type"> {
  showPanButtons: boolean;
  showZoomButtons: boolean;
  zoomButtonsPosition: ZoomButtonsPosition;
  /**
   * ZoomController hands this element to the zoom controls together with the viewport and the
   * content.
   */
  ref: Ref<HTMLDivElement>;
}

const css = cssBlock("wx-zoom-controller-buttons");
const zoomTypes = ["ZoomIn", "ZoomOut", "ResetZoom"] as const;
const panTypes = ["PanLeft", "PanRight", "PanUp", "PanDown"] as const;

export const ZoomControllerButtons = (props: ZoomControllerButtonsProps) => {
  // What remains in button is the controls and isDisabled, which go on to each button unchanged.
  const { showPanButtons, showZoomButtons, zoomButtonsPosition: position, ref, ...button } = props;
  // The ref then stays null, and the zoom controls are made without an element for the buttons.
  if (!showPanButtons && !showZoomButtons) return null;
  return (
    <div ref={ref} className={css.block()}>
      {showZoomButtons && (
        <div className={css.element("zoom-buttons", { position })}>
          {zoomTypes.map((type) => (
            <ZoomControllerButton key={type} type={type} {...button} />
          ))}
        </div>
      )}
      {showPanButtons && (
        <div className={css.element("pan-buttons")}>
          {panTypes.map((type) => (
            <ZoomControllerButton key={type} type={type} {...button} />
          ))}
        </div>
      )}
    </div>
  );
};
ZoomControllerButtons.displayName = "ZoomControllerButtons";
