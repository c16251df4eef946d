/*
 * Submits a form with a captcha field while a demo chain plays the captcha service, in a behaviour
 * that each test chooses. Covered are a good answer, none at all, a question to the guest, a
 * script that doesn't load and a widget that doesn't render. The tests look at what reaches
 * `onSubmit` and at the link that starts the captcha again.
 */
import { startDemoChain } from "demo-chain/server";
import { expect, test, vi } from "vitest";
import { CaptchaType } from "../../frame/vocabulary.ts";
import { draw } from "../../root/testing/draw.tsx";
import { Form } from "../form/Form.tsx";
import { formConfigDefaults } from "../form/formConfig.ts";
import { CaptchaField } from "./CaptchaField.tsx";

type Chain = Awaited<ReturnType<typeof startDemoChain>>;

const scripts = { CloudflareTurnstile: "turnstile.js", GoogleRecaptchaV2: "recaptcha.js" };

/** A page loads a script only once, so each form gets its own chain. */
const drawForm = async (
  type: CaptchaType,
  behaviour: Parameters<Chain["setCaptcha"]>[0],
  delay?: number,
  look = {},
) => {
  const chain = await startDemoChain();
  // Has to be set before the form is drawn, since drawing it makes the page load the script.
  await chain.setCaptcha(behaviour, delay);
  const onSubmit = vi.fn<(response?: string) => void>();
  const scriptUrl = `${chain.url}/captcha/${scripts[type]}`;
  // `look` comes last, so a test can add settings such as `appearance` or replace the ones before
  // it.
  const captcha = { type, siteKey: "key", scriptUrl, ...look };
  const page = await draw(
    <Form
      config={formConfigDefaults}
      validator={async () => ({ isValid: true })}
      events={{ onSubmit }}
    >
      <CaptchaField action="MemberSignIn" id="captcha" name="captcha" />
    </Form>,
    { excludeDomainConfig: true, config: { security: { captcha } } },
  );
  return { chain, page, onSubmit, submit: page.getByRole("button", { name: "Submit" }) };
};

test.each(Object.values(CaptchaType))(
  "%s: each submit of the same form sends a new response",
  async (type) => {
    // The delay lets the first submit come before the answer, so the form has to wait for it.
    const { page, onSubmit, submit } = await drawForm(type, "answers", 300);
    // The form waits for one of the services, but only uses the other's response if there is one.
    if (type === CaptchaType.GoogleRecaptchaV2)
      await expect.element(page.getByText("You are human")).toBeVisible();
    await submit.click();
    await expect.poll(() => onSubmit.mock.calls).toHaveLength(1);
    // After the first submit the widget has to answer anew, and the second submit waits until it
    // has.
    await expect.element(page.getByText("You are human")).toBeVisible();
    await submit.click();
    await expect.poll(() => onSubmit.mock.calls).toHaveLength(2);
    // Each call has the response as its argument, so flattening the calls gives the two responses.
    const [first, second] = onSubmit.mock.calls.flat();
    expect(first).toMatch(/^(turnstile|grecaptcha)-/);
    // These services accept a response only once, so a form that sent the old one again would be
    // turned down.
    expect(second).not.toBe(first);
  },
);

test("a form without a captcha response shows an error with a link to reload", async () => {
  // The widget loads but never answers, so the submit has to end in an error and not wait for
  // ever.
  const { page, onSubmit, submit } = await drawForm(CaptchaType.CloudflareTurnstile, "silent");
  await submit.click();
  const reload = page.getByRole("button", { name: "Click here to reload" });
  await expect.element(reload).toBeVisible();
  expect(onSubmit).not.toHaveBeenCalled();
});

test("a hidden captcha appears when it needs the guest, and after a reload", async () => {
  const { page, onSubmit, submit } = await drawForm(
    CaptchaType.CloudflareTurnstile,
    "asks",
    undefined,
    { appearance: "interaction-only" },
  );
  const question = page.getByRole("button", { name: "I am human" });
  await expect.element(question).toBeVisible();
  // The question is still open, so this submit has no response and brings up the link.
  await submit.click();
  const reload = page.getByRole("button", { name: "Click here to reload" });
  await reload.click();
  // The reload takes the error away, and only then is the new question answered.
  await expect.element(reload).not.toBeInTheDocument();
  await question.click();
  await submit.click();
  await expect.poll(() => onSubmit.mock.calls).toHaveLength(1);
});

test("the link reloads a script that failed to load", async () => {
  // The failure is intended, so what it logs is kept out of the test's output.
  vi.spyOn(console, "error").mockReturnValue();
  const { chain, page, onSubmit, submit } = await drawForm(
    CaptchaType.CloudflareTurnstile,
    "missing",
  );
  await submit.click();
  // The script is made available before the click, as the link asks for it again at once.
  await chain.setCaptcha("answers");
  await page.getByRole("button", { name: "Click here to reload" }).click();
  await expect.element(page.getByText("You are human")).toBeVisible();
  await submit.click();
  await expect.poll(() => onSubmit.mock.calls).toHaveLength(1);
});

test("the link renders a widget again that failed to render", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  const { page, submit } = await drawForm(CaptchaType.CloudflareTurnstile, "fails");
  await submit.click();
  const reload = page.getByRole("button", { name: "Click here to reload" });
  await expect.element(reload).toBeVisible();
  // The spy is set after the first attempt has failed, so the single call it counts is the one
  // from the link. It returns an id, as the real `render` does.
  const drawAgain = vi.spyOn(window.turnstile!, "render").mockReturnValue("widget");
  await reload.click();
  expect(drawAgain).toHaveBeenCalledOnce();
});

test("a chain without a captcha has forms without one", async () => {
  const onSubmit = vi.fn();
  // Here no captcha is configured, although the form still contains the field.
  const page = await draw(
    <Form
      config={formConfigDefaults}
      validator={async () => ({ isValid: true })}
      events={{ onSubmit }}
    >
      <CaptchaField action="MemberSignIn" name="captcha" />
    </Form>,
  );
  await page.getByRole("button", { name: "Submit" }).click();
  // Expects one submit whose response is undefined, so the field neither blocks the form nor makes
  // up a value.
  await expect.poll(() => onSubmit.mock.calls).toEqual([[undefined]]);
});
