/*
 * Checks which tickets the picker offers, in what order, and which it hides because a cheaper
 * price makes them pointless. The store helper sets up the same discounts, rewards and vouchers
 * for each case, and priced builds the options. Results are compared as short texts from
 * describeOption, such as "free 12".
 */
import { runInAction } from "mobx";
import { beforeEach, expect, it } from "vitest";
import type { TranslatableText } from "../../sales-api/contract/shared.ts";
import { stores } from "../../stores/stores.ts";
import type { TicketOption } from "../contents/orderTickets.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { line, option, seat, showtimeId, storeTickets } from "../tickets.fixture.ts";
import {
  getTicketPickerOptions,
  removeDearerTicketOptions,
  sortTicketOptions,
} from "./ticketPickerOptions.ts";

const adult = "stalls adult";
const child = "stalls child";

const priced = (ticketTypeId: string, amount: number, source: object = {}): TicketOption => ({
  ...option(ticketTypeId, source),
  price: { valueIncludingTax: amount, valueExcludingTax: amount, tax: 0 },
});
/**
 * The first source that is set names the option, and a plain ticket falls back to its type.
 */
const describeOption = ({ ticketTypeId, price, voucherId, ...source }: TicketOption) =>
  [voucherId ?? source.rewardId ?? source.discountId ?? ticketTypeId, price.valueIncludingTax].join(
    " ",
  );

/**
 * Only "free" has neither a limit nor a restriction. The other two show that a limited or
 * restricted reward hides no dearer tickets.
 */
const rewards = ["free", "twice", "elsewhere"].map((id) => ({
  id,
  name: { text: id, translations: [] },
  limitPerOrder: id === "twice" ? 2 : undefined,
  restrictions: id === "elsewhere" ? ["MemberRewardAvailability" as const] : [],
}));
const memberRewards = rewards.map(({ id }) => ({
  rewardId: id,
  availableQuantity: { isUnlimited: true },
}));
/**
 * Records given by a case replace the defaults of the same name, since they are spread last.
 */
const store = (records: Parameters<typeof storeTickets>[0] = {}) => {
  storeTickets({
    discounts: [{ id: "open" }, { id: "other" }],
    rewards,
    memberRewards,
    ...records,
  });
  runInAction(() => {
    const details = stores.order.data.orderVoucherRedemptionDetailsById;
    // The later voucher is stored first, so only sorting by addedAt can put "early" in front.
    for (const [voucherId, day] of Object.entries({ late: "03", early: "02" }))
      details.set(voucherId, { voucherId, addedAt: `2026-03-${day}`, availableRedemptions: 1 });
  });
};

beforeEach(() => setOrderSettings({ ticketingMode: "TicketFirst" }));

// In the second case the child ticket is the cheapest at 9 but comes last, because prices are only
// compared within one ticket type.
it.each([
  {
    what: "vouchers come first as they were added, then rewards, then the rest",
    options: [
      priced(child, 9),
      priced(adult, 12, { rewardId: "free" }),
      priced(adult, 0, { voucherId: "late" }),
      priced(child, 0, { voucherId: "early" }),
    ],
    sorted: ["early 0", "late 0", "free 12", "stalls child 9"],
  },
  {
    what: "the prices of one ticket type stand together, the lowest first",
    options: [priced(adult, 12), priced(child, 9), priced(adult, 10, { discountId: "open" })],
    sorted: ["open 10", "stalls adult 12", "stalls child 9"],
  },
  {
    what: "rewards with the same price are sorted by name",
    options: [priced(adult, 0, { rewardId: "twice" }), priced(adult, 0, { rewardId: "free" })],
    sorted: ["free 0", "twice 0"],
  },
])("$what", ({ options, sorted }) => {
  store();
  const compareTexts = (one?: TranslatableText, other?: TranslatableText) =>
    (one?.text ?? "").localeCompare(other?.text ?? "");
  expect(sortTicketOptions(showtimeId, options, compareTexts).map(describeOption)).toEqual(sorted);
});

it("puts what can't be bought last, and after seats offers only tickets for them", () => {
  setOrderSettings({ ticketingMode: "SeatFirst" });
  // The adult ticket is last in this list, so its first place in the results must come from being
  // the only one that can be bought.
  const ticketPrices = ["balcony adult", "stalls family", adult].map((ticketTypeId) => ({
    ...priced(ticketTypeId, 12),
    restrictions: [],
  }));
  store({ seats: [seat("stalls")], ticketPrices });
  const getIds = (showAll: boolean) => {
    const options = getTicketPickerOptions(showtimeId, showAll) ?? [];
    return sortTicketOptions(showtimeId, options, () => 0).map(({ ticketTypeId }) => ticketTypeId);
  };
  // One seat in the stalls is too few for a family ticket, which is still offered but comes last.
  // The balcony ticket has no seat in its area and appears only when all are shown.
  expect(getIds(false)).toEqual([adult, "stalls family"]);
  expect(getIds(true)).toEqual([adult, "balcony adult", "stalls family"]);
});

// In the first case the open discounts set the bar at 12, which hides the adult ticket at 15 and
// the voucher at 13. The limited reward at 10 stays but doesn't lower the bar, and the child
// ticket has no bar. In the second, the ticket at 15 stays because it is already chosen.
it.each([
  {
    options: [
      priced(adult, 15),
      priced(adult, 12, { discountId: "open" }),
      priced(adult, 12, { discountId: "other" }),
      priced(adult, 10, { rewardId: "twice" }),
      priced(adult, 13, { voucherId: "late" }),
      priced(child, 14),
    ],
    chosen: [],
    kept: ["open 12", "other 12", "twice 10", "stalls child 14"],
  },
  {
    options: [priced(adult, 15), priced(adult, 12, { discountId: "open" })],
    chosen: [line(adult)],
    kept: ["stalls adult 15", "open 12"],
  },
  {
    options: [priced(adult, 15), priced(adult, 10, { rewardId: "twice" })],
    chosen: [],
    kept: ["stalls adult 15", "twice 10"],
  },
  {
    chosen: [],
    options: [priced(adult, 12), priced(adult, 0, { rewardId: "elsewhere" })],
    kept: [`${adult} 12`, "elsewhere 0"],
  },
])("with $chosen.length chosen, an unlimited promotion leaves $kept", (example) => {
  // The chosen tickets must be in the store, as they are looked up there and not passed in.
  store({ tickets: example.chosen });
  const kept = removeDearerTicketOptions(showtimeId, example.options);
  expect(kept.map(describeOption)).toEqual(example.kept);
});
