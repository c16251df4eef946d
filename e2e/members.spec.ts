/*
 * Takes members through signing in and up, their details, orders, cards and rewards, and signing
 * out. Trouble is made in three ways: `chain.interfere` alters the chain's answer to an operation,
 * `page.route` stops or delays requests in the browser, and `runInApp` uses the app's own client
 * behind the page's back. Each has to be arranged before the step it should affect. Mira has
 * orders, so the app asks her about reminders, and some tests must answer that question before
 * they open a page. Jonas often stands in as the next member on the same phone.
 */
import type { Page } from "@playwright/test";
import {
  aylin,
  buyTickets,
  findShowtime,
  jonas,
  mira,
  signIn as signInElsewhere,
} from "../packages/demo-chain/src/controls/guest.ts";
import type { MemberResponse } from "../packages/ulk-domain/src/sales-api/contract/members.ts";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import { heading, proceed } from "./guest.ts";
import {
  bookSeat,
  button,
  countRequests,
  expectHome,
  getCartId,
  leaveDuring,
  openOutside,
  openPath,
  openStep,
  pullDown,
  readPhone,
  runInApp,
  signIn,
} from "./phone.ts";

/**
 * Renewing a session uses the same operation as signing in, so a count of these requests includes
 * both.
 */
const signInRequest = "POST members/authentication-token";

/**
 * Fills in the form without sending it, so that each test can choose between the button and the
 * Enter key. The password's label is matched exactly, as others such as "New password" contain the
 * word too.
 */
const enterCredentials = async (page: Page, { email, password } = mira) => {
  await page.getByLabel("Email").fill(email);
  await page.getByLabel("Password", { exact: true }).fill(password);
};

// With a clock of its own, a busy machine draws notifications below the tab bar.
test.use({ isClockSetUp: false });

test("a member who is refused reads why, and tries again with what they typed", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  await button(page, "Sign in or sign up").click();
  await enterCredentials(page);
  const refusals = [
    { errorCode: 100, text: "This email and password don't belong together." },
    { errorCode: 32_000, text: /^Your account is locked for a while/ },
    { errorCode: 32_001, text: "We could not sign you in. Please try again." },
  ];
  // The form was filled in once, before the loop. The last attempt can succeed only if each
  // refusal has left the email and password in place.
  for (const { errorCode, text } of refusals) {
    await chain.interfere(signInRequest, { errorCode });
    await button(page, "Sign in").click();
    await expect(page.getByText(text)).toBeVisible();
  }
  await button(page, "Sign in").click();
  await expect(page).toHaveURL(/\/membership\/member$/);

  const requests = await chain.requests();
  // The refused attempts are recorded too, so the last request is the one that got through.
  const request = requests.findLast(({ operation }) => operation === signInRequest);
  expect(request?.headers["content-type"]).toContain("application/x-www-form-urlencoded");
  expect(request?.body).toEqual(mira);
});

test("a member who signs in on the way is back with their seats, however slow the network", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  await openStep(page, chain, "seats");
  // A locator searches anew at each use: first it finds the seat the app has chosen, and later the
  // one the guest takes.
  const chosen = page.locator("[data-seat][aria-pressed=true]");
  // Gives back the app's own choice and takes the last free seat instead, so that a fresh proposal
  // after signing in can't pass for the guest's seat.
  await chosen.press("Enter", { timeout: 15_000 });
  await page.locator("[data-seat][aria-pressed=false]:not([aria-disabled])").last().press("Enter");
  const seat = await chosen.getAttribute("aria-label");
  await button(page, "Sign in or sign up").click();
  await enterCredentials(page);
  // Both answers take 20 seconds, while the seats must be back within 10, so the way back can't
  // wait for either.
  await chain.interfere("GET members/current", { delay: 20_000 });
  await chain.interfere("GET members/current/journeys/current", { delay: 20_000 });
  await page.keyboard.press("Enter");
  const seatsHeading = page.getByRole("heading", { name: "Choose your seats" });
  await expect(seatsHeading).toBeVisible({ timeout: 10_000 });
  await expect(button(page, seat!)).toHaveAttribute("aria-pressed", "true");
});

test("an app for members only lets nobody past its first page without signing in", async ({
  page,
  chain,
}) => {
  await chain.changeContent("configuration", "configuration.loyalty.signIn.isRequired", true);
  await page.goto("/");
  await button(page, "Sign in").click();
  await enterCredentials(page);
  // Looked at with the form filled in but not sent: there must be no way round it until Enter is
  // pressed.
  await expect(button(page, "Sign in or sign up")).toHaveCount(0);
  await expect(button(page, "Home")).toHaveCount(0);
  await page.keyboard.press("Enter");
  await expectHome(page);
});

