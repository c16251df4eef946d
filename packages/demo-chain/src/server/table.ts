/*
 * Joins the operation maps of the demo chain's areas into one object and adds what controlsOver
 * builds from it. The controls get the plain servers and not the finished table, so they are made
 * over operations other than themselves. The keys of the result become the type of an operation's
 * name.
 */
import { browsingOperations } from "../browsing/operations.ts";
import { captchaOperations } from "../captcha/operations.ts";
import { completedOrderOperations } from "../completed-orders/operations.ts";
import { contentOperations } from "../content/operations.ts";
import { controlsOver } from "../controls/controls.ts";
import { itemOperations } from "../items/operations.ts";
import { mediaOperations } from "../media/operations.ts";
import { memberOperations } from "../members/operations.ts";
import { orderOperations } from "../orders/operations.ts";
import { paymentOperations } from "../payments/operations.ts";
import { redemptionOperations } from "../redemptions/operations.ts";
import { seatLayoutOperations } from "../seats/operations.ts";
import { ticketOperations } from "../tickets/operations.ts";

/**
 * Where two maps share a key, the later spread wins without an error, so operation names must
 * differ between areas.
 */
const servers = {
  ...contentOperations,
  ...captchaOperations,
  ...mediaOperations,
  ...browsingOperations,
  ...seatLayoutOperations,
  ...orderOperations,
  ...ticketOperations,
  ...redemptionOperations,
  ...itemOperations,
  ...paymentOperations,
  ...completedOrderOperations,
  ...memberOperations,
};

/** All operations of the chain's servers. */
export const table = { ...servers, ...controlsOver(servers) };

/** The name of an operation, as the request log and the controls write it. */
export type Operation = keyof typeof table;
