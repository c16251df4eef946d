import type { DisplayTextLabel, InternalAction } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { TemplateOptions } from "../../texts/formatterOptions.ts";
import { DisplayTextPart } from "./DisplayTextPart.tsx";
import { hasLineBreak, splitIntoParagraphs } from "./splitIntoParagraphs.ts";
import type { TextOrPart } from "./splitIntoParagraphs.ts";

interface DisplayTextProps {
  label?: DisplayTextLabel;
  /** Values for the placeholders of the text. */
  templateParameters?: object;
  templateOptions?: TemplateOptions;
  className?: string;
  /** The actions that a part of the text can name as its `internalAction`. */
  internalActions?: readonly InternalAction[];
}

const css = cssBlock("wx-display-text");
const paragraphCss = cssBlock("wx-display-text-paragraph");

// The parts of a text keep their order, so the index is a good key.
const drawParts = (parts: readonly TextOrPart[], internalActions?: readonly InternalAction[]) =>
  parts.map((part, index) => (
    <DisplayTextPart key={index} part={part} internalActions={internalActions} />
  ));

/** Renders a configurable text with its placeholders, paragraphs and links. */
export const DisplayText = (props: DisplayTextProps) => {
  const { label, templateParameters, templateOptions, className, internalActions } = props;
  const filled = useI18n().displayTextLabel(label, templateParameters, templateOptions);
  const parts = (Array.isArray(filled) ? filled : [filled ?? ""]) as readonly TextOrPart[];
  if (parts.length === 0 || (parts.length === 1 && !parts[0])) return null;

  if (!parts.some(hasLineBreak))
    return <span className={css.block({}, className)}>{drawParts(parts, internalActions)}</span>;
  return (
    <div className={css.block({}, className)}>
      {splitIntoParagraphs(parts).map((paragraph, index) => (
        <p key={index} className={paragraphCss.block()}>
          {drawParts(paragraph, internalActions)}
        </p>
      ))}
    </div>
  );
};
DisplayText.displayName = "DisplayText";
