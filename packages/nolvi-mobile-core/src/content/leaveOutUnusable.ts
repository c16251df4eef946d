import { isPlainObject, mapFields } from "ulk-domain/records";
import { mobileCoreLogger } from "../logs/loggers.ts";

/** What makes a value usable: a check, a record of what its fields need, or a list of needs of which one suffices. */
export type Need =
  | ((value: unknown) => boolean)
  | readonly Need[]
  | { readonly [field: string]: Need };

const isUsable = (value: unknown, need: Need): boolean => {
  if (typeof need === "function") return need(value);
  if (Array.isArray(need)) return need.some((one: Need) => isUsable(value, one));
  return (
    isPlainObject(value) &&
    Object.entries(need).every(([name, one]) => isUsable(value[name], one as Need))
  );
};

/** The log names what is left out, but not its value. */
const keepUsable = (value: unknown, need: Need, path: string) => {
  const isKept = (one: unknown, name: string) => {
    const isOne = isUsable(one, need);
    if (!isOne) mobileCoreLogger.warn(`The chain's content is used without its ${name}.`);
    return isOne;
  };
  if (!Array.isArray(value)) return value !== undefined && isKept(value, path) ? value : undefined;
  const kept = value.filter((entry, index) => isKept(entry, `${path}.${index}`));
  // The list itself, so that all around it needn't be copied.
  if (kept.length === value.length) return value;
  // A list of nothing but slips isn't an empty one: what stands in for a missing list does so here.
  return kept.length > 0 ? kept : undefined;
};

const keepAt = (value: unknown, need: Need, path: string, steps: readonly string[]): unknown => {
  const [step, ...others] = steps;
  if (step === undefined) return keepUsable(value, need, path);
  const keep = (field: unknown) => keepAt(field, need, path, others);
  if (Array.isArray(value)) return step === "*" ? value.map(keep) : value;
  if (!isPlainObject(value)) return value;
  return mapFields(value, step === "*" ? Object.keys(value) : [step], (name) => keep(value[name]));
};

/** The content without the entries of lists, and the single values, that lack what they need. */
export const leaveOutUnusable = <Content extends object>(
  content: Content,
  needs: Readonly<Record<string, Need>>,
) =>
  Object.entries(needs).reduce<unknown>(
    (value, [path, need]) => keepAt(value, need, path, path.split(".")),
    content,
  ) as Content;
