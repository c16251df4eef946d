/*
 * Draws a password input together with a list of rules, each marked as initial, valid or invalid.
 * No status is stored: the marks are computed at each render from the value and the style in the
 * props, so they follow whatever the owner passes. An id shared by the input and the help text
 * makes the rules part of the input's description.
 */
import { Icon } from "../../basics/icon/Icon.tsx";
import { VisuallyHidden } from "../../basics/visually-hidden/VisuallyHidden.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { PasswordRule } from "../../frame/settings/fieldValidation.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { HelpTextStyle } from "../../frame/vocabulary.ts";
import { HelpText, helpTextIdOf } from "../field/HelpText.tsx";
import type { InputProps } from "../input/InputProps.ts";
import { PasswordInput } from "./PasswordInput.tsx";
import "./PasswordRuleChecker.css";

const PasswordRuleStatus = {
  Initial: "Initial",
  Valid: "Valid",
  Invalid: "Invalid",
} as const;
type PasswordRuleStatus = keyof typeof PasswordRuleStatus;

const css = cssBlock("wx-password-rule-checker");
const listCss = cssBlock("wx-password-rule-checker-rule-list");
const ruleCss = cssBlock("wx-password-rule-checker-rule");

/**
 * A rule that isn't met becomes invalid only with the error style. For a rule that asks for an
 * uppercase letter, "abcdefg1" gives `Initial` at first, and `Invalid` once the field shows an
 * error.
 */
const getPasswordRuleStatus = (
  { regExpression }: PasswordRule,
  password: string,
  style?: HelpTextStyle,
): PasswordRuleStatus => {
  // An empty password meets no rule, not even one whose expression would match empty text. A match
  // anywhere is enough, unless the expression has its own anchors.
  if (password && new RegExp(regExpression).test(password)) return PasswordRuleStatus.Valid;
  return style === HelpTextStyle.Error ? PasswordRuleStatus.Invalid : PasswordRuleStatus.Initial;
};

const PasswordRuleCheckerRule = (props: { rule: PasswordRule; status: PasswordRuleStatus }) => {
  const { rule, status } = props;
  const { assets, accessibilityText } = useUlkContext();
  const { passwordRuleMetAriaLabel, passwordRuleNotMetAriaLabel } = accessibilityText;
  // Initial and invalid differ for the eye only: screen readers hear "not met" for both.
  const isMet = status === PasswordRuleStatus.Valid;
  // Because of the record type, a new status without an icon doesn't compile.
  const iconNames: Record<PasswordRuleStatus, string> = {
    Initial: assets.passwordRuleCheckerInitialIconName,
    Valid: assets.passwordRuleCheckerSuccessIconName,
    Invalid: assets.passwordRuleCheckerInvalidIconName,
  };
  return (
    <li className={ruleCss.block({ status })}>
      <Icon name={iconNames[status]} className={ruleCss.element("icon", { [status]: true })} />
      {rule.displayText}
      <VisuallyHidden as="span">
        {` (${isMet ? passwordRuleMetAriaLabel : passwordRuleNotMetAriaLabel})`}
      </VisuallyHidden>
    </li>
  );
};

interface PasswordRuleCheckerProps extends InputProps {
  rules: readonly PasswordRule[];
}

/** An input for a new password, with its rules, which are marked while typing. */
export const PasswordRuleChecker = (props: PasswordRuleCheckerProps) => {
  const { rules, className, ...input } = props;
  const { passwordRuleCheckerHelpText } = useUlkContext().displayText.form;
  // Without rules no help text is drawn, so the input must not refer to its id.
  const helpTextId = rules.length > 0 ? helpTextIdOf(input.id) : undefined;
  // The texts of the rules are the React keys, so they have to differ within a list. A value that
  // is still undefined is tested as empty text.
  return (
    <div className={css.block({}, className)}>
      <PasswordInput {...input} helpTextId={helpTextId} />
      {rules.length > 0 && (
        <HelpText
          id={helpTextId}
          className={css.element("help-text")}
          style={input.style}
          text={passwordRuleCheckerHelpText}
        >
          <ul className={listCss.block()}>
            {rules.map((rule) => (
              <PasswordRuleCheckerRule
                key={rule.displayText}
                rule={rule}
                status={getPasswordRuleStatus(rule, String(input.value ?? ""), input.style)}
              />
            ))}
          </ul>
        </HelpText>
      )}
    </div>
  );
};
PasswordRuleChecker.displayName = "PasswordRuleChecker";
