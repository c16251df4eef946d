/*
 * Runs forms in a browser and checks submits by keyboard, competing attempts, the timing of
 * errors, and where focus and scroll position end up. A form with one unchecked field serves where
 * the events count, and the contact form where validation does. Outcomes of asynchronous work are
 * awaited with `expect.poll` or `expect.element`, which retry until they hold.
 */
import { createRef, useState } from "react";
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { InputField } from "../input/InputField.tsx";
import { TextInputModal } from "../text-input-modal/TextInputModal.tsx";
import { ContactForm } from "./ContactForm.tsx";
import { formExamples } from "./Form.examples.tsx";
import { useFormValidator } from "../validation/useFormValidator.ts";
import { Form } from "./Form.tsx";
import { formConfigDefaults } from "./formConfig.ts";
import type { FormEvents, FormHandle, FormProps } from "./FormProps.ts";

/**
 * The validator answers valid at once, so validation doesn't keep a submit from `onSubmit`.
 */
const NameForm = (props: Partial<FormProps> & { events: FormEvents }) => {
  const [name, setName] = useState("");
  return (
    <Form config={formConfigDefaults} validator={async () => ({ isValid: true })} {...props}>
      <InputField id="name" displayText={{ label: "Name" }} value={name} onChangeValue={setName} />
      {props.children}
    </Form>
  );
};

const hiddenButtons = {
  cancelButton: { ...formConfigDefaults.cancelButton, show: false },
  submitButton: { ...formConfigDefaults.submitButton, show: false },
};

test("Enter submits from a field, and cancels on the button for it", async () => {
  const events = { onSubmit: vi.fn(), onCancelButtonClicked: vi.fn() };
  const { redraw } = await draw(<NameForm events={events} />);
  // Submits come first, then cancels: [0, 1] is one cancel and no submit.
  const count = () =>
    [events.onSubmit, events.onCancelButtonClicked].map((f) => f.mock.calls.length);
  const buttons = page.getByRole("button").elements();
  expect(buttons.map(({ textContent }) => textContent)).toEqual(["Cancel", "Submit"]);
  // Focused rather than clicked, as a click would itself count as a cancel.
  page.getByRole("button", { name: "Cancel" }).element().focus();
  await userEvent.keyboard("{Enter}");
  expect(count()).toEqual([0, 1]);
  await page.getByLabelText("Name").fill("Ann");
  // Accepts a suggestion of the input method.
  const proposal = { key: "Enter", keyCode: 229, bubbles: true };
  // Browsers report key code 229 for a key that the input method handles. This Enter must not
  // submit; the one after it brings the single submit expected.
  page.getByLabelText("Name").element().dispatchEvent(new KeyboardEvent("keydown", proposal));
  await userEvent.keyboard("{Enter}");
  await expect.poll(count).toEqual([1, 1]);
  // Enter in the field must also work with no button on the page: submits go from 1 to 2.
  await redraw(<NameForm events={events} config={hiddenButtons} />);
  await userEvent.keyboard("{Enter}");
  await expect.poll(count).toEqual([2, 1]);
});

test("two quick submits run once, and after a failure the form can be submitted again", async () => {
  const failure = new Error("Refused");
  // Does nothing until `onSubmit` has run and put the `reject` of its promise here.
  let fail = () => {};
  const events = {
    onSubmit: vi.fn(() => new Promise((_, reject) => (fail = () => reject(failure)))),
    onAfterFailedSubmit: vi.fn(),
    onFormSubmittingStateChanged: vi.fn(),
  };
  const form = createRef<FormHandle>();
  await draw(<NameForm events={events} ref={form} />);
  // Both attempts start in the same tick, before the first can settle.
  const attempts = [form.current?.attemptSubmit(), form.current?.attemptSubmit()];
  // The second is awaited first, as the first hangs until `fail` is called. Awaiting them in turn
  // would block the test.
  expect(await attempts[1]).toBe(false);
  fail();
  expect(await attempts[0]).toBe(false);
  // The outer array holds the calls, the inner ones their arguments: a single call with undefined.
  expect(events.onSubmit.mock.calls).toEqual([[undefined]]);
  expect(events.onAfterFailedSubmit.mock.calls).toEqual([[failure]]);
  expect(events.onFormSubmittingStateChanged.mock.calls).toEqual([[true], [false]]);
});

