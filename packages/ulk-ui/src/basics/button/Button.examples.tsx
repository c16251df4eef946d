import { ButtonColor, IconPosition, Size } from "../../frame/vocabulary.ts";
import { Button } from "./Button.tsx";
import { ButtonSkeleton } from "./ButtonSkeleton.tsx";

export const buttonExamples = {
  "One action at the thumb": <Button label="Choose seats" color={ButtonColor.Primary} />,
  "The other thing to do": <Button label="Add food" />,
  "Beside a text": <Button label="Change" color={ButtonColor.Tertiary} iconName="pencil" />,
  "Small, with its icon on the right": (
    <Button
      label="Next"
      size={Size.Small}
      iconName="chevron-right"
      iconPosition={IconPosition.Right}
    />
  ),
  "Only an icon": <Button iconOnly label="Close" color={ButtonColor.Tertiary} iconName="cross" />,
  "Its action runs": <Button label="Pay by card" color={ButtonColor.Primary} loading />,
  "Only an icon, whose action runs": (
    <Button iconOnly label="Remove" color={ButtonColor.Tertiary} iconName="trash" loading />
  ),
  "Not now": <Button label="Choose seats" color={ButtonColor.Primary} disabled />,
  "The other thing, not now": <Button label="Add food" disabled />,
  "Beside a text, not now": (
    <Button label="Change seats" color={ButtonColor.Tertiary} iconName="swap-seats" disabled />
  ),
  "Not known yet": <ButtonSkeleton size={Size.Medium} />,
};
