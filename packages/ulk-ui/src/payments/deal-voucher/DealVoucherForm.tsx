/*
 * Gives the shared credentials form what it needs to take a voucher: a submit handler, a refusal
 * handler and a way to show field errors. A submit creates an order if there is none, adds the
 * voucher, refreshes the order and only then asks whether the voucher applies. The answer decides
 * between a success and a warning notification. The tag list below the form is drawn only if the
 * config asks for it.
 */
import { logger } from "ulk-domain/logger";
import {
  dismissNotification,
  NotificationType,
  displayTextToString,
  showErrorNotification,
  showSuccessNotification,
  showWarningNotification,
} from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { createStandardOrder, getOrderSiteId, hasOrder } from "ulk-domain/order/lifecycle";
import { addDealVoucher, isVoucherApplied } from "ulk-domain/order/redemptions";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import {
  isSiteStandardOrderContext,
  useStandardOrderContext,
} from "../../order/context/StandardOrderContextValue.ts";
import { formatMaskedNumber } from "../../texts/formatMaskedNumber.ts";
import { CredentialsForm } from "../credentials/CredentialsForm.tsx";
import { showRefusal } from "../credentials/showRefusal.ts";
import {
  dealVoucherFormDefaults,
  dealVoucherFormSchema,
  dealVoucherRefusals,
  noVoucher,
} from "./DealVoucherForm.defaults.ts";
import type { DealVoucherFormProps } from "./DealVoucherForm.defaults.ts";
import { DealVoucherTagList } from "./DealVoucherTagList.tsx";
import { refreshOrder } from "./refreshOrder.ts";

/**
 * Names both the CSS block, "wx-deal-voucher-form", and the notifications of this form, such as
 * "deal-voucher-form-success-submit".
 */
const source = "deal-voucher-form";
const css = cssBlock(`wx-${source}`);

/**
 * Shows one notification for each error and returns a function that dismisses exactly those, as
 * their ids are kept in `ids`. An id is built from the message text, so two errors with the same
 * text share one id.
 */
const showFieldErrors = (errors: readonly DisplayTextLabel[]) => {
  const ids = errors.map((error) => {
    const message = displayTextToString(error);
    const id = `notification-${message}`;
    logger.info(message);
    showErrorNotification({ id, messages: [error] });
    return id;
  });
  return () => {
    for (const id of ids) dismissNotification(id);
  };
};

/** Takes a voucher or promo code that reduces the price of tickets or food. */
export const DealVoucherForm = (props: DealVoucherFormProps) => {
  const { assets, config, displayText } = props;
  const context = useStandardOrderContext();
  const i18n = useI18n();

  // The steps are awaited in turn, so a rejection in one of them skips the rest.
  const add = async ({ barcode, pin }: typeof noVoucher) => {
    // A voucher is added to an order, so a guest who has none yet gets one first.
    if (!hasOrder()) {
      const siteId = isSiteStandardOrderContext(context) ? context.siteId : getOrderSiteId();
      // Stops before anything is created or sent.
      if (!siteId) throw new Error("Cannot add a deal voucher code without a site.");
      await createStandardOrder({ siteId });
    }
    // A PIN left empty goes out as undefined instead of "". The id in the answer, not the barcode,
    // is what the check further down goes by.
    const { id: voucherId, maskedBarcode } = await addDealVoucher({
      barcode,
      pin: pin || undefined,
    });
    // Has to finish before the check below, which is about the refreshed order. If it rejects,
    // neither notification is shown, although the voucher has been added by then.
    await refreshOrder();
    if (isVoucherApplied(voucherId))
      showSuccessNotification({
        id: `${source}-success-submit`,
        messages: [displayText.voucherAddedSuccessfullyMessage],
      });
    // The order keeps it, and may still get what it is for.
    else
      showWarningNotification({
        id: notificationId(source, NotificationType.Warning, "not-applied"),
        title: i18n.template(displayText.unappliedDealVoucherLabel, {
          maskedBarcode: formatMaskedNumber(maskedBarcode),
        }),
        messages: [displayText.errorVoucherInvalidForOrderMessage],
      });
  };
  return (
    <div className={css.block()}>
      <CredentialsForm
        ref={props.ref}
        id={props.formId}
        className={css.element("form")}
        config={config}
        assets={assets}
        displayText={displayText}
        events={props.events}
        empty={noVoucher}
        onSubmit={add}
        onError={(error) => showRefusal(source, dealVoucherRefusals, displayText, error)}
        showFieldErrors={showFieldErrors}
      >
        <div className={css.element("field-wrapper")}>{props.children}</div>
      </CredentialsForm>
      {config.showTagList && <DealVoucherTagList assets={assets} displayText={displayText} />}
    </div>
  );
};
DealVoucherForm.displayName = "DealVoucherForm";

export const WexelDealVoucherFormComponent = publicComponent(
  DealVoucherForm,
  dealVoucherFormDefaults,
  dealVoucherFormSchema,
);
