import type { MouseEvent } from "react";
import type { PressEvent } from "react-aria-components";
import type { ButtonProps } from "./Button.tsx";

/** Hands a click on a button to its handler, and keeps it from a row around that can be clicked too. */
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
  let goesOn = false;
  const continuePropagation = () => {
    goesOn = true;
  };
  const keys = { shiftKey, ctrlKey, metaKey, altKey };
  onClick({ type: "press", pointerType, target, x, y, ...keys, continuePropagation });
  if (!goesOn) click.stopPropagation();
};
