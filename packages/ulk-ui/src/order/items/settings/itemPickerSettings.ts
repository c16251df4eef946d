import type { ComponentType } from "react";
import type { ItemProfilePage } from "ulk-domain/order/items";
import { ItemDeliveryMethod } from "ulk-domain/sales-api/contract";
import type { Item, PricedItem } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import { carouselConfigSchema } from "../../../basics/carousel/CarouselConfig.ts";
import type { CarouselConfig } from "../../../basics/carousel/CarouselConfig.ts";
import { TabDisplayType } from "../../../basics/tabs/TabItem.ts";
import type { TabOrientation } from "../../../basics/tabs/TabItem.ts";
import { NumberInputType } from "../../../forms/number/NumberInput.tsx";
import {
  componentSlotSchema,
  headingLevelSchema,
  imageSizeSchema,
} from "../../../frame/propChecks.ts";
import type { ItemPriceFormat } from "../labels/itemPriceLabels.ts";
import { itemPickerTexts } from "./itemPickerTexts.ts";
import type { ItemPickerTexts } from "./itemPickerTexts.ts";

const { any, array, boolean, fn, nonEmptyString, number, object, oneOf, optional } = validators;

/** How the pages of a menu are laid out. */
export const ItemPickerMode = { Tabs: "Tabs", List: "List", Carousel: "Carousel" } as const;
export type ItemPickerMode = keyof typeof ItemPickerMode;

/** Radio buttons allow one choice, numbers several. */
export const ModifierOptionInputType = { Radio: "Radio", Number: "Number" } as const;
export type ModifierOptionInputType = keyof typeof ModifierOptionInputType;

/** Modifiers are chosen in the modal of their item, or each group in a modal of its own. */
export const ModifierGroupsMode = { Accordion: "Accordion", Modal: "Modal" } as const;
export type ModifierGroupsMode = keyof typeof ModifierGroupsMode;

/** What the component that shows one item receives. */
export interface ItemModalSlotProps {
  item: Item;
  /** The item's button, with its prices on this menu. */
  sellableItem: PricedItem;
  show: boolean;
  onClose: () => void;
  /** Called when it has closed. Then it is removed. */
  onAfterClose: () => void;
  getDisplayPrice: (format: ItemPriceFormat) => string | undefined;
  promotionLabel?: string;
}

const itemPickerConfigSchema = object({
  mode: oneOf(ItemPickerMode),
  /** The menu can be read, but nothing can be ordered. */
  readonly: boolean(),
  itemButton: object({
    disabled: boolean(),
    showDescription: boolean(),
    showPrice: boolean(),
    showPromotionLabel: boolean(),
    /** Only the first lines of the description. */
    showShortDescription: boolean(),
  }),
  /** For items that are sold in several sizes or flavours. */
  parentSalesItemOptions: object({
    showImages: boolean(),
    quantityInputType: oneOf(ModifierOptionInputType),
  }),
  normalItemModifiers: object({
    showExpandedByDefault: boolean(),
    mode: oneOf(ModifierGroupsMode),
    showImages: boolean(),
  }),
  tabs: object({
    displayType: oneOf(TabDisplayType),
    orientation: optional(oneOf<TabOrientation>(["horizontal", "vertical"])),
    headingLevel: headingLevelSchema,
    /** The page that is selected first, found by its title. */
    initialValue: optional(object({ key: any([number(), nonEmptyString]), title: nonEmptyString })),
  }),
  list: object({ titleHeadingLevel: headingLevelSchema }),
  carousel: object({
    carouselConfig: carouselConfigSchema as SchemaCheck as SchemaCheck<CarouselConfig>,
    /** Shadows at the edges beyond which there are more items. */
    enableShadow: boolean(),
  }),
  /** Without this many items the guest can't proceed. */
  minimumRequiredItems: number({ min: 0 }),
  quantityInputType: oneOf(NumberInputType),
  /** For each item. */
  quantityLimit: object({
    isUnlimited: boolean(),
    minimum: number({ min: 1 }),
    maximum: optional(number({ min: 1 })),
  }),
  comments: object({ show: boolean() }),
  itemDeliveryMethods: object({
    showItemsWithNoDeliveryMethods: boolean(),
    /** For a menu outside of an order. */
    defaultItemDeliveryMethods: optional(array({ items: oneOf(ItemDeliveryMethod) })),
  }),
  /** Chooses from the pages that the guest can order from. */
  itemProfilePageFilterFn:
    optional(fn<(pages: readonly ItemProfilePage[]) => readonly ItemProfilePage[]>()),
});
type ItemPickerConfig = CheckedBy<typeof itemPickerConfigSchema>;

