/*
 * Draws the button that shows the chosen option, the placeholder or a loading icon, and builds its
 * accessible name. The open state belongs to the parent: the button only displays `isOpen` and
 * reports clicks through `onPress`, which is dropped while loading. The name is put together from
 * the label and the displayed value, so that a screen reader reads both.
 */
import type { Ref } from "react";
import { displayTextToString } from "ulk-domain/notifications";
import { ExpandContentIndicator } from "../../basics/accordion/ExpandContentIndicator.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAssets } from "../../frame/useUlkContext.ts";
import { Label } from "../field/Label.tsx";
import { DefaultDropdownOptionTemplate } from "./DefaultDropdownOptionTemplate.tsx";
import type { DropdownOption, DropdownProps } from "./DropdownProps.ts";

interface DropdownButtonProps<Option extends DropdownOption> extends DropdownProps<Option> {
  id: string;
  /** The id of the dropdown's label, or of the button itself. */
  nameId: string;
  isOpen: boolean;
  onPress: () => void;
  ref: Ref<HTMLButtonElement>;
}

const css = cssBlock("wx-dropdown-button");

export const DropdownButton = <Option extends DropdownOption>(
  props: DropdownButtonProps<Option>,
) => {
  const { id, label, isClickableLabel, children, loading, style, mode, isOpen, onPress } = props;
  const { loadingIconName } = useAssets();
  // Undefined also when `value` matches none of the options, in which case the placeholder is
  // shown.
  const chosen = props.options.find(({ value }) => value === props.value);
  const Preview =
    props.optionPreviewTemplate ?? props.optionTemplate ?? DefaultDropdownOptionTemplate;

  // Lets `aria-labelledby` point at the value alone, apart from the label and the icon.
  const valueId = `${id}_value`;
  // Set only if the label isn't visible anywhere, neither above the button nor inside it. It then
  // becomes the `aria-label`.
  const hiddenLabel = !children && !isClickableLabel && label;
  // With the id "city" and a visible label, the button is named by "city_label city_value". With a
  // hidden label it is "city city_value": the button refers to itself, which brings in its
  // `aria-label`, and then to the value. With a clickable label neither attribute is set, and the
  // name comes from the button's content.
  const isNamedByLabel = Boolean(children ?? hiddenLabel);
  // `aria-required` isn't allowed on a button, so it is set on the list.
  const { "aria-required": _required, ...ariaAttributes } = props.ariaAttributes ?? {};
  return (
    <button
      {...ariaAttributes}
      ref={props.ref}
      id={id}
      type="button"
      className={css.block({ loading, style, mode })}
      disabled={props.disabled}
      // A disabled button would lose the focus.
      aria-disabled={loading || undefined}
      aria-haspopup="dialog"
      aria-expanded={isOpen}
      aria-label={hiddenLabel ? displayTextToString(hiddenLabel) : undefined}
      aria-labelledby={isNamedByLabel ? `${props.nameId} ${valueId}` : undefined}
      aria-describedby={props.helpTextId}
      onClick={loading ? undefined : onPress}
    >
      <span className={css.element("wrapper")}>
        {label && isClickableLabel && !children && (
          <Label text={label} className={css.element("label", { clickable: true })} />
        )}
        <span id={valueId} className={css.element("value", { placeholder: !chosen })}>
          {chosen ? <Preview {...chosen} /> : props.placeholder}
        </span>
        <span className={css.element("icon-button", { type: loading && "loading" })}>
          <ExpandContentIndicator
            isExpanded={isOpen}
            iconName={
              loading
                ? (props.buttonLoadingIconName ?? loadingIconName)
                : (props.buttonIconName ?? "triangle-down")
            }
          />
        </span>
      </span>
    </button>
  );
};
DropdownButton.displayName = "DropdownButton";
