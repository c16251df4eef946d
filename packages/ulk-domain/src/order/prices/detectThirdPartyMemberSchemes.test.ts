/*
 * Checks how a card number sorts the memberships and which one it detects: full matches come
 * before partial ones, and without a match the given order stays and nothing is detected.
 */
import { expect, it, vi } from "vitest";
import type { ThirdPartyMemberScheme } from "../../sales-api/contract/tickets.ts";
import { detectThirdPartyMemberSchemes } from "./thirdPartyMemberSchemes.ts";

/**
 * The patterns of the last one aren't valid regular expressions; it must end up last without
 * making the detection throw.
 */
const formats = {
  a: { fullFormat: "^6011\\d{12}$", prefixLength: 4 },
  b: { partialFormat: "^60", prefixLength: 2 },
  c: { fullFormat: "^6\\d{15}$" },
  broken: { fullFormat: "^(6", partialFormat: "[" },
};
const schemes = Object.entries(formats).map(
  ([id, cardNumberFormat]) => ({ id, cardNumberFormat }) as Partial<ThirdPartyMemberScheme>,
) as ThirdPartyMemberScheme[];

// The first code fits the full formats of a and c but only the partial one of b, so c moves ahead
// of b.
it.each([
  { code: "6011000000000000", order: "a,c,b,broken", detected: "a" },
  { code: "6012", order: "b,a,c,broken", detected: "b" },
  { code: "9999", order: "a,b,c,broken", detected: undefined },
])("$code belongs to the membership $detected", ({ code, order, detected }) => {
  vi.spyOn(console, "warn").mockReturnValue();
  const { sortedSchemes, detectedSchemeId } = detectThirdPartyMemberSchemes(schemes, code);
  expect(sortedSchemes.map(({ id }) => id).join()).toBe(order);
  expect(detectedSchemeId).toBe(detected);
});
