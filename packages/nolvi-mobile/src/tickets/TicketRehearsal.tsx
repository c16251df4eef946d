import { Activity, useEffect, useState } from "react";
import { createPortal } from "react-dom";
import {
  showStoredCompletedOrder,
  WexelCompletedOrderComponent,
  WexelCompletedOrderContextComponent,
} from "ulk-ui/completed-orders";
import { whenIdle } from "ulk-ui/frame";
import { getKnownOrders } from "./storedOrders.ts";

/**
 * Draws a ticket outside the page while the phone is idle. The first one after a start takes an old phone
 * much longer than those after it, and the one at the door is nearly always the first.
 */
export const TicketRehearsal = ({ orderId }: { orderId: string }) => {
  const [place, setPlace] = useState<HTMLElement>();
  useEffect(() => {
    void whenIdle().then(() => {
      showStoredCompletedOrder(getKnownOrders(), orderId);
      setPlace(document.createElement("div"));
    });
  }, [orderId]);
  return (
    place && (
      // Without effects, so without a request.
      <Activity mode="hidden">
        {createPortal(
          <WexelCompletedOrderContextComponent orderId={orderId}>
            <WexelCompletedOrderComponent />
          </WexelCompletedOrderContextComponent>,
          place,
        )}
      </Activity>
    )
  );
};
TicketRehearsal.displayName = "TicketRehearsal";
