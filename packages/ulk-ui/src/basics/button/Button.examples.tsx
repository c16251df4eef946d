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
  "Its action runs": <Button label="Pay" color={ButtonColor.Primary} loading />,
  "Not now": <Button label="Choose seats" color={ButtonColor.Primary} disabled />,
  "Not known yet": <ButtonSkeleton size={Size.Medium} />,
};
