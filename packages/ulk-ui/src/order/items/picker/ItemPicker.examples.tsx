import { createExampleOrder, storeExampleOrder } from "../../exampleOrder.ts";
import { exampleMenu, storeExampleMenu } from "../exampleMenu.ts";
import { ItemPicker } from "./ItemPicker.tsx";
import { itemPickerDefaults } from "./itemPickerDefaults.ts";
import { ItemPickerSkeleton } from "./ItemPickerSkeleton.tsx";

// Food is read as it is at the order's cinema, and other examples store this order too.
storeExampleOrder();
storeExampleMenu(createExampleOrder());

type Config = typeof itemPickerDefaults.config;

const Menu = (config: Partial<Config>) => (
  <ItemPicker
    {...itemPickerDefaults}
    config={{ ...itemPickerDefaults.config, ...config }}
    itemProfilePages={exampleMenu}
  />
);

export const itemPickerExamples = {
  "Page by page": <Menu />,
  "With the pages at the side": (
    <Menu tabs={{ ...itemPickerDefaults.config.tabs, orientation: "vertical" }} />
  ),
  "All pages, to read": <Menu mode="List" readonly />,
  "Each question in a modal": (
    <Menu
      normalItemModifiers={{ mode: "Modal", showImages: false, showExpandedByDefault: false }}
    />
  ),
  "In one row": (
    <Menu
      mode="Carousel"
      carousel={{ ...itemPickerDefaults.config.carousel, enableShadow: true }}
    />
  ),
  "Without food": <ItemPicker {...itemPickerDefaults} itemProfilePages={[]} />,
  Loading: <ItemPickerSkeleton mode="Tabs" />,
};
