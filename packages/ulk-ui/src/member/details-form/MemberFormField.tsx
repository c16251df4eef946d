import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { displayTextToString } from "ulk-domain/notifications";
import { CaptchaField } from "../../forms/captcha/CaptchaField.tsx";
import { CheckboxField } from "../../forms/checkbox/CheckboxField.tsx";
import { CheckboxGroupField } from "../../forms/checkbox/CheckboxGroupField.tsx";
import { DateField } from "../../forms/date/DateField.tsx";
import { DropdownField } from "../../forms/dropdown/DropdownField.tsx";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";
import { InputField } from "../../forms/input/InputField.tsx";
import { InputType } from "../../forms/input/InputType.ts";
import { RadioGroupField } from "../../forms/radio/RadioGroupField.tsx";
import { useConfig, useI18n } from "../../frame/useUlkContext.ts";
import { useMemberForm } from "./MemberFormContext.ts";
import type { MemberFormFieldProps } from "./memberFormFieldProps.ts";
import {
  getMemberFieldAutoComplete,
  memberFormCheckboxFieldNames,
  MemberFormFieldName,
  memberFormTextFieldNames,
} from "./memberFormFields.ts";
import {
  GenderFieldType,
  getGenderOptions,
  getGenreOptions,
  getPrimarySiteOptions,
} from "./memberFormOptions.ts";
import type { GenderTexts } from "./memberFormOptions.ts";
import { memberFieldCss, useMemberFieldProps } from "./useMemberFieldProps.ts";

type FieldProps = MemberFormFieldProps & { displayText: FieldDisplayText };

/** Connects a field to its value, error and validation in the form. */
const useFieldProps = <Value,>(props: FieldProps) => ({
  ...useMemberFieldProps<Value>(props),
  autoCompleteType: getMemberFieldAutoComplete(props.name),
});

const phoneFieldNames: readonly MemberFormFieldName[] = [
  MemberFormFieldName.MobileNumber,
  MemberFormFieldName.HomeNumber,
];

const TextMemberField = (props: FieldProps) => (
  <InputField
    {...useFieldProps<string>(props)}
    type={phoneFieldNames.includes(props.name) ? InputType.Phone : undefined}
  />
);

const CheckboxMemberField = (props: FieldProps) => {
  const { checkedValue = true } = props;
  const { value, onChangeValue, validate, ...field } = useFieldProps<boolean>(props);
  // A checked box can mean false, such as "Don't send me a newsletter".
  const invert = (isChecked: boolean | undefined) =>
    checkedValue || isChecked === undefined ? isChecked : !isChecked;
  return (
    <CheckboxField
      {...field}
      showLabel={false}
      value={invert(value)}
      onChangeValue={(isChecked) => onChangeValue(invert(isChecked) ?? false)}
      validate={(isChecked) => validate(invert(isChecked))}
    />
  );
};

const DateMemberField = (props: FieldProps) => {
  const { dateShort } = useConfig().locale.date.formats;
  return (
    <DateField {...useFieldProps<string>(props)} dateFormat={props.config?.mask || dateShort} />
  );
};

const GenderMemberField = (props: FieldProps) => {
  const field = {
    ...useFieldProps<string>(props),
    options: getGenderOptions(props.displayText as FieldDisplayText & GenderTexts),
    hideOptionalSuffixLabel: true,
  };
  return props.config?.type === GenderFieldType.Dropdown ? (
    <DropdownField {...field} />
  ) : (
    <RadioGroupField {...field} />
  );
};

const SiteMemberField = observer((props: FieldProps) => {
  const { label, placeholder } = props.displayText;
  return (
    <DropdownField
      {...useFieldProps<string>(props)}
      options={getPrimarySiteOptions(useI18n())}
      enableSearch={props.config?.enableSearch}
      showEmptyDropdown
      modal={{
        showModalOnMobile: true,
        heading: displayTextToString(label),
        searchInputPlaceholder: placeholder,
      }}
    />
  );
});
SiteMemberField.displayName = "SiteMemberField";

const GenresMemberField = observer((props: FieldProps) => {
  const { value, ...field } = useFieldProps<readonly string[]>(props);
  return (
    <CheckboxGroupField {...field} options={getGenreOptions(useI18n())} selectedOptions={value} />
  );
});
GenresMemberField.displayName = "GenresMemberField";

const CaptchaMemberField = ({ name, classBuilder }: FieldProps) => (
  <CaptchaField
    id={fieldInputClassName(classBuilder ?? memberFieldCss, name)}
    name={name}
    className={fieldBlockClassName(memberFieldCss, name, classBuilder)}
    action={useMemberForm().captchaAction}
  />
);

type RenderField = (props: FieldProps) => ReactElement;

const forEach = (names: readonly MemberFormFieldName[], render: RenderField) =>
  Object.fromEntries(names.map((name) => [name, render]));

const fieldRenderers: Partial<Record<string, RenderField>> = {
  ...forEach(memberFormTextFieldNames, (props) => <TextMemberField {...props} />),
  ...forEach(memberFormCheckboxFieldNames, (props) => <CheckboxMemberField {...props} />),
  [MemberFormFieldName.DateOfBirth]: (props) => <DateMemberField {...props} />,
  [MemberFormFieldName.Gender]: (props) => <GenderMemberField {...props} />,
  [MemberFormFieldName.PrimarySite]: (props) => <SiteMemberField {...props} />,
  [MemberFormFieldName.FavouriteGenres]: (props) => <GenresMemberField {...props} />,
  [MemberFormFieldName.Captcha]: (props) => <CaptchaMemberField {...props} />,
};

const noTexts: FieldDisplayText = { label: "" };

/** One field of the form for a member's details. */
export const MemberFormField = (props: MemberFormFieldProps) => {
  const render = Object.hasOwn(fieldRenderers, props.name) ? fieldRenderers[props.name] : undefined;
  if (!render) throw new UnsupportedFieldNameError("MemberFormField", props.name);
  return render({ ...props, displayText: props.displayText ?? noTexts });
};
MemberFormField.displayName = "MemberFormField";
