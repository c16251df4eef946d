/*
 * Browser tests of the app's buttons, dialogs and fields, mostly reached through the library's
 * components: draw puts mobileSubcomponents into the library's context, so that Button or Modal in
 * a test stands for the app's version. Pages are real, so focus, animations and Ionic's own events
 * count, and many steps wait for one of these before they go on. Notifications and the network
 * status live outside the drawn page and are shared by the tests, which is why the notifications
 * are cleared before each one.
 */
import "@ionic/react/css/core.css";
import { IonApp, IonRouterOutlet } from "@ionic/react";
import { hideKeyboard, watchNetworkStatus } from "nolvi-mobile-core/device";
import {
  buildTenantFallbackConfig,
  defaultTenantMobileConfig,
  MobileConfigContext,
} from "nolvi-mobile-core/settings";
import { Activity, useEffect, useState } from "react";
import type { ReactNode } from "react";
import { flushSync } from "react-dom";
import {
  clearNotifications,
  getNotifications,
  showErrorNotification,
  showSuccessNotification,
} from "ulk-domain/notifications";
import { Button, ConfirmationModal, Modal } from "ulk-ui/basics";
import type { ConfirmationModalProps } from "ulk-ui/basics";
import { WexelUlkContextComponent } from "ulk-ui/root";
import { hideText } from "ulk-ui/texts";
import { afterAll, beforeEach, expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Dropdown } from "../../../ulk-ui/src/forms/dropdown/Dropdown.tsx";
import { FooterContext, useFooterContext } from "../context/FooterContext.ts";
import { findOpenOverlay } from "../frame/overlays.ts";
import { releasePagesAfterOverlays } from "../shell/releasePages.ts";
import { setUpToolkit } from "../shell/setUpToolkit.ts";
import { Input } from "./Input.tsx";
import { mobileSubcomponents } from "./mobileSubcomponents.ts";
import { MobileTextInputModal } from "./MobileTextInputModal.tsx";

// With spy the real functions still run and their calls are recorded, so hideKeyboard can be
// counted without being replaced. Vitest moves this call above the imports.
vi.mock("nolvi-mobile-core/device", { spy: true });
setUpToolkit();
const appConfig = buildTenantFallbackConfig(defaultTenantMobileConfig);

// The store outlives a page. A notice left by an earlier test would break the exact comparisons of
// ids below.
beforeEach(clearNotifications);
// The watch starts right here, while the file loads. What the call returns is handed to afterAll
// and ends the watch after the last test.
afterAll(watchNetworkStatus());

/**
 * Draws the content inside both contexts: the library's, with the app's parts, and the app's own
 * config. Floating labels are off unless a test asks for them, as the one about the next key does.
 */
const draw = (children: ReactNode, enableFloatingInputLabels = false) =>
  render(
    <WexelUlkContextComponent
      excludeDomainConfig
      subcomponents={mobileSubcomponents}
      config={{ form: { enableFloatingInputLabels } }}
    >
      <MobileConfigContext value={appConfig}>{children}</MobileConfigContext>
    </WexelUlkContextComponent>,
  );

// The row around the button counts the clicks that get past it. A handled press stops at the
// button, so the counts are 1 and 0; with continuePropagation they are 1 and 1. A loading or
// disabled button has to swallow the click for the row as well, so both stay 0.
test.each([
  { state: {}, presses: 1, rowPresses: 0 },
  { state: { goesOn: true }, presses: 1, rowPresses: 1 },
  { state: { loading: true }, presses: 0, rowPresses: 0 },
  { state: { disabled: true }, presses: 0, rowPresses: 0 },
])("a button that is $state handles $presses taps", async ({ state, presses, rowPresses }) => {
  // Takes goesOn out of the state so that it doesn't reach Button as a prop. Rows that don't
  // mention it get false.
  const { goesOn, ...props } = { goesOn: false, ...state };
  const onRowClick = vi.fn();
  const onClick = vi.fn((event: { continuePropagation: () => void }) => {
    if (goesOn) event.continuePropagation();
  });
  const page = await draw(
    <div onClick={onRowClick}>
      <Button label="Pay" iconName="card" onClick={onClick} {...props} />
    </div>,
  );
  // Without force the click would wait for the disabled button to become enabled, and time out.
  await page.getByRole("button", { name: "Pay" }).click({ force: true });
  expect(onClick).toHaveBeenCalledTimes(presses);
  expect(onRowClick).toHaveBeenCalledTimes(rowPresses);
});

