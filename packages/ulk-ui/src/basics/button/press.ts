import type { MouseEvent } from "react";
import type { PressEvent } from "react-aria-components";
import type { ButtonProps } from "./Button.tsx";

/** Calls a button's handler, and stops the click from reaching a clickable row around the button. */
export const press = (
  click: MouseEvent<Element>,
  onClick: ButtonProps["onClick"],
  pointerType: PressEvent["pointerType"] = click.detail === 0 ? "keyboard" : "mouse",
) => {
  if (!onClick) return;
  const {
    currentTarget: target,
    clientX: x,
    clientY: y,
    shiftKey,
    ctrlKey,
    metaKey,
    altKey,
  } = click;
  let isPropagated = false;
  const continuePropagation = () => {
    isPropagated = true;
  };
  const keys = { shiftKey, ctrlKey, metaKey, altKey };
  onClick({ type: "press", pointerType, target, x, y, ...keys, continuePropagation });
  if (!isPropagated) click.stopPropagation();
};
