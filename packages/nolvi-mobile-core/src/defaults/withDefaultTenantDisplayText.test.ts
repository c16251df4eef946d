/*
 * Checks that a build's texts are laid over the defaults one by one: a title of its own leaves the
 * default message in place. Whole results are compared, so a new default text has to be added here
 * too.
 */
import { expect, it } from "vitest";
import { withDefaultTenantDisplayText } from "./withDefaultTenantDisplayText.ts";

const error = {
  title: "Sorry, something went wrong",
  message: "An error has occurred. Please try again.",
};

it.each([
  {
    name: "a build without texts gets them all",
    tenant: undefined,
    common: { error, label: { retry: "Retry" }, warning: "Warning" },
  },
  {
    name: "one text of the build leaves the others as they are",
    tenant: { common: { label: { retry: "Try again" }, error: { title: "Closed" } } },
    common: {
      error: { ...error, title: "Closed" },
      label: { retry: "Try again" },
      warning: "Warning",
    },
  },
])("$name", ({ tenant, common }) =>
  expect(withDefaultTenantDisplayText(tenant)).toEqual({ common }),
);
