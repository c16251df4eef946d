import { cssBlock } from "../../frame/cssBlock.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { useTextField } from "../field/useTextField.ts";
import { AutoCompleteToken } from "../input/AutoCompleteToken.ts";
import { PasswordRuleChecker } from "./PasswordRuleChecker.tsx";

const css = cssBlock("wx-password-field");

/** For a new password. What is wrong with it is seen in its rules. */
export const PasswordField = (props: FieldControlProps<string>) => {
  const { validationConfig } = props;
  // Nobody above is told either.
  const { fieldProps, inputProps } = useTextField({ ...props, setHelpText: undefined }, css);
  return (
    <Field {...fieldProps} helpText={undefined}>
      <PasswordRuleChecker
        {...inputProps}
        helpTextId={undefined}
        rules={validationConfig?.type === "Password" ? validationConfig.rules : []}
        autoCompleteType={AutoCompleteToken.NewPassword}
      />
    </Field>
  );
};
PasswordField.displayName = "PasswordField";
