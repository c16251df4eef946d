/*
 * Shows an order's customer as one line of text. Each requested field is looked up in a table of
 * small reader functions, blanks are dropped, and the rest are joined with the caller's separator
 * in the order of the fields prop.
 */
import type { OrderCustomer } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { CustomerDetailsFormFieldName } from "./customerDetailsFields.ts";

interface CustomerDetailsSummaryProps {
  orderCustomer?: OrderCustomer;
  fields: readonly CustomerDetailsFormFieldName[];
  fieldSeparator: string;
}

const css = cssBlock("wx-customer-details-summary");

type ReadText = (customer: OrderCustomer, i18n: I18nFormatter) => string | undefined;

const getName: ReadText = ({ name }, i18n) => i18n.personName(name);

/**
 * Fields without an entry, such as DeliveryAddressCity, give undefined through the optional call
 * and so leave no gap or separator in the line.
 */
const fieldTexts: Partial<Record<CustomerDetailsFormFieldName, ReadText>> = {
  GivenName: getName,
  FamilyName: getName,
  Email: ({ email }) => email,
  PhoneNumber: ({ phoneNumber }) => phoneNumber,
  TaxName: ({ taxDetails }) => taxDetails?.name,
  TaxNumber: ({ taxDetails }) => taxDetails?.number,
  DeliveryAddressLine1: ({ deliveryAddress }) => deliveryAddress?.line1,
};

/** Who the order is for, in one line. */
export const CustomerDetailsSummary = (props: CustomerDetailsSummaryProps) => {
  const { orderCustomer, fields, fieldSeparator } = props;
  const i18n = useI18n();
  // Has to stay below useI18n, since React needs the same hooks on each render, with or without a
  // customer.
  if (!orderCustomer) return null;
  // Both names give the whole name.
  const isNameShown = fields.includes(CustomerDetailsFormFieldName.GivenName);
  // With GivenName, FamilyName and Email requested, FamilyName is dropped and the line holds the
  // whole name once, then the email. FamilyName alone still gives the whole name.
  const texts = fields
    .filter((name) => !isNameShown || name !== CustomerDetailsFormFieldName.FamilyName)
    .map((name) => fieldTexts[name]?.(orderCustomer, i18n))
    .filter(Boolean);
  return (
    <div className={css.block()}>
      <p className={css.element("text")}>{texts.join(fieldSeparator)}</p>
    </div>
  );
};
CustomerDetailsSummary.displayName = "CustomerDetailsSummary";
