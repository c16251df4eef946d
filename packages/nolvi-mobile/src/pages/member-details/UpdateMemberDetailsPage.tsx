/*
 * Lays out the page for members' details: prompts for credentials, the details form, the modal
 * that changes a credential, and the section for deleting the account. The one piece of state is
 * the credential being changed. A prompt sets it, which opens the modal for that field, and the
 * modal's onClose clears it. Details are loaded again on return to the page, so the form starts
 * from recent data.
 */
import { useMemberDetailsLanguageText } from "nolvi-mobile-core/settings";
import { useState } from "react";
import { loadMemberIfSignedIn } from "ulk-domain/member/session";
import { cssBlock } from "ulk-ui/frame";
import type { MemberCredentialField } from "ulk-ui/member";
import { FormSection } from "../../controls/FormSections.tsx";
import { MemberOnlyPage } from "../../members/MemberOnlyPage.tsx";
import { useLoadOnReturn } from "../../navigation/useLoadOnReturn.ts";
import { Divider, PageSection } from "../../frame/PageSection.tsx";
import { DeleteMemberSection } from "./DeleteMemberSection.tsx";
import { MobileUpdateMemberCredentialPromptForm } from "./MobileUpdateMemberCredentialPromptForm.tsx";
import { MobileUpdateMemberDetailsForm } from "./MobileUpdateMemberDetailsForm.tsx";
import { UpdateMemberCredentialFormModal } from "./UpdateMemberCredentialFormModal.tsx";
import "./UpdateMemberDetailsPage.css";

const css = cssBlock("nm-update-member-details-page");

/** What the form shows is saved with the rest, and would undo newer details. */
const loadDetails = () => void loadMemberIfSignedIn(true).catch(() => {});

/** Where members change their details and what they sign in with, or delete their account. */
export const UpdateMemberDetailsPage = () => {
  // The loader is defined outside the component, so the hook gets the same function on each
  // render. It drops a failed load, which leaves the page with the details it already had.
  useLoadOnReturn(loadDetails);
  const texts = useMemberDetailsLanguageText().pages.updateMemberDetails;
  // Starts undefined, which the modal reads as closed. Pressing the prompt for "Email" passes that
  // very value to the setter, and the modal then opens with the email form; there is no separate
  // open flag to keep in step.
  const [credentialBeingUpdated, setCredentialBeingUpdated] = useState<MemberCredentialField>();
  return (
    <MemberOnlyPage
      className={css.block()}
      heading={texts.updateMemberDetailsFormHeading}
      enableRefresh
    >
      <PageSection className={css.element("forms-section")}>
        <FormSection
          id="form-section-account"
          title={texts.updateMemberCredentialFormsHeading}
          formCss={css}
        >
          <MobileUpdateMemberCredentialPromptForm
            onPromptButtonClicked={setCredentialBeingUpdated}
          />
        </FormSection>
        <MobileUpdateMemberDetailsForm />
      </PageSection>
      <UpdateMemberCredentialFormModal
        fieldToUpdate={credentialBeingUpdated}
        onClose={() => setCredentialBeingUpdated(undefined)}
      />
      <Divider />
      <PageSection className={css.element("delete-button")}>
        <DeleteMemberSection />
      </PageSection>
    </MemberOnlyPage>
  );
};
UpdateMemberDetailsPage.displayName = "UpdateMemberDetailsPage";