test("a member who is signed in while another page comes in gets in", async ({ page, chain }) => {
  await chain.changeContent("configuration", "configuration.loyalty.signIn.isRequired", true);
  await page.goto("/");
  await button(page, "Sign in").click();
  await enterCredentials(page);
  // A handle can be passed into the page, where the script below clicks this very link.
  const signUp = await button(page, "Sign up").last().elementHandle();
  await page.evaluate((link) => {
    const request = window.fetch;
    // Holds back the response with the token until the click has brought in the sign-up page. The
    // two then meet on each run, and not only when the timing happens to fit. The page is looked
    // for once per frame, so that the app can go on drawing.
    window.fetch = async (...options) => {
      const response = await request(...options);
      if (response.url.endsWith("/authentication-token")) {
        (link as HTMLElement).click();
        while (!document.querySelector(".nm-enforced-sign-up-page"))
          await new Promise(requestAnimationFrame);
      }
      return response;
    };
  }, signUp);
  await page.keyboard.press("Enter");
  await expectHome(page);
});

test("a guest signs up, and sends only what they filled in", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  await button(page, "Sign in or sign up").click();
  await page.getByRole("tab", { name: "Sign up" }).click();
  await page.getByLabel("First name").fill("Ann");
  await page.getByLabel("Last name").fill("Okafor");
  // Whoever looks at the other tab meanwhile keeps what they typed.
  await page.getByRole("tab", { name: "Sign in" }).click();
  await page.getByRole("tab", { name: "Sign up" }).click();
  // The forms of both tabs stay in the document, so Email and Password exist twice. Only the
  // visible ones belong to the open tab.
  const visible = { visible: true };
  await page.getByLabel("Email").filter(visible).fill("ann@postkasten.example");
  await page.getByLabel("Password", { exact: true }).filter(visible).fill("Harbour7Lights");
  await page.getByLabel("Post code").fill("24103");
  for (const name of ["Popcorn, salted", "Silence", /^Send me the programme/, /^Yes, I agree/])
    await page.getByRole("checkbox", { name }).check({ force: true });
  await button(page, "Sign up").click();
  await expect(page.getByText("Ann Okafor")).toBeVisible();

  const request = (await chain.requests()).find(({ operation }) => operation === "POST members");
  // The body is compared as a whole, so a field too many fails the test like a missing one. Lists
  // are empty where the guest chose nothing.
  expect(request?.body).toEqual({
    credentials: { email: "ann@postkasten.example", password: "Harbour7Lights" },
    clubMembership: { clubId: 1 },
    personalDetails: {
      name: { givenName: "Ann", familyName: "Okafor" },
      gender: "NotSpecified",
      maritalStatus: "NotSpecified",
      interestSubscriptions: [],
      contactDetails: { phoneNumbers: [], address: { postCode: "24103" } },
      preferences: {
        sites: { preferredSiteIds: [] },
        genres: { preferredGenreIds: [] },
        contact: {
          contactMethods: ["Email"],
          mailerFrequency: "Weekly",
          allowThirdPartyContact: false,
        },
        customPreferences: [{ customPreferenceId: 2, customPreferenceOptionIds: [21, 25] }],
        allowThirdPartyProfiling: false,
        languageTag: "en",
      },
    },
    acceptedTermsAndConditions: true,
    authenticationType: "Token",
  });
});

test("a member never sees the tickets of the one before, however late these come", async ({
  page,
  chain,
}) => {
  const signInWith = async (member: typeof mira) => {
    await button(page, "Sign in or sign up").click();
    await enterCredentials(page, member);
    await page.keyboard.press("Enter");
    await expect(page).toHaveURL(/\/membership\/member$/);
  };
  await page.goto("/");
  await expectHome(page);
  const orders = "GET members/current/journeys/current";
  // Holds up Mira's orders for 8 seconds, so that she can sign out and Jonas can sign in while
  // they are still on their way.
  await chain.interfere(orders, { delay: 8000 });
  const lateOrders = page.waitForResponse(/journeys\/current/);
  await signInWith(mira);
  await button(page, "Sign out").last().click();
  await page.getByRole("alertdialog").getByRole("button", { name: "Ok" }).click();
  await expectHome(page);
  await signInWith(jonas);
  await lateOrders;
  await expect(page.getByText("You don't have any upcoming orders.").last()).toBeVisible();
  // The page alone wouldn't show whether the late orders were written to the phone, so its storage
  // is read as well.
  expect(await readPhone(page, "loyalty-completed-order-records")).toBe("");
});

