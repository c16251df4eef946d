/*
 * Draws a tag for each deal voucher of the order, with a button that removes the voucher. A click
 * hands the voucher's id to the hook, which marks it as being removed, removes it and refreshes
 * the order. The marked ids are local state of the list and put their tags into the loading state.
 * As a MobX observer, the list is also drawn again when observable state that it has read changes.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { getDealVouchers } from "ulk-domain/order/contents";
import { isVoucherApplied, removeDealVoucher } from "ulk-domain/order/redemptions";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { TagColor, TagStyle } from "../../basics/tag/Tag.tsx";
import { Tags } from "../../basics/tag/Tags.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { formatMaskedNumber } from "../../texts/formatMaskedNumber.ts";
import { dealVoucherTagAssets } from "./dealVoucherTagAssets.ts";
import { dealVoucherTagTexts } from "./dealVoucherTexts.ts";
import { refreshOrder } from "./refreshOrder.ts";
import "./DealVoucherForm.css";

/**
 * The same two objects are the defaults of the public component, so a name added to one of them
 * reaches the schema as well.
 */
const schema = validators.object({
  assets: textsSchema(dealVoucherTagAssets),
  displayText: textsSchema(dealVoucherTagTexts),
});

const css = cssBlock("wx-deal-voucher-form-voucher-tag-list");

/**
 * `removedIds` holds the vouchers whose removal is still running, not those already gone.
 */
const useRemoveVoucher = (failedMessage: string) => {
  const [removedIds, setRemovedIds] = useState<readonly string[]>([]);
  const remove = async (voucherId: string) => {
    // A further click on a tag that is drawn as loading doesn't start a second removal.
    if (removedIds.includes(voucherId)) return;
    // Builds on the latest list, as several removals can overlap: with "a" running, a click on "b"
    // gives ["a", "b"], and when "a" ends, ["b"] is left.
    setRemovedIds((ids) => [...ids, voucherId]);
    try {
      await removeDealVoucher(voucherId);
      await refreshOrder();
    } catch (error) {
      const id = notificationId("deal-voucher-form", NotificationType.Error, "failed-to-remove");
      showErrorNotification({ id, messages: [failedMessage] }, error);
    }
    // Runs after a failure too, as the catch doesn't rethrow. The tag then stops loading and its
    // button works again.
    setRemovedIds((ids) => ids.filter((id) => id !== voucherId));
  };
  return { remove, removedIds };
};

/** The deal vouchers of the order, and whether they reduce its price yet. */
export const DealVoucherTagList = observer((props: CheckedBy<typeof schema>) => {
  const { assets, displayText } = props;
  const i18n = useI18n();
  const { remove, removedIds } = useRemoveVoucher(displayText.errorFailedToRemoveMessage);
  const tags = getDealVouchers().map(({ id, maskedBarcode }) => {
    // Decides the label, the indicator icon and the class together. By default an unapplied
    // voucher reads "not applied" after its number and has a warning icon, while an applied one
    // shows the number alone and no indicator.
    const isApplied = isVoucherApplied(id);
    const format = isApplied
      ? displayText.appliedDealVoucherLabel
      : displayText.unappliedDealVoucherLabel;
    return {
      id,
      label: i18n.template(format, { maskedBarcode: formatMaskedNumber(maskedBarcode) }),
      style: TagStyle.Rounded,
      color: TagColor.Secondary,
      buttonIconName: assets.removeDealVoucherIconName,
      indicatorIconName: isApplied ? undefined : assets.unappliedDealVoucherIconName,
      className: css.element("tag", { isUnapplied: !isApplied }),
      isLoading: removedIds.includes(id),
    };
  });
  // A click without an id is ignored. The promise can be dropped, as `remove` handles a failed
  // removal or refresh itself.
  return (
    <Tags className={css.block()} tags={tags} onTagButtonClicked={(id) => id && void remove(id)} />
  );
});
DealVoucherTagList.displayName = "DealVoucherTagList";

export const WexelDealVoucherTagListComponent = publicComponent(
  DealVoucherTagList,
  { assets: dealVoucherTagAssets, displayText: dealVoucherTagTexts },
  schema,
);
