/*
 * Draws one prompt for each credential that the configuration enables, in the configured order,
 * and tells the parent which credential's button was pressed. It keeps no state, so what opens
 * after a press is up to the component that renders it.
 */
import {
  useMemberDetailsConfiguration,
  useMemberDetailsLanguageText,
} from "nolvi-mobile-core/settings";
import type { MemberCredentialField } from "ulk-ui/member";
import { WexelUpdateMemberCredentialPromptFormComponent } from "ulk-ui/member";
import { pickFieldTexts } from "../../controls/pickFieldTexts.ts";

interface MobileUpdateMemberCredentialPromptFormProps {
  onPromptButtonClicked: (field: MemberCredentialField) => void;
}

/** What the member signs in with, each with a button to change it, where the chain allows that. */
export const MobileUpdateMemberCredentialPromptForm = ({
  onPromptButtonClicked,
}: MobileUpdateMemberCredentialPromptFormProps) => {
  // A configuration without this list counts as an empty one, so no prompt is drawn and the map
  // below still has an array to work on.
  const { enabledCredentialForms = [] } = useMemberDetailsConfiguration();
  const texts = useMemberDetailsLanguageText().omnichannel.updateMemberCredentialPromptForm;
  // The field is also the React key, so the configured list must not name a credential twice.
  return enabledCredentialForms.map((field) => (
    <WexelUpdateMemberCredentialPromptFormComponent
      key={field}
      fieldToUpdate={field}
      events={{ onActionButtonClicked: () => onPromptButtonClicked(field) }}
      {...pickFieldTexts(texts, field)}
    />
  ));
};
MobileUpdateMemberCredentialPromptForm.displayName = "UpdateMemberCredentialPromptForm";