const signInAtHome = async (page: Page, member?: typeof jonas) => {
  await page.goto("/");
  await expectHome(page);
  await signIn(page, member);
};

/**
 * Leaves a question about reminders unanswered. `openPageWithOrders` is for the tests in which
 * that question would get in the way.
 */
const openMemberPage = async (page: Page, path: string, member?: typeof jonas) => {
  await signInAtHome(page, member);
  await openPath(page, path);
};

/** Answers the question about reminders at home: opening another page would close it. */
const openPageWithOrders = async (page: Page, path: string) => {
  await signInAtHome(page);
  // The click waits for the question to appear. The path is opened only once the dialog has left
  // the document, so that its closing can't interfere.
  await button(page, "No").click();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await openPath(page, path);
};

const detailsPath = "/membership/personal-details";

const openDetails = (page: Page, member?: typeof jonas) =>
  openMemberPage(page, detailsPath, member);

/**
 * The click needs exactly one match, so the group may hold no second button when this is called.
 */
const changeCredential = (page: Page, name: string) =>
  page.getByRole("group", { name, exact: true }).getByRole("button").click();

test("an emptied detail is removed, and no other changes", async ({ page, chain }) => {
  const form = "configuration.loyalty.memberDetails.updateMemberDetailsForm";
  // Leaves a single field in the form, so that nearly all the member's details are ones that the
  // form doesn't show but must keep.
  await chain.changeContent("configuration", `${form}.sections`, [{ fields: ["NationalId"] }]);
  await openPageWithOrders(page, detailsPath);
  const readDetails = () =>
    runInApp(page, async ({ ulkapiClient }) => {
      const { member } = await ulkapiClient.instance.v1.loyalty.members.getCurrent();
      return member.personalDetails;
    });
  // Splits off the one detail that is to be removed. What is left in `others` is exactly what the
  // chain should hold at the end.
  const { nationalId, ...others } = await readDetails();
  const { contact } = others.preferences;
  // Sets a frequency other than the "Weekly" that a sign-up sends, so a save that put the usual
  // value in place of the hidden one would be noticed.
  others.preferences.contact = { ...contact!, mailerFrequency: "Monthly" };
  await runInApp(
    page,
    ({ ulkapiClient }, details) =>
      ulkapiClient.instance.v1.loyalty.members.update.setPersonalDetails(details),
    { nationalId, ...others },
  );
  // The details were changed through the client, so the app is loaded again to have the form start
  // from the new ones.
  await page.reload();
  await expectHome(page);
  await openPath(page, detailsPath);

  await expect(page.getByLabel("National ID")).toHaveValue(nationalId!);
  await page.getByLabel("National ID").fill("");
  await button(page, "Save my details").click();
  await expect(page.getByText("Your details are saved.")).toBeVisible();
  expect(await readDetails()).toEqual(others);
});

test("a member who returns to their details doesn't undo what they changed on another phone", async ({
  page,
  chain,
}) => {
  await openDetails(page);
  await page.getByLabel("First name").fill("Miranda");
  // A second session for the same member, held by the test and not by the browser, plays the other
  // phone.
  const asMira = await signInElsewhere(chain, "mira");
  await leaveDuring(page, async () => {
    const { body } = await chain.send<MemberResponse>("GET members/current", undefined, asMira);
    const { personalDetails } = body.member;
    const contactDetails = { phoneNumbers: [{ type: "Mobile", number: "0151 5550 2299" }] };
    const changed = { ...personalDetails, contactDetails };
    await chain.send("PUT members/current/personal-details", changed, asMira);
  });
  // The number is checked first, as it shows that the newer details have arrived. Only then does
  // the name prove that they didn't overwrite what was typed.
  await expect(page.getByLabel("Mobile number")).toHaveValue("0151 5550 2299");
  await expect(page.getByLabel("First name")).toHaveValue("Miranda");
});

test("a member who taps twice on Sign out in a booking is led on once", async ({ page }) => {
  await openPageWithOrders(page, "/showtime/member");
  await expect(heading(page, "My account")).toBeFocused();
  // Both taps come before the dialog can cover the button.
  await button(page, "Sign out").first().dblclick();
  await page.getByRole("alertdialog").getByRole("button", { name: "OK" }).click();
  await expect(heading(page, "Films")).toBeVisible();
  // Longer than another page takes to open.
  await page.waitForTimeout(1000);
  // The first look could come before a second step onward. This one, a second later, shows that
  // Films is where the member stays.
  await expect(heading(page, "Films")).toBeVisible();
});

