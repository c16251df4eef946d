/*
 * Lists the errors of a form's fields below them. Entries without text are dropped first; then
 * nothing, a single text or a bulleted list is rendered.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HelpTextEntry } from "../../frame/settings/fieldValidation.ts";
import { HelpTextStyle } from "../../frame/vocabulary.ts";
import { HelpText } from "../field/HelpText.tsx";

const css = cssBlock("wx-help-text-list");

/**
 * An empty array is truthy, so a list of texts is judged by its length.
 */
const hasText = ({ text }: HelpTextEntry) => Boolean(Array.isArray(text) ? text.length : text);

export const HelpTextList = ({ helpTexts }: { helpTexts: readonly HelpTextEntry[] }) => {
  const shown = helpTexts.filter(hasText);
  if (shown.length === 0) return null;
  // The key set here is used again for the list item around the text.
  const texts = shown.map(({ id, text }) => (
    <HelpText key={id} id={id} text={text} style={HelpTextStyle.Error} />
  ));
  return (
    <div className={css.block()}>
      {texts.length === 1 ? (
        texts
      ) : (
        <ul className={css.element("list")}>
          {texts.map((text) => (
            <li key={text.key}>{text}</li>
          ))}
        </ul>
      )}
    </div>
  );
};
HelpTextList.displayName = "HelpTextList";
