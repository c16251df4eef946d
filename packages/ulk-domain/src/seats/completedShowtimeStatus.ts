/*
 * Works out the one status to show for a booked showtime, from its ticket lines, its schedule and
 * the clock. The checks run from the most final state to the least, and the first that holds wins,
 * so their order is part of the result: a refund outranks the end of the film, and admission
 * outranks a film that is running. Nothing is stored, so the answer changes as time passes and has
 * to be asked for again.
 */
import { hasFilmEnded } from "../browsing/showtimeTimes.ts";
import { hasPassed } from "../records/hasPassed.ts";
import { now } from "../records/now.ts";
import { AdmissionStatus } from "../sales-api/contract/orders.ts";
import type { OrderShowtime, OrderTicketLine } from "../sales-api/contract/orders.ts";
import { RefundStatus } from "../sales-api/contract/refunds.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import { TicketKind } from "../sales-api/contract/tickets.ts";

export type CompletedShowtimeStatus =
  | "refunded"
  | "expired"
  | "admitted"
  | "nowPlaying"
  | "admittingNow"
  | "pending";

const isAdmitted = ({ admissionStatus }: Pick<OrderTicketLine, "admissionStatus">) =>
  admissionStatus === AdmissionStatus.Admitted;

/**
 * A package has no admission of its own here: it counts as admitted once all its tickets are, and
 * also when it lists none.
 */
const isLineAdmitted = (line: OrderTicketLine) =>
  line.type === TicketKind.Package ? (line.tickets ?? []).every(isAdmitted) : isAdmitted(line);

/** Guests are admitted from some minutes before the showtime starts. */
export const getCompletedShowtimeStatus = (
  { tickets }: OrderShowtime,
  showtime: Showtime,
  admittingMinutes: number,
): CompletedShowtimeStatus => {
  const { startsAt } = showtime.schedule;
  const lines = tickets ?? [];
  // A list that is missing or empty passes this check too, so a showtime without tickets reads as
  // refunded and the later checks see at least one line.
  if (lines.every(({ refundStatus }) => refundStatus === RefundStatus.Refunded)) return "refunded";
  if (hasFilmEnded(showtime)) return "expired";
  if (lines.every(isLineAdmitted)) return "admitted";
  if (hasPassed(startsAt)) return "nowPlaying";
  // The start still lies ahead here. With 30 minutes and a start at 20:00, the status is pending
  // up to and including 19:30:00.000 and admittingNow after that.
  return Date.parse(startsAt) - now() < admittingMinutes * 60_000 ? "admittingNow" : "pending";
};

/**
 * An admitted showtime is not among them, because it still turns into an expired one when the film
 * ends.
 */
const endedStatuses: readonly CompletedShowtimeStatus[] = ["refunded", "expired"];

/** Whether the status can still change by itself. */
export const isActiveShowtimeStatus = (status: CompletedShowtimeStatus) =>
  !endedStatuses.includes(status);