test("the question about reminders waits until the member's card has been scanned", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  const orders = "GET members/current/journeys/current";
  // Four seconds leave time to open the card before the orders arrive, which is what brings up the
  // question.
  await chain.interfere(orders, { delay: 4000 });
  const lateOrders = page.waitForResponse(/journeys\/current/);
  await signIn(page);
  await openPath(page, "/membership/member");
  await button(page, "View card").click();
  await lateOrders;
  // That no dialog comes can't be waited for, so the app gets a second after the orders in which
  // it could wrongly ask.
  await page.waitForTimeout(1000);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await button(page, "Close modal").click();
  // The click waits for the question, and so proves that it was only put off while the card was
  // open.
  await button(page, "No").click();
  await page.waitForTimeout(500);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("a member whose orders can't be loaded isn't told that there are none", async ({
  page,
  chain,
}) => {
  await page.route("**/journeys/current", (route) => route.abort());
  await openMemberPage(page, "/membership/bookings/upcoming");
  // Awaited first: while the page is still loading, the text would be missing in any case and
  // prove nothing.
  await expect(button(page, "Retry")).toBeVisible();
  await expect(page.getByText("You don't have any upcoming orders.")).toHaveCount(0);
  // So late that the member is faster than the app, which looks for them by itself too.
  await chain.interfere("GET members/current/journeys/current", { delay: 3000 });
  await page.unrouteAll();
  await button(page, "Retry").click();
  // Whoever has a ticket is asked about reminders.
  await button(page, "No").click();
  // After midnight the film of tomorrow is that of today.
  await expect(page.getByRole("link", { name: /^(Up next|Today)/ }).first()).toBeVisible();
});

const signInAgain = async (page: Page, { email, password } = mira) => {
  const notice = page.getByText("You were signed out.");
  await expect(notice).toBeVisible();
  // The fields are looked for inside the dialog with the notice, since the page behind it can have
  // an Email field of its own.
  const form = page.locator("ion-modal", { has: notice });
  await form.getByLabel("Email").fill(email);
  await form.getByLabel("Password", { exact: true }).fill(password);
  await page.keyboard.press("Enter");
  await expect(notice).toBeHidden();
};

/** Ends the session when the app sends the request: whatever a page still loads would find out before. */
const endSessionWith = (page: Page, chain: DemoChain, url: string) =>
  page.route(
    url,
    async (route) => {
      // The session ends before the request goes on, so this very request is the one that is
      // refused. The route serves only once, which lets a repeated request through after the
      // member has signed in again.
      await chain.endSession();
      await route.continue();
    },
    { times: 1 },
  );

test("a member whose session ends among their orders signs in again, and finds them", async ({
  page,
  chain,
}) => {
  await openPageWithOrders(page, "/membership/bookings/upcoming");
  await endSessionWith(page, chain, "**/members/current/transactions*");
  await page.getByRole("tab", { name: "All transactions" }).click();
  await signInAgain(page);
  await expect(page.locator("tbody > tr")).toHaveCount(10);
});

test("a member whose session ends while they save signs in again, and finds what they typed", async ({
  page,
  chain,
}) => {
  test.slow();
  await openDetails(page);
  const name = page.getByLabel("First name");
  const saveAs = async (text: string) => {
    await name.fill(text);
    await button(page, "Save my details").press("Enter");
  };
  const endDuringSave = () => endSessionWith(page, chain, "**/members/current/personal-details");
  await expect(name).toHaveValue("Mira");
  await endDuringSave();
  await saveAs("Miranda");
  await signInAgain(page);
  await expect(name).toHaveValue("Miranda");
  await expect(page.getByRole("checkbox", { name: "Silence" })).toBeAttached();
  // In the second round another member signs in. The unsaved "Mirella" was Mira's, so the form
  // must show Jonas's own name, and what is saved next is his.
  await endDuringSave();
  await saveAs("Mirella");
  await signInAgain(page, jonas);
  await expect(name).toHaveValue("Jonas");
  await saveAs("Jon");
  await expect(page.getByText("Your details are saved.")).toBeVisible();
});

test("a member pays for nothing that the one before was ordering when their session ended", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  await signIn(page);
  const orderId = await openStep(page, chain, "tickets");
  // The order's entry must carry its `memberHash` before the session ends. Without this wait, the
  // test could go on with an order that isn't tied to Mira yet.
  await expect.poll(() => readPhone(page, "order-id")).toContain("memberHash");
  // Ending the session isn't enough, because the app could renew it. With refreshes refused as
  // well, Mira is really signed out.
  await chain.setMemberTokens({ refreshes: "refused" });
  await chain.endSession();
  // A request for the member lets the app find out that the session is over. It is expected to
  // fail, so its error is dropped.
  await runInApp(page, ({ ulkapiClient }) =>
    ulkapiClient.instance.v1.loyalty.members.getCurrent().catch(() => {}),
  );
  // They may sign in again.
  expect(await getCartId(page)).toBe(orderId);
  await button(page, "Sign in or sign up").click();
  await enterCredentials(page, jonas);
  await page.keyboard.press("Enter");
  // The chain's own record shows that Mira's order was cancelled there, and not merely forgotten
  // by the phone.
  await expect.poll(() => countRequests(chain, "DELETE", orderId)).toBe(1);
  // Their page has nothing to show any more, and the app starts anew.
  await expect(async () => expect(await getCartId(page)).toBeUndefined()).toPass();
});

