/*
 * Runs the public transaction list in a browser against a demo server. Each test signs a member
 * in, draws the list and polls the page until the expected rows are there. Some replace the
 * server's answer to one operation, to reach failures and purchases that the demo data may not
 * have.
 */
import { mira } from "demo-chain/server";
import { getMember } from "ulk-domain/member/account";
import { signInMember, signMemberOut } from "ulk-domain/member/session";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelMemberTransactionListComponent } from "./MemberTransactionList.tsx";

/**
 * One server for all tests in the file; its state is reset before each of them.
 */
const chain = await startCinema();
const operation = "GET members/current/transactions";

// Both sides are reset: the server's data and the stores in the browser, which would otherwise
// carry a member and loaded pages into the next test.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
});

const loadMoreButton = page.getByRole("button", { name: "Load more" });
/**
 * The skeleton has four body rows of its own, so a count of 4 would not prove that anything was
 * loaded.
 */
const countRows = () => document.querySelectorAll("tbody > tr").length;
/**
 * Looks at the first match in the page, which is in the first row that has such an element.
 */
const textOf = (selector: string) =>
  document.querySelector(`.wx-member-transaction-list-table-row__${selector}`)?.textContent;

test("42 transactions are loaded ten by ten, then the button has gone, until a new list", async () => {
  await signInMember(mira);
  const list = <WexelMemberTransactionListComponent config={{ transactionTotalsMode: "Price" }} />;
  const { unmount } = await draw(list);
  for (const rows of [10, 20, 30, 40]) {
    await expect.poll(countRows).toBe(rows);
    await loadMoreButton.click();
  }
  // The click at 40 rows brings the last two, and with nothing more to load the button is gone.
  await expect.poll(countRows).toBe(42);
  await expect.element(loadMoreButton).not.toBeInTheDocument();
  // Date, details and payment: the column for earned points is left out in this mode.
  expect(document.querySelectorAll("th")).toHaveLength(3);
  await unmount();
  // Mounting again loads the first page anew, so the count falls from 42 to 10.
  await draw(list);
  await expect.poll(countRows).toBe(10);
});

test("a list opened before the member is there waits for them, and leaves with them", async () => {
  const log = vi.spyOn(console, "error").mockReturnValue();
  await chain.interfere("GET members/current", { status: 500 });
  await signInMember(mira).catch(() => undefined);
  expect(getMember()).toBeUndefined();
  await draw(<WexelMemberTransactionListComponent />);
  await expect.poll(countRows).toBe(10);
  // Forgets the errors of the failed sign-in, so that only those logged while signing out count.
  log.mockClear();
  await signMemberOut();
  await expect.poll(countRows).toBe(0);
  expect(log).not.toHaveBeenCalled();
});

// The cost appears twice because the row draws the spent units both without and with a minus sign,
// and `textContent` joins the two. A price of 0 is shown only where the price is all there is to
// show.
test.each([
  { mode: "BalanceAdjustment", cost: "50 points-50 points", earned: "+120 points" },
  { mode: "Price", cost: "$0.00", earned: undefined },
  { mode: "PriceAndBalanceAdjustment", cost: "50 points-50 points", earned: "+120 points" },
] as const)("$mode: a free purchase shows $cost", async ({ mode, cost, earned }) => {
  const log = vi.spyOn(console, "error").mockClear().mockReturnValue();
  await signInMember(mira);
  const purchase = {
    id: "one",
    createdAt: "2026-12-20T19:00:00Z",
    siteId: "hafenspeicher",
    totalPriceIncludingTax: 0,
    showtimes: [],
    items: [{ itemId: "cola" }, { itemId: "cola" }, { itemId: "unknown" }],
    balanceAdjustments: [
      { balanceTypeId: "points", units: 120 },
      { balanceTypeId: "points", units: -50 },
    ],
  };
  // Its balance type has no related record, which the row reports in the modes that show balances.
  const strange = {
    ...purchase,
    id: "two",
    balanceAdjustments: [{ balanceTypeId: "?", units: 1 }],
  };
  // Only the cola can be looked up: its two entries become one line, and the unknown item gets
  // none.
  const items = [{ id: "cola", name: { text: "Cola", translations: [] } }];
  const none = { sites: [], films: [], showtimes: [], ticketTypes: [], balanceTypes: [] };
  await chain.interfere(operation, {
    status: 200,
    body: { results: [purchase, strange], hasMoreResults: false, relatedData: { ...none, items } },
  });
  await draw(<WexelMemberTransactionListComponent config={{ transactionTotalsMode: mode }} />);
  await expect.poll(countRows).toBe(2);
  expect(textOf("cost")).toBe(cost);
  expect(textOf("positive-balance-adjustment-with-prefix")).toBe(earned);
  expect(textOf("details-line-items")).toBe("2x Cola");
  expect(log.mock.calls.flat().join().includes("without related BalanceType")).toBe(
    mode !== "Price",
  );
});

test("a page that fails can be tried again", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  await signInMember(mira);
  await draw(<WexelMemberTransactionListComponent />);
  await expect.poll(countRows).toBe(10);
  await chain.interfere(operation, { status: 500 });
  await loadMoreButton.click();
  await expect
    .element(page.getByRole("alert"))
    .toHaveTextContent("loading your transactions again");
  // Needs no name, as the failure takes the place of the list together with its "Load more"
  // button.
  await page.getByRole("button").click();
  // The first ten are still there after the failure, and the retry adds the next ten.
  await expect.poll(countRows).toBe(20);
});
