type Segment = string | { readonly content: string };

const segmentsOfTemplates = new Map<string, readonly Segment[]>();

/** Texts and placeholders in turn; a template is read once, however many lines it fills. */
const readTemplate = (template: string): readonly Segment[] => {
  // Texts that are filled already come here, too, each a new one.
  if (!template.includes("${")) return [template];
  let segments = segmentsOfTemplates.get(template);
  if (!segments) {
    // Every other piece is what a placeholder holds.
    segments = template
      .split(/\$\{([^{}]+)\}/)
      .map((piece, index) => (index % 2 === 0 ? piece : { content: piece.trim() }));
    segmentsOfTemplates.set(template, segments);
  }
  return segments;
};

/** Puts a text in the place of each placeholder, as it is: nothing in it is filled again. */
export const replacePlaceholders = (template: string, fill: (content: string) => string) =>
  readTemplate(template)
    .map((segment) => (typeof segment === "string" ? segment : fill(segment.content)))
    .join("");

/** Whether the record has a field for each placeholder; null counts as one. */
export const hasAllPlaceholderValues = (template: string, record: Record<string, unknown>) =>
  readTemplate(template).every(
    (segment) => typeof segment === "string" || record[segment.content] !== undefined,
  );

/** Whether the template asks for just this parameter, without a type. */
export const templateHasParameter = (template: string, name: string) =>
  template.includes(`\${${name}}`);
