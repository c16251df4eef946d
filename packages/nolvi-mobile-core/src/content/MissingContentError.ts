import type { ContentSection, ContentType } from "./ContentSection.ts";

/** Something can't be shown because the chain's content lacks what it needs. */
export class MissingContentError extends Error {
  override readonly name: string;
  readonly contentSectionName: ContentSection;
  readonly contentType?: ContentType;

  constructor(name: string, section: ContentSection, type?: ContentType) {
    super(`Cannot render ${name} without ${[section, type, "content"].filter(Boolean).join(" ")}.`);
    this.name = name;
    this.contentSectionName = section;
    this.contentType = type;
  }
}
