/*
 * Runs the survey on a ticket against the demo cinema in a real browser. Each test buys one seat,
 * moves the cinema's clock past the end of the film and only then draws the ticket, because the
 * survey replaces the barcode banner once no showtime is active. The tests cover an answer that is
 * refused offline and then saved, one that fails on the server and is sent again, and a survey
 * whose first question the ticket can't ask.
 */
import { buyTickets, findShowtime } from "demo-chain/server";
import type { SurveyResponse } from "ulk-domain/sales-api/contract";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page as screen, userEvent } from "vitest/browser";
import { WexelNotificationListComponent } from "../../basics/notification/NotificationList.tsx";
import { onlineManager, queryClient } from "../../frame/queries/index.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelCompletedOrderContextComponent } from "../context/CompletedOrderContext.tsx";
import { WexelCompletedOrderComponent } from "../root/CompletedOrder.tsx";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";

/**
 * One cinema serves all tests, so each of them has to begin by resetting it.
 */
const chain = await startCinema();
/**
 * The route as a pattern, with {orderId} left in, since the order doesn't exist yet when this is
 * set.
 */
const answers = "PUT orders/completed/{orderId}/survey/responses";

beforeEach(async () => {
  // The server's data and the query cache are reset together; a survey cached by an earlier test
  // would otherwise hide the fresh one.
  await chain.startAfresh();
  queryClient.clear();
});
// The online state is global, so a test that fails while offline would take the next ones with it.
afterEach(() => onlineManager.setOnline(true));

/** The ticket after the film. */
const openTicket = async () => {
  // The order of steps matters: the seat is bought before the clock moves, while the film is still
  // to come.
  const { showtime, freeSeats } = await findShowtime(chain);
  const orderId = await buyTickets(chain, showtime.id, freeSeats.slice(0, 1));
  const now = Date.parse((await chain.clock()).now);
  // Goes to five minutes after the end. If the film ends 130 minutes from the cinema's present
  // time, the clock moves by 135.
  await chain.moveClock({ minutes: (Date.parse(showtime.schedule.endsAt) - now) / 60_000 + 5 });
  const drawTicket = (events: CompletedOrderProps["events"] = {}) =>
    draw(
      <>
        <WexelNotificationListComponent />
        <WexelCompletedOrderContextComponent orderId={orderId}>
          <WexelCompletedOrderComponent events={events} />
        </WexelCompletedOrderContextComponent>
      </>,
    );
  // Asks the server directly, so the tests see what was saved and not what the ticket shows.
  const getSurvey = async () =>
    (await chain.send<SurveyResponse>(`GET orders/completed/${orderId}/survey`)).body;
  return { drawTicket, getSurvey };
};

/** The star itself, whose input is hidden: the ticket above it may still unfold, and the tap waits for that. */
const tapStar = async (index: number) => {
  // Counts from zero, so index 3 is the fourth star.
  const star = screen.getByRole("radio").nth(index);
  await expect.element(star).toBeInTheDocument();
  // The label takes the click in place of its hidden input, and the browser passes it on to the
  // radio button.
  await userEvent.click(star.element().closest("label")!);
};

test("after the film the ticket asks how it was, and saves the answer", async () => {
  const { drawTicket, getSurvey } = await openTicket();
  const onSurveyStarted = vi.fn();
  const page = await drawTicket({ onSurveyStarted });
  const next = page.getByRole("button", { name: "Next", exact: true });
  // Two pages of questions plus the closing thanks make three.
  await expect.element(page.getByText("1/3")).toBeVisible();
  await expect.element(page.getByText("Expired")).not.toBeInTheDocument();
  // Nothing is chosen yet, so the required question must stop the form here.
  await next.click();
  await expect.element(page.getByText("This is a required question")).toBeVisible();

  // The fourth star, which the server should later hold as the response 4.
  await tapStar(3);
  onlineManager.setOnline(false);
  await next.click();
  await expect.element(page.getByText(/^Sorry, you cannot perform this action/)).toBeVisible();
  onlineManager.setOnline(true);
  // The answer chosen offline must not have reached the server.
  expect((await getSurvey()).survey.responses).toEqual([]);

  // The chosen star has outlived the refusal, so the same button is enough to send it.
  await next.click();
  // Saving goes on after the click returns, so the test waits for the event before it reads the
  // server.
  await expect.poll(() => onSurveyStarted.mock.calls.length).toBe(1);
  expect((await getSurvey()).survey.responses).toEqual([
    { questionId: "film", response: 4, type: "RatingScale" },
  ]);
});

test("an answer that isn't saved can be sent again, and then the guest is thanked", async () => {
  const { drawTicket } = await openTicket();
  const page = await drawTicket();
  await tapStar(0);
  const next = page.getByRole("button", { name: "Next", exact: true });
  // Only the first attempt fails, which lets the second click below succeed without choosing a
  // star again.
  await chain.interfere(answers, { errorCode: 50005, times: 1 });
  await next.click();
  await expect.element(page.getByText("Failed to save survey responses!")).toBeVisible();
  await next.click();
  await expect.element(page.getByText("Thank you for your answer!")).toBeVisible();
});

test("the barcode stays when the survey begins with another question", async () => {
  const { drawTicket, getSurvey } = await openTicket();
  // The real survey is fetched before the route is changed, to serve as the base of the altered
  // one.
  const { survey, relatedData } = await getSurvey();
  // Leaves out the first page, so that another question leads. The high count covers repeated
  // requests for the survey.
  await chain.interfere("GET orders/completed/{orderId}/survey", {
    status: 200,
    body: { survey: { ...survey, pages: survey.pages.slice(1) }, relatedData },
    times: 9,
  });
  // Catches the warning for the check below and keeps it out of the test's output.
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  const page = await drawTicket();
  await expect
    .poll(() => warn.mock.calls.flat().join(" "))
    .toContain("the first question has a type (RatingScale)");
  // The barcode is found by its accessible name, a code of at least six capitals or digits.
  await expect.element(page.getByRole("img", { name: /^[A-Z\d]{6,}$/ })).toBeVisible();
  // The usual status label is back too, which the first test shows to be absent while the survey
  // is up.
  await expect.element(page.getByText("Expired")).toBeVisible();
});
