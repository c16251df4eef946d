/*
 * Shows the inline error of a modifier group that has too few choices. The parent decides when it
 * appears.
 */
import { NotificationType } from "ulk-domain/notifications";
import { Notification } from "../../../basics/notification/Notification.tsx";
import { AnimateOut } from "../../../basics/presence/AnimateOut.tsx";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { itemPickerErrorId } from "../settings/itemPickerErrorId.ts";

interface ModifierGroupSelectionErrorProps {
  isShown: boolean;
  /** How many must be chosen. */
  minimum: number;
}

/** Says how many modifiers are missing. */
export const ModifierGroupSelectionError = (props: ModifierGroupSelectionErrorProps) => {
  const { isShown, minimum } = props;
  const i18n = useI18n();
  // The template receives the group's full minimum, not the difference: with a minimum of 2 and
  // one modifier chosen, it still gets 2.
  const { insufficientModifiersSelectedMessage } = useItemPicker().displayText;
  // The wrapper stays while its child comes and goes. Returning early would remove both at once
  // and leave nothing to animate.
  return (
    <AnimateOut>
      {isShown && (
        <Notification
          displayInline
          id={itemPickerErrorId("invalid-selection")}
          type={NotificationType.Error}
          messages={[i18n.template(insufficientModifiersSelectedMessage, { minimum })]}
          wrapperClassName="wx-item-picker-option-selection-notification"
        />
      )}
    </AnimateOut>
  );
};
ModifierGroupSelectionError.displayName = "ModifierGroupSelectionError";
