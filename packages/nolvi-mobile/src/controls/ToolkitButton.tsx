import { IonButton } from "@ionic/react";
import { useImperativeHandle, useRef } from "react";
import { Icon, press } from "ulk-ui/basics";
import { cssBlock, useAssets } from "ulk-ui/frame";
import type { CssBlock } from "ulk-ui/frame";
import type { MobileButtonProps } from "./MobileButton.tsx";
import "./MobileButton.css";

const ownCss = cssBlock("nm-button");
const libraryCss = cssBlock("wx-button");

/** It has the library's classes too, so that the library's styles for buttons apply. */
const css: CssBlock = {
  block: (modifiers, className) => ownCss.block(modifiers, libraryCss.block(modifiers, className)),
  element: (element, modifiers) =>
    ownCss.element(element, modifiers, libraryCss.element(element, modifiers)),
};
const sizes = { Small: "small", Medium: "default", Large: "large" } as const;
const fills = { Primary: "solid", Secondary: "outline", Tertiary: "clear" } as const;

/** Ionic's button in the library's look. */
export const ToolkitButton = (props: MobileButtonProps) => {
  const {
    label,
    iconOnly: _iconOnly,
    children,
    iconName,
    iconPosition,
    color = "Secondary",
    size = "Medium",
    loading,
    loadingIconName,
    disabled,
    type = "button",
    onClick,
    ariaDescribedBy,
    formId,
    className,
    ref,
    ...toolkit
  } = props;
  const assets = useAssets();
  const element = useRef<HTMLIonButtonElement>(null);
  const focus = () => element.current?.shadowRoot?.querySelector("button")?.focus();
  useImperativeHandle(ref, () => ({ focus }), []);

  return (
    <IonButton
      fill={fills[color] ?? fills.Primary}
      aria-label={label}
      aria-describedby={ariaDescribedBy}
      form={formId}
      // The foot of a page is in the other mode, whose buttons ripple.
      mode="ios"
      {...toolkit}
      ref={element}
      className={css.block({ color, size, loading }, className)}
      size={sizes[size] ?? sizes.Medium}
      // Ionic would submit the form again while it is being submitted.
      type={loading ? "button" : type}
      // A disabled button would lose the focus while its action runs.
      disabled={disabled && !loading}
      onClick={(event) => {
        // A surrounding row mustn't get the click either.
        if (disabled || loading) event.stopPropagation();
        else press(event, onClick, "touch");
      }}
    >
      <span className={css.element("content", { position: iconPosition })}>
        {iconName && (
          <Icon name={iconName} className={css.element("icon", { position: iconPosition })} />
        )}
        {label && <span className={css.element("label")}>{label}</span>}
        {children}
        {loading && (
          <Icon
            name={loadingIconName ?? assets.loadingIconName}
            className={css.element("loading-icon")}
          />
        )}
      </span>
    </IonButton>
  );
};
ToolkitButton.displayName = "ToolkitButton";
