/*
 * Checks the visibility rule on four sample fields, with a mocked postal delivery, for several
 * mixes of parcel, setting and check box. The expected names follow the order of the sample list,
 * because filter keeps it.
 */
import { expect, test, vi } from "vitest";
import { isCustomerDetailsFieldVisible } from "./isCustomerDetailsFieldVisible.ts";

/**
 * Made with vi.hoisted because vi.mock is moved above the imports and its factory refers to this
 * object.
 */
const order = vi.hoisted(() => ({ parcel: undefined as object | undefined }));
vi.mock("ulk-domain/order/deliveries", () => ({ getGiftShopPostalDelivery: () => order.parcel }));

const names = [
  "Email",
  "DeliveryAddressCity",
  "BillingAddressCity",
  "UseDeliveryAddressForBillingAddress",
] as const;
const [email, delivery, billing, sameAddress] = names;

test.each([
  { hasParcel: false, onlyParcels: false, isSame: false, shown: [email, billing] },
  { hasParcel: false, onlyParcels: true, isSame: false, shown: [email] },
  {
    hasParcel: true,
    onlyParcels: true,
    isSame: false,
    shown: [email, delivery, billing, sameAddress],
  },
  { hasParcel: true, onlyParcels: false, isSame: true, shown: [email, delivery, sameAddress] },
])(
  "parcel: $hasParcel, billing address only for parcels: $onlyParcels, same address: $isSame",
  ({ hasParcel, onlyParcels, isSame, shown }) => {
    // An empty object will do, as the rule just compares the delivery with undefined. Set for each
    // case, since the cases share the object.
    order.parcel = hasParcel ? {} : undefined;
    const config = { showBillingAddressForPostalDeliveryOrdersOnly: onlyParcels };
    const formData = { useDeliveryAddressForBillingAddress: isSame };
    expect(names.filter((name) => isCustomerDetailsFieldVisible(config, name, formData))).toEqual(
      shown,
    );
  },
);
