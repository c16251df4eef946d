/*
 * Wraps the shared item picker and builds its two larger props, the settings and the texts, from
 * the chain's food configuration and language texts. Both are memoized, and whatever else the page
 * passes goes through unchanged.
 */
import {
  useFoodAndBeverageConfiguration,
  useFoodAndBeverageLanguageText,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import type { Ref } from "react";
import { WexelSiteItemPickerComponent } from "ulk-ui/order/site-items";
import type { SiteItemPickerHandle } from "ulk-ui/order/site-items";

interface MobileSiteItemPickerProps {
  /** By default that of the order. */
  siteId?: string;
  /** Without this many items the guest can't proceed. Default: 0. */
  minimumRequiredItems?: number;
  /**
   * An ordinary prop here: it travels with the others to the shared picker, so the page gets the
   * handle of that component.
   */
  ref?: Ref<SiteItemPickerHandle>;
}

/** The menu, with the chain's texts and settings. */
export const MobileSiteItemPicker = (props: MobileSiteItemPickerProps) => {
  // Taken out of the props because the picker expects it inside `config`. The default of 0 lets
  // the guest go on without any item.
  const { minimumRequiredItems = 0, ...others } = props;
  const { siteItemPicker, orderItemDeliveryModePicker } =
    useFoodAndBeverageLanguageText().omnichannel;
  const { orderCart } = useTransactionLanguageText().transaction.omnichannel;
  const settings = useFoodAndBeverageConfiguration();
  // Kept while nothing changes: a new object would draw all items again.
  const config = useMemo(
    () => ({
      normalItemModifiers: {
        showImages: settings.showNormalItemModifierImages,
        showExpandedByDefault: false,
      },
      parentSalesItemOptions: { showImages: settings.showParentSalesItemOptionImages },
      comments: { show: Boolean(settings.itemComments) },
      itemButton: { showShortDescription: true },
      minimumRequiredItems,
    }),
    [settings, minimumRequiredItems],
  );
  // Two labels are borrowed from the delivery mode picker and the order cart. They stand after the
  // spread, so they replace labels of the same name in `siteItemPicker`.
  const displayText = useMemo(
    () => ({
      ...siteItemPicker,
      pickupTabLabel: orderItemDeliveryModePicker.pickupTabLabel,
      removeItemButtonLabel: orderCart.removeItemButtonLabel,
    }),
    [siteItemPicker, orderItemDeliveryModePicker, orderCart],
  );
  return <WexelSiteItemPickerComponent {...others} displayText={displayText} config={config} />;
};
MobileSiteItemPicker.displayName = "SiteItemPicker";
