import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { slot } from "../../frame/slot.tsx";
import type { ModalMode } from "../../frame/vocabulary.ts";
import type { ImageProps } from "../image/Image.tsx";

export interface ModalProps {
  show: boolean;
  /** Called when it begins to open, and again when its content is on the page and can take focus. */
  onOpen?: () => void;
  /** Asks to close: whoever shows the modal decides. */
  onClose?: () => void;
  /** Called when it has left the page. */
  onAfterClose?: () => void;
  className?: string;
  anchoredToTop?: boolean;
  /** Auto unless given. */
  mode?: ModalMode;
  heading?: DisplayTextLabel | ReactNode;
  closeButtonIconName?: string;
  /** Yes unless given. Escape asks to close even so. */
  canBeClosed?: boolean;
  /** A picture in place of the heading. */
  headerImageProps?: ImageProps;
  /** In place of heading and picture. */
  header?: ReactNode;
  /** Names the arrangement of the footer for its look. */
  footerLayout?: string;
  footer?: ReactNode;
  children?: ReactNode;
}

export const Modal = slot<ModalProps>("Modal");
