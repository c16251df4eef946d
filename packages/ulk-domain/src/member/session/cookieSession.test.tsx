/*
 * Runs sessions kept by a cookie against a demo chain: their expiry, a sign-out that the server
 * fails to carry out, and data stored by another tab. The tests share one chain and the same
 * stores, so each must leave no member signed in.
 */
import { jonas, mira, startDemoChain } from "demo-chain/server";
import { afterEach, expect, it, vi } from "vitest";
import { initialise } from "../../start/initialise.ts";
import { stores } from "../../stores/stores.ts";
import {
  isMemberSignedIn,
  loadMember,
  signInMember,
  signMemberOut,
  trySignMemberOut,
} from "./index.ts";

const chain = await startDemoChain();

const onSignedOut = vi.fn();
/**
 * Doesn't accept a failed sign-out by default; a test can change the answer for one call.
 */
const onSignedOutFailed = vi.fn(() => false);
for (const method of ["error", "info"] as const) vi.spyOn(console, method).mockReturnValue();

initialise({
  api: {
    url: chain.url,
    authTokenProvider: async () => {
      const address = "/zav-token/api/v1/auth-token/sales-channels/mobile/current";
      return (await fetch(chain.url + address)).json() as Promise<string>;
    },
  },
  cdn: { wexel: { url: chain.url } },
  loyalty: { onSignedOut, onSignedOutFailed },
});
afterEach(async () => {
  // Comes before the mocks are cleared, so that calls caused by this sign-out don't count in the
  // next test.
  await signMemberOut();
  vi.clearAllMocks();
});

it("notices an expired session, and clears its data for the next member", async () => {
  await signInMember(mira);
  expect(isMemberSignedIn()).toBe(true);
  const { memberHash } = stores.loyalty.data;
  expect(onSignedOut).not.toHaveBeenCalled();

  // Ends the session without the domain code taking part, so it has to notice by itself, which is
  // why the next line polls.
  await fetch(`${chain.url}/demo/end-session`, { credentials: "include" });
  await expect.poll(isMemberSignedIn).toBe(false);
  // The argument is true for a session that ended by itself, and false for the sign-out in the
  // next test.
  expect(onSignedOut.mock.calls).toEqual([[true]]);
  await signInMember(jonas);
  expect((await loadMember()).hash).not.toBe(memberHash);
});

it.each([{ isAccepted: false }, { isAccepted: true }])(
  "signs out despite a server error if the host app accepts that: $isAccepted",
  async ({ isAccepted }) => {
    await signInMember(mira);
    onSignedOutFailed.mockReturnValueOnce(isAccepted);
    // Makes the request that removes the cookie fail, so the outcome depends on the host app's
    // answer alone.
    await chain.interfere("DELETE members/authentication-cookie", { status: 500 });
    expect(await trySignMemberOut()).toBe(isAccepted);
    expect(isMemberSignedIn()).toBe(!isAccepted);
    expect(onSignedOut.mock.calls).toEqual(isAccepted ? [[false]] : []);
  },
);

it("reads a member's data that another tab has stored when the window gets the focus", async () => {
  const key = "WexelUlkComponents::loyalty-domain-store";
  const focusAfterStoring = (text: string) => {
    localStorage.setItem(key, text);
    window.dispatchEvent(new Event("focus"));
    return stores.loyalty.data.memberHash;
  };
  await signInMember(mira);
  const { memberHash = "" } = stores.loyalty.data;
  // Taken while the member is signed in, as the last step stores it again after the sign-out.
  const text = localStorage.getItem(key) ?? "";
  expect(focusAfterStoring(text.replace(memberHash, "other"))).toBe("other");
  await signMemberOut();
  // The text still contains the member's hash, but a tab without a member must not take it over.
  expect(focusAfterStoring(text)).toBeUndefined();
});
