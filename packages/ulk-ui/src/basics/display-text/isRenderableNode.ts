import { isValidElement } from "react";
import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";

/** Tells React elements from configurable texts, for props that take both. */
export const isRenderableNode = (value: DisplayTextLabel | ReactNode): value is ReactNode =>
  isValidElement(value) || (Array.isArray(value) && value.some(isValidElement));
