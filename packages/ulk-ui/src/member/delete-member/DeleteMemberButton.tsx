/*
 * Draws a button and, behind it, one of two dialogs: a notice for a member who still has
 * subscriptions, or the form that deletes the account. A single open flag decides whether the
 * dialog is shown; the button sets it, and accepting, cancelling, closing and a successful
 * deletion clear it through the same function. The incoming config and texts are split here, so
 * that the button and the dialogs take their own part and the form gets the rest. The form does
 * the deleting and reports back through its events.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { hasSubscriptions } from "ulk-domain/member/account";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Button } from "../../basics/button/Button.tsx";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { ConfirmationModal } from "../../basics/modal/ConfirmationModal.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { formDisplayTextSchema } from "../../forms/form/formConfig.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import {
  buttonColorSchema,
  childrenSchema,
  displayTextValueSchema,
  sizeSchema,
} from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import { useMemberContext } from "../context/MemberContextValue.ts";
import {
  DeleteMemberForm,
  deleteMemberFormConfigChecks,
  deleteMemberFormDefaults,
  deleteMemberMessages,
} from "./DeleteMemberForm.tsx";
import "./DeleteMemberButton.css";

/**
 * These add the texts of the button and its dialogs to the messages of the form. The same object
 * fills the defaults below and tells the schema which texts there are, so a new text belongs here
 * to reach both.
 */
const texts = {
  ...deleteMemberMessages,
  label: "Delete account",
  modalHeading: "Delete account",
  memberWithSubscriptionMessage:
    "You currently have an ongoing subscription with us. Please contact us to cancel your subscription before deleting your account.",
  memberWithoutSubscriptionMessage:
    "Your account will be deleted within 24 hours of us receiving this information. You will be immediately signed out and won't be able to sign back in or access your upcoming bookings.",
  dismissButtonLabel: "Ok",
};

/**
 * The form's defaults are spread first, which keeps its submit and cancel labels and its
 * validation, while the entries after them add to or replace them.
 */
export const deleteMemberButtonDefaults = {
  config: {
    ...deleteMemberFormDefaults.config,
    color: ButtonColor.Secondary,
    size: Size.Medium,
  },
  displayText: { ...deleteMemberFormDefaults.displayText, ...texts },
  events: {},
  children: undefined,
};

const { fn, object, optional } = validators;

const schema = object({
  /** The form's, and the look of the button that opens it. */
  config: object({ ...deleteMemberFormConfigChecks, color: buttonColorSchema, size: sizeSchema }),
  displayText: textsSchema(texts, {
    ...formDisplayTextSchema,
    memberWithSubscriptionMessage: displayTextValueSchema,
    memberWithoutSubscriptionMessage: displayTextValueSchema,
  }),
  events: object({
    /** The account has been deleted. The member is still signed in for a moment. */
    onMemberDelete: optional(fn()),
  }),
  /** The form's fields. */
  children: childrenSchema,
});

const css = cssBlock("wx-delete-member-button");

/** Opens the form that deletes the account. Subscriptions must be cancelled before. */
export const DeleteMemberButton = observer((props: CheckedBy<typeof schema>) => {
  const { config, events, children } = props;
  // Both dialogs read this flag. If the answer about subscriptions changes while one is open, the
  // next render shows the other one open in its place.
  const [isOpen, setIsOpen] = useState(false);
  const { member } = useMemberContext();
  // This return has to stay below the hooks, as React needs the same hooks to run in each render,
  // with or without a member.
  if (!member) return null;

  // The five texts named here are used in this component. What remains, such as the submit label
  // and the error messages, goes to the form as its own texts.
  const {
    label,
    modalHeading,
    memberWithSubscriptionMessage,
    memberWithoutSubscriptionMessage,
    dismissButtonLabel,
    ...formTexts
  } = props.displayText;
  // Color and size belong to the button only, so they are taken out before the form gets its
  // config.
  const { color, size, ...formConfig } = config;
  const close = () => setIsOpen(false);
  return (
    <div className={css.block()}>
      <Button
        className={css.element("prompt-button")}
        label={label}
        color={color}
        size={size}
        onClick={() => setIsOpen(true)}
      />
      {hasSubscriptions() ? (
        <ConfirmationModal
          className={css.element("with-subscriptions-modal")}
          show={isOpen}
          heading={modalHeading}
          message={memberWithSubscriptionMessage}
          acceptLabel={dismissButtonLabel}
          onAccept={close}
          onCancel={close}
        />
      ) : (
        <Modal
          className={css.element("modal")}
          anchoredToTop
          show={isOpen}
          heading={modalHeading}
          onClose={close}
        >
          <DeleteMemberForm
            assets={{}}
            config={formConfig}
            displayText={formTexts}
            events={{
              onCancelButtonClicked: close,
              // The dialog is closed before the host's handler runs, so a handler that throws
              // can't keep it open. Closing doesn't stop the sign-out that the form has already
              // scheduled.
              onAfterSuccessfulSubmit: () => {
                close();
                // The handler is optional, and without one the deletion ends with the closed
                // dialog.
                events.onMemberDelete?.();
              },
            }}
          >
            <div className={css.element("help-text")}>
              <DisplayText label={memberWithoutSubscriptionMessage} />
            </div>
            {children}
          </DeleteMemberForm>
        </Modal>
      )}
    </div>
  );
});
DeleteMemberButton.displayName = "DeleteMemberButton";

/**
 * Pairs the component with its defaults and its checks, so the three must change together when a
 * prop is added.
 */
export const WexelDeleteMemberButtonComponent = publicComponent(
  DeleteMemberButton,
  deleteMemberButtonDefaults,
  schema,
);
