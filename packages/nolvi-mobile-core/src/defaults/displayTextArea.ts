import type { DisplayTextStyle } from "./vocabulary.ts";

/** A piece of a text with a look of its own, or one that does something when tapped. */
export interface ContentTextPart {
  text: string;
  style?: DisplayTextStyle;
  /** What the component that shows the text does on a tap, such as "ResetCaptcha". */
  internalAction?: string;
}

/** A template, or a list of parts; an empty list shows nothing. */
export type ContentText = string | ContentTextPart[];

interface ContentTexts {
  [key: string]: ContentText | ContentTexts | undefined;
}

/** The texts of one area of the chain's content, by section. */
export type DisplayTextArea = Record<
  string,
  {
    /** Of the app's own components. */
    components?: ContentTexts;
    /** Of the library's components; `context` holds those that it shows everywhere. */
    omnichannel?: ContentTexts;
    /** Of the app's pages. */
    pages?: ContentTexts;
  }
>;
