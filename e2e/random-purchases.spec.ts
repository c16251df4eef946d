import { test } from "./chain.ts";
import { walk } from "./random-purchases/walk.ts";

/** Each of these guests has met a fault that cost money or a ticket. */
const seeds = process.env.SEED?.split(",").map(Number) ?? [
  4001, 2001, 5001, 9003, 115000, 118001, 6740162, 8504326, 9075679, 3012246, 835804839,
];

// The walk sets up a clock that stands still.
test.use({ isClockSetUp: false });

for (const first of seeds)
  // `--repeat-each=100` takes a hundred walks from each seed on, and SEED=1234 a single one again.
  test(`a guest who taps at random pays what they see and gets it, seed ${first}`, async ({
    page,
    chain,
  }, { repeatEachIndex }) => {
    test.setTimeout(180_000);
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
      await walk(page, chain, seed, (line) => steps.push(line));
    } catch (error) {
      const order = isTicketFirst ? "tickets first" : "seats first";
      throw new Error(`SEED=${seed}, ${order}:\n${steps.join("\n")}\n${String(error)}`, {
        cause: error,
      });
    }
  });