const config: ItemPickerConfig = {
  mode: ItemPickerMode.Tabs,
  readonly: false,
  itemButton: {
    disabled: false,
    showDescription: true,
    showPrice: true,
    showPromotionLabel: true,
    showShortDescription: false,
  },
  parentSalesItemOptions: { showImages: true, quantityInputType: ModifierOptionInputType.Number },
  normalItemModifiers: {
    showExpandedByDefault: true,
    mode: ModifierGroupsMode.Accordion,
    showImages: true,
  },
  tabs: { displayType: TabDisplayType.Primary, orientation: "horizontal", headingLevel: "h1" },
  list: { titleHeadingLevel: "h2" },
  carousel: {
    carouselConfig: {
      showPositionIndicators: false,
      settings: { slidesToScroll: "auto", watchDrag: true, dragFree: true },
    },
    enableShadow: false,
  },
  minimumRequiredItems: 0,
  quantityInputType: NumberInputType.Spinner,
  quantityLimit: { isUnlimited: true, minimum: 1 },
  comments: { show: true },
  itemDeliveryMethods: { showItemsWithNoDeliveryMethods: false },
};

/** An icon without a default isn't shown. */
interface ItemPickerAssets {
  addItemButtonIconName?: string;
  closeModalButtonIconName: string;
  addItemCommentButtonIconName?: string;
  changeItemCommentButtonIconName?: string;
  failedToLoadDataIconName: string;
  noItemsIconName: string;
}

const assets: ItemPickerAssets = {
  addItemButtonIconName: "shopping-cart",
  closeModalButtonIconName: "cross",
  failedToLoadDataIconName: "generic-error-message",
  noItemsIconName: "item-info-message",
};

const cdnOptions = {
  /** On the buttons. */
  itemThumbnail: { width: 520 },
  /** At the top of the modal. */
  itemImage: { width: 640 },
  /** Beside modifiers and options. */
  itemOptionImage: { width: 120 },
};

/** Without the modal, which needs them itself. */
export const itemPickerSettings = {
  config,
  displayText: itemPickerTexts,
  assets,
  cdnOptions,
  events: {},
};

/** Checks of the props that the public component passes on. */
export const itemPickerChecks = {
  config: itemPickerConfigSchema,
  cdnOptions: object({
    itemThumbnail: imageSizeSchema,
    itemImage: imageSizeSchema,
    itemOptionImage: imageSizeSchema,
  }),
  subcomponents: object({
    ItemModal: componentSlotSchema as SchemaCheck as SchemaCheck<ComponentType<ItemModalSlotProps>>,
  }),
};

/** Checks of the assets; all others need an icon. */
export const optionalItemPickerIcons = {
  addItemButtonIconName: optional(nonEmptyString),
  addItemCommentButtonIconName: optional(nonEmptyString),
  changeItemCommentButtonIconName: optional(nonEmptyString),
};

export const itemPickerEvents = {
  onItemClicked: optional(fn<(item: Item) => void>()),
  /** If it fails, the guest is told that the item wasn't added. */
  onItemAddedToCart: optional(fn<(item: Item) => void>()),
  onItemModalOpen: optional(fn<() => void>()),
  onItemModalClose: optional(fn<() => void>()),
  onTabChange: optional(fn<(pageNumber: number) => void>()),
};
const itemPickerEventsSchema = object(itemPickerEvents);

export interface ItemPickerSettings {
  config: ItemPickerConfig;
  displayText: ItemPickerTexts;
  assets: ItemPickerAssets;
  cdnOptions: CheckedBy<typeof itemPickerChecks.cdnOptions>;
  subcomponents: CheckedBy<typeof itemPickerChecks.subcomponents>;
  events: CheckedBy<typeof itemPickerEventsSchema>;
}
