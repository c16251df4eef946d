/*
 * Puts the hall into visually hidden paragraphs, one for the whole layout followed by one for each
 * area. At first nothing is drawn: an effect waits until the browser is idle and then sets a state
 * that brings in the texts, so that composing them doesn't hold up the first drawing.
 */
import { memo, useEffect, useState } from "react";
import { VisuallyHidden } from "../../../basics/visually-hidden/VisuallyHidden.tsx";
import { whenIdle } from "../../../frame/prefetch.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { getSeatAreaDescription, getSeatLayoutDescription } from "../labels/seatDescriptions.ts";
import type { Hall } from "../map/createHall.ts";

interface SeatDescriptionsProps {
  hall: Hall;
  screenName: string;
}

/** The hall in words, for screen readers. It follows the picture, like the elements of the seats. */
export const SeatDescriptions = memo(({ hall, screenName }: SeatDescriptionsProps) => {
  const { accessibilityText, displayText, i18n } = useUlkContext();
  const [isPictureShown, setIsPictureShown] = useState(false);
  // The empty list runs this once per mount, so a change of hall later updates the texts without
  // another wait.
  useEffect(() => {
    void whenIdle(200).then(() => setIsPictureShown(true));
  }, []);
  if (!isPictureShown) return null;
  const descriptions = [
    getSeatLayoutDescription(hall, screenName, accessibilityText, i18n),
    ...hall.areas.map((area) =>
      getSeatAreaDescription(hall, area, accessibilityText, displayText.seat, i18n),
    ),
  ];
  // An empty description draws no paragraph but keeps its place in the list. The index therefore
  // stays a steady key: 0 is the layout, 1 the first area.
  return descriptions.map(
    (description, index) =>
      description && (
        <VisuallyHidden key={index} as="p">
          {description}
        </VisuallyHidden>
      ),
  );
});
SeatDescriptions.displayName = "SeatDescriptions";
