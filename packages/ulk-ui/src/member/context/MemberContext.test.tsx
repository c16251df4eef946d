/*
 * Follows one member through loading, a failing server and a refusal, with the photo as the sign
 * that the children have the member. The steps share one session, so their order matters.
 */
import { mira } from "demo-chain/server";
import { isMemberSignedIn, signInMember, signMemberOut } from "ulk-domain/member/session";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { MemberPhoto } from "../photo/MemberPhoto.tsx";
import { WexelMemberContextComponent } from "./MemberContext.tsx";

const chain = await startCinema();
const operation = "GET members/current";

test("the member is loaded for the children, and only signed out if the server refuses them", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  vi.spyOn(console, "info").mockReturnValue();
  await draw(
    <WexelMemberContextComponent>
      <MemberPhoto />
    </WexelMemberContextComponent>,
  );
  const photo = page.getByRole("img", { name: "Member photo for Mira" });
  // Guests don't even get the wrapper element.
  expect(document.querySelector(".wx-member-context")).toBeNull();
  await signInMember(mira);
  await expect.element(photo).toBeVisible();

  const retry = page.getByRole("button", { name: "Try again" });
  await signMemberOut();
  await expect.element(photo).not.toBeInTheDocument();
  // One failure brings up the message and the other meets the first retry, so the second retry
  // succeeds.
  await chain.interfere(operation, { status: 500, times: 2 });
  await signInMember(mira);
  await retry.click();
  // The button is disabled during a retry, so the next click has to wait for its end.
  await expect.element(retry).not.toHaveAttribute("aria-disabled");
  expect(isMemberSignedIn()).toBe(true);
  await retry.click();
  await expect.element(photo).toBeVisible();

  await signMemberOut();
  // Also with another token of the app, and in a renewed session.
  await chain.interfere(operation, { status: 401, times: 3 });
  // Signing in may reject here, but only the session state afterwards counts.
  await signInMember(mira).catch(() => undefined);
  await expect.poll(isMemberSignedIn).toBe(false);
  expect(photo.elements()).toEqual([]);
});
