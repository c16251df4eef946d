import { isMemberSignedIn, signInMember, signMemberOut } from "ulk-domain/member/session";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { MemberPhoto } from "../photo/MemberPhoto.tsx";
import { WexelMemberContextComponent } from "./MemberContext.tsx";

const chain = await startCinema();
const mira = {
  grant_type: "password",
  email: "mira.halvorsen@postkasten.example",
  password: "Ferry2Sandholm",
} as const;

test("the member is loaded for the children, and signed out if Retry fails too", async () => {
  for (const method of ["error", "info"] as const) vi.spyOn(console, method).mockReturnValue();
  await draw(
    <WexelMemberContextComponent>
      <MemberPhoto />
    </WexelMemberContextComponent>,
  );
  const photo = page.getByRole("img", { name: "Member photo for Mira" });
  expect(document.querySelector(".wx-member-context")).toBeNull();
  await signInMember(mira);
  await expect.element(photo).toBeVisible();

  const retry = page.getByRole("button", { name: "Try again" });
  for (const [times, isRecovered] of [
    [1, true],
    [2, false],
  ] as const) {
    await signMemberOut();
    await expect.element(photo).not.toBeInTheDocument();
    await chain.interfere("GET members/current", { status: 500, times });
    await expect(signInMember(mira)).rejects.toThrow();
    await retry.click();
    await expect.element(retry).not.toBeInTheDocument();
    expect([isMemberSignedIn(), photo.elements().length]).toEqual([
      isRecovered,
      isRecovered ? 1 : 0,
    ]);
  }
});
