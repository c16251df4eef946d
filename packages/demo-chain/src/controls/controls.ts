import { operations } from "../chain/operations.ts";
import { requestLogOf } from "../chain/requestLog.ts";
import { checkQuery, numberText, optional, record, text } from "../chain/shapes.ts";
import { switchesOf } from "../chain/switches.ts";
import { day, hour, minute, toUtcText } from "../chain/time.ts";

const operationOption = record<{ operation: string }>({ operation: text });

/** What a test or a developer may do to a running chain. Subjects add their own beside their data. */
export const controls = operations({
  /** Forwards by days, hours and minutes; backwards with a minus. */
  "GET /demo/move-clock": ({ chain, query }) => {
    const by = checkQuery(
      query,
      record<{ days?: number; hours?: number; minutes?: number }>({
        days: optional(numberText),
        hours: optional(numberText),
        minutes: optional(numberText),
      }),
    );
    chain.moveClock((by.days ?? 0) * day + (by.hours ?? 0) * hour + (by.minutes ?? 0) * minute);
    return { now: toUtcText(chain.now()) };
  },

  "GET /demo/clock": ({ chain }) => ({ now: toUtcText(chain.now()) }),

  /** Changes the next answers of one operation. */
  "GET /demo/interfere": ({ chain, query }) => {
    const {
      times = 1,
      body,
      ...rest
    } = checkQuery(
      query,
      record<{
        operation: string;
        times?: number;
        delay?: number;
        status?: number;
        errorCode?: number;
        body?: string;
      }>({
        operation: text,
        times: optional(numberText),
        delay: optional(numberText),
        status: optional(numberText),
        errorCode: optional(numberText),
        body: optional(text),
      }),
    );
    switchesOf(chain).interfere({ ...rest, times, body: body ? JSON.parse(body) : undefined });
    return rest;
  },

  "GET /demo/pending-answers": ({ chain, query }) => {
    const { count } = checkQuery(query, record<{ count: number }>({ count: numberText }));
    switchesOf(chain).pendingAnswers = count;
    return { count };
  },

  "GET /demo/hold": ({ chain, query }) => {
    const { operation } = checkQuery(query, operationOption);
    switchesOf(chain).hold(operation);
    return { held: operation };
  },
  "GET /demo/release": ({ chain, query }) => {
    const { operation } = checkQuery(query, operationOption);
    switchesOf(chain).release(operation);
    return { released: operation };
  },

  /** The server has made a new chain for this call. */
  "GET /demo/start-afresh": ({ chain }) => ({ size: chain.size }),

  "GET /demo/requests": ({ chain }) => requestLogOf(chain).requests,
});
