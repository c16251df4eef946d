/*
 * Turns the modifier groups of an item into a list of questions, as an accordion or as buttons
 * that open modals. Both layouts draw on the same prepared texts and validity, and show the same
 * modifier list inside. Selections come from the shared item in progress, so a choice made deep in
 * the list updates the counts and errors here. Errors stay hidden until useAddToCart fails and
 * switches off the initial display as valid.
 */
import { observer } from "mobx-react-lite";
import { getItemModifierGroup } from "ulk-domain/order/contents";
import { getInProgressItem, getInProgressModifierGroup } from "ulk-domain/order/items";
import { ItemType } from "ulk-domain/sales-api/contract";
import type { Item, PricedItem } from "ulk-domain/sales-api/contract";
import { Accordion } from "../../../basics/accordion/Accordion.tsx";
import { AccordionSection } from "../../../basics/accordion/AccordionSection.tsx";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import type { HeadingLevel } from "../../../frame/vocabulary.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ModifierGroupsMode } from "../settings/itemPickerSettings.ts";
import { ItemPickerModifierGroup } from "./ItemPickerModifierGroup.tsx";
import { ItemPickerModifierGroupModalButton } from "./ItemPickerModifierGroupModalButton.tsx";
import { getModifierGroupQuantityLimitLabel, getModifierGroupTitle } from "./modifierGroupTexts.ts";
import { ModifierGroupSelectionError } from "./ModifierGroupSelectionError.tsx";
import "./ItemPickerModifierGroups.css";

interface ItemPickerModifierGroupsProps {
  /** The item's button, whose price can lower those of the modifiers. */
  baseItem: PricedItem;
  modifierGroups: Item["modifierGroups"];
  headingLevel: HeadingLevel;
}

/**
 * When adding fails, useAddToCart finds the first unanswered question by the class that this block
 * gives to invalid accordion sections. The names of the block, the element and the modifier must
 * change together with that selector.
 */
const css = cssBlock("wx-item-picker-modifier-groups");

/** What the guest can choose for an item, question by question. */
export const ItemPickerModifierGroups = observer((props: ItemPickerModifierGroupsProps) => {
  const { baseItem, modifierGroups, headingLevel } = props;
  const i18n = useI18n();
  const { config, displayText } = useItemPicker();
  const { mode, showExpandedByDefault } = config.normalItemModifiers;

  // Read during render, so that the observer notices when the display of errors is switched on.
  const inProgressItem = getInProgressItem();
  // Only after the guest has tried to add the item.
  const showsErrors =
    inProgressItem?.type === ItemType.Normal && !inProgressItem.initiallyDisplayAsValid;

  // The items only carry the ids of their groups. They are resolved in the given order, which is
  // also the order of the questions.
  const groups = modifierGroups.map(({ itemModifierGroupId }) => {
    const group = getItemModifierGroup(itemModifierGroupId);
    if (!group) throw new Error(`Cannot find modifier group with ID: ${itemModifierGroupId}`);
    const { selectedQuantity, minimumReached } = getInProgressModifierGroup(group.id);
    // A group with a minimum of 2 and one modifier chosen counts as valid until the guest tries to
    // add the item, then as invalid until a second one is chosen.
    const isInvalid = showsErrors && !minimumReached;
    const title = getModifierGroupTitle(i18n, displayText, group, css.element("required-suffix"));
    return {
      group,
      title: <DisplayText label={title} className={css.element("title")} />,
      subtitle: getModifierGroupQuantityLimitLabel(i18n, displayText, group, selectedQuantity),
      error: (
        <ModifierGroupSelectionError isShown={isInvalid} minimum={group.quantityLimit.minimum} />
      ),
      isInvalid,
      hasSelection: selectedQuantity > 0,
    };
  });
  // Everything except the group itself is spread into the button, so the names of the prepared
  // fields must match its props.
  if (mode === ModifierGroupsMode.Modal)
    return (
      <div className={css.block()}>
        {groups.map(({ group, ...header }) => (
          <ItemPickerModifierGroupModalButton
            key={group.id}
            {...header}
            headingLevel={headingLevel}
          >
            <ItemPickerModifierGroup baseItem={baseItem} group={group} />
          </ItemPickerModifierGroupModalButton>
        ))}
      </div>
    );
  // Any other mode gets the accordion. An invalid group asks to be expanded even when groups are
  // collapsed by default, so that the missing choices are in view.
  return (
    <Accordion headingLevel={headingLevel} className={css.block()}>
      {groups.map(({ group, title, subtitle, error, isInvalid }) => (
        <AccordionSection
          key={group.id}
          id={group.id}
          className={css.element("modifier-group", { invalidSelection: isInvalid })}
          title={title}
          subtitle={subtitle}
          error={error}
          expandedByDefault={showExpandedByDefault || isInvalid}
        >
          <ItemPickerModifierGroup baseItem={baseItem} group={group} />
        </AccordionSection>
      ))}
    </Accordion>
  );
});
ItemPickerModifierGroups.displayName = "ItemPickerModifierGroups";
