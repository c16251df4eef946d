type Segment = string | { readonly content: string };

const segmentCache = new Map<string, readonly Segment[]>();

/** Splits a template into texts and placeholders, and caches the result. */
const parseTemplate = (template: string): readonly Segment[] => {
  // Not cached: texts that are already filled in also come here, and are all different.
  if (!template.includes("${")) return [template];
  let segments = segmentCache.get(template);
  if (!segments) {
    // Every second piece is the content of a placeholder.
    segments = template
      .split(/\$\{([^{}]+)\}/)
      .map((piece, index) => (index % 2 === 0 ? piece : { content: piece.trim() }));
    segmentCache.set(template, segments);
  }
  return segments;
};

/** Replaces each placeholder. Placeholders within the inserted texts are left as they are. */
export const replacePlaceholders = (template: string, fill: (content: string) => string) =>
  parseTemplate(template)
    .map((segment) => (typeof segment === "string" ? segment : fill(segment.content)))
    .join("");

/** Whether the record has a value for each placeholder; null counts as one. */
export const hasAllPlaceholderValues = (template: string, record: Record<string, unknown>) =>
  parseTemplate(template).every(
    (segment) => typeof segment === "string" || record[segment.content] !== undefined,
  );

/** Whether the template has a placeholder for this parameter, without a type. */
export const templateHasParameter = (template: string, name: string) =>
  template.includes(`\${${name}}`);
