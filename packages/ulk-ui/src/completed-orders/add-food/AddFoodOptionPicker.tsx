/*
 * Draws one radio button for each way to get the food, with an icon, a label and a line about when
 * it is prepared. The choice is held by the parent: it comes in as the selected option, and a
 * click only reports the new one. Texts and icon names are read from the context of the completed
 * order component.
 */
import type { AddFoodOption } from "ulk-domain/order/completion";
import type { ItemDeliveryScheduleType } from "ulk-domain/sales-api/contract";
import { Detail } from "../../basics/detail/Detail.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { RadioGroup } from "../../forms/radio/RadioGroup.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import "./AddFoodOptionPicker.css";

interface AddFoodOptionPickerProps {
  label: string;
  options: readonly AddFoodOption[];
  /**
   * Has an entry for each option, whether it is offered or not. Only "Immediate" is told apart;
   * any other type gets the on-request texts.
   */
  schedules: Record<AddFoodOption, ItemDeliveryScheduleType>;
  selected?: AddFoodOption;
  onChange: (option: AddFoodOption) => void;
}

type Texts = CompletedOrderProps["displayText"];

const css = cssBlock("wx-completed-order-add-food-item-delivery-method-picker");

/**
 * Both kinds of delivery share one label and differ in the description. "InSeatDelivery" with an
 * immediate schedule passes both checks and gets the delivery label with the immediate in-seat
 * text.
 */
const getDetail = (option: AddFoodOption, isImmediate: boolean, texts: Texts) => {
  if (option === "ServiceAreaPickup")
    return {
      label: texts.addFoodModalPickupOptionLabel,
      content: isImmediate
        ? texts.addFoodModalPickupOptionImmediateScheduleDescription
        : texts.addFoodModalPickupOptionOnRequestScheduleDescription,
    };
  const label = texts.addFoodModalDeliveryOptionLabel;
  // There is one text for a custom location, so the schedule makes no difference here.
  if (option === "CustomLocationDelivery")
    return {
      label,
      content: texts.addFoodModalCustomLocationDeliveryOptionImmediateScheduleDescription,
    };
  return {
    label,
    content: isImmediate
      ? texts.addFoodModalInSeatDeliveryOptionImmediateScheduleDescription
      : texts.addFoodModalInSeatDeliveryOptionOnRequestScheduleDescription,
  };
};

/**
 * Leads from an option to the asset that holds its icon name. The keys are kept as literal types,
 * so that the lookup in the assets is checked by the compiler; an option missing here fails to
 * compile where the icon is drawn.
 */
const iconKeys = {
  ServiceAreaPickup: "addFoodModalPickupOptionIconName",
  CustomLocationDelivery: "addFoodModalCustomLocationDeliveryOptionIconName",
  InSeatDelivery: "addFoodModalInSeatDeliveryOptionIconName",
} as const;

/** How the guest can get the food, and when it is prepared then. */
export const AddFoodOptionPicker = (props: AddFoodOptionPickerProps) => {
  const { label, options, schedules, selected, onChange } = props;
  const { displayText, assets } = useCompletedOrderComponent();
  // The radio group reports a plain string. The cast to an option holds because the values are
  // taken from the options themselves.
  return (
    <RadioGroup
      className={css.block()}
      label={label}
      value={selected}
      onChange={({ currentTarget: { value } }) => onChange(value as AddFoodOption)}
      options={options.map((option) => ({
        value: option,
        children: (
          <span className={css.element("option")}>
            <Icon className={css.element("icon")} name={assets[iconKeys[option]]} />
            <Detail {...getDetail(option, schedules[option] === "Immediate", displayText)} />
          </span>
        ),
      }))}
    />
  );
};
AddFoodOptionPicker.displayName = "AddFoodOptionPicker";
