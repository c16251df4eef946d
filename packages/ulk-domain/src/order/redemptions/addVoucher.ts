/*
 * Adds vouchers to the order, either for food and drink or for tickets of a showtime. addVoucher
 * does the shared work through runOrderAction: it checks the credentials, calls the server,
 * recovers a voucher whose response was lost and stores the result. The ticket variant then uses
 * the type code of the returned voucher to find its prices, and selects the ticket if there is
 * exactly one.
 */
import { OrderErrorCode } from "../../errors/OrderError.ts";
import { logger } from "../../logger/logger.ts";
import { now } from "../../records/now.ts";
import { AddVoucherErrorCode } from "../../sales-api/contract/errors/orders.ts";
import { VoucherType } from "../../sales-api/contract/redemptions.ts";
import type {
  AddVoucherRequest,
  AddVoucherResponse,
  BarcodeCredentials,
} from "../../sales-api/contract/redemptions.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { validators } from "../../validation/validators.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { findAdded } from "../lifecycle/findAdded.ts";
import { assertOrderCreated, assertStandardOrder } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { getVoucherTicketPrices } from "../prices/ticketPrices.ts";
import { addOnlyTicket } from "./addOnlyTicket.ts";

const { nonEmptyString, object, optional } = validators;

/**
 * The PIN may be left out, but one that is given can't be empty.
 */
const barcodeCredentialsSchema = object({
  barcode: nonEmptyString,
  pin: optional(nonEmptyString),
});

/**
 * Translates the server's reasons for refusing a voucher into the error codes of the order. A new
 * server code needs an entry here to get an error of its own.
 */
const errorCodes = {
  [AddVoucherErrorCode.VoucherCredentialsInvalid]: OrderErrorCode.VoucherCredentialsInvalid,
  [AddVoucherErrorCode.VoucherAlreadyAdded]: OrderErrorCode.VoucherAlreadyAdded,
  [AddVoucherErrorCode.VoucherInvalidated]: OrderErrorCode.VoucherInvalidated,
  [AddVoucherErrorCode.NoRedemptionsLeft]: OrderErrorCode.NoVoucherRedemptionsLeft,
  [AddVoucherErrorCode.VoucherExpired]: OrderErrorCode.VoucherExpired,
  [AddVoucherErrorCode.VoucherInvalidForOrder]: OrderErrorCode.VoucherInvalidForOrder,
  [AddVoucherErrorCode.DealNotAvailableOnSalesChannel]:
    OrderErrorCode.DealNotAvailableOnSalesChannel,
  [AddVoucherErrorCode.TicketVoucherInvalidForDistributor]:
    OrderErrorCode.TicketVoucherInvalidForDistributor,
  [AddVoucherErrorCode.TicketVoucherInvalidForFilm]: OrderErrorCode.TicketVoucherInvalidForFilm,
  [AddVoucherErrorCode.TicketVoucherInvalidForPublicHoliday]:
    OrderErrorCode.TicketVoucherInvalidForPublicHoliday,
};

/** Without its redemptions if the response was lost. */
type AddedVoucher = Pick<AddVoucherResponse, "voucher"> & Partial<AddVoucherResponse>;

export const addVoucher = (request: AddVoucherRequest) => {
  const task = "Cannot add voucher";
  return runOrderAction({
    name: "add-order-voucher",
    task,
    guard: assertOrderCreated,
    // The message leaves the credentials out, and the validator logs under the name "credentials".
    check: () => {
      if (!barcodeCredentialsSchema(request.credentials, logger.error, "credentials"))
        throw new Error(`${task}. Provided voucher credentials are invalid.`);
    },
    call: ({ id }): Promise<AddedVoucher> =>
      ulkapiClient.instance.v1.orders.vouchers.add(id, request),
    // Finds the voucher that the order has now but didn't have before the request. It carries no
    // redemption count.
    findResult: ({ order }, before): AddedVoucher | undefined => {
      const voucher = findAdded(before.vouchers, order.vouchers);
      return voucher && { voucher };
    },
    errorCodes,
    store: ({ voucher, availableRedemptions }) => {
      const { data } = stores.order;
      const order = assertOrderCreated(data.order, task);
      data.order = { ...order, vouchers: [...(order.vouchers ?? []), voucher] };
      // Only an unknown count is skipped. A count of 0 is stored like any other.
      if (availableRedemptions === undefined) return;
      data.orderVoucherRedemptionDetailsById.set(voucher.id, {
        voucherId: voucher.id,
        addedAt: new Date(now()).toISOString(),
        availableRedemptions,
      });
    },
  });
};

/** Adds a voucher for food and drink. */
export const addDealVoucher = async (credentials: BarcodeCredentials) => {
  const { voucher } = await addVoucher({ type: VoucherType.Deal, credentials });
  return voucher;
};

/** Adds a voucher for tickets of a showtime, and the ticket itself if only one is possible. */
export const addTicketVoucher = async (
  showtimeId: string,
  credentials: BarcodeCredentials,
  addTicket = true,
) => {
  const task = "Cannot add ticket voucher";
  // Stricter than the guard in addVoucher, which asks only for a created order: a ticket voucher
  // needs a standard order.
  assertStandardOrder(getOrder(), task);
  assertIds(task, { showtimeId });
  const { voucher } = await addVoucher({ type: VoucherType.Ticket, credentials, showtimeId });
  // Prices are read after the voucher was added. With none or several, addOnlyTicket does nothing
  // and the voucher stays in the order for the guest to choose a ticket.
  if (addTicket)
    addOnlyTicket(showtimeId, getVoucherTicketPrices(showtimeId, voucher.voucherTypeCode), {
      voucherId: voucher.id,
    });
  return voucher;
};
