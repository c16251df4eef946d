import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { getSellableItemProfilePages } from "ulk-domain/order/items";
import type { ItemProfilePage } from "ulk-domain/order/items";
import { Message } from "../../../basics/message/Message.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useRefreshMember } from "../../../frame/hooks/useRefreshMember.ts";
import { useAvailableItemDeliveryMethods } from "../../context/StandardOrderContextValue.ts";
import { ItemPickerComponentContext } from "../settings/ItemPickerContext.ts";
import { ItemPickerMode } from "../settings/itemPickerSettings.ts";
import type { ItemPickerSettings } from "../settings/itemPickerSettings.ts";
import { ItemPickerCarousel } from "./ItemPickerCarousel.tsx";
import { ItemPickerList } from "./ItemPickerList.tsx";
import { ItemPickerTabs } from "./ItemPickerTabs.tsx";

interface ItemPickerProps extends ItemPickerSettings {
  itemProfilePages: readonly ItemProfilePage[];
}

const css = cssBlock("wx-item-picker");
const messageCss = cssBlock("wx-item-picker-message");

const layouts = {
  [ItemPickerMode.Tabs]: ItemPickerTabs,
  [ItemPickerMode.List]: ItemPickerList,
  [ItemPickerMode.Carousel]: ItemPickerCarousel,
};

/**
 * The menu of a cinema: a button for each item, whose modal adds it to the order. Its settings must
 * stay the same objects between renderings, or all buttons are drawn again.
 */
export const ItemPicker = observer((props: ItemPickerProps) => {
  const { itemProfilePages, displayText, events, assets, config, cdnOptions, subcomponents } =
    props;
  const { defaultItemDeliveryMethods, showItemsWithNoDeliveryMethods } = config.itemDeliveryMethods;
  const pages = getSellableItemProfilePages(
    itemProfilePages,
    useAvailableItemDeliveryMethods(defaultItemDeliveryMethods),
    config.itemProfilePageFilterFn,
    showItemsWithNoDeliveryMethods,
  );
  useRefreshMember();
  const settings = useMemo(
    () => ({ displayText, events, assets, config, cdnOptions, subcomponents }),
    [displayText, events, assets, config, cdnOptions, subcomponents],
  );

  if (pages.length === 0)
    return (
      <Message
        className={messageCss.block()}
        iconName={assets.noItemsIconName}
        title={displayText.noItemsTitle}
        description={displayText.noItemsMessage}
      />
    );
  const Layout = layouts[config.mode];
  return (
    <ItemPickerComponentContext value={settings}>
      <div className={css.block()}>
        <Layout pages={pages} />
      </div>
    </ItemPickerComponentContext>
  );
});
ItemPicker.displayName = "ItemPicker";
