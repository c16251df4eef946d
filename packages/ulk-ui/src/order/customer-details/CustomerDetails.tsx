/*
 * Shows the saved customer of the order in progress and lets the guest change it in a modal. This
 * component owns the open state and a handle to the form inside the modal, through which the
 * "Done" button submits it. After a save the modal closes and the customer is loaded again, which
 * updates the summary.
 */
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { logger } from "ulk-domain/logger";
import {
  getOrderCustomer,
  hasOrderCustomer,
  loadOrderCustomer,
  setTypedCustomerDetails,
} from "ulk-domain/order/lifecycle";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { customerDetailsDefaults, customerDetailsSchema } from "./CustomerDetails.defaults.ts";
import type { CustomerDetailsProps } from "./CustomerDetails.defaults.ts";
import { CustomerDetailsChangeDetailsModal } from "./CustomerDetailsChangeDetailsModal.tsx";
import type { CustomerDetailsFormHandle } from "./CustomerDetailsForm.defaults.ts";
import { CustomerDetailsPreview } from "./CustomerDetailsPreview.tsx";
import { CustomerDetailsSkeleton } from "./CustomerDetailsSkeleton.tsx";

/** Who the order is for, with a button to change it. */
export const CustomerDetails = observer((props: CustomerDetailsProps) => {
  const [isModalOpen, setIsModalOpen] = useState(false);
  const form = useRef<CustomerDetailsFormHandle>(null);
  // A falsy result keeps the modal open, so the guest can correct the fields or try again. The
  // same happens if no form is mounted and the ref is null.
  const [isSubmitting, submit] = useRunning(async () => {
    if (!(await form.current?.attemptSubmit())) return;
    // The modal closes before the reload, which isn't awaited: the details are saved by then, so a
    // failed reload is only logged.
    setIsModalOpen(false);
    // The server may write them in another way.
    loadOrderCustomer().catch((error: unknown) =>
      logger.warn("The saved customer can't be loaded again.", error),
    );
  });
  // This return has to stay below the hooks, which React needs to run in the same order on every
  // render.
  if (!hasOrderCustomer()) return null;

  return (
    <>
      <Loaded
        load={loadOrderCustomer}
        data={getOrderCustomer()}
        skeleton={<CustomerDetailsSkeleton />}
      >
        {(orderCustomer) => (
          <CustomerDetailsPreview
            {...props}
            orderCustomer={orderCustomer}
            onChangeClicked={() => setIsModalOpen(true)}
          />
        )}
      </Loaded>
      <CustomerDetailsChangeDetailsModal
        {...props}
        ref={form}
        show={isModalOpen}
        onClose={() => {
          setIsModalOpen(false);
          // Closed without "Done": the order keeps the saved details, and so do all its forms.
          setTypedCustomerDetails({});
        }}
        isLoading={isSubmitting}
        handleSubmitClicked={submit}
      />
    </>
  );
});
CustomerDetails.displayName = "CustomerDetails";

export const WexelCustomerDetailsComponent = publicComponent(
  CustomerDetails,
  customerDetailsDefaults,
  customerDetailsSchema,
);
