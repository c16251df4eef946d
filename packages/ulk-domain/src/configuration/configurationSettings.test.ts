/*
 * Tests how settings are merged, validated, reset and observed, against the one configuration that
 * the module shares. Each test therefore starts from a reset and applies the smallest set of host
 * settings that passes validation. Rejected settings are checked twice, by the logged line and by
 * the unchanged data.
 */
import { autorun } from "mobx";
import { beforeEach, expect, it, vi } from "vitest";
import type { DeepPartial } from "../records/deepMerge.ts";
import type { Configuration } from "./Configuration.ts";
import { configurationSettings } from "./configurationSettings.ts";

const { data, setConfig, reset } = configurationSettings;

const authTokenProvider = async () => "token";
/**
 * These three settings have no usable default, so a first setConfig without them would throw.
 */
const host: DeepPartial<Configuration> = {
  api: { url: "https://sales.test", authTokenProvider },
  cdn: { wexel: { url: "https://media.test" } },
};
const getToken = () => undefined;
const setToken = () => undefined;

/**
 * Keeps the expected errors out of the test output and records them for the check of the messages.
 */
const logged = vi.spyOn(console, "error").mockReturnValue();

beforeEach(() => {
  reset();
  logged.mockClear();
});

it("merges settings into earlier ones and keeps functions as they are", () => {
  setConfig(host);
  setConfig({ order: { taxMode: "Exclusive" }, cache: { durations: { films: 5 } } });
  const languages = ["mi", "fr"].map((tag) => ({ languageTag: tag, label: tag, isDefault: false }));
  setConfig({ languages });
  expect(data.api.authTokenProvider).toBe(authTokenProvider);
  expect(data.order).toMatchObject({ taxMode: "Exclusive", bookingFeeMode: "Inclusive" });
  expect(data.cache.durations).toMatchObject({ films: 5, sites: 30, journeys: 30 });
  // The new list replaces the old one whole. Merged entry by entry, "mi" would have kept the
  // iconName of the English default.
  expect(data.languages).toEqual(languages);
  reset();
  expect(data).toMatchObject({ api: { url: undefined }, languages: [{ label: "English" }] });
});

it.each<{ settings: object; message: string }>([
  { settings: { cdn: { wexel: { url: undefined } } }, message: "cdn.wexel.url must be of type" },
  {
    settings: { order: { maximumSeatsPerOrder: 0 } },
    message: "order.maximumSeatsPerOrder cannot be less than 1.",
  },
  { settings: { colours: {} }, message: "colours not expected." },
  {
    settings: { fenra: { filmTerritoryShortCode: "abcdef" } },
    message: "fenra.filmTerritoryShortCode length cannot be longer than 5.",
  },
  {
    settings: { loyalty: { authentication: { type: "Token", setToken } } },
    message: "loyalty.authentication must meet at least one of the following criteria:",
  },
])("rejects $settings and changes nothing", ({ settings, message }) => {
  setConfig(host);
  // A shallow copy is enough, since a change replaces a section and doesn't alter it in place.
  const before = { ...data };
  expect(() => setConfig(settings)).toThrow(
    "Some configuration settings are invalid. See the log for more details.",
  );
  expect(logged.mock.calls.map(([line]) => line)).toEqual([
    expect.stringContaining(`Configuration store data.${message}`),
  ]);
  expect({ ...data }).toEqual(before);
});

it("changes from tokens to cookies once the token functions are cleared", () => {
  setConfig({ ...host, loyalty: { authentication: { type: "Token", getToken, setToken } } });
  // The merged settings still hold both token functions, which the type Cookie doesn't allow.
  expect(() => setConfig({ loyalty: { authentication: { type: "Cookie" } } })).toThrow();
  setConfig({
    loyalty: { authentication: { type: "Cookie", getToken: undefined, setToken: undefined } },
  });
  expect(data.loyalty.authentication.type).toBe("Cookie");
});

it("notifies readers of a value only when its section changes", () => {
  setConfig(host);
  const seen: unknown[] = [];
  // autorun runs once straight away, which makes the first entry in seen.
  const stop = autorun(() => seen.push([data.api.url, data.languages[0]?.label]));
  // The copied languages and the repeated address are equal in content, and the order section,
  // which does change, isn't read by the autorun: so there is still one entry.
  setConfig({ ...host, languages: [...data.languages], order: { tip: { isEnabled: true } } });
  expect(seen).toHaveLength(1);
  setConfig({ api: { url: "https://other.test" } });
  reset();
  expect(seen).toEqual([
    ["https://sales.test", "English"],
    ["https://other.test", "English"],
    [undefined, "English"],
  ]);
  // Without this the autorun would go on reacting to the shared settings in later tests.
  stop();
});
