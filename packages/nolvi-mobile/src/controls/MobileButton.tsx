import type { IonButton } from "@ionic/react";
import type { ComponentProps } from "react";
import { ButtonUi } from "ulk-ui/basics";
import type { ButtonProps } from "ulk-ui/basics";
import { lazyComponent, whenFirstPageIsShown } from "ulk-ui/frame";

type ToolkitProps = ComponentProps<typeof IonButton>;

/** The library's props and those of Ionic, such as `fill` and `expand`. */
export interface MobileButtonProps extends ButtonProps, Omit<ToolkitProps, keyof ButtonProps> {}

/** Works and looks the same, for pages that come before the toolkit's button. */
const PlainButton = ({ expand, className = "", ...props }: MobileButtonProps) => (
  <ButtonUi {...props} className={expand ? `${className} wx-button--full-width` : className} />
);
PlainButton.displayName = "PlainButton";

const ToolkitButton = lazyComponent<MobileButtonProps>(async () => {
  await whenFirstPageIsShown();
  return (await import("./ToolkitButton.tsx")).ToolkitButton;
}, PlainButton);

/** Every button of the app, the library's too. One that is only an icon is the library's own. */
export const MobileButton = (props: MobileButtonProps) =>
  props.iconOnly || (props.iconName && !props.label) ? (
    <ButtonUi {...props} iconOnly label={props.label ?? props["aria-label"]} />
  ) : (
    <ToolkitButton {...props} />
  );
MobileButton.displayName = "Button";
