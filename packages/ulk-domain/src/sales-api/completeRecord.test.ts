/*
 * Checks that `completeRecord` fills gaps from the defaults, drops nulls and leaves a missing
 * response missing. The cases use the real defaults for sites, so a change to those can fail here
 * too. The last test is about types and is decided by the compiler.
 */
import { expect, it } from "vitest";
import { completeRecord } from "./completeRecord.ts";
import type { Site } from "./contract/sites.ts";
import { site, sitesResponse } from "./defaults/browsing.ts";
import type { Defaults } from "./defaults/Defaults.ts";

const empty = { text: "", translations: [] };
const name = { text: "Schauburg", translations: [] };
/**
 * What the defaults add to any site that lacks these fields, even to one without contact details.
 */
const lists = { contactDetails: { phoneNumbers: [] }, allowedItemDeliveryMethods: [] };

// In the second case both nulls are removed, then the name returns as an empty text while the
// location stays out. `toStrictEqual` matters for that: it would also fail on a location that is
// present but undefined.
it.each([
  { record: { id: "s", name }, complete: { id: "s", name, ...lists } },
  { record: { id: "s", name: null, location: null }, complete: { id: "s", name: empty, ...lists } },
  {
    record: {
      name: { text: "Schauburg" },
      contactDetails: { addressV2: { line1: { text: "1" } } },
    },
    complete: {
      ...lists,
      name,
      contactDetails: {
        phoneNumbers: [],
        addressV2: { line1: { text: "1", translations: [] } },
      },
    },
  },
])("$record becomes $complete", ({ record, complete }) => {
  expect(completeRecord(record as unknown as Site, site)).toStrictEqual(complete);
});

it("leaves out null entries, and a response that isn't there", () => {
  const response = { sites: [null, { name }] } as never;
  expect(completeRecord(response, sitesResponse)).toStrictEqual({ sites: [{ name, ...lists }] });
  expect(completeRecord(undefined, sitesResponse)).toBeUndefined();
});

// An expected error that doesn't occur is itself a compile error, so loosening `Defaults` fails
// the type check. At run time the test only uses the two variables.
it("has the compiler demand what the contract requires", () => {
  // @ts-expect-error The list of phone numbers is missing.
  const incomplete: Defaults<Site> = { ...site, contactDetails: {} };
  // @ts-expect-error A list has no name.
  const mistaken: Defaults<Site> = { ...site, name: [] };
  expect([incomplete, mistaken]).toHaveLength(2);
});
