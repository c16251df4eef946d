import { exampleMenu, storeExampleMenu } from "../exampleMenu.ts";
import { ItemPicker } from "./ItemPicker.tsx";
import { itemPickerDefaults } from "./itemPickerDefaults.ts";
import { ItemPickerSkeleton } from "./ItemPickerSkeleton.tsx";

storeExampleMenu();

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
  "All pages": <Menu mode="List" readonly />,
  "In one row": <Menu mode="Carousel" />,
  "Without food": <ItemPicker {...itemPickerDefaults} itemProfilePages={[]} />,
  Loading: <ItemPickerSkeleton mode="Tabs" />,
};
