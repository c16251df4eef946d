/*
 * Draws the outline of the picker while its showtime is loading. It uses the class names of the
 * real picker and its options, so that both share their styles, and has to follow when that markup
 * changes.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import "./OrderBookingModePicker.css";

const css = cssBlock("wx-order-booking-mode-picker");
const optionCss = cssBlock("wx-order-booking-mode-picker-option");
/**
 * Only the class names of a radio button are used, so there is nothing here to focus or choose.
 */
const radioCss = cssBlock("wx-radio-input");

const OrderBookingModePickerOptionSkeleton = () => (
  <div className={optionCss.block()}>
    <div className={radioCss.block()}>
      <div className={radioCss.element("label")}>
        <span className={radioCss.element("button")} />
        <span className={optionCss.element("wrapper")}>
          <span className={optionCss.element("heading", {}, "wx-skeleton")} />
          <span className={optionCss.element("description", {}, "wx-skeleton")} />
        </span>
      </div>
    </div>
  </div>
);

/**
 * Two options, as in the loaded picker. aria-busy tells assistive technology that the content is
 * still on its way.
 */
export const OrderBookingModePickerSkeleton = () => (
  <div className={css.block({ skeleton: true })} aria-busy="true">
    <OrderBookingModePickerOptionSkeleton />
    <OrderBookingModePickerOptionSkeleton />
  </div>
);
OrderBookingModePickerSkeleton.displayName = "OrderBookingModePickerSkeleton";
