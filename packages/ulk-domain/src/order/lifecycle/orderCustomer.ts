import { runInAction } from "mobx";
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { getLanguageTag } from "../../language/languageTag.ts";
import { logger } from "../../logger/logger.ts";
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import { loadMemberIfSignedIn } from "../../member/session/loadMember.ts";
import { isDeepEqual } from "../../records/isDeepEqual.ts";
import { removeNullish } from "../../records/objects.ts";
import type { Member } from "../../sales-api/contract/members.ts";
import type { OrderCustomer } from "../../sales-api/contract/orders.ts";
import { PhoneNumberType } from "../../sales-api/contract/shared.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { stores } from "../../stores/stores.ts";
import { getOrder, hasOrderCustomer } from "./currentOrder.ts";
import { getSaidCustomer } from "./guest.ts";
import { assertOrderCreated, assertStandardOrGiftShopOrder } from "./orderGuards.ts";
import { runOrderAction } from "./runOrderAction.ts";
import { settleIfNotFound } from "./settleOrder.ts";

const task = "Cannot set customer";

/** Who the order in progress is for, once that is loaded or saved. */
export const getOrderCustomer = () =>
  hasOrderCustomer() ? stores.orderTemporary.data.customer : undefined;

/** Always loaded from the server: the app keeps customers in memory only. */
export const loadOrderCustomer = async () => {
  const { id, hasCustomer } = assertOrderCreated(getOrder(), "Cannot load customer");
  if (!hasCustomer) return undefined;
  const known = getOrderCustomer();
  try {
    const customer = await ulkapiClient.instance.v1.orders.customer.get(id);
    // One that was saved meanwhile is newer.
    if (getOrder()?.id !== id || getOrderCustomer() !== known) return getOrderCustomer();
    runInAction(() => (stores.orderTemporary.data.customer = customer));
    return customer;
  } catch (failure) {
    await settleIfNotFound(id, failure);
    throw failure;
  }
};

export const setOrderCustomer = async (customer: OrderCustomer) => {
  await runOrderAction({
    name: "set-order-customer",
    task,
    guard: assertStandardOrGiftShopOrder,
    call: ({ id }) => ulkapiClient.instance.v1.orders.customer.set(id, customer),
    findResult: async ({ order: { id, hasCustomer } }) => {
      const saved = hasCustomer && (await ulkapiClient.instance.v1.orders.customer.get(id));
      return (saved && isDeepEqual(removeNullish(saved), removeNullish(customer))) || undefined;
    },
    store: () => {
      const order = getOrder();
      stores.order.data.order = order && { ...order, hasCustomer: true };
      stores.orderTemporary.data.customer = customer;
    },
  });
};

/**
 * To be called before the payment: a guest's next order gets the same customer as the last one. Returns who it is
 * for, if that is known.
 */
export const ensureOrderCustomer = async () => {
  if (hasOrderCustomer()) return loadOrderCustomer();
  const customer = getSaidCustomer();
  if (customer) await setOrderCustomer(customer);
  return customer;
};

/** The phone numbers to prefer, the best one first. */
const { Mobile, Home, Work, Business } = PhoneNumberType;
const preferredPhones = [Mobile, Home, Work, Business];

const getPhoneNumber = ({ personalDetails }: Member) => {
  const phones = personalDetails.contactDetails?.phoneNumbers ?? [];
  const preferred = preferredPhones.flatMap(
    (type) => phones.find((phone) => phone.type === type) ?? [],
  );
  return (preferred[0] ?? phones[0])?.number ?? "";
};

export const toOrderCustomer = (member: Member, includeTaxDetails: boolean): OrderCustomer => {
  const { name, nationalId } = member.personalDetails;
  const [givenName, familyName] = [name?.givenName ?? "", name?.familyName ?? ""];
  return {
    name: { givenName, familyName },
    email: member.credentials?.email ?? "",
    phoneNumber: getPhoneNumber(member),
    preferences: { languageTag: getLanguageTag() },
    ...(includeTaxDetails && {
      taxDetails: { name: `${givenName} ${familyName}`, number: nationalId ?? "" },
    }),
  };
};

/** Fills in the details of a signed-in member, or what they have said otherwise for this purchase. */
export const setOrderCustomerFromMember = async () => {
  assertStandardOrGiftShopOrder(getOrder(), task);
  const { autofillMemberDetails, autofillMemberTaxDetails } = configurationSettings.data.order;
  if (!autofillMemberDetails) return;
  const member = await loadMemberIfSignedIn();
  if (!member) throw new Error("Cannot set Order Customer. Unable to get signed in member");
  await setOrderCustomer(getSaidCustomer() ?? toOrderCustomer(member, autofillMemberTaxDetails));
};

/** What comes from the member's record follows it. What the guest has said otherwise stays. */
export const updateOrderCustomerFromMember = async (former: Member, member: Member) => {
  const { autofillMemberDetails, autofillMemberTaxDetails } = configurationSettings.data.order;
  if (!autofillMemberDetails) return;
  const before = toOrderCustomer(former, autofillMemberTaxDetails);
  const after = toOrderCustomer(member, autofillMemberTaxDetails);
  if (isDeepEqual(before, after)) return;
  const follow = (customer: OrderCustomer): OrderCustomer => {
    const hasFormer = (field: keyof OrderCustomer) => isDeepEqual(customer[field], before[field]);
    const changes = Object.entries(after).filter(([field]) =>
      hasFormer(field as keyof OrderCustomer),
    );
    return { ...customer, ...Object.fromEntries(changes) };
  };
  const { guest } = stores;
  runInAction(() => (guest.data.customer &&= follow(guest.data.customer)));
  const saved = hasOrderCustomer() && (await loadOrderCustomer());
  if (saved) await setOrderCustomer(follow(saved));
};

/** For a new order. If the member's session ends here, it goes on as a guest's. */
export const setCustomerOfNewOrder = async () => {
  if (!isMemberSignedIn()) return;
  try {
    await setOrderCustomerFromMember();
  } catch (error) {
    if (isMemberSignedIn()) throw error;
    logger.warn("The order goes on without the member.", error);
  }
};