test("a button keeps its width while its action runs", async () => {
  // Both states are drawn on one page, so that the same font and layout apply to the two widths.
  const page = await draw(
    [false, true].map((loading) => (
      <Button key={String(loading)} label="Pay" iconName="card" loading={loading} />
    )),
  );
  const buttons = page.getByRole("button", { name: "Pay" }).elements();
  // Elements come in document order, which is the order of the array above: first the idle button,
  // then the loading one.
  const [idle, busy] = buttons.map((button) => button.getBoundingClientRect().width);
  expect(busy).toBe(idle);
});

/**
 * The ways to close the modal, by the name that the test title shows. The swipe drags from the
 * heading to the button in the footer. The backdrop is hit by a click near the corner of the body,
 * away from the sheet, and so doesn't need the page.
 */
const closings: Record<string, (page: Awaited<ReturnType<typeof draw>>) => Promise<unknown>> = {
  "its cross": (page) => page.getByRole("button", { name: "Close modal" }).click(),
  "its owner": (page) => page.getByRole("button", { name: "Done" }).click(),
  "a swipe": (page) =>
    userEvent.dragAndDrop(
      page.getByRole("heading", { name: "About Storm" }),
      page.getByRole("button", { name: "Done" }),
    ),
  "the backdrop": () => userEvent.click(document.body, { position: { x: 20, y: 20 } }),
};

test.each(Object.keys(closings))(
  "a modal closed by %s keeps only success notifications",
  async (way) => {
    const onAfterClose = vi.fn();
    // Takes the place of one function of the footer's context, while the rest of the context is
    // spread in unchanged. Its calls show when the page's list of notifications is switched off
    // and on.
    const setIsNotificationListEnabled = vi.fn();
    const Page = () => {
      const [isOpen, setIsOpen] = useState(false);
      return (
        <FooterContext value={{ ...useFooterContext(), setIsNotificationListEnabled }}>
          <Button label="About" onClick={() => setIsOpen(true)} />
          <Modal
            show={isOpen}
            heading="About Storm"
            closeButtonIconName="cross"
            footer={<Button label="Done" onClick={() => setIsOpen(false)} />}
            onClose={() => setIsOpen(false)}
            onAfterClose={onAfterClose}
          >
            A ferry in the wind.
          </Modal>
        </FooterContext>
      );
    };
    const page = await draw(<Page />);
    // Raised before the modal opens, to show that the opening clears it: the list is empty once
    // the dialog is visible.
    showErrorNotification({ id: "page", messages: ["Said before"] });
    await page.getByRole("button", { name: "About" }).click();
    const dialog = page.getByRole("dialog", { name: "About Storm" });
    await expect.element(dialog).toBeVisible();
    expect(getNotifications()).toEqual([]);

    // Three notices raised while the modal is open. At the closing the error "sheet" goes, and the
    // success stays. The error with the refund id stays too, so being an error isn't enough to be
    // removed.
    showErrorNotification({ id: "sheet", messages: ["Sold out"] });
    showErrorNotification({ id: "completed-order-refund-modal-1", messages: ["Not refunded"] });
    showSuccessNotification({ id: "saved", messages: ["Saved"] });
    await closings[way]?.(page);
    // The callback comes some time after the tap, so it is polled for. The checks below it hold
    // only once the modal has finished closing.
    await expect.poll(() => onAfterClose.mock.calls).toHaveLength(1);
    await expect.element(dialog).not.toBeInTheDocument();
    // The page shows no notifications while the modal does.
    expect(setIsNotificationListEnabled.mock.calls).toEqual([[false], [true]]);
    expect(getNotifications().map(({ id }) => id)).toEqual([
      "completed-order-refund-modal-1",
      "saved",
    ]);
  },
);

