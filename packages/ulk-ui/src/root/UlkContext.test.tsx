/*
 * Checks that the root provider hands its settings to the components below it, keeps its formatter
 * while they are unchanged, and writes a version entry only for as long as it is mounted. A small
 * price component records each formatter it gets. The last test draws that component without a
 * provider.
 */
import { configurationSettings, TaxMode } from "ulk-domain/configuration";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { useI18n } from "../frame/useUlkContext.ts";
import { WexelUlkContextComponent } from "./WexelUlkContextComponent.ts";

const money = { valueIncludingTax: 11, valueExcludingTax: 10, tax: 1 };
const onDraw = vi.fn();

const Price = () => {
  const i18n = useI18n();
  onDraw(i18n);
  return (
    <p>{i18n.template("${cinemaChainName}: ${price}", { price: i18n.monetaryValue(money) })}</p>
  );
};
/**
 * One element for all renders, so React redraws it only when its context changes.
 */
const price = <Price />;

test("children follow the settings, and are rendered again only when these change", async () => {
  // The cinema layer has already been started, so the provider only passes on its settings.
  configurationSettings.setConfig({
    api: { url: "https://kino.example", authTokenProvider: async () => "" },
    cdn: { wexel: { url: "https://kino.example" } },
  });
  const drawAll = (cinemaChainName: string, domain?: object) => (
    <WexelUlkContextComponent displayText={{ cinemaChainName }} domain={domain}>
      {price}
    </WexelUlkContextComponent>
  );
  const { rerender, unmount } = await render(drawAll("Orla"));
  await expect.element(page.getByText("Orla: $11.00")).toBeVisible();
  // The texts come in a new object with the same name. The set below has one entry only if the
  // same formatter was used throughout.
  await rerender(drawAll("Orla"));
  expect(new Set(onDraw.mock.calls.flat()).size).toBe(1);

  // Changes the name and the tax mode together: 11 including tax becomes 10 without it.
  await rerender(drawAll("Mirelune", { order: { taxMode: TaxMode.Exclusive } }));
  await expect.element(page.getByText("Mirelune: $10.00")).toBeVisible();

  const key = "WexelUlkComponents::version-number";
  expect(localStorage.getItem(key)).toBe("16.0.0");
  await unmount();
  expect(localStorage.getItem(key)).toBeNull();
});

test("a component outside of the provider throws an error that says so", async () => {
  // Keeps the expected error out of the test output.
  vi.spyOn(console, "error").mockReturnValue();
  await expect(render(price)).rejects.toThrow(
    "useUlkContext must be used within an UlkContextComponent",
  );
});
