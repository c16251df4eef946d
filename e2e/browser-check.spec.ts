import { expect, test } from "./chain.ts";

const linux = "Mozilla/5.0 (Linux; Android 10; Pixel 3; wv) AppleWebKit/537.36 (KHTML, like Gecko)";
const mac = "Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15";
const iPhone = (version: string) =>
  `Mozilla/5.0 (iPhone; CPU iPhone OS ${version} like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148`;

const agents = [
  ["iOS 13.7", iPhone("13_7"), false],
  ["iOS 14.0", iPhone("14_0"), true],
  [
    "an Android web view 78",
    `${linux} Version/4.0 Chrome/78.0.3904.108 Mobile Safari/537.36`,
    false,
  ],
  [
    "an Android web view 79",
    `${linux} Version/4.0 Chrome/79.0.3945.116 Mobile Safari/537.36`,
    true,
  ],
  ["Safari 13 on a Mac", `${mac} (KHTML, like Gecko) Version/13.1 Safari/605.1.15`, false],
  ["Safari 14 on a Mac", `${mac} (KHTML, like Gecko) Version/14.0 Safari/605.1.15`, true],
  ["Edge 120", `${mac} (KHTML, like Gecko) Chrome/120.0.0.0 Safari/537.36 Edg/120.0.0.0`, true],
  ["Firefox", "Mozilla/5.0 (X11; Linux x86_64; rv:121.0) Gecko/20100101 Firefox/121.0", false],
  ["a browser that hides its system", "Mozilla/5.0 Chrome/120.0.0.0", false],
] as const;

const warning = { name: "Unsupported web view engine" };

test.describe("the app's own script can't run, and the guest reads why if the browser is known to be too old", () => {
  test.beforeEach(async ({ page }) => {
    await page.route("**/assets/*", (route) => route.abort());
    // Old web views don't have it.
    await page.addInitScript(() =>
      Object.defineProperty(Navigator.prototype, "userAgentData", { value: undefined }),
    );
  });

  for (const [name, userAgent, isSupported] of agents)
    test.describe(name, () => {
      test.use({ userAgent });
      test(isSupported ? "is new enough" : "is too old", async ({ page }) => {
        await page.goto("/");
        await expect(page.getByRole("alertdialog", warning)).toBeVisible({ visible: !isSupported });
      });
    });

  test.describe("an iPad that looks like a Mac", () => {
    test.use({ userAgent: mac });
    test("is new enough", async ({ page }) => {
      await page.addInitScript(() => {
        Object.assign(Navigator.prototype, { standalone: false });
        Object.defineProperty(Navigator.prototype, "maxTouchPoints", { value: 5 });
      });
      await page.goto("/");
      await expect(page.getByRole("alertdialog", warning)).toBeHidden();
    });
  });
});

test.describe("in a web view that is too old", () => {
  test.use({ userAgent: iPhone("13_7") });
  test("a guest can continue anyway, and isn't asked again", async ({ page }) => {
    await page.goto("/");
    await page.getByRole("button", { name: "Continue" }).click();
    await expect(page.getByRole("alertdialog", warning)).toBeHidden();
    await page.reload();
    await expect(page.getByRole("alertdialog", warning)).toBeHidden();
  });
});
