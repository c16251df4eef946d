/*
 * Tests publicComponent with a small greeting that reports the props it is drawn with and fails
 * for one name. The tests follow props through their path: the schema is compared with them by the
 * compiler, they are merged into the defaults, logged if invalid, and an error ends in the
 * boundary. Console output is silenced where a test provokes it.
 */
import { getNotifications } from "ulk-domain/notifications";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { expect, test, vi } from "vitest";
import { RetryContext } from "../../frame/ErrorBoundary.tsx";
import { draw } from "../../root/testing/draw.tsx";
import { publicComponent } from "./publicComponent.tsx";

const { fn, nonEmptyString, number, object, optional } = validators;

type OnDraw = (props: object) => void;

const schema = object({
  name: optional(nonEmptyString),
  displayText: object({ hello: nonEmptyString, bye: nonEmptyString }),
  onDraw: optional(fn<OnDraw>()),
});
type GreetingProps = CheckedBy<typeof schema>;

const Greeting = (props: GreetingProps) => {
  // Hands out the merged props, not the given ones, so a test can compare their identity between
  // renders.
  props.onDraw?.(props);
  // Thrown while rendering, since an error boundary doesn't catch errors from event handlers.
  if (props.name === "Nobody") throw new Error("Nobody to greet.");
  return (
    <p>
      {props.displayText.hello} {props.name}
    </p>
  );
};
Greeting.displayName = "Greeting";

/**
 * The record displayText is merged text by text, while name is replaced as a whole.
 */
const defaults = { name: "guest", displayText: { hello: "Hello", bye: "Bye" } };
const WexelGreetingComponent = publicComponent(Greeting, defaults, schema);

// The type checker does the work here: a line marked with an expected error that compiles is
// itself an error.
test("a schema that differs from the props doesn't compile", () => {
  const displayText = object({ hello: nonEmptyString, bye: nonEmptyString });
  const props = { name: optional(nonEmptyString), displayText, onDraw: optional(fn<OnDraw>()) };
  const { name: _, ...withoutName } = props;
  // @ts-expect-error -- an optional prop is missing
  publicComponent(Greeting, defaults, object(withoutName));
  // @ts-expect-error -- there is no such prop
  publicComponent(Greeting, defaults, object({ ...props, age: optional(number()) }));
  // @ts-expect-error -- the name is a text
  publicComponent(Greeting, defaults, object({ ...props, name: optional(number()) }));
  // Differs only one level down, so the comparison must go deeper than the names of the props.
  const withoutBye = object({ hello: nonEmptyString });
  // @ts-expect-error -- a text is missing
  publicComponent(Greeting, defaults, object({ ...props, displayText: withoutBye }));
  // Compiles without a mark, which shows that the errors above come from the changed fields alone.
  publicComponent(Greeting, defaults, object(props));
});

test("given props are merged into the defaults, once for the same object", async () => {
  const onDraw = vi.fn();
  const displayText = { hello: "Moin" };
  const page = await draw(<WexelGreetingComponent displayText={displayText} onDraw={onDraw} />);
  await expect.element(page.getByText("Moin guest")).toBeVisible();
  const [first] = onDraw.mock.lastCall!;
  expect(first.displayText).toEqual({ hello: "Moin", bye: "Bye" });
  // The merger keeps its result for the same given object, so every render must get the identical
  // record, not just an equal one.
  expect(onDraw.mock.calls.every(([props]) => props.displayText === first.displayText)).toBe(true);
});

test("an explicit undefined gets no default, and an invalid prop is only logged", async () => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  // The name is an own key with the value undefined, so it stays undefined and only "Hello" is
  // drawn. The empty bye replaces "Bye" in the merged record and breaks the schema's minimum
  // length of 1.
  const page = await draw(<WexelGreetingComponent name={undefined} displayText={{ bye: "" }} />);
  await expect.element(page.getByText("Hello", { exact: true })).toBeVisible();
  const warnings = warn.mock.calls.flat().join("\n");
  expect(warnings).toContain(
    "WexelGreetingComponent.displayText.bye length cannot be shorter than 1.",
  );
  expect(warnings).toContain("Some properties for WexelGreetingComponent are invalid.");
});

test("failed components show a message each and one notification, and the page still works", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const [failing, working] = [
    <WexelGreetingComponent key="a" name="Nobody" />,
    <WexelGreetingComponent key="b" />,
  ];
  // The same element stands in two places and is mounted twice. The div has a key of its own, as
  // two siblings with the key "a" would clash.
  const page = await draw([failing, <div key="c">{failing}</div>, working]);
  const boxes = page.getByText("Sorry, something went wrong.");
  await expect.poll(() => boxes.elements()).toHaveLength(2);
  await expect.element(page.getByText("Hello guest")).toBeVisible();
  // Two failures, but one entry, because both use the same notification id.
  expect(getNotifications()).toMatchObject([
    { id: "ErrorBoundary-error-unexpected-error", messages: ["Sorry, something went wrong."] },
  ]);
});

test("a failed component is rendered again when its page is entered again", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  let name = "Nobody";
  // The visit number becomes the boundary's retry key, and the name is read anew at each call.
  const drawPage = (visit: number) => (
    <RetryContext value={visit}>
      <WexelGreetingComponent name={name} />
    </RetryContext>
  );
  const page = await draw(drawPage(1));
  await expect.element(page.getByText("Sorry, something went wrong.")).toBeVisible();
  // Changed before the redraw, so that the second try no longer throws.
  name = "Ann";
  await page.redraw(drawPage(2));
  await expect.element(page.getByText("Hello Ann")).toBeVisible();
});
