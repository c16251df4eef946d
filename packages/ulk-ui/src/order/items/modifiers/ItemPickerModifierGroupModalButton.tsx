/*
 * Renders a button that sums up a modifier group, and a modal that holds the group's modifiers.
 * The parent supplies the texts and the validity, and only whether the modal is open is kept here.
 * Closing neither saves nor reverts anything, because the modifiers passed as children store each
 * choice themselves.
 */
import { useState } from "react";
import type { ReactNode } from "react";
import { Button } from "../../../basics/button/Button.tsx";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { Icon } from "../../../basics/icon/Icon.tsx";
import { Modal } from "../../../basics/modal/Modal.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { ButtonColor, Size } from "../../../frame/vocabulary.ts";
import type { HeadingLevel } from "../../../frame/vocabulary.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import "./ItemPickerModifierGroupModalButton.css";

interface ItemPickerModifierGroupModalButtonProps {
  /**
   * Rendered twice, in the button and in the heading of the modal, so it must not contain anything
   * that has to be unique on the page, such as an id.
   */
  title: ReactNode;
  subtitle?: string;
  /**
   * Appears in the button only. The modal repeats the title and the subtitle, but not this.
   */
  error: ReactNode;
  /**
   * Changes only the styling of the subtitle; the message itself comes in through the error.
   */
  isInvalid: boolean;
  hasSelection: boolean;
  /**
   * Applies to the title in the button. The heading in the modal doesn't use it.
   */
  headingLevel: HeadingLevel;
  /** The modifiers. */
  children: ReactNode;
}

const css = cssBlock("wx-item-picker-modifier-group-modal-button");
const modalCss = cssBlock("wx-item-picker-modifier-group-modal");

/** Opens the modifiers of a group in a modal of their own. */
export const ItemPickerModifierGroupModalButton = (
  props: ItemPickerModifierGroupModalButtonProps,
) => {
  const { title, subtitle, error, isInvalid, hasSelection, headingLevel, children } = props;
  const { modifierGroupModalSubmitButtonLabel } = useItemPicker().displayText;
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the modal's own way of closing and the button in its footer, so both do exactly the
  // same. The footer button doesn't check whether the group is complete.
  const close = () => setIsOpen(false);
  const subtitleElement = subtitle && (
    <span className={css.element("subtitle", { invalidSelection: isInvalid })}>{subtitle}</span>
  );
  return (
    <div className={css.block()}>
      <button type="button" className={css.element("button")} onClick={() => setIsOpen(true)}>
        <span className={css.element("description")}>
          <Heading level={headingLevel} className={css.element("title")}>
            {title}
          </Heading>
          {subtitleElement}
        </span>
        <span className={css.element("icon")}>
          <Icon
            name={hasSelection ? "pencil" : "plus"}
            className={css.element(hasSelection ? "edit-icon" : "add-icon")}
          />
        </span>
        <span className={css.element("error")}>{error}</span>
      </button>
      <Modal
        show={isOpen}
        onClose={close}
        className={modalCss.block()}
        heading={
          <span className={modalCss.element("header")}>
            {title}
            {subtitleElement}
          </span>
        }
        footer={
          <div className={modalCss.element("footer")}>
            <Button
              className={modalCss.element("close-button")}
              color={ButtonColor.Primary}
              size={Size.Large}
              label={modifierGroupModalSubmitButtonLabel}
              onClick={close}
            />
          </div>
        }
      >
        {children}
      </Modal>
    </div>
  );
};
ItemPickerModifierGroupModalButton.displayName = "ItemPickerModifierGroupModalButton";
