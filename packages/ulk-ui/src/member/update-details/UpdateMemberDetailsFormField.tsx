/*
 * Draws a single field of the update form by giving the shared MemberFormField this form's own CSS
 * block. The defaults come from a function instead of a fixed object, because they depend on the
 * props that were given.
 */
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberFormField } from "../details-form/MemberFormField.tsx";
import { memberFormFieldPropsSchema } from "../details-form/memberFormFieldProps.ts";
import type { MemberFormFieldProps } from "../details-form/memberFormFieldProps.ts";
import { getMemberFormFieldDefaults } from "../details-form/memberFormTexts.ts";

const css = cssBlock("wx-update-member-form-field");

/**
 * The props are spread last, so a classBuilder among them would win over this one.
 */
const UpdateMemberDetailsFormField = (props: MemberFormFieldProps) => (
  <MemberFormField classBuilder={css} {...props} />
);
UpdateMemberDetailsFormField.displayName = "UpdateMemberDetailsFormField";

/** One field of the form for the member's details. */
export const WexelUpdateMemberDetailsFormFieldComponent = publicComponent(
  UpdateMemberDetailsFormField,
  (given) =>
    getMemberFormFieldDefaults(given as MemberFormFieldProps, "UpdateMemberDetailsFormField"),
  memberFormFieldPropsSchema,
);
