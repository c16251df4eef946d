import { cssBlock } from "../../frame/cssBlock.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { useTextField } from "../field/useTextField.ts";
import { AutoCompleteToken } from "../input/AutoCompleteToken.ts";
import { PasswordRuleChecker } from "./PasswordRuleChecker.tsx";

const css = cssBlock("wx-password-field");

/** For a new password. Instead of an error message it marks the rules. */
export const PasswordField = (props: FieldControlProps<string>) => {
  const { validationConfig } = props;
  // So the form gets no message either.
  const { fieldProps, inputProps } = useTextField({ ...props, setHelpText: undefined }, css);
  return (
    <Field {...fieldProps} helpText={undefined}>
      <PasswordRuleChecker
        {...inputProps}
        rules={validationConfig?.type === "Password" ? validationConfig.rules : []}
        autoCompleteType={AutoCompleteToken.NewPassword}
      />
    </Field>
  );
};
PasswordField.displayName = "PasswordField";
