/*
 * Shows a title that opens a message, either in an accordion or in a modal. `ExpandableMessage`
 * first turns empty labels into `undefined`, then chooses: nothing without any text, a plain block
 * with one text, and an opening form only with both. The accordion gets its starting state from
 * the props and is not controlled from here, while the modal's open state lives in
 * `MessageInModal`. Both forms take their class names from the same `css` block.
 */
import { useState } from "react";
import { displayTextToString } from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { Accordion } from "../accordion/Accordion.tsx";
import { AccordionSection } from "../accordion/AccordionSection.tsx";
import { Button } from "../button/Button.tsx";
import { DisplayText } from "../display-text/DisplayText.tsx";
import { Modal } from "../modal/Modal.tsx";
import "./ExpandableMessage.css";

/** Where the message opens. */
export const ExpandMethod = { Accordion: 0, Modal: 1 } as const;
export type ExpandMethod = (typeof ExpandMethod)[keyof typeof ExpandMethod];

interface ExpandableMessageProps {
  title?: DisplayTextLabel;
  message?: DisplayTextLabel;
  /**
   * Read only for the accordion: the modal starts closed whatever is given here.
   */
  startExpanded?: boolean;
  /** Without it the modal has no close button in its footer. */
  closeModalLabel?: string;
  /** By default an accordion. */
  expandMethod?: ExpandMethod;
  className?: string;
}

const css = cssBlock("wx-expandable-message");

/**
 * Rendered only when title and message both have content, so it doesn't check them again. The
 * button shows just an icon, so its label is the title turned into a plain string.
 */
const MessageInModal = ({ title, message, closeModalLabel, className }: ExpandableMessageProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <div className={css.block({ modal: true }, className)}>
      <DisplayText label={title} className={css.element("title")} />
      <Button
        iconOnly
        label={displayTextToString(title)}
        iconName="info-circle"
        className={css.element("modal-button")}
        onClick={() => setIsOpen(true)}
      />
      <Modal
        show={isOpen}
        onClose={close}
        heading={title}
        className={css.element("modal")}
        footer={
          closeModalLabel && (
            <Button
              label={closeModalLabel}
              color={ButtonColor.Primary}
              className={css.element("modal-close-button")}
              onClick={close}
            />
          )
        }
      >
        <DisplayText label={message} className={css.element("message")} />
      </Modal>
    </div>
  );
};

/**
 * An empty array is truthy, so `!label` alone would let it through. An array that holds an empty
 * string still counts as content.
 */
const isEmpty = (label?: DisplayTextLabel) =>
  !label || (Array.isArray(label) && label.length === 0);

/** A title that opens a message. If only one of them is given, it is shown as plain text. */
export const ExpandableMessage = (props: ExpandableMessageProps) => {
  const { startExpanded, expandMethod = ExpandMethod.Accordion, className } = props;
  // Empty labels become `undefined` because `??` below skips only null and undefined. With a title
  // of "" and a message "Hi", `title ?? message` would otherwise give "" and the block would stay
  // blank.
  const title = isEmpty(props.title) ? undefined : props.title;
  const message = isEmpty(props.message) ? undefined : props.message;
  if (!title && !message) return null;
  if (!title || !message)
    return (
      <div className={css.block({ textOnly: true }, className)}>
        <DisplayText
          label={title ?? message}
          className={css.element(title ? "title" : "message")}
        />
      </div>
    );
  // Has to come after the checks above, as the modal gets the props as they were given.
  if (expandMethod === ExpandMethod.Modal) return <MessageInModal {...props} />;
  return (
    <Accordion
      className={css.block({ accordion: true }, className)}
      headingLevel="h3"
      expandIconName="chevron-down"
    >
      <AccordionSection
        id="expandable-message"
        className={css.element("accordion-section")}
        title={<DisplayText label={title} />}
        expandedByDefault={startExpanded}
      >
        <DisplayText label={message} className={css.element("message")} />
      </AccordionSection>
    </Accordion>
  );
};
ExpandableMessage.displayName = "ExpandableMessage";
