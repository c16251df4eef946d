/*
 * Switches an input between hidden and readable text with a button. The choice is kept in local
 * state, so a newly mounted input starts hidden. The remaining props go on to `Input`, while
 * `className` goes to the element around both.
 */
import { useState } from "react";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { Input } from "../input/Input.tsx";
import type { InputProps } from "../input/InputProps.ts";
import { InputType } from "../input/InputType.ts";

const css = cssBlock("wx-password-input");

/** A password input with a button to show the password. */
export const PasswordInput = ({ className, ...input }: InputProps) => {
  const { accessibilityText, assets } = useUlkContext();
  const [isShown, setIsShown] = useState(false);
  // The type comes after the spread, so a `type` from the caller has no effect. The button has its
  // own type, as it would submit a form otherwise, and the Tab key skips it.
  return (
    <div className={css.block({}, className)}>
      <Input {...input} type={isShown ? InputType.Text : InputType.Password} />
      <button
        type="button"
        tabIndex={-1}
        className={css.element("visibility-button")}
        aria-label={
          isShown
            ? accessibilityText.passwordInputHidePasswordButtonAriaLabel
            : accessibilityText.passwordInputShowPasswordButtonAriaLabel
        }
        // The input keeps the focus. Otherwise the keyboard would close, and the password be validated.
        onMouseDown={(event) => event.preventDefault()}
        onClick={() => setIsShown(!isShown)}
      >
        <Icon
          name={isShown ? assets.passwordInputVisibleIconName : assets.passwordInputHiddenIconName}
        />
      </button>
    </div>
  );
};
PasswordInput.displayName = "PasswordInput";