test("a form in a modal doesn't submit the form around it", async () => {
  const events = { onSubmit: vi.fn() };
  const onChangeValue = vi.fn();
  // The modal is a child of the outer form. React passes events up the component tree, even out of
  // a portal, so a submit inside could reach the form around it.
  await draw(
    <NameForm events={events}>
      <TextInputModal
        show
        canBeClosed
        label="Comment"
        submitLabel="Save"
        validationConfig={{ input: { type: "Text", required: false } }}
        onChangeValue={onChangeValue}
      />
    </NameForm>,
  );
  await page.getByLabelText("Comment").fill("No ice");
  await page.getByRole("button", { name: "Save" }).click();
  await expect.poll(() => onChangeValue.mock.calls).toEqual([["No ice"]]);
  // Means something only after the modal has delivered its text: before that, a missing call would
  // prove nothing.
  expect(events.onSubmit).not.toHaveBeenCalled();
});

test("a field is silent until it is left, then follows each change", async () => {
  await draw(formExamples.Empty);
  const message = page.getByText("At least 3 letters.");
  await page.getByLabelText("Nickname").click();
  // Two letters are below the minimum of 3, but the field hasn't been left, so the change isn't
  // validated yet.
  await userEvent.keyboard("ab");
  await expect.element(message).not.toBeInTheDocument();
  await userEvent.keyboard("{Tab}");
  await expect.element(message).toBeVisible();
  await page.getByLabelText("Nickname").click();
  // The blur has marked the field as touched, so this change is checked without another blur, and
  // three letters are enough.
  await userEvent.keyboard("c");
  await expect.element(message).not.toBeInTheDocument();
});

test("a press that leaves a field hits its button, though an error opens above that", async () => {
  const events = { onSubmit: vi.fn(), onCancelButtonClicked: vi.fn() };
  await draw(<ContactForm id="press" events={events} />);
  await page.getByLabelText("Nickname").fill("ab");
  // The delay lies between mousedown and mouseup, and gives an error that came too early time to
  // push the button away. `afterPress` holds the validation back until the mouse is released, so
  // press and release hit the same button.
  await page.getByRole("button", { name: "Cancel" }).click({ delay: 400 });
  expect(events.onCancelButtonClicked).toHaveBeenCalledOnce();
  await expect.element(page.getByText("At least 3 letters.")).toBeVisible();
});

test("a slow check says nothing about the value that was typed meanwhile", async () => {
  let answer = () => {};
  // The check of "ann" stays open until `answer` is called; other values pass at once.
  const isTaken = (value: unknown) =>
    new Promise<undefined | string>((resolve) => {
      if (value === "ann") answer = () => resolve("Taken");
      else resolve(undefined);
    });
  const checks = { name: { type: "Text", required: true, customValidation: isTaken } } as const;
  const Account = () => {
    const [name, setName] = useState("");
    const { validationResult, validator } = useFormValidator(checks);
    return (
      <Form
        config={formConfigDefaults}
        validator={() => validator.validateForm({ name })}
        events={{ onSubmit: () => {} }}
      >
        <InputField
          id="account"
          displayText={{ label: "Name" }}
          value={name}
          error={validationResult.validationErrors.name}
          validate={(value) => validator.validateField("name", value)}
          onChangeValue={setName}
        />
      </Form>
    );
  };
  await draw(<Account />);
  await page.getByLabelText("Name").fill("ann");
  await userEvent.keyboard("{Enter}");
  // The value grows to "anna" while the check of "ann" is still open, so `answer` brings an error
  // for a text that is no longer there.
  await userEvent.keyboard("a");
  answer();
  // The message is absent from the start, so the expectation alone would pass at once. The wait
  // gives a late error time to appear.
  await new Promise((resolve) => setTimeout(resolve, 100));
  await expect.element(page.getByText("Taken")).not.toBeInTheDocument();
});

test("the spaces that phones add after words aren't part of a text, and don't disturb its typing", async () => {
  const change = vi.fn();
  const Name = () => {
    const [name, setName] = useState("");
    const report = (value: string) => {
      change(value);
      setName(value);
    };
    return (
      <InputField id="name" displayText={{ label: "Name" }} value={name} onChangeValue={report} />
    );
  };
  await draw(<Name />);
  await page.getByLabelText("Name").click();
  await userEvent.keyboard("Ann Lee ");
  // The owner gets the text without its last space, while the input keeps showing it. If the
  // stored value were written back, the space would vanish and the next word would stick to "Lee".
  expect(change).toHaveBeenLastCalledWith("Ann Lee");
  await expect.element(page.getByLabelText("Name")).toHaveValue("Ann Lee ");
});

test("a label and an error belong to their own form, also above a page with the same one", async () => {
  const earlier = <ContactForm key="earlier" id="contact" />;
  const { redraw } = await draw([earlier]);
  // The key keeps the earlier form mounted, so its ids are in the document when the second form
  // with the same id appears. That is the case `useOwnId` provides for.
  await redraw([earlier, <ContactForm key="latest" id="contact" />]);
  // Each form has two text boxes, so index 2, counted from 0, is the e-mail field of the second.
  const field = page.getByRole("textbox").nth(2);
  await page.getByText("E-mail address").last().click();
  await expect.element(field).toHaveFocus();
  await page.getByRole("button", { name: "Submit" }).last().click();
  await expect.element(field).toHaveAccessibleDescription("Please enter your e-mail address.");
});

