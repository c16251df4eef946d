/*
 * Maps the names of member form fields to the controls that draw them. A lookup in
 * `memberFieldControls` gives a component that takes `ControlProps`, a value with its handlers
 * plus the field's settings, and turns them into the props of a general form field. The site and
 * genre controls read their options while they render and are observers for that reason; the
 * captcha handles no value and asks the surrounding form for its action.
 */
import { observer } from "mobx-react-lite";
import { memo } from "react";
import type { ComponentType } from "react";
import { displayTextToString } from "ulk-domain/notifications";
import { CaptchaField } from "../../forms/captcha/CaptchaField.tsx";
import { CheckboxField } from "../../forms/checkbox/CheckboxField.tsx";
import { CheckboxGroupField } from "../../forms/checkbox/CheckboxGroupField.tsx";
import { DateField } from "../../forms/date/DateField.tsx";
import { DropdownField } from "../../forms/dropdown/DropdownField.tsx";
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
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
import type { MemberControlProps } from "./useMemberFieldProps.ts";

/**
 * The controls share these props, but only `CheckboxControl` reads `checkedValue`, and only the
 * date, gender and site controls read `config`.
 */
type ControlProps<Value> = MemberControlProps<Value> &
  Pick<MemberFormFieldProps, "name" | "config" | "checkedValue">;

/**
 * The wide type lets `includes` accept any field name; an array of just these two literals would
 * make the compiler reject `field.name`.
 */
const phoneFieldNames: readonly MemberFormFieldName[] = [
  MemberFormFieldName.MobileNumber,
  MemberFormFieldName.HomeNumber,
];

const TextControl = memo((field: ControlProps<string>) => (
  <InputField
    {...field}
    autoCompleteType={getMemberFieldAutoComplete(field.name)}
    type={phoneFieldNames.includes(field.name) ? InputType.Phone : undefined}
  />
));
// An arrow function passed straight to `memo` has no name, so React's tools need this one.
TextControl.displayName = "TextControl";

/**
 * Translates between the box and the stored value in both directions. With `checkedValue` false, a
 * stored `true` shows an unchecked box, and checking it stores `false`. An undefined value stays
 * undefined for display and validation, but is stored as `false`.
 */
const CheckboxControl = memo((props: ControlProps<boolean>) => {
  const { checkedValue = true, value, onChangeValue, validate, ...field } = props;
  // A checked box can mean false, such as "Don't send me a newsletter".
  const invert = (isChecked: boolean | undefined) =>
    checkedValue || isChecked === undefined ? isChecked : !isChecked;
  // `invert` undoes itself, so the same function serves for showing, changing and validating.
  return (
    <CheckboxField
      {...field}
      showLabel={false}
      value={invert(value)}
      onChangeValue={(isChecked) => onChangeValue(invert(isChecked) ?? false)}
      validate={(isChecked) => validate(invert(isChecked))}
    />
  );
});
CheckboxControl.displayName = "CheckboxControl";

const DateControl = memo(({ config, ...field }: ControlProps<string>) => {
  // Stands in for a mask that is absent or empty, hence `||` and not `??` below.
  const { dateShort } = useConfig().locale.date.formats;
  return (
    <DateField
      {...field}
      autoCompleteType={getMemberFieldAutoComplete(field.name)}
      dateFormat={config?.mask || dateShort}
    />
  );
});
DateControl.displayName = "DateControl";

const GenderControl = memo(({ config, ...field }: ControlProps<string>) => {
  // The shared props type has the option labels as optional; the cast relies on the schema, which
  // demands them for Gender.
  const options = getGenderOptions(field.displayText as FieldDisplayText & GenderTexts);
  // Anything but "Dropdown", a missing `config` included, gives radio buttons.
  const Control = config?.type === GenderFieldType.Dropdown ? DropdownField : RadioGroupField;
  return <Control {...field} options={options} hideOptionalSuffixLabel />;
});
GenderControl.displayName = "GenderControl";

/**
 * As an observer it also draws again when observable data read by `getPrimarySiteOptions` changes,
 * where `memo` would watch the props alone.
 */
const SiteControl = observer(({ config, ...field }: ControlProps<string>) => {
  // The dropdown's own texts serve its modal too: the label as heading, the placeholder for the
  // search input.
  const { label, placeholder } = field.displayText;
  return (
    <DropdownField
      {...field}
      options={getPrimarySiteOptions(useI18n())}
      enableSearch={config?.enableSearch}
      showEmptyDropdown
      modal={{
        showModalOnMobile: true,
        heading: displayTextToString(label),
        searchInputPlaceholder: placeholder,
      }}
    />
  );
});
SiteControl.displayName = "SiteControl";

/**
 * The group takes its value as `selectedOptions`, so `value` is kept out of the spread.
 */
const GenresControl = observer(({ value, ...field }: ControlProps<readonly string[]>) => (
  <CheckboxGroupField {...field} options={getGenreOptions(useI18n())} selectedOptions={value} />
));
GenresControl.displayName = "GenresControl";

const CaptchaControl = ({ id, name, className }: ControlProps<never>) => (
  <CaptchaField id={id} name={name} className={className} action={useMemberForm().captchaAction} />
);
CaptchaControl.displayName = "CaptchaControl";

/**
 * The value type is `never` so that controls for strings, booleans and lists fit into one table.
 */
type Control = ComponentType<ControlProps<never>>;

/**
 * `Object.fromEntries` widens the keys to `string`; the cast restores the names, without which
 * `satisfies` below could not tell which fields are covered.
 */
const forEach = <Name extends MemberFormFieldName>(names: readonly Name[], control: Control) =>
  Object.fromEntries(names.map((name) => [name, control])) as Record<Name, Control>;

/** Custom preferences are a section of their own. */
type ControlledFieldName = Exclude<MemberFormFieldName, "CustomPreferences">;

/**
 * The annotation allows a lookup by any string, with undefined for a name that has no control,
 * such as "CustomPreferences". `satisfies` still makes the compiler reject the table if another
 * field lacks its control.
 */
export const memberFieldControls: Partial<Record<string, Control>> = {
  ...forEach(memberFormTextFieldNames, TextControl),
  ...forEach(memberFormCheckboxFieldNames, CheckboxControl),
  [MemberFormFieldName.DateOfBirth]: DateControl,
  [MemberFormFieldName.Gender]: GenderControl,
  [MemberFormFieldName.PrimarySite]: SiteControl,
  [MemberFormFieldName.FavouriteGenres]: GenresControl,
  [MemberFormFieldName.Captcha]: CaptchaControl,
} satisfies Record<ControlledFieldName, Control>;