// The heading has to stay in the document to name the dialog, and yet not be seen. That is checked
// for both kinds of dialog, as they are drawn by different components.
test.each([
  { role: "dialog", dialog: <Modal show heading={hideText("Refund")} /> },
  {
    role: "alertdialog",
    dialog: <ConfirmationModal show heading={hideText("Refund")} cancelLabel="No" />,
  },
])("a $role keeps its name where an editor has emptied its heading", async ({ role, dialog }) => {
  const page = await draw(dialog);
  await expect.element(page.getByRole(role, { name: "Refund", exact: true })).toBeVisible();
  const drawn = page.getByText("Refund").elements();
  // An element that holds the text may be there for screen readers, but at most one pixel wide. A
  // wider one would end up in the list and fail the test.
  expect(drawn.filter(({ clientWidth }) => clientWidth > 1)).toEqual([]);
});

test("a modal can be removed as soon as it has closed, also with a notice in it", async () => {
  const Page = () => {
    // The state goes through three steps: there and shown, there but no longer shown, gone. The
    // last step comes from onAfterClose, so the modal is unmounted by its own callback, the moment
    // at which a clean-up that comes too late would throw.
    const [modal, setModal] = useState({ isThere: true, show: true });
    return modal.isThere ? (
      <Modal
        show={modal.show}
        heading="Popcorn"
        onClose={() => setModal({ isThere: true, show: false })}
        onAfterClose={() => setModal({ isThere: false, show: false })}
      />
    ) : (
      <p>Menu</p>
    );
  };
  const page = await draw(<Page />);
  await expect.element(page.getByRole("dialog", { name: "Popcorn" })).toBeVisible();
  // Raised after the dialog is visible, because an opening modal clears the errors that came
  // before it. The notice is then still in the modal when that is removed.
  showErrorNotification({ id: "full", messages: ["Your cart is full."] });
  await expect.element(page.getByText("Your cart is full.")).toBeVisible();
  await page.getByRole("button", { name: "Close modal" }).click();
  await expect.element(page.getByText("Menu")).toBeVisible();
});

test("a list that opens from a modal is searched at once, also while the modal slides in", async () => {
  // The listener has to be there before the modal is drawn. The event comes once per opening, and
  // one that was missed would leave the test waiting.
  const isPresented = new Promise((resolve) => {
    document.addEventListener("ionModalDidPresent", resolve, { once: true });
  });
  const options = ["Voucher", "Uferpass"].map((text) => ({ value: text, text }));
  const page = await draw(
    <Modal show heading="Add a card">
      <Dropdown label="Kind" isClickableLabel options={options} enableSearch />
    </Modal>,
  );
  // While the modal slides in, its content may still count as hidden, and a plain search by role
  // would not find the button.
  const button = page.getByRole("button", { name: "Kind", includeHidden: true });
  await expect.element(button).toBeInTheDocument();
  // A click by the test would wait until the button stands still.
  (button.element() as HTMLElement).click();
  // The focus is checked after the modal has arrived. If the modal took the focus for itself at
  // the end of its animation, the search box would have lost it by now.
  await isPresented;
  await expect.element(page.getByRole("searchbox")).toHaveFocus();
  // The search ignores case: "ufer" finds Uferpass and drops Voucher. If both options stayed, the
  // locator below would match two elements and fail.
  await userEvent.keyboard("ufer");
  await expect.element(page.getByRole("option")).toHaveTextContent("Uferpass");
});

test("a confirmation opened from a modal lies over it, and closes only itself", async () => {
  // Belongs to the modal underneath. The question is its child in React's tree, so a closing that
  // travelled upwards would be heard here.
  const onClose = vi.fn();
  const Page = () => {
    const [isAsking, setIsAsking] = useState(false);
    const stopAsking = () => setIsAsking(false);
    return (
      <Modal show heading="Refund" onClose={onClose}>
        <Button label="Refund" onClick={() => setIsAsking(true)} />
        <ConfirmationModal show={isAsking} heading="Sure?" cancelLabel="No" onCancel={stopAsking} />
      </Modal>
    );
  };
  const page = await draw(<Page />);
  await page.getByRole("button", { name: "Refund" }).click();
  const question = page.getByRole("alertdialog", { name: "Sure?" });
  const no = question.getByRole("button", { name: "No" });
  // The focus on the button is the sign that the question is open and listens to taps.
  await expect.element(no).toHaveFocus();
  await no.click();
  await expect.element(question).not.toBeInTheDocument();
  await expect.element(page.getByRole("dialog", { name: "Refund" })).toBeVisible();
  expect(onClose).not.toHaveBeenCalled();
});