test("a member who returns after 70 minutes stays signed in, in both tabs, however late the server answers", async ({
  page,
  context,
  chain,
}) => {
  test.slow();
  await openMemberPage(page, "/membership/rewards");
  // A tab of the same context shares its storage with the first, and with it the member's session.
  const other = await context.newPage();
  await other.goto("/");
  await expectHome(other);
  const away = async () => {
    await chain.moveClock({ minutes: 70 });
    await chain.changeContent("configuration", "configuration.loyalty.signIn.isRequired", true);
    // The server has used up the refresh token long before its response arrives.
    await chain.interfere(signInRequest, { answerDelay: 8000 });
  };
  await leaveDuring(other, away);
  // The browser had closed the first tab, and restores it.
  await Promise.all([openPath(other, "/membership/rewards"), page.reload()]);
  for (const tab of [page, other]) {
    // A failed request becomes a text, which the poll compares like a name and then tries again.
    const loadName = () =>
      runInApp(tab, async ({ ulkapiClient }) => {
        const { member } = await ulkapiClient.instance.v1.loyalty.members.getCurrent();
        return member.personalDetails.name.givenName;
      }).catch(String);
    await expect.poll(loadName, { timeout: 30_000 }).toBe("Mira");
  }
  const requests = await chain.requests();
  // The first of these requests is the sign-in itself, so what remains are the renewals. Both tabs
  // have to get by with a single one.
  const renewals = requests.filter(({ operation }) => operation === signInRequest).slice(1);
  expect(renewals).toHaveLength(1);
});

test("a tab goes on with the member who has signed in in another one, and saves nothing of the last", async ({
  page,
  context,
  chain,
}) => {
  test.slow();
  await openDetails(page);
  const name = page.getByLabel("First name");
  await expect(name).toHaveValue("Mira");
  await name.fill("Miranda");
  const other = await context.newPage();
  await other.goto("/");
  await expectHome(other);
  await signIn(other, jonas);
  await button(page, "Save my details").click();
  // Waits until the app has dealt with the tap on Save. A count taken sooner could be 0 just
  // because the request was still to come.
  await expect(name).toHaveValue("Jonas");
  expect(await countRequests(chain, "PUT", "personal-details")).toBe(0);
});

test("the browser's Forward button opens no sign-in page for a member", async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
  await button(page, "Sign in or sign up").click();
  await expect(page.getByLabel("Email")).toBeVisible();
  await page.goBack();
  await expectHome(page);
  // Signs Mira in without the form. The sign-in page must still lie ahead in the history for
  // `goForward`, and opening another page would drop it.
  await runInApp(
    page,
    async ({ ulkapiClient, configurationSettings }, credentials) => {
      const { createToken } = ulkapiClient.instance.v1.loyalty.members.authentication;
      await configurationSettings.data.loyalty.authentication.setToken?.(
        await createToken(credentials),
      );
      // The token was set from outside, and the focus event stands for a return to the window, at
      // which the app looks at its member again.
      window.dispatchEvent(new Event("focus"));
    },
    mira,
  );
  // The question about reminders.
  await button(page, "No").click();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await page.goForward();
  await expect(page).toHaveURL(/\/membership\/member$/);
});

