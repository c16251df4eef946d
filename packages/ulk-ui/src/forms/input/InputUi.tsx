import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import type { InputProps } from "./InputProps.ts";
import { inputModeForType, InputType } from "./InputType.ts";
import { useTextControl } from "./useTextControl.ts";
import "./Input.css";

const wrapperCss = cssBlock("wx-input-wrapper");
const css = cssBlock("wx-input");

/** The input that is drawn where the app has none of its own. */
export const InputUi = (props: InputProps) => {
  const { type = InputType.Text, inputMode = inputModeForType(props.type), style } = props;
  const { assets } = useUlkContext();
  const { modifiers, attributes } = useTextControl(props);

  return (
    <span className={wrapperCss.block(modifiers)}>
      {props.children}
      <input
        {...attributes}
        type={type}
        inputMode={inputMode}
        autoComplete={props.autoCompleteType}
        className={css.block({ style }, props.className)}
      />
      {props.enableValidatingIndicator && props.isValidating && (
        <Icon
          name={props.validatingIconName ?? assets.loadingIconName}
          className={wrapperCss.element("validating-icon")}
        />
      )}
    </span>
  );
};
InputUi.displayName = "InputUi";
