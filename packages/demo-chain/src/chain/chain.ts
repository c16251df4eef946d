/** A handful of cinemas, or 150 with 150 films and 60 days. */
export const sizes = ["normal", "large"] as const;
export type ChainSize = (typeof sizes)[number];

export interface ChainOptions {
  /** The name of the tenant's folder. */
  tenant: string;
  size: ChainSize;
  /** The texts that the app has built in, by content area: the chain's other languages start from them. */
  builtInTexts: object;
  /** The address of pictures and trailers in its records, without a slash at the end. */
  origin: string;
}

/**
 * One cinema chain with a clock of its own. Its state is kept in `perChain` values beside each
 * subject, so a new chain starts empty without a list of things to reset.
 */
export interface Chain extends ChainOptions {
  /** When the chain was started, in milliseconds. Dates in its data count from here. */
  openedAt: number;
  /** The time on the chain's clock, in milliseconds. */
  now(): number;
  moveClock(milliseconds: number): void;
}

/** The default tenant. */
export const firstTenant = "orla";

export const createChain = ({
  tenant = firstTenant,
  size = "normal",
  builtInTexts = {},
  origin = "http://localhost",
}: Partial<ChainOptions> = {}): Chain => {
  let offset = 0;
  return {
    tenant,
    size,
    builtInTexts,
    origin,
    openedAt: Date.now(),
    now: () => Date.now() + offset,
    moveClock: (milliseconds) => {
      offset += milliseconds;
    },
  };
};

/** One value for each chain, created when it is first used. */
export const perChain = <T>(create: (chain: Chain) => T) => {
  const kept = new WeakMap<Chain, { value: T }>();
  return (chain: Chain): T => {
    let entry = kept.get(chain);
    if (!entry) kept.set(chain, (entry = { value: create(chain) }));
    return entry.value;
  };
};
