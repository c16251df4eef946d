/*
 * Builds the table of GET operations under /demo/ that connect.ts calls. Each handler that takes
 * options checks the query first, so a wrong value throws before anything changes, and then reads
 * or sets the state of the chain it was given: its clock, its switches or its request log. Most
 * answers repeat what was set.
 */
import { notFound, operations } from "../chain/operations.ts";
import { requestLogOf } from "../chain/requestLog.ts";
import {
  anyRecord,
  checkQuery,
  jsonText,
  numberText,
  oneOf,
  optional,
  record,
  text,
} from "../chain/shapes.ts";
import type { Shape } from "../chain/shapes.ts";
import { switchesOf } from "../chain/switches.ts";
import type { Interference } from "../chain/switches.ts";
import { day, hour, minute, toUtcText } from "../chain/time.ts";

/**
 * What a test or a developer can do to a running chain with these operations. Some subjects have
 * more controls beside their data.
 */
export const controlsOver = (known: object) => {
  // Accepts only names that are keys of the known object itself; hasOwn keeps inherited ones such
  // as "toString" out. A misspelt operation is thus reported at once, instead of a switch being
  // set that has no effect.
  const operation: Shape<string> = (value, field) => {
    const name = text(value, field);
    if (!Object.hasOwn(known, name)) throw notFound(`operation "${name}"`);
    return name;
  };
  const operationOption = record({ operation });

  return operations({
    /** Forwards by days, hours and minutes; backwards with a minus. */
    "GET /demo/move-clock": ({ chain, query }) => {
      const { days, hours, minutes } = checkQuery(
        query,
        record({
          days: optional(numberText),
          hours: optional(numberText),
          minutes: optional(numberText),
        }),
      );
      // A unit left out counts as zero, and signs may be mixed: days=1 and hours=-2 move the clock
      // 22 hours forwards.
      chain.moveClock((days ?? 0) * day + (hours ?? 0) * hour + (minutes ?? 0) * minute);
      return { now: toUtcText(chain.now()) };
    },

    "GET /demo/clock": ({ chain }) => ({ now: toUtcText(chain.now()) }),

    "GET /demo/date-header": ({ chain, query }) => {
      const { on } = checkQuery(query, record<{ on: string }>({ on: oneOf("true", "false") }));
      // The query holds text, and "false" as text would be truthy, hence the comparison.
      switchesOf(chain).sendsDate = on === "true";
      return { on };
    },

    /** Changes the next responses of one operation. */
    "GET /demo/interfere": ({ chain, query }) => {
      // Without a number of times, one response is changed. The body arrives as JSON text, so it
      // is parsed before it is checked to be a record.
      const { times = 1, ...rest } = checkQuery(
        query,
        record<Omit<Interference, "times"> & { times?: number }>({
          operation,
          times: optional(numberText),
          delay: optional(numberText),
          answerDelay: optional(numberText),
          status: optional(numberText),
          errorCode: optional(numberText),
          body: optional((value, field) => anyRecord(jsonText(value, field), field)),
          loses: optional(oneOf("response")),
          webPage: optional(text),
        }),
      );
      switchesOf(chain).interfere({ ...rest, times });
      return rest;
    },

    "GET /demo/pending-answers": ({ chain, query }) => {
      const { count } = checkQuery(query, record({ count: numberText }));
      switchesOf(chain).pendingAnswers = count;
      return { count };
    },

    "GET /demo/hold": ({ chain, query }) => {
      // The same check serves hold and release, so both accept the same names.
      const held = checkQuery(query, operationOption).operation;
      switchesOf(chain).hold(held);
      return { held };
    },
    "GET /demo/release": ({ chain, query }) => {
      const released = checkQuery(query, operationOption).operation;
      switchesOf(chain).release(released);
      return { released };
    },

    /** The server has made a new chain for this call. */
    "GET /demo/start-afresh": ({ chain }) => ({ size: chain.size }),

    "GET /demo/requests": ({ chain }) => requestLogOf(chain).requests,
  });
};
