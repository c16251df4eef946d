/*
 * Draws one custom question as radio buttons if only one answer is allowed, and as checkboxes
 * otherwise. The question is looked up by its id, its options are translated and sorted, and a set
 * of props common to both controls is built. A choice goes back through the parent's select
 * function as a full list of option ids, and validation runs through the parent's validator under
 * the question's id.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { logger } from "ulk-domain/logger";
import { getCustomPreference } from "ulk-domain/member/account";
import { CheckboxGroupField } from "../../forms/checkbox/CheckboxGroupField.tsx";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import type { FieldControlProps } from "../../forms/field/FieldControlProps.ts";
import { RadioGroupField } from "../../forms/radio/RadioGroupField.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { getSelectionLimit } from "./customPreferences.ts";
import type { CustomPreferencesSectionProps } from "./memberFormFieldProps.ts";
import type { MemberFormState } from "./useMemberFormState.ts";

interface MemberFormCustomPreferencesFieldProps
  extends
    CustomPreferencesSectionProps,
    Pick<MemberFormState, "selectOptions" | "validator">,
    Pick<FieldControlProps<unknown>, "error" | "validationConfig"> {
  customPreferenceId: number;
  /**
   * Left out for a question without an answer, which then counts as nothing selected.
   */
  selectedOptionIds?: readonly number[];
}

const css = cssBlock("wx-member-form-custom-preferences-section");

/**
 * Compares by character codes and not by a language's alphabet: "Zoo" comes before "art", as
 * capitals have lower codes.
 */
const byText = (one: { text: string }, other: { text: string }) => {
  if (one.text === other.text) return 0;
  return one.text < other.text ? -1 : 1;
};

/** One of the chain's own questions to its members. Reads no context, as others change with each key. */
export const MemberFormCustomPreferencesField = observer(
  (props: MemberFormCustomPreferencesFieldProps) => {
    const { customPreferenceId: id, displayText, readonly, classBuilder } = props;
    const i18n = useI18n();
    const preference = getCustomPreference(id);
    const isMissing = !preference;
    // Logged in an effect, so a missing question is reported when it goes missing or the id
    // changes, and not with each render. The effect must stay above the return below, like any
    // hook.
    useEffect(() => {
      if (isMissing) logger.error(`Custom preference with ID ${id} not found.`);
    }, [isMissing, id]);
    if (!preference) return null;

    // A limit of 1 leads to radio buttons. Undefined means checkboxes without a hint, and a limit
    // such as 3 means checkboxes with a hint that names it.
    const limit = getSelectionLimit(preference);
    // The controls work with strings but the form's data holds numbers: [4, 7] becomes ["4", "7"]
    // here, and the select function below turns it back.
    const selected = (props.selectedOptionIds ?? []).map(String);
    const label = i18n.translatable(preference.name);
    // Ids and class names can't contain spaces.
    const name = label.replaceAll(/\s+/g, "-");
    // Mapping makes a new array first, so sorting leaves the order of the stored options alone.
    const options = preference.options
      .map((option) => ({ value: String(option.id), text: i18n.translatable(option.name) }))
      .sort(byText);
    // Gets the whole new selection, not only the option that changed. A read-only field drops it,
    // in addition to being drawn as disabled.
    const select = (values: readonly string[]) => {
      if (!readonly) props.selectOptions(id, values.map(Number));
    };
    // The id and class names are made from the label, with each run of spaces as one hyphen:
    // "Favourite snack" gives "Favourite-snack".
    const field = {
      id: fieldInputClassName(classBuilder ?? css, name),
      className: fieldBlockClassName(css, name, classBuilder),
      // Radio buttons with the same name would form one group.
      name: props.name + id,
      options,
      error: props.error,
      disabled: readonly,
      enableValidatingIndicator: props.enableValidatingIndicator,
      // Rules and errors are kept by question id, so the id serves as the field's name here.
      validate: (value: unknown) => props.validator.validateField(String(id), value),
    };
    // A radio group has one value, so the first selected id is passed in, undefined if there is
    // none, and a new choice is wrapped in a list for the select function.
    if (limit === 1)
      return (
        <RadioGroupField
          {...field}
          displayText={{ label, requiredMessage: label }}
          value={selected[0]}
          hideOptionalSuffixLabel
          onChangeValue={(value) => select([value])}
        />
      );
    return (
      <CheckboxGroupField
        {...field}
        displayText={{
          label,
          requiredMessage: label,
          subText:
            limit === undefined
              ? undefined
              : i18n.template(displayText.maxSelectionsLabel, { maxSelection: limit }),
          maxSelectionsMessage: displayText.maxSelectionsMessage,
        }}
        selectedOptions={selected}
        validationConfig={props.validationConfig}
        onChangeValue={select}
      />
    );
  },
);
MemberFormCustomPreferencesField.displayName = "MemberFormCustomPreferencesField";
