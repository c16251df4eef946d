/**
 * Makes an identifier one segment of a path, whatever stands in it.
 * Encoding leaves "." and ".." alone, and these would lead to another path.
 */
export const encodePathSegment = (id: string | number): string => {
  const segment = encodeURIComponent(id);
  if (segment === "." || segment === "..") throw new Error(`"${segment}" is no identifier.`);
  return segment;
};
