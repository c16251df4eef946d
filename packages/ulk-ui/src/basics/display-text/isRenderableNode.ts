import { isValidElement } from "react";
import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";

/** Tells drawn content from a text of the settings, where either may be given. */
export const isRenderableNode = (value: DisplayTextLabel | ReactNode): value is ReactNode =>
  isValidElement(value) || (Array.isArray(value) && value.some(isValidElement));
