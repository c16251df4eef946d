/*
 * Runs the Datadog provider against a mocked SDK that records each call by name and arguments in
 * one shared list. Loggers and direct provider calls feed the same provider, and since it loads
 * the SDK asynchronously, the expectations poll the list before comparing its order. The second
 * test needs no SDK, as settings are checked synchronously.
 */
import { afterEach, expect, it, vi } from "vitest";
import { DatadogLogProvider } from "./DatadogLogProvider.ts";
import { Logger } from "./logger.ts";

/**
 * Hoisted because vitest moves the mock below, which refers to it, above the imports.
 */
const calls = vi.hoisted((): unknown[][] => []);
vi.mock("@datadog/browser-rum", () => {
  const record =
    (name: string) =>
    (...values: unknown[]) =>
      calls.push([name, ...values]);
  return {
    datadogRum: {
      init: record("init"),
      addError: record("addError"),
      setTrackingConsent: record("setTrackingConsent"),
      setGlobalContextProperty: record("setGlobalContextProperty"),
    },
  };
});

const settings = {
  applicationId: "app",
  clientToken: "token",
  service: "tickets",
  version: "1.2.3",
  env: "test",
  sessionSampleRate: 100,
  sessionReplaySampleRate: 20,
  trackingEnabled: false,
};

afterEach(() => {
  // Emptied in place: the mocked functions keep pushing to this same array.
  calls.length = 0;
  vi.restoreAllMocks();
});

it("reports errors only, and starts once for several loggers", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  vi.spyOn(console, "warn").mockReturnValue();
  const provider = new DatadogLogProvider();
  const [one, other] = [new Logger(), new Logger()];
  const error = new Error("HTTP 500");
  one.registerProvider("datadog", provider, settings);
  other.registerProvider("datadog", provider, settings);
  one.warn("Slow", error);
  one.error("Cannot load films", "sites", error);
  // Without an Error among its details, the provider reports a new one made from the message, and
  // no context.
  other.error("Cannot draw");
  provider.setTrackingEnabled(true);
  provider.updateContextProperty({ key: "site", value: "north" });

  // Two loggers registered, yet one init; the warning adds nothing, so init, two errors, consent
  // and context make five.
  await expect.poll(() => calls).toHaveLength(5);
  const { trackingEnabled: _, ...passedOn } = settings;
  expect(calls).toEqual([
    [
      "init",
      {
        ...passedOn,
        site: "datadoghq.eu",
        defaultPrivacyLevel: "mask-user-input",
        trackingConsent: "not-granted",
        trackResources: false,
        trackUserInteractions: false,
        beforeSend: expect.any(Function),
      },
    ],
    ["addError", error, { errorMessage: "Cannot load films" }],
    ["addError", new Error("Cannot draw"), undefined],
    ["setTrackingConsent", "granted"],
    ["setGlobalContextProperty", "site", "north"],
  ]);
  const [, options] = calls[0] ?? [];
  // The filter is taken from the recorded init options and run on sample events.
  const { beforeSend } = options as { beforeSend: (event: object) => boolean };
  expect(
    [
      { type: "error", error: { source: "console" } },
      { type: "error", error: { source: "custom" } },
      { type: "view" },
    ].map(beforeSend),
  ).toEqual([false, true, true]);
});

it("rejects settings without keys, and other keys once it runs", () => {
  const provider = new DatadogLogProvider();
  expect(() => provider.initialise({ ...settings, clientToken: "" })).toThrow(
    "DatadogConfiguration is missing required fields: applicationId and clientToken are mandatory.",
  );
  // The rejected call above stored nothing, so this one counts as the first and sets the keys to
  // compare with.
  provider.initialise(settings);
  expect(() => provider.initialise({ ...settings, applicationId: "another" })).toThrow(
    "Datadog RUM is already initialized with a different configuration.",
  );
});