test("offline, a modal shows a message instead of its content and button", async () => {
  const page = await draw(
    <Modal show heading="Tip" footer={<Button label="Save" />}>
      How much?
    </Modal>,
  );
  await expect.element(page.getByText("How much?")).toBeVisible();
  // The browser stays online; the event alone tells the app otherwise.
  window.dispatchEvent(new Event("offline"));
  await expect.element(page.getByText("Sorry, something went wrong")).toBeVisible();
  await expect.element(page.getByText("How much?")).not.toBeInTheDocument();
  await expect.element(page.getByRole("button", { name: "Save" })).not.toBeInTheDocument();
  // The content must come back without a new opening. The event also undoes the offline state for
  // the tests that follow.
  window.dispatchEvent(new Event("online"));
  await expect.element(page.getByText("How much?")).toBeVisible();
});

test.each<{
  /**
   * The name of the button to tap, or "beside" for a click outside of the question.
   */
  tap: string;
  /**
   * Passed on to the dialog with the remaining props. Rows without it leave the prop out.
   */
  canBeClosed?: boolean;
  /**
   * The handlers that should run, in this order. Change with canBeClosed expects two: first its
   * own, then the one for cancelling.
   */
  calls: string[];
  /**
   * Whether the question is still there afterwards. The show prop is true throughout, so where the
   * question goes, it does so without its owner.
   */
  stays?: boolean;
}>([
  { tap: "Leave", canBeClosed: true, calls: ["accept"], stays: true },
  { tap: "Stay", calls: ["cancel"] },
  { tap: "Stay", canBeClosed: true, calls: ["cancel"] },
  { tap: "Change", calls: ["change"] },
  { tap: "Change", canBeClosed: true, calls: ["change", "cancel"] },
  { tap: "beside", canBeClosed: true, calls: ["cancel"] },
  { tap: "beside", calls: [], stays: true },
])(
  "a tap on $tap (closes by itself: $canBeClosed) calls $calls",
  async ({ tap, calls, stays, ...props }) => {
    // One list for the three handlers, so that the order is compared along with the calls and a
    // handler that runs twice is noticed.
    const heard: string[] = [];
    const hear = (call: string) => () => void heard.push(call);
    // The texts are ordinary strings, so their placeholders reach the dialog unfilled. With a
    // count of 2 the message becomes "2 seats go back on sale.", which the test then looks for.
    const question: ConfirmationModalProps = {
      show: true,
      heading: "Leave ${place}?",
      message: "${count} seats go back on sale.",
      templateParameters: { count: 2 },
      acceptLabel: "Leave",
      onAccept: hear("accept"),
      cancelLabel: "Stay",
      onCancel: hear("cancel"),
      secondaryActionLabel: "Change",
      onSecondaryAction: hear("change"),
      ...props,
    };
    const page = await draw(<ConfirmationModal {...question} />);
    const text = page.getByText("2 seats go back on sale.");
    // Ionic ignores events until its alert is open.
    await expect.element(page.getByRole("alertdialog")).toHaveFocus();
    if (tap === "beside") await userEvent.click(document.body, { position: { x: 20, y: 20 } });
    else await page.getByRole("button", { name: tap }).click();
    if (stays) {
      // A question that should stay is visible right after the tap in any case. The wait gives a
      // wrong closing the time to show.
      await new Promise((resolve) => setTimeout(resolve, 500));
      await expect.element(text).toBeVisible();
    } else await expect.element(text).not.toBeVisible();
    expect(heard).toEqual(calls);
  },
);

