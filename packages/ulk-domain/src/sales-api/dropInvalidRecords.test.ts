/*
 * Checks that unusable records are dropped from lists and related data with a log entry, and that
 * a single requested one throws. Each case has one valid record and two invalid ones.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { dropInvalidRecords, dropInvalidRelatedData } from "./dropInvalidRecords.ts";

/**
 * Keeps the expected errors out of the test output and records them. Clearing before each test
 * makes `calls[0]` below belong to the current kind.
 */
const logged = vi.spyOn(console, "error").mockReturnValue();
beforeEach(() => logged.mockClear());

const name = { text: "Ferry", translations: [] };
const showtime = { id: "1", filmId: "f", siteId: "s", schedule: { startsAt: "2026-03-01T18:00Z" } };

it.each([
  { kind: "film", valid: { id: "f", title: name }, invalid: [{ id: "..", title: name }, null] },
  { kind: "site", valid: { id: "s", name }, invalid: [{ id: "s2", name: null }, { name }] },
  {
    kind: "event",
    valid: { id: "e", name },
    invalid: [
      { id: "", name },
      { id: 7, name },
    ],
  },
  { kind: "item", valid: { id: "a/b", name }, invalid: [{ id: "i" }, { id: "\ud800", name }] },
  {
    kind: "showtime",
    valid: showtime,
    invalid: [
      { ...showtime, schedule: { startsAt: "soon" } },
      { ...showtime, filmId: null },
    ],
  },
])("drops each invalid $kind, and logs its id", ({ kind, valid, invalid }) => {
  // The valid record stands between the invalid ones, so dropping just the first or the last isn't
  // enough to pass.
  const records = { [`${kind}s`]: [invalid[0], valid, invalid[1]] };
  const response = { ...records, relatedData: { ...records, [kind]: invalid[0] } };
  expect(dropInvalidRelatedData(dropInvalidRecords(response))).toEqual({
    [`${kind}s`]: [valid],
    relatedData: { [`${kind}s`]: [valid], [kind]: undefined },
  });
  expect(String(logged.mock.calls[0])).toContain(`invalid ${kind}`);
  expect(() => dropInvalidRecords({ [kind]: invalid[0] })).toThrow(`The ${kind} in the response`);
});
