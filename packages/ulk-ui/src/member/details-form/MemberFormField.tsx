/*
 * Picks the control for a field by its name and gives it the props that a hook derives from the
 * form. An unknown name throws an error.
 */
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";
import { memberFieldControls } from "./memberFieldControls.tsx";
import type { MemberFormFieldProps } from "./memberFormFieldProps.ts";
import { useMemberFieldProps } from "./useMemberFieldProps.ts";

/**
 * Kept outside the component, so that a field without texts gets the same object in each render.
 */
const noTexts: FieldDisplayText = { label: "" };

/** One field of the form for a member's details. */
export const MemberFormField = (props: MemberFormFieldProps) => {
  const { name, config, checkedValue, displayText = noTexts } = props;
  const field = useMemberFieldProps<never>({ ...props, displayText });
  // Only the table's own keys count. A name such as "toString" would otherwise find a function
  // inherited from Object.
  const Control = Object.hasOwn(memberFieldControls, name) ? memberFieldControls[name] : undefined;
  if (!Control) throw new UnsupportedFieldNameError("MemberFormField", name);
  return <Control {...field} name={name} config={config} checkedValue={checkedValue} />;
};
MemberFormField.displayName = "MemberFormField";