test.each([
  { action: "runs", milliseconds: 100 },
  { action: "has closed the question", milliseconds: 0 },
])("a second tap on Yes while the first $action does nothing", async ({ milliseconds }) => {
  // Even with 0 milliseconds the promise settles in a later task, so the second click of a pair
  // always comes while the first action is pending.
  const onAccept = vi.fn(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));
  const Question = () => {
    const [show, setShow] = useState(true);
    const accept = () => onAccept().then(() => setShow(false));
    return <ConfirmationModal show={show} heading="Leave?" acceptLabel="Yes" onAccept={accept} />;
  };
  const page = await draw(<Question />);
  const yes = page.getByRole("button", { name: "Yes" });
  await expect.element(yes).toHaveFocus();
  // The element is clicked directly. A click through the locator would first wait for the button
  // to be ready, and the quick second tap would be lost.
  const button = yes.element() as HTMLElement;
  // Six pairs, about 20 milliseconds apart, cover some 120 milliseconds. An action of 100
  // milliseconds is hit while it runs and around its end; one of 0 is hit mainly while the
  // question is closing.
  for (let pair = 0; pair < 6; pair++) {
    button.click();
    button.click();
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  await expect.element(page.getByRole("alertdialog")).not.toBeInTheDocument();
  expect(onAccept).toHaveBeenCalledOnce();
});

/** Ionic opens both some frames later. */
const whenThere = (selector: string) => (leave: () => void) => {
  const observer = new MutationObserver(() => {
    if (document.querySelector(selector)) leave();
  });
  // The selectors in use ask for a class that Ionic adds to an element already in the document, so
  // watching attributes is enough.
  observer.observe(document.body, { subtree: true, attributes: true });
};
/**
 * The timeout lets the other listeners of the event finish before the page goes. With once, a
 * later mount doesn't trigger the leaving again.
 */
const whenModalOpens = (leave: () => void) =>
  document.addEventListener("ionMount", () => setTimeout(leave), { once: true });

test.each([
  {
    what: "question whose page goes",
    dialog: <ConfirmationModal show heading="Leave?" cancelLabel="No" />,
    whenItOpens: whenThere("ion-alert.hydrated"),
  },
  {
    what: "modal whose page goes",
    dialog: <Modal show heading="Refund summary" />,
    whenItOpens: whenModalOpens,
  },
  {
    what: "modal whose tab is left",
    dialog: <Modal show heading="Forgot your password?" />,
    // The pages are hidden by then, and the modal is still to slide in.
    whenItOpens: whenThere("ion-modal.show-modal"),
    isKept: true,
  },
])(
  "a $what just before it opens covers nothing",
  async ({ dialog, whenItOpens, isKept = false }) => {
    releasePagesAfterOverlays();
    const Page = () => {
      const [isThere, setIsThere] = useState(true);
      // With flushSync the page is gone before the callback returns, so that Ionic goes on with
      // its opening and finds it removed. A usual update could come too late to hit that moment.
      useEffect(() => whenItOpens(() => flushSync(() => setIsThere(false))), []);
      // A kept dialog stays mounted in a hidden Activity, which cleans up its effects but holds
      // its state. The other dialogs are unmounted.
      const mode = isThere ? "visible" : "hidden";
      return (
        <>
          {(isThere || isKept) && <Activity mode={mode}>{dialog}</Activity>}
          {!isThere && <p>Home</p>}
        </>
      );
    };
    const page = await draw(
      <IonApp>
        <IonRouterOutlet>
          <Page />
        </IonRouterOutlet>
      </IonApp>,
    );
    await expect.element(page.getByText("Home")).toBeVisible();
    // An overlay that opens in spite of the leaving does so a little later. Without the wait the
    // checks below could pass before it appears.
    await new Promise((resolve) => setTimeout(resolve, 500));
    await expect.poll(findOpenOverlay).toBeUndefined();
    // The outlet must not be left hidden from screen readers. A missing outlet would give
    // undefined instead of null and fail as well.
    await expect.poll(() => document.querySelector("ion-router-outlet")?.ariaHidden).toBeNull();
    // Ionic sets this class to stop the page from scrolling under an overlay. Left behind, it
    // would lock the next page.
    expect(document.body.classList).not.toContain("backdrop-no-scroll");
  },
);

