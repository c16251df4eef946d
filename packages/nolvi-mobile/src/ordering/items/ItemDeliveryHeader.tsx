import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent } from "react";
import type { ReactNode } from "react";
import { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { ItemDeliveryMethod } from "ulk-domain/sales-api/contract";
import { useI18n } from "ulk-ui/frame";
import { useStandardOrderContext } from "ulk-ui/order/context";

interface ItemDeliveryHeaderProps {
  defaultHeading: string;
  /** Called with the seat if the food is brought there, else with the default heading. */
  onHeadingChange: (heading: string) => void;
  children: ReactNode;
}

/** Only what surrounds the menu knows the seat, and the page's heading stands above that. */
export const ItemDeliveryHeader = (props: ItemDeliveryHeaderProps) => {
  const { defaultHeading, onHeadingChange, children } = props;
  const { inSeatItemDelivery } = useFoodAndBeverageLanguageText().pages;
  const context = useStandardOrderContext();
  const i18n = useI18n();

  const { mode, deliveryOption: option } = context.itemDeliveries ?? {};
  const heading =
    context.type &&
    mode === ItemDeliveryMode.Delivery &&
    option?.method === ItemDeliveryMethod.InSeatDelivery
      ? i18n.template(inSeatItemDelivery.heading, {
          screenName: i18n.translatable(context.screen?.name),
          rowLabel: option.seat.rowLabel,
          seatLabel: option.seat.label,
        })
      : defaultHeading;
  const report = useEffectEvent(onHeadingChange);
  useEffect(() => report(heading), [heading]);
  return children;
};
ItemDeliveryHeader.displayName = "ItemDeliveryHeader";
