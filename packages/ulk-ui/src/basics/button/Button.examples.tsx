/*
 * Shows the button in its colours, sizes and states, and the skeleton that can stand in for it.
 * Examples that set no colour or size leave these to the button: the default one is then secondary
 * and of medium size.
 */
import { ButtonColor, IconPosition, Size } from "../../frame/vocabulary.ts";
import { Button } from "./Button.tsx";
import { ButtonSkeleton } from "./ButtonSkeleton.tsx";

/**
 * The examples with only an icon still have a label, because the default button turns it into the
 * name for screen readers.
 */
export const buttonExamples = {
  Primary: <Button label="Choose seats" color={ButtonColor.Primary} />,
  Secondary: <Button label="Add food" />,
  Tertiary: <Button label="Change" color={ButtonColor.Tertiary} iconName="pencil" />,
  "Small, with its icon on the right": (
    <Button
      label="Next"
      size={Size.Small}
      iconName="chevron-right"
      iconPosition={IconPosition.Right}
    />
  ),
  "Icon only": <Button iconOnly label="Close" color={ButtonColor.Tertiary} iconName="cross" />,
  Loading: <Button label="Pay by card" color={ButtonColor.Primary} loading />,
  "Icon only, loading": (
    <Button iconOnly label="Remove" color={ButtonColor.Tertiary} iconName="trash" loading />
  ),
  Disabled: <Button label="Choose seats" color={ButtonColor.Primary} disabled />,
  "Secondary, disabled": <Button label="Add food" disabled />,
  "Tertiary, disabled": (
    <Button label="Change seats" color={ButtonColor.Tertiary} iconName="swap-seats" disabled />
  ),
  Skeleton: <ButtonSkeleton size={Size.Medium} />,
};
