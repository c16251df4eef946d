/**
 * Encodes an identifier as one path segment, whatever characters it has.
 * Encoding leaves "." and ".." alone, and these would lead to another path.
 */
export const encodePathSegment = (id: string | number): string => {
  const segment = encodeURIComponent(id);
  if (segment === "." || segment === "..") throw new Error(`"${segment}" is no identifier.`);
  return segment;
};

type QueryValue = string | number | boolean;

/** Joined as texts: resolving "/films" against the base would drop the base's own path. */
const join = (baseUrl: string, path: string) =>
  path ? `${baseUrl.replace(/\/+$/, "")}/${path.replace(/^\/+/, "")}` : baseUrl;

/** A list becomes one entry for each of its values; what is absent is left out. */
const encodeQuery = (params: object) => {
  const query = new URLSearchParams();
  const entries: [string, QueryValue | QueryValue[] | null | undefined][] = Object.entries(params);
  for (const [name, value] of entries)
    for (const one of Array.isArray(value) ? value : [value])
      if (one !== undefined && one !== null) query.append(name, String(one));
  return query.toString();
};

/** The URL of a request. `urlParams` replace their names in braces: "films/{filmId}". */
export const buildUrl = (
  path: string,
  baseUrl?: string,
  urlParams: Record<string, string | number> = {},
  queryParams: object = {},
): string => {
  const filledPath = Object.entries(urlParams).reduce(
    (filled, [name, value]) => filled.replaceAll(`{${name}}`, () => encodePathSegment(value)),
    path,
  );
  const address = baseUrl ? join(baseUrl, filledPath) : filledPath;
  const query = encodeQuery(queryParams);
  return query ? `${address}${address.includes("?") ? "&" : "?"}${query}` : address;
};