test("the next key moves from field to field, and only the last one submits", async () => {
  // Keeps the browser from really sending the form, which would load another page in the middle of
  // the test.
  const onSubmit = vi.fn((event: Event) => event.preventDefault());
  const onOpen = vi.fn();
  // Enter leads from E-mail past the disabled field to Password, and from there to the Cinema
  // button, which is also pressed. Code is the last stop, because the Sign in button has none of
  // the classes that findNextFormField looks for.
  const page = await draw(
    <form ref={(form) => form?.addEventListener("submit", onSubmit)}>
      <Input label="E-mail" placeholder="you@example.org">
        E-mail
      </Input>
      <Input label="Gone" disabled />
      <Input label="Password" type="password" />
      <button type="button" className="wx-dropdown-button" onClick={onOpen}>
        Cinema
      </button>
      <Input label="Code" />
      <button>Sign in</button>
    </form>,
    true,
  );
  const email = page.getByRole("textbox", { name: "E-mail" });
  expect(email).toHaveAttribute("enterkeyhint", "next");
  // With floating labels the placeholder is held back until the field has the focus.
  expect(email).not.toHaveAttribute("placeholder");
  await email.click();
  expect(email).toHaveAttribute("placeholder");
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByLabelText("Password")).toHaveFocus();
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByRole("button", { name: "Cinema" })).toHaveFocus();
  expect(onOpen).toHaveBeenCalledOnce();
  expect(onSubmit).not.toHaveBeenCalled();
  // Between fields the keyboard has to stay up; hiding it is left to the last field.
  expect(hideKeyboard).not.toHaveBeenCalled();
  const code = page.getByRole("textbox", { name: "Code" });
  expect(code).toHaveAttribute("enterkeyhint", "done");
  await code.click();
  await userEvent.keyboard("{Enter}");
  expect(hideKeyboard).toHaveBeenCalledOnce();
  expect(onSubmit).toHaveBeenCalledOnce();
});

test("a mask shows the characters still to be typed", async () => {
  // Expressions are places to fill, and the string is a fixed character that the field puts in by
  // itself.
  const mask = { mask: [/\d/, /\d/, "/", /\d/, /\d/] };
  const Expiry = () => {
    const [value, setValue] = useState("1");
    return <Input label="Expiry" mask={mask} value={value} onChangeValue={setValue} />;
  };
  const page = await draw(<Expiry />);
  const field = page.getByRole("textbox", { name: "Expiry" });
  // The value "1" fills the first place. The other three places show a wide blank each, with the
  // slash already between them.
  expect(field).toHaveValue("1\u2000/\u2000\u2000");
  await field.click();
  // The 2 takes the second place, the x fits no digit and is dropped, and the 3 lands behind the
  // slash.
  await userEvent.keyboard("2x3");
  expect(field).toHaveValue("12/3\u2000");
  // Four presses for the four characters of "12/3". The field ends up truly empty, not as a row of
  // blanks around a slash.
  await userEvent.keyboard("{Backspace}{Backspace}{Backspace}{Backspace}");
  expect(field).toHaveValue("");
});

test("the button in a modal's footer submits its form once", async () => {
  const onChangeValue = vi.fn();
  const page = await draw(
    <MobileTextInputModal
      show
      heading="Comment"
      label="Comment"
      submitLabel="Save"
      validationConfig={{ input: { type: "Text", required: true, maxLength: 25 } }}
      onChangeValue={onChangeValue}
    />,
  );
  await expect.element(page.getByRole("textbox")).toHaveFocus();
  await userEvent.keyboard("Half salted");
  await page.getByRole("button", { name: "Save" }).click();
  // The whole list of calls is compared. A tap that submitted the form twice would give two
  // entries.
  await expect.poll(() => onChangeValue.mock.calls).toEqual([["Half salted"]]);
});

test("a text prompt opens again without its earlier error", async () => {
  // The prompt stays mounted between its openings and just has show switched, so an error kept in
  // its state could survive until the next one.
  const Comment = () => {
    const [show, setShow] = useState(true);
    return (
      <>
        <button onClick={() => setShow(true)}>Write</button>
        <MobileTextInputModal
          show={show}
          onClose={() => setShow(false)}
          label="Comment"
          requiredMessage="Please write something."
          validationConfig={{ input: { type: "Text", required: true } }}
        />
      </>
    );
  };
  const page = await draw(<Comment />);
  await expect.element(page.getByRole("textbox")).toHaveFocus();
  // Leaves a required field empty, which is the occasion for its error message.
  await userEvent.keyboard("{Escape}");
  await page.getByRole("button", { name: "Write" }).click();
  await expect.element(page.getByRole("textbox")).toHaveFocus();
  await expect.element(page.getByText("Please write something.")).not.toBeInTheDocument();
});
