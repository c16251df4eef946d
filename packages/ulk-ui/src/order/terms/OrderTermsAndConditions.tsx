/*
 * Draws the chain's terms as a checkbox or as plain text, depending on the configured mode.
 * Whether they are accepted is kept in the domain's order state, not in the component: ticking
 * writes it there, and the observer redraws from it. The Error state comes from the check made
 * before paying and turns on the required message. The exported component wraps all this with
 * default texts and a schema for its props.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useId } from "react";
import { configurationSettings, OrderTermsAndConditionsMode } from "ulk-domain/configuration";
import { logger } from "ulk-domain/logger";
import {
  getTermsAndConditionsState,
  setTermsAndConditionsAccepted,
  TermsAndConditionsState,
} from "ulk-domain/order/completion";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { CheckboxInput } from "../../forms/checkbox/CheckboxInput.tsx";
import { Field } from "../../forms/field/Field.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { displayTextValueSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { HelpTextStyle } from "../../frame/vocabulary.ts";
import { dismissTermsNotAcceptedNotification } from "./termsNotification.ts";
import "./OrderTermsAndConditions.css";

/**
 * The ${cinemaChainName} part is a placeholder inside an ordinary string, not interpolation.
 */
const defaults = {
  displayText: {
    label: "Yes, I agree to the Terms and Conditions of ${cinemaChainName}",
    requiredMessage: "Please agree to the terms and conditions to continue.",
  },
};

/**
 * The label gets a check of its own; the other text keeps the one textsSchema gives it.
 */
const schema = validators.object({
  displayText: textsSchema(defaults.displayText, { label: displayTextValueSchema }),
});

type TermsProps = CheckedBy<typeof schema>;

/**
 * The notification code looks for an input inside this class to focus the box, so renaming the
 * block here alone would break that.
 */
const css = cssBlock("wx-order-terms-and-conditions");

/**
 * Only ticking removes the notification. Unticking merely changes the state.
 */
const accept = (isAccepted: boolean) => {
  setTermsAndConditionsAccepted(isAccepted);
  if (isAccepted) dismissTermsNotAcceptedNotification();
};

export const TermsToAccept = observer(({ displayText }: TermsProps) => {
  const id = useId();
  const state = getTermsAndConditionsState();
  // Error is distinct from NotAccepted: a box that was never ticked looks normal until the guest
  // tries to go on without it.
  const isMissing = state === TermsAndConditionsState.Error;
  // Field and checkbox get the same id, which ties the label to its input.
  return (
    <Field
      id={id}
      className={css.block()}
      showLabel={false}
      label={displayText.label}
      style={isMissing ? HelpTextStyle.Error : HelpTextStyle.Normal}
      helpText={isMissing ? displayText.requiredMessage : undefined}
    >
      <CheckboxInput
        id={id}
        optionValue="order-terms-and-conditions"
        value={state === TermsAndConditionsState.Accepted}
        disabled={isOrderActionInProgress()}
        onChangeValue={accept}
      />
    </Field>
  );
});
TermsToAccept.displayName = "TermsToAccept";

/**
 * Contains no input, so there is nothing to focus or to accept here.
 */
export const TermsToRead = ({ displayText }: TermsProps) => (
  <div className={css.block()}>
    <DisplayText label={displayText.label} className={css.element("label")} />
  </div>
);
TermsToRead.displayName = "TermsToRead";

const UnsupportedTerms = ({ mode }: { mode: string }) => {
  // Logged in an effect that depends on the mode, so redrawing with the same mode doesn't repeat
  // the warning.
  useEffect(() => logger.warn(`Unsupported OrderTermsAndConditionsMode: ${mode}.`), [mode]);
  return null;
};
UnsupportedTerms.displayName = "UnsupportedTerms";

/** The chain's terms, to accept or only to read before paying. */
export const OrderTermsAndConditions = observer((props: TermsProps) => {
  const mode = configurationSettings.data.order.termsAndConditionsMode;
  if (mode === OrderTermsAndConditionsMode.Explicit) return <TermsToAccept {...props} />;
  if (mode === OrderTermsAndConditionsMode.Passive) return <TermsToRead {...props} />;
  // An unknown mode draws nothing and leaves a warning in the log, rather than breaking the page
  // around it.
  return <UnsupportedTerms mode={mode} />;
});
OrderTermsAndConditions.displayName = "OrderTermsAndConditions";

export const WexelOrderTermsAndConditionsComponent = publicComponent(
  OrderTermsAndConditions,
  defaults,
  schema,
);
