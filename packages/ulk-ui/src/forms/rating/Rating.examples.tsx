/*
 * Sample elements of the rating field, keyed by a title. They need no state around them, as the
 * rating remembers the choice itself and takes just its start from `initialValue`. The numbers
 * from 0 to 10 give eleven values.
 */
import { RatingField } from "./RatingField.tsx";

export const ratingExamples = {
  "Stars, with labels": (
    <RatingField
      id="subtitles"
      displayText={{ label: "Do you like films with subtitles?" }}
      mode="stars"
      minimum={1}
      maximum={5}
      minimumLabel="Not at all"
      maximumLabel="Very much"
      initialValue={4}
    />
  ),
  Numbers: (
    <RatingField
      id="recommend"
      displayText={{ label: "Would you recommend this cinema?" }}
      mode="numbers"
      minimum={0}
      maximum={10}
      initialValue={8}
    />
  ),
  "Required, with an error": (
    <RatingField
      id="film"
      displayText={{ label: "How was the film?", requiredMessage: "Please rate the film." }}
      mode="stars"
      minimum={1}
      maximum={5}
      error="Required"
    />
  ),
};
