/*
 * Shows a button to add a comment or, once there is one, the comment and a button to change it.
 * Both buttons open the same modal, which hands the new text to `onChangeValue`; the `value` that
 * comes back then decides which of the two is drawn. Only whether the modal is open is kept here.
 * The focus is dealt with after closing, when the new button may be in place.
 */
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { Button } from "../../basics/button/Button.tsx";
import type { FocusHandle } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { focusNextButton } from "../../frame/focusNextButton.ts";
import type { FieldValidationConfig } from "../../frame/settings/fieldValidation.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { ButtonColor, ModalMode, Size } from "../../frame/vocabulary.ts";
import { TextInputModal } from "../text-input-modal/TextInputModal.tsx";
import "./CommentInput.css";

interface CommentInputProps {
  value?: string;
  onChangeValue: (value: string) => unknown;
  validationConfig: FieldValidationConfig;
  displayText: {
    addCommentButtonLabel: string;
    addCommentPromptTitle: DisplayTextLabel;
    changeCommentPromptTitle: DisplayTextLabel;
    commentLabel: string;
    changeCommentButtonLabel: string;
    commentPromptSubmitButtonLabel: string;
    requiredMessage?: DisplayTextLabel;
    lengthMessage?: DisplayTextLabel;
  };
  assets: { addCommentButtonIconName?: string; changeCommentButtonIconName?: string };
  /**
   * Told about opening as well as closing.
   */
  onModalOpenStateChange?: (isOpen: boolean) => void;
  className?: string;
}

const css = cssBlock("wx-comment-input");

/** A comment for the kitchen or the counter, written in a modal. */
export const CommentInput = observer((props: CommentInputProps) => {
  const { value, onChangeValue, displayText, assets, onModalOpenStateChange } = props;
  const { i18n, displayText: texts } = useUlkContext();
  const [isOpen, setIsOpen] = useState(false);
  // Unlike the buttons, this element stays the same when a comment is added or emptied, so the
  // search for a button to focus can start from it.
  const root = useRef<HTMLDivElement>(null);
  // Both buttons use this ref. Only one of them is drawn at a time, so it points to the current
  // one.
  const button = useRef<FocusHandle>(null);
  // An empty comment counts as none, and brings back the button to add one.
  const hasValue = Boolean(value);

  // Opening and closing both go through here, which keeps the caller's callback in step with the
  // state.
  const setOpen = (isNowOpen: boolean) => {
    onModalOpenStateChange?.(isNowOpen);
    setIsOpen(isNowOpen);
  };
  // The button that opened the modal may have been replaced by the other one.
  const goOn = () => {
    // The ref is the fallback, for when the root is gone or `focusNextButton` reports no success.
    if (!root.current || !focusNextButton(root.current)) button.current?.focus();
  };
  // The two buttons differ in looks and texts only. Neither can open the modal while an order
  // action is in progress; asking for that during the render lets `observer` follow the MobX state
  // behind it.
  const shared = {
    ref: button,
    disabled: isOrderActionInProgress(),
    onClick: () => setOpen(true),
  };
  return (
    <div ref={root} className={css.block({ hasValue }, props.className)}>
      {hasValue ? (
        <>
          <Button
            {...shared}
            color={ButtonColor.Tertiary}
            label={displayText.changeCommentButtonLabel}
            iconName={assets.changeCommentButtonIconName}
            className={css.element("change-button")}
          />
          <span className={css.element("label")}>{displayText.commentLabel}</span>
          <span className={css.element("value")}>
            {i18n.template(texts.order.patronCommentFormat, { comment: value })}
          </span>
        </>
      ) : (
        <Button
          {...shared}
          size={Size.Large}
          label={displayText.addCommentButtonLabel}
          iconName={assets.addCommentButtonIconName}
          className={css.element("add-button")}
        />
      )}
      <TextInputModal
        show={isOpen}
        onClose={() => setOpen(false)}
        onAfterClose={goOn}
        className={css.element("modal")}
        mode={ModalMode.Overlay}
        heading={
          hasValue ? displayText.changeCommentPromptTitle : displayText.addCommentPromptTitle
        }
        value={value}
        onChangeValue={onChangeValue}
        validationConfig={{ input: props.validationConfig }}
        submitLabel={displayText.commentPromptSubmitButtonLabel}
        label={displayText.commentLabel}
        showLabel={false}
        requiredMessage={displayText.requiredMessage}
        lengthMessage={displayText.lengthMessage}
      />
    </div>
  );
});
CommentInput.displayName = "CommentInput";
