import { test } from "./chain.ts";
import { walk } from "./random-purchases/walk.ts";

/** Each of these guests has met a fault that cost money or a ticket. */
const seeds = process.env.SEED?.split(",").map(Number) ?? [
  4001, 2001, 5001, 9003, 115000, 118001, 6740162, 8504326, 9075679, 3012246, 835804839,
];

/** Several of a guest cost less time than one of several. */
const purchases = Number(process.env.PURCHASES ?? 1);

// The walk sets up a clock that stands still.
test.use({ isClockSetUp: false });

for (const first of seeds)
  // `--repeat-each=100` takes a hundred walks from each seed on, and SEED=1234 a single one again.
  test(`a guest who taps at random pays what they see and gets it, seed ${first}`, async ({
    page,
    chain,
  }, { repeatEachIndex }) => {
    test.setTimeout(90_000 * (1 + purchases));
    const seed = first + 1000 * repeatEachIndex;
    const isTicketFirst = seed % 2 === 1;
    if (isTicketFirst)
      await chain.changeContent(
        "configuration",
        "configuration.tickets.isSeatFirstOrdering",
        false,
      );
    await chain.setDoublePayments(true);
    const steps: string[] = [];
    try {
      await walk(page, chain, seed, purchases, (line) => steps.push(line));
    } catch (error) {
      const order = isTicketFirst ? "tickets first" : "seats first";
      throw new Error(`SEED=${seed}, ${order}:\n${steps.join("\n")}\n${String(error)}`, {
        cause: error,
      });
    }
  });
