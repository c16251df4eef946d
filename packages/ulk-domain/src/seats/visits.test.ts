/*
 * Time decides the outcomes here: one showtime is looked at from different moments of its evening,
 * with a fake clock that each case sets itself. The first group derives the status of a booked
 * visit from its tickets and the clock. The second asks whether food can be brought to a seat,
 * which also depends on showtimes and area categories that are put into the stores first.
 */
import { runInAction } from "mobx";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { storeBrowsingRecords } from "../browsing/browsing.fixture.ts";
import type { OrderShowtime } from "../sales-api/contract/orders.ts";
import type { AreaCategory } from "../sales-api/contract/seats.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import { ensureMap } from "../stores/loadable.ts";
import { mergeById } from "../stores/relatedData.ts";
import { stores } from "../stores/stores.ts";
import { getCompletedShowtimeStatus } from "./completedShowtimeStatus.ts";
import { getInSeatDeliveryAvailability } from "./getInSeatDeliveryAvailability.ts";

/**
 * The offset is written out, so the results don't depend on the time zone of the machine.
 */
const at = (time: string) => `2026-03-01T${time}:00+01:00`;
const showtime = {
  id: "evening",
  seatLayoutId: "hall",
  schedule: {
    startsAt: at("20:00"),
    filmEndsAt: at("22:00"),
    inSeatItemDelivery: { startsAt: at("19:30"), endsAt: at("21:00") },
  },
} as Showtime;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

describe("a booked visit", () => {
  const refunded = { refundStatus: "Refunded" };
  const admitted = { admissionStatus: "Admitted" };
  const family = (...tickets: object[]) => ({ type: "Package", tickets });
  // Admission starts `minutes` before the showtime: with 20 that is 19:40, so 19:39 is pending and
  // 19:41 isn't. With 0, 19:41 is still pending. A visit is admitted only once each ticket is,
  // including those inside a package. One refunded ticket among others doesn't make the visit
  // refunded, but having no tickets does.
  it.each([
    { time: "19:39", tickets: [{}], status: "pending" },
    { time: "19:41", tickets: [{}], status: "admittingNow" },
    { time: "19:41", tickets: [{}], minutes: 0, status: "pending" },
    { time: "20:00", tickets: [{}, admitted], status: "nowPlaying" },
    { time: "19:00", tickets: [admitted, family(admitted, admitted)], status: "admitted" },
    { time: "21:00", tickets: [family(admitted, {})], status: "nowPlaying" },
    { time: "22:01", tickets: [{}, admitted, refunded], status: "expired" },
    { time: "22:01", tickets: [refunded], status: "refunded" },
    { time: "19:00", tickets: null, status: "refunded" },
  ])("is $status at $time with $tickets", ({ time, tickets, minutes = 20, status }) => {
    vi.setSystemTime(at(time));
    const visit = { tickets } as unknown as OrderShowtime;
    expect(getCompletedShowtimeStatus(visit, showtime, minutes)).toBe(status);
  });
});

describe("food at the seat", () => {
  beforeEach(() => {
    // The same times without a delivery window, for a showtime that offers no delivery.
    const plain = { ...showtime.schedule, inSeatItemDelivery: undefined };
    storeBrowsingRecords({ showtimes: [showtime, { id: "plain", schedule: plain }] });
    const areas = [
      { id: "lounge", isInSeatItemDeliveryAvailable: true },
      { id: "stalls", isInSeatItemDeliveryAvailable: false },
    ];
    runInAction(() =>
      mergeById(
        ensureMap(stores.seating.data.areaCategoriesBySeatLayoutId, "hall"),
        areas as AreaCategory[],
        10,
      ),
    );
  });
  // Delivery runs from 19:30 to 21:00. Before that, an immediate order has to wait while one on
  // request is already possible; at 21:01 it has ended for requests too. An unknown showtime gives
  // no answer at all.
  it.each([
    { time: "19:00", type: "Immediate", reason: "NotStarted" },
    { time: "19:00", type: "OnRequest", reason: "NotApplicable" },
    { time: "20:00", type: "Immediate", reason: "NotApplicable" },
    { time: "20:00", type: "Immediate", area: "stalls", reason: "NotAvailableForAreaCategory" },
    { time: "21:01", type: "OnRequest", reason: "Ended" },
    { time: "20:00", type: "Immediate", id: "plain", reason: "NotAvailableForShowtime" },
    { time: "20:00", type: "Immediate", id: "unknown", reason: undefined },
  ] as const)("is $reason at $time", ({ time, type, reason, id = "evening", area = "lounge" }) => {
    vi.setSystemTime(at(time));
    const availability = getInSeatDeliveryAvailability(id, area, type);
    expect(availability?.unavailableReason).toBe(reason);
    // "NotApplicable" is the reason given when delivery is available. For the unknown showtime
    // `reason` is undefined, and so is the expected value.
    expect(availability?.isAvailable).toBe(reason && reason === "NotApplicable");
  });
});
