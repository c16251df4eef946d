/*
 * Shows the delivery and billing addresses of an order that is sent by post. The customer is
 * loaded by a query of its own, so the order can be on screen while the addresses are still
 * loading or have failed to load. Loaded addresses and the error message go through the same
 * `draw`, and a skeleton takes their place during loading if the configuration allows it.
 */
import { hasPostalItemDelivery } from "ulk-domain/order/deliveries";
import { isDeepEqual } from "ulk-domain/records";
import { DescriptionList } from "../../basics/description-list/DescriptionList.tsx";
import { DescriptionListItem } from "../../basics/description-list/DescriptionListItem.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useConfig, useI18n } from "../../frame/useUlkContext.ts";
import { useCompletedOrderCustomer } from "../query/useCompletedOrderCustomer.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { getAddressLines } from "./getAddressLines.ts";
import "./CompletedOrderCustomerDetails.css";

const css = cssBlock("wx-completed-order-customer-details");

/** Where a parcel goes, and the bill. Other orders have neither. */
export const CompletedOrderCustomerDetails = () => {
  const { order, displayText } = useCompletedOrderComponent();
  const { enableSkeletonLoadingIndicators } = useConfig();
  const i18n = useI18n();
  const hasParcel = hasPostalItemDelivery(order);
  // Hooks must run in the same order on every draw, so this one stands before the early return and
  // is told through `hasParcel` whether there is a parcel.
  const { data, isLoadingError, isPaused } = useCompletedOrderCustomer(order.id, hasParcel);
  if (!hasParcel) return null;

  const draw = (delivery: string | string[], billing?: string | string[]) => (
    <DescriptionList className={css.block()}>
      <DescriptionListItem
        className={css.element("delivery-address")}
        title={displayText.orderDetailsDeliveryAddressLabel}
        description={delivery}
      />
      <DescriptionListItem
        className={css.element("billing-address")}
        title={displayText.orderDetailsBillingAddressLabel}
        description={billing}
      />
    </DescriptionList>
  );
  // It is paused while there is no network.
  if (!data && (isLoadingError || isPaused)) {
    // Reached only without data, so addresses that were loaded earlier stay visible when the
    // network goes. Neither address is known here, so both places show the message.
    const message = displayText.orderDetailsCustomerDetailsFailedToLoadErrorMessage;
    return draw(message, message);
  }
  if (!data) return enableSkeletonLoadingIndicators ? <CustomerDetailsSkeleton /> : null;
  const { deliveryAddress, billingAddress } = data.customer;
  // A billing address is not shown on its own.
  if (!deliveryAddress) return null;
  // Without a billing address its description stays undefined. The two addresses are separate
  // objects, so they are compared by content: a bill to the same address becomes one short note,
  // while the office in the examples gets its own two lines.
  return draw(
    getAddressLines(deliveryAddress, i18n),
    billingAddress &&
      (isDeepEqual(deliveryAddress, billingAddress)
        ? displayText.orderDetailsBillingAddressSameAsDeliveryAddressMessage
        : getAddressLines(billingAddress, i18n)),
  );
};
CompletedOrderCustomerDetails.displayName = "CompletedOrderCustomerDetails";

const CustomerDetailsSkeleton = () => (
  <div className={css.block({ skeleton: true })}>
    <div className={css.element("delivery-address", { skeleton: true }, "wx-skeleton")} />
    <div className={css.element("billing-address", { skeleton: true }, "wx-skeleton")} />
  </div>
);
