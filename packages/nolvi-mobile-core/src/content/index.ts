export * from "./vocabulary.ts";
export type { ContentText, ContentTextPart, DisplayTextArea } from "./displayTextArea.ts";