test("a new email needs the right password, and shows at once", async ({ page }) => {
  await openDetails(page);
  await changeCredential(page, "Email");
  const email = page.getByRole("textbox", { name: "New email" });
  await expect(email).toHaveValue(mira.email);
  await email.fill("mira@gmial.com");
  const password = page.getByLabel("Your password now");
  await password.fill("Ferry3Sandholm");
  // The typed address has two letters swapped, and this button offers the corrected one. Tapping
  // it replaces the text, so the address without the slip is what gets saved.
  await button(page, "mira@gmail.com").click();
  await button(page, "Save").click();
  // The refusal belongs to the password field, where a screen reader finds it. The next line makes
  // sure that it isn't also shown as a general alert.
  await expect(password).toHaveAccessibleDescription("This is not your password.");
  await expect(page.getByRole("alert")).toHaveCount(0);

  await password.fill(mira.password);
  await button(page, "Save").click();
  await expect(page.getByText("Your email is changed.").first()).toBeVisible();
  // The form for the change has closed, and the ordinary field shows the new address without a
  // reload.
  await expect(email).toHaveCount(0);
  await expect(page.getByRole("textbox", { name: "Email" })).toHaveValue("mira@gmail.com");
});

test("a new password shows which of the chain's rules it keeps", async ({ page }) => {
  await openDetails(page);
  await changeCredential(page, "Password");
  // Seven small letters and a digit make eight characters: three rules are kept, and the one for a
  // capital isn't.
  await page.getByLabel("New password").fill("abcdefg1");
  const rules = page.getByRole("listitem");
  const kept = rules.filter({ has: page.locator(".wx-icon--check") });
  await expect(kept).toHaveText([
    "Lowercase letter (met)",
    "Numeric character (met)",
    "At least 8 characters (met)",
  ]);
  await expect(rules).toContainText(["Uppercase letter"]);
});

for (const answer of ["in time", "too late"])
  test(`a member who deletes the account is soon signed out, at home: answered ${answer}`, async ({
    page,
    chain,
  }) => {
    await openDetails(page, jonas);
    // The request gets through but its answer doesn't. The member must be led home with the same
    // message as when the answer arrives.
    if (answer === "too late")
      await chain.interfere("DELETE members/current", { loses: "response" });
    await button(page, "Delete account").click();
    await page.getByLabel("Your password now").fill(jonas.password);
    // The first button of this name opened the form with the password, and this one sends it.
    await button(page, "Delete account").click();
    await expect(page.getByText("Your account will be deleted.").first()).toBeVisible();
    await expectHome(page);
    await expect(page.getByRole("button", { name: "Sign in" }).first()).toBeVisible();
  });

