/*
 * Draws gift shop orders whose bill has the delivery address, another address or none. `Parcel`
 * puts the customer into the query cache under the order's id before it returns the ticket, so the
 * addresses are there when the ticket is drawn.
 */
import type { CompletedOrderCustomerResponse } from "ulk-domain/sales-api/contract";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { createExampleItem, exampleMoney } from "../../order/exampleOrder.ts";
import { ExampleTicket } from "../ExampleTicket.tsx";

const home = {
  name: { givenName: "Mira", familyName: "Thomsen" },
  line1: "Speicherkai 12",
  city: "Nordhaven",
  postCode: "24103",
};
/**
 * The blank `suburb` must not become a line of its own; the test expects only the company and
 * `line1`.
 */
const office = { companyName: "Werft Thomsen & Söhne", line1: "Am Dock 3", suburb: " " };

/** A parcel from the gift shop. */
const Parcel = ({ id, billingAddress }: { id: string; billingAddress?: object }) => {
  const customer = { deliveryAddress: home, billingAddress };
  queryClient.setQueryData(["completedOrderCustomer", id], {
    customer,
  } as CompletedOrderCustomerResponse);
  // The total is 12 for the napkins plus the fee of 4.5.
  return (
    <ExampleTicket
      order={{
        id,
        type: "GiftShop",
        showtimes: [],
        items: [createExampleItem("napkins", 12)],
        itemDeliveries: [{ id: "parcel", method: "PostalDelivery" }],
        totalItemDeliveryFee: exampleMoney(4.5),
        totalPrice: exampleMoney(16.5),
        amountSaved: exampleMoney(0),
      }}
    />
  );
};

/**
 * The examples share one query cache, so each needs its own id. The first bill is a copy of
 * `home`: equal in content, but another object.
 */
export const completedOrderCustomerDetailsExamples = {
  "Bill in the parcel": <Parcel id="with bill" billingAddress={{ ...home }} />,
  "Bill to the office": <Parcel id="bill apart" billingAddress={office} />,
  "No bill": <Parcel id="no bill" />,
};
