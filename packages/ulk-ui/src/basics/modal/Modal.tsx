import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { slot } from "../../frame/slot.tsx";
import type { ModalMode } from "../../frame/vocabulary.ts";
import type { ImageProps } from "../image/Image.tsx";

export interface ModalProps {
  show: boolean;
  /** Called when it starts to open, and again when its content is mounted and can take the focus. */
  onOpen?: () => void;
  /** Called to request closing: the modal closes when `show` becomes false. */
  onClose?: () => void;
  /** Called when it has been removed from the page. */
  onAfterClose?: () => void;
  className?: string;
  anchoredToTop?: boolean;
  /** By default `Auto`. */
  mode?: ModalMode;
  heading?: DisplayTextLabel | ReactNode;
  closeButtonIconName?: string;
  /** By default true. Escape calls `onClose` in any case. */
  canBeClosed?: boolean;
  /** A picture instead of the heading. */
  headerImageProps?: ImageProps;
  /** Replaces heading and picture. */
  header?: ReactNode;
  /** A CSS modifier of the footer. */
  footerLayout?: string;
  footer?: ReactNode;
  children?: ReactNode;
}

export const Modal = slot<ModalProps>("Modal");
