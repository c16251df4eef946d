/*
 * Lays out the saved customer with a heading, a button to change the details and the summary line.
 * It holds no state and loads nothing: the customer comes in as a prop and a click goes back to
 * the owner, so it can be drawn on its own as an example.
 */
import { useId } from "react";
import type { OrderCustomer } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Heading } from "../../basics/heading/Heading.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import type { CustomerDetailsProps } from "./CustomerDetails.defaults.ts";
import { CustomerDetailsSummary } from "./CustomerDetailsSummary.tsx";
import "./CustomerDetails.css";

/**
 * Only the settings and texts are required, not the fields or events that the form in the modal
 * needs.
 */
interface CustomerDetailsPreviewProps extends Pick<CustomerDetailsProps, "config" | "displayText"> {
  orderCustomer: OrderCustomer;
  /**
   * May be left out where nothing can be opened, and a click then has no effect.
   */
  onChangeClicked?: () => void;
}

const css = cssBlock("wx-customer-details");

/** The saved details, below a heading with the button to change them. */
export const CustomerDetailsPreview = (props: CustomerDetailsPreviewProps) => {
  const { config, displayText, orderCustomer, onChangeClicked } = props;
  // Ties the button to the heading as its description, because "Change" alone doesn't tell a
  // screen reader user what is changed. The id is generated, so several summaries on one page
  // don't clash.
  const headingId = useId();
  // isDisabled marks the block and disables the button, but the details stay readable.
  return (
    <div className={css.block({ isDisabled: config.isDisabled })}>
      <div className={css.element("header")}>
        <Heading level="h3" id={headingId} className={css.element("heading")}>
          {displayText.header}
        </Heading>
        <Button
          className={css.element("change-button")}
          color={ButtonColor.Tertiary}
          size={Size.Small}
          label={displayText.changeButtonLabel}
          ariaDescribedBy={headingId}
          disabled={config.isDisabled}
          onClick={onChangeClicked}
        />
      </div>
      <CustomerDetailsSummary
        orderCustomer={orderCustomer}
        fields={config.summaryFields}
        fieldSeparator={displayText.fieldSeparator}
      />
    </div>
  );
};
CustomerDetailsPreview.displayName = "CustomerDetailsPreview";