test("an invalid form focuses its first invalid field", async () => {
  await draw(formExamples.Empty);
  // Leaves both fields invalid: the address is missing, and the nickname has 2 of 3 letters.
  await page.getByLabelText("Nickname").fill("ab");
  await page.getByRole("button", { name: "Submit" }).click();
  await expect.element(page.getByLabelText("E-mail address")).toHaveFocus();
  // With a valid address, the nickname is the first invalid field.
  await page.getByLabelText("E-mail address").fill("ann@kino.example");
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByLabelText("Nickname")).toHaveFocus();
});

test("an invalid field is scrolled into view together with its label", async () => {
  await draw(<div style={{ height: 150, overflow: "auto" }}>{formExamples.Empty}</div>);
  const label = page.getByText("E-mail address").element();
  const scroller = label.closest("form")!.parentElement!;
  // How far the label's top lies above the visible area: positive when it is cut off, zero or
  // negative when it is in view.
  const getHiddenHeight = () =>
    scroller.getBoundingClientRect().top - label.getBoundingClientRect().top;
  // Scrolls the label just out of sight. If it is 20 high and starts 10 below the edge, the hidden
  // height is -10 and `scrollTop` becomes 30, which leaves the label 20 above the edge.
  scroller.scrollTop = label.getBoundingClientRect().height - getHiddenHeight();
  expect(getHiddenHeight()).toBeGreaterThan(0);
  // A DOM click doesn't scroll, whereas a click through `page` may first bring the button into
  // view and spoil the position.
  (page.getByRole("button", { name: "Submit" }).element() as HTMLElement).click();
  await expect.element(page.getByLabelText("E-mail address")).toHaveFocus();
  expect(getHiddenHeight()).toBeLessThanOrEqual(0);
});

test("after a refusal the focus is back in the field that was left, or at the one that is refused", async () => {
  let refuse = () => {};
  const RefusedForm = ({ error }: { error?: string }) => {
    const [state, setState] = useState({ isSubmitting: false, error: "" });
    const events = {
      onSubmit: () => new Promise((_, reject) => (refuse = reject)),
      // The `error` prop shows only from here on, after a refusal; an empty string stands for
      // none.
      onAfterFailedSubmit: () => setState((last) => ({ ...last, error: error ?? "" })),
      // Disables both fields during the submit. A disabled input can't be focused, so the focus
      // has to be restored afterwards.
      onFormSubmittingStateChanged: (isSubmitting: boolean) =>
        setState((last) => ({ ...last, isSubmitting })),
    };
    return (
      <NameForm events={events}>
        {["Card number", "PIN"].map((label) => (
          <InputField
            key={label}
            id={label}
            displayText={{ label }}
            disabled={state.isSubmitting}
            error={label === "Card number" ? state.error : undefined}
            value="1"
            onChangeValue={() => {}}
          />
        ))}
      </NameForm>
    );
  };
  const { redraw } = await draw(<RefusedForm />);
  const pin = page.getByLabelText("PIN");
  // Enter is pressed in the PIN field both times. Without an error the focus returns there; with
  // one it goes to the card number.
  for (const [error, field] of [
    [undefined, pin],
    ["Unknown card", page.getByLabelText("Card number")],
  ] as const) {
    await redraw(<RefusedForm error={error} />);
    await pin.click();
    await userEvent.keyboard("{Enter}");
    // Waits for the submit to begin. An earlier `refuse` would hit the empty function or the
    // settled promise of the last round.
    await expect.element(pin).toBeDisabled();
    refuse();
    await expect.element(pin).toBeEnabled();
    await expect.element(field).toHaveFocus();
  }
});

test("a suggested e-mail address can be accepted with one click", async () => {
  await draw(formExamples.Empty);
  const field = page.getByLabelText("E-mail address");
  const suggestion = page.getByText("Did you mean");
  await field.fill("ann@gmial.com");
  await userEvent.keyboard("{Tab}");
  await expect.element(suggestion).toBeVisible();
  // The field has been left once, so this change is validated too, and an address without a
  // suggestion removes the question.
  await field.fill("ann@smithandson.nz");
  await expect.element(suggestion).not.toBeInTheDocument();
  await field.fill("ann@gmial.com");
  // The button's name is the address alone, as the words around it are separate label parts.
  await page.getByRole("button", { name: "ann@gmail.com" }).click();
  await expect.element(field).toHaveValue("ann@gmail.com");
  await expect.element(field).toHaveFocus();
  await expect.element(suggestion).not.toBeInTheDocument();
});
