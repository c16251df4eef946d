/*
 * Builds the two texts above a modifier group: its question, and a label for how many can be
 * chosen. The label is picked by name from the configured texts according to the group's limits,
 * then filled in with those limits and the current selection.
 */
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { ItemModifierGroup } from "ulk-domain/sales-api/contract";
import { appendLabelPart } from "../../../basics/display-text/appendLabelPart.ts";
import type { I18nFormatter } from "../../../texts/I18nFormatter.ts";
import type { ItemPickerTexts } from "../settings/itemPickerTexts.ts";

/** The question of a group, and whether it must be answered. */
export const getModifierGroupTitle = (
  i18n: I18nFormatter,
  texts: ItemPickerTexts,
  { promptText, quantityLimit }: ItemModifierGroup,
  suffixClassName: string,
): DisplayTextLabel => {
  const { modifierGroupDefaultPromptText, modifierGroupRequiredLabel: required } = texts;
  const prompt = i18n.translatable(promptText) || modifierGroupDefaultPromptText;
  // An optional group, or a configuration without a label for required ones, gets the bare prompt.
  if (quantityLimit.minimum === 0 || !required) return prompt;
  return appendLabelPart(prompt, { text: ` ${required}`, className: suffixClassName }) ?? prompt;
};

/** One, or more than one. */
const sizeOf = (quantity: number) => (quantity > 1 ? "GreaterThanOne" : "One");

/**
 * Limits of 1 to 1, 1 to 3, 2 to 2 and 2 to 4 each lead to a different label. The names are built
 * as constants, so the compiler checks them against the texts.
 */
const getQuantityLimitKey = ({
  minimum,
  maximum,
  isUnlimited,
}: ItemModifierGroup["quantityLimit"]) => {
  if (isUnlimited)
    return minimum > 0
      ? (`modifierGroupQuantityLimitMin${sizeOf(minimum)}MaxUnlimitedLabel` as const)
      : undefined;
  if (minimum === 0)
    return maximum > 1 ? "modifierGroupQuantityLimitMinZeroMaxGreaterThanOneLabel" : undefined;
  // Contradictory limits get no label. From here on, the maximum is at least the minimum.
  if (maximum < minimum) return undefined;
  if (minimum > 1 && minimum === maximum)
    return "modifierGroupQuantityLimitMinGreaterThanOneMaxGreaterThanOneAndMinEqualMaxLabel";
  return minimum > 1
    ? "modifierGroupQuantityLimitMinGreaterThanOneMaxGreaterThanOneLabel"
    : (`modifierGroupQuantityLimitMinOneMax${sizeOf(maximum)}Label` as const);
};

/** How many modifiers can be chosen, for example "Choose up to 3 (2 selected)". */
export const getModifierGroupQuantityLimitLabel = (
  i18n: I18nFormatter,
  texts: ItemPickerTexts,
  { quantityLimit }: Pick<ItemModifierGroup, "quantityLimit">,
  selectedQuantity: number,
) => {
  const key = getQuantityLimitKey(quantityLimit);
  // Without a key the result is undefined, and the group has no subtitle.
  return key && i18n.template(texts[key], { ...quantityLimit, selectedQuantity });
};
