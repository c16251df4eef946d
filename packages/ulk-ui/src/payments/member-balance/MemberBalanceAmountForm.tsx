/*
 * Lets a member type the amount that their points should pay, and sends it as a payment of the
 * order. The typed amount is local state, limited on each render to the maximum that the parent
 * passes. A successful submit and the cancel button both close the form through the parent, while
 * a failed submit only reports its error and leaves the form open.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { payWithMemberBalance } from "ulk-domain/order/payments";
import type { FocusHandle } from "../../basics/button/Button.tsx";
import { Form } from "../../forms/form/Form.tsx";
import type { FormProps } from "../../forms/form/FormProps.ts";
import { formConfigDefaults } from "../../forms/form/formConfig.ts";
import { CurrencyInput } from "../../forms/number/CurrencyInput.tsx";
import { ButtonColor } from "../../frame/vocabulary.ts";

interface MemberBalanceAmountFormProps {
  className: string;
  /** For screen readers. */
  label: string;
  loadingIconName: string;
  displayText?: FormProps["displayText"];
  /**
   * An empty string means that no amount has been entered.
   */
  initialAmount: number | "";
  maximum: number;
  onError: (error: unknown) => void;
  onClose: () => void;
}

const config = {
  cancelButton: { ...formConfigDefaults.cancelButton, color: ButtonColor.Tertiary },
  submitButton: { ...formConfigDefaults.submitButton, color: ButtonColor.Secondary },
};

/**
 * Nothing is left to check on submit, as the amount is already limited.
 */
const validate = async () => ({ isValid: true });

/**
 * Kept outside of the component so that the ref stays the same function. React would call a new
 * one on each render, which would pull the focus back to the input. It gets null on unmounting.
 */
const focus = (input: FocusHandle | null) => input?.focus();

/** Takes the amount that the member's points are to pay: the input keeps it within the limits. */
export const MemberBalanceAmountForm = observer((props: MemberBalanceAmountFormProps) => {
  const { maximum, onClose } = props;
  // Only the first render reads `initialAmount`. `chosen` keeps what was typed: 12 with a maximum
  // of 3.75 gives an amount of 3.75, and 12 again if the maximum rises.
  const [chosen, setChosen] = useState(props.initialAmount);
  // A gift card may have paid a part since, or the order has become cheaper.
  const amount = chosen === "" ? "" : Math.min(chosen, maximum);
  const disabled = isOrderActionInProgress();
  return (
    <Form
      className={props.className}
      config={config}
      displayText={props.displayText}
      assets={{ submitButtonLoadingIconName: props.loadingIconName }}
      disabled={disabled}
      validator={validate}
      events={{
        // Sends the limited amount, not `chosen`. An empty input becomes undefined, the same as
        // paying without an amount, whereas 0 is sent as 0.
        onSubmit: () => payWithMemberBalance(amount === "" ? undefined : amount),
        onAfterSuccessfulSubmit: onClose,
        onAfterFailedSubmit: props.onError,
        onCancelButtonClicked: onClose,
      }}
    >
      <CurrencyInput
        ref={focus}
        label={props.label}
        value={amount}
        min={0}
        max={maximum}
        disabled={disabled}
        onChangeValue={setChosen}
      />
    </Form>
  );
});
MemberBalanceAmountForm.displayName = "MemberBalanceAmountForm";
