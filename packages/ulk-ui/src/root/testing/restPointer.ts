import { beforeAll } from "vitest";
import { userEvent } from "vitest/browser";

/** The pointer stays where the tests of another file left it, and would be over something here. */
beforeAll(async () => {
  const corner = { x: innerWidth - 1, y: innerHeight - 1 };
  await userEvent.hover(document.documentElement, { force: true, position: corner });
});
