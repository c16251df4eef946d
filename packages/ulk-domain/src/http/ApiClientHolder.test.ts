import { expect, it } from "vitest";
import { ApiClientHolder } from "./ApiClientHolder.ts";

it("has a client after the first update, always with the latest settings", () => {
  const holder = new ApiClientHolder((url: string) => ({ url }));
  expect(() => holder.instance).toThrow(
    "API client has not been initialised. Ensure the initialise() function has been called on page load.",
  );
  holder.update("https://old.example");
  holder.update("https://new.example");
  expect(holder.instance.url).toBe("https://new.example");
});
