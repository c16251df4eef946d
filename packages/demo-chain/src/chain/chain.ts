/** How much the chain has to offer: a handful of cinemas, or 150 with 150 films and 60 days. */
export const sizes = ["normal", "large"] as const;
export type ChainSize = (typeof sizes)[number];

export interface ChainOptions {
  /** Whose cinemas they are: the name of a tenant's folder. */
  tenant: string;
  size: ChainSize;
  /** The texts that the app has built in, by content area: the chain's other languages start from them. */
  builtInTexts: object;
  /** The address that its records give for pictures and trailers, without a slash at the end. */
  origin: string;
}

/**
 * One cinema chain with a clock of its own. What it knows and remembers lives beside the subject,
 * in a `perChain`, so that a new chain starts afresh without a list of things to reset.
 */
export interface Chain extends ChainOptions {
  /** The moment the chain opened, in milliseconds: its data is laid out around it. */
  openedAt: number;
  /** What the chain's clock shows, in milliseconds. */
  now(): number;
  moveClock(milliseconds: number): void;
}

/** The chain that opens unless another one is asked for. */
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

/** Something that each chain has one of, made when it is first asked for. */
export const perChain = <T>(create: (chain: Chain) => T) => {
  const kept = new WeakMap<Chain, { value: T }>();
  return (chain: Chain): T => {
    let entry = kept.get(chain);
    if (!entry) kept.set(chain, (entry = { value: create(chain) }));
    return entry.value;
  };
};
