import { displayTextToString } from "ulk-domain/notifications";
import { splitIntoParts } from "./textParts.ts";

const standIns = new Map<string, string>();
const wholeStandIns = new Map<string, string>();

const getTextsOfParts = (text: string) => [splitIntoParts(text)].flat().map(displayTextToString);

/**
 * Notes what to show if a text, such as one from the chain's content, can't be filled in. Where both have as many
 * parts, each part stands in for that of the other, whose links stay. Else the whole text does.
 */
export const setStandIn = (text: string, standIn: string) => {
  standIns.set(text, standIn);
  const [parts, others] = [getTextsOfParts(text), getTextsOfParts(standIn)];
  if (parts.length !== others.length) wholeStandIns.set(text, standIn);
  else
    parts.forEach((part, index) => {
      if (part.includes("${")) standIns.set(part, others[index]!);
    });
};

export const getStandIn = (text: string) => standIns.get(text);

export const getWholeStandIn = (text: string) => wholeStandIns.get(text) ?? text;