test("a member whose new password was answered too late reads what to try", async ({
  page,
  chain,
}) => {
  await openMemberPage(page, detailsPath, jonas);
  await changeCredential(page, "Password");
  await page.getByLabel("Your password now").fill(jonas.password);
  await page.getByLabel("New password").fill("Lighthouse5");
  // With the answer lost, the app can't tell whether the new password holds, so its text must
  // claim neither.
  await chain.interfere("PUT members/current/credentials/password", { loses: "response" });
  await button(page, "Save").click();
  await expect(page.getByText(/we don't know whether your password was changed/)).toBeVisible();
});

test("a member's 42 purchases come ten by ten, and the tabs leave no trace in the history", async ({
  page,
}) => {
  await openPageWithOrders(page, "/membership/bookings/upcoming");
  await page.getByRole("tab", { name: "All transactions" }).click();
  const purchases = page.locator("tbody > tr");
  // Each count is awaited before the next tap. Four taps follow, at 10, 20, 30 and 40, and the
  // last of them brings the remaining two.
  for (const count of [10, 20, 30, 40]) {
    await expect(purchases).toHaveCount(count);
    await button(page, "Load more").click();
  }
  await expect(purchases).toHaveCount(42);
  await expect(button(page, "Load more")).toBeHidden();
  // One step back leads straight to Home, which it wouldn't if the change of tab had an entry of
  // its own.
  await page.goBack();
  await expect(button(page, "Home")).toHaveAttribute("aria-current", "page");
});

test("a member's orders are headed like those of other guests where an editor has emptied their heading", async ({
  page,
  chain,
}) => {
  const pages = "languageText.en.loyalty.memberBookingsAndTransactions.pages";
  await chain.changeContent("language-text", `${pages}.memberBookingsAndTransactions.heading`, "");
  await openPageWithOrders(page, "/membership/bookings/upcoming");
  await expect(heading(page, "My orders")).toBeVisible();
});

test("the card that pays the subscription is first and stays, another can go", async ({ page }) => {
  await openMemberPage(page, "/membership/cards");
  const removeCard = button(page, "Remove card");
  const cards = page.getByText(/^Ending in/);
  // This removal is turned down with a reason, so the list is unchanged when `nth(1)` picks the
  // second card below.
  await removeCard.first().click();
  await expect(page.getByText("This card pays your subscription")).toBeVisible();
  await button(page, "Ok").click();
  await removeCard.nth(1).click();
  await button(page, "Remove").click();
  await expect(cards).toHaveText(["Ending in 4242", "Ending in 7730"]);
});

test("the wallet is back however the page for a new card ends", async ({
  context,
  page,
  chain,
}) => {
  // Many pages, each in a window of its own.
  test.slow();
  await openMemberPage(page, "/membership/cards");
  const cards = page.getByText(/^Ending in/);
  const addCard = button(page, "Add credit card");
  const open = () => openOutside(page, "Add credit card");
  const save = async (card: RegExp) => {
    const popup = await open();
    await popup.getByRole("button", { name: card }).click();
    await button(popup, "Save card").click();
  };

  // The window is closed by hand, then by Cancel, and then a card is refused. After all three the
  // wallet must be as it was, with three cards and no notification.
  await (await open()).close();
  await button(await open(), "Cancel").click();
  const refusedCard = /0002/;
  await save(refusedCard);
  await expect(cards).toHaveCount(3);
  await expect(page.locator(".wx-notification")).toHaveCount(0);

  const goodCard = /0001/;
  // A gap in the network as they return to the app is no failure.
  await chain.interfere("GET members/current/payment-cards", { status: 500, times: 2 });
  await save(goodCard);
  await expect(page.getByText("Your card is in your wallet.")).toBeVisible();
  await expect(cards).toHaveCount(4);
  // Two failed answers were to be bridged without a word. Twenty outlast the app's patience, and
  // then it has to say that the card couldn't be added.
  await chain.interfere("GET members/current/payment-cards", { status: 500, times: 20 });
  await save(goodCard);
  await expect(page.getByText("We could not add your card. Please try again.")).toBeVisible({
    timeout: 30_000,
  });

  // Its page never loads.
  await context.route(/add-payment-card/, () => {});
  // The route's handler answers nothing, so the request stays open. It is set on the context
  // because the window is a page of its own, which a route on `page` wouldn't reach.
  await addCard.click();
  // Must be registered before the tap on Cancel. Without a listener, Playwright dismisses the
  // browser's question, which would count as a no.
  page.once("dialog", (question) => question.accept());
  await button(page, "Cancel").click();
  await expect(addCard).toBeEnabled();
});

test("a member adds a card after an hour on the page", async ({ page, chain }) => {
  await openMemberPage(page, "/membership/cards");
  // The cards are loaded before the clock moves, so the hour passes while the page is open.
  await expect(page.getByText(/^Ending in/)).toHaveCount(3);
  await chain.moveClock({ minutes: 61 });
  // Any response tells the app what time it is.
  await runInApp(page, ({ ulkapiClient }) =>
    ulkapiClient.instance.v1.browsing.masterData.sites.getAll(),
  );
  const popup = await openOutside(page, "Add credit card");
  await expect(button(popup, "Save card")).toBeVisible();
});

test("a member's points follow what they buy at the till, and a refund", async ({
  page,
  chain,
}) => {
  await openPageWithOrders(page, "/membership/member");
  const points = page.locator(".wx-member-balance");
  await expect(points).toContainText("1,250");
  const asMira = await signInElsewhere(chain, "mira");
  const { showtime, freeSeats } = await findShowtime(chain);
  let orderId = "";
  // The tickets are bought outside the app while it is left. Coming back is what gives it a reason
  // to ask for the points again.
  await leaveDuring(page, async () => {
    orderId = await buyTickets(chain, showtime.id, freeSeats.slice(0, 2), asMira);
  });
  await expect(points).toContainText("1,277");

  await openPath(page, `/order/${orderId}/Browsing`);
  // Only opens the summary. The button of the same name that comes last there is the one that
  // refunds.
  await button(page, "Refund order").click();
  await expect(page.getByRole("heading", { name: "Refund summary" })).toBeVisible();
  await button(page, "Refund order").last().click();
  await expect(page.getByText("Refund successful").first()).toBeVisible();
  await openPath(page, "/membership/member");
  // The purchase added 27 points and the refund takes back 25. The page must therefore show what
  // the chain says, and not simply return to 1,250.
  await expect(points).toContainText("1,252");
});

test("a member finds the rewards that end first in front", async ({ page, chain }) => {
  const text = (words: string) => ({ text: words, translations: [] });
  // Listed almost in reverse of the expected order, so a page that showed them as they come would
  // fail. The two with 3 days differ only in their number, and the limited one belongs in front.
  const rewards = [
    { name: "Always" },
    { name: "3 days, as often as you like", days: 3 },
    { name: "3 days, 5 left", days: 3, value: 5 },
    { name: "2 days", days: 2 },
  ];
  // Describes a reward under its name as id, which is how the entries in `memberRewards` refer to
  // it.
  const createReward = ({ name }: { name: string }) => ({
    id: name,
    name: text(name),
    description: text(""),
    type: "Custom",
    restrictions: [],
  });
  const memberRewards = rewards.map(({ name, days, value }, index) => ({
    rewardId: name,
    instanceNumber: index + 1,
    // An hour more, as the clock goes on.
    expiresAt: days && new Date(Date.now() + (days * 24 + 1) * 3_600_000).toISOString(),
    availableQuantity: { isUnlimited: value === undefined, value },
  }));
  const body = { memberRewards, relatedData: { rewards: rewards.map(createReward), items: [] } };
  // The same answer is given nine times, so that a page that loads the rewards again doesn't get
  // the chain's own.
  await chain.interfere("GET members/current/rewards", { status: 200, body, times: 9 });
  await openMemberPage(page, "/membership/rewards");
  await expect(page.locator(".nm-member-rewards-page li")).toHaveText([
    /^2 days/,
    /^3 days, 5 left/,
    /^3 days, as often as you like/,
    /^Always/,
  ]);
});

test("a member who can't be signed out reads it, and keeps their order until they are", async ({
  page,
  chain,
}) => {
  await openPageWithOrders(page, "/membership/member");
  const orderId = await bookSeat(page, chain);
  await runInApp(page, ({ configurationSettings }) => {
    const { authentication } = configurationSettings.data.loyalty;
    const { setToken } = authentication;
    // Fails once only: it puts the real function back before it throws, so the second attempt to
    // sign out goes through.
    authentication.setToken = async () => {
      authentication.setToken = setToken;
      throw new Error("The phone's secure storage is locked.");
    };
  });
  const signOut = async () => {
    await button(page, "Sign out").last().click();
    await page.getByRole("alertdialog").getByRole("button", { name: "Ok" }).click();
  };
  await signOut();
  await expect(page.getByRole("alert")).toContainText("Please check your internet connection");
  // The failed attempt must leave the order alone. It is gone only after the second one, as the
  // last line checks.
  expect(await getCartId(page)).toBe(orderId);
  await button(page, "Close notification").click();
  await signOut();
  await expectHome(page);
  await expect(button(page, "Sign in or sign up")).toBeVisible();
  expect(await getCartId(page)).toBeUndefined();
});

test("a member books from the watchlist, and can load it again", async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
  await openPath(page, "/watchlist");
  await expect(page.getByText("Sign in or sign up to view films")).toBeVisible();
  await signIn(page);
  await openPath(page, "/watchlist");
  // Each film on the list has one such button, so their number stands for the number of films.
  const bookButtons = button(page, "Book now");
  await expect(bookButtons).toHaveCount(4);
  // On another phone.
  await runInApp(page, ({ ulkapiClient }) =>
    ulkapiClient.instance.v1.loyalty.members.watchlistFilms.remove("ferry"),
  );
  // The film was removed through the client, which the list doesn't show by itself. Pulling down
  // loads it again, and four become three.
  await pullDown(page);
  await expect(bookButtons).toHaveCount(3);
  await bookButtons.last().click();
  await expect(page).toHaveURL(/\/films\/\w+$/);
});

test("a showtime for members with a reward is open to them alone, and only to buy", async ({
  page,
}) => {
  const showtime = "/showtime/schauburg-3-1001-3";
  await page.goto("/");
  await expectHome(page);
  // Tried without a member first, so that the same showtime can be seen to open up once Aylin has
  // signed in.
  await openPath(page, `${showtime}/seats`);
  await expect(page.getByText("Showtime unavailable")).toBeVisible();
  await expect(button(page, "Select tickets")).toBeDisabled();

  await signIn(page, aylin);
  await openPath(page, `${showtime}/booking`);
  // The reservation is listed with its reason but can't be chosen, which leaves buying as the way
  // on to the seats.
  await expect(
    page.getByRole("radio", { name: "Make a reservation Not available for this showtime" }),
  ).toBeDisabled();
  await proceed(page, "Continue", "Choose your seats");
  await expect(button(page, "Select tickets")).toBeEnabled();
});
