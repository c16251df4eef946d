/*
 * The mocked store's `keys` never settles, so the read must give up within five seconds of fake
 * time; the failure is logged once and no token comes back.
 */
import { expect, it, vi } from "vitest";
import { getLoyaltyAuthToken } from "./loyaltyAuthToken.ts";

const never = vi.hoisted(() => () => new Promise(() => {}));
vi.mock("capacitor-secure-storage-plugin", () => ({ SecureStoragePlugin: { keys: never } }));

it("lets the app start without the member where the secure store never answers", async () => {
  vi.useFakeTimers();
  const logged = vi.spyOn(console, "error").mockReturnValue();
  const token = getLoyaltyAuthToken();
  await vi.advanceTimersByTimeAsync(5000);
  expect(await token).toBeUndefined();
  expect(logged).toHaveBeenCalledOnce();
});
