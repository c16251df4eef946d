import { useEffect, useState } from "react";
import { VisuallyHidden } from "../../basics/visually-hidden/VisuallyHidden.tsx";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import type { InputProps } from "../input/InputProps.ts";
import { HelpText } from "./HelpText.tsx";

type CharactersLeftProps = Pick<InputProps, "value" | "maxLength">;

/** Up to this length a field is for a code, such as a PIN: nobody runs out of room there. */
const longestCode = 20;

/** Screen readers would read each count, and stop at every letter. */
const typingPause = 1000;

/** Says how much room is left in a field before it is full, as it takes no more letters then. */
export const CharactersLeft = ({ value = "", maxLength = Infinity }: CharactersLeftProps) => {
  const { i18n, displayText } = useUlkContext();
  const count = Math.max(0, maxLength - String(value).length);
  const isShort = maxLength > longestCode && count <= Math.min(maxLength / 3, 20);
  const text = isShort ? i18n.template(displayText.form.charactersLeftFormat, { count }) : "";
  const [spokenText, setSpokenText] = useState("");
  useEffect(() => {
    const timer = setTimeout(() => setSpokenText(text), typingPause);
    return () => clearTimeout(timer);
  }, [text]);
  return (
    <>
      <div aria-hidden>
        <HelpText text={text} />
      </div>
      <div aria-live="polite">
        <VisuallyHidden as="span">{spokenText}</VisuallyHidden>
      </div>
    </>
  );
};
CharactersLeft.displayName = "CharactersLeft";
