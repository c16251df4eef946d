import { encodePathSegment } from "../http/buildUrl.ts";
import { logger } from "../logger/logger.ts";
import { isPlainObject } from "../records/objects.ts";

type Fields = Record<string, unknown>;

/** Ids become part of URLs, which some texts can't. */
const isId = (value: unknown) => {
  try {
    return typeof value === "string" && encodePathSegment(value) !== "";
  } catch {
    return false;
  }
};

/** Without one, a page that lists the record couldn't say what it is. */
const isText = (value: unknown) =>
  isPlainObject(value) && (Boolean(value.text) || isNonEmptyList(value.translations));

const isNonEmptyList = (value: unknown) => Array.isArray(value) && value.length > 0;

const hasName = ({ name }: Fields) => isText(name);

/** What lists can't do without, besides the id. Responses have these fields, or lists such as "films". */
const requirements = {
  film: ({ title }) => isText(title),
  site: hasName,
  event: hasName,
  item: hasName,
  showtime: ({ filmId, siteId, schedule }) =>
    isId(filmId) &&
    isId(siteId) &&
    isPlainObject(schedule) &&
    !Number.isNaN(Date.parse(String(schedule.startsAt))),
} satisfies Record<string, (record: Fields) => boolean>;
type Kind = keyof typeof requirements;
const kinds = Object.keys(requirements) as Kind[];

const keepValid = (kind: Kind, records: readonly unknown[]) => {
  const valid = records.filter(
    (record) => isPlainObject(record) && isId(record.id) && requirements[kind](record),
  );
  if (valid.length === records.length) return records;
  const ids = records
    .filter((record) => !valid.includes(record))
    .map((record) => JSON.stringify((record as Fields | null)?.id));
  logger.error(`Ignored an invalid ${kind}: ${ids.join(", ")}.`);
  return valid;
};

const withValidRecords = (fields: Fields) => {
  const checked = { ...fields };
  for (const kind of kinds) {
    const [one, list] = [fields[kind], fields[`${kind}s`]];
    if (Array.isArray(list)) checked[`${kind}s`] = keepValid(kind, list);
    if (one) checked[kind] = keepValid(kind, [one])[0];
  }
  return checked;
};

/** One film without a title would otherwise take down every page that lists it. */
export const dropInvalidRelatedData = <Result>(response: Result): Result =>
  isPlainObject(response) && isPlainObject(response.relatedData)
    ? { ...response, relatedData: withValidRecords(response.relatedData) }
    : response;

/** Drops requested records that can't be used. Throws if it was a single one. */
export const dropInvalidRecords = <Result>(response: Result) => {
  if (!isPlainObject(response)) return response;
  const checked = withValidRecords(response);
  for (const kind of kinds)
    if (response[kind] && !checked[kind])
      throw new TypeError(`The ${kind} in the response is invalid.`);
  return checked as Result;
};
