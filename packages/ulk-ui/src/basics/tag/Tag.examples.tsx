/*
 * Examples of single tags in their colors and styles, and of a list of tags with buttons.
 */
import { Tag } from "./Tag.tsx";
import { Tags } from "./Tags.tsx";

/**
 * The label doubles as the id, so the labels here must differ.
 */
const cinemas = ["Hafenspeicher", "Altstadt"].map((label) => ({
  id: label,
  label,
  style: "Rounded" as const,
  buttonIconName: "cross",
}));

export const tagExamples = {
  "Selected cinemas": <Tags tags={cinemas} />,
  "Being removed": <Tag label="Altstadt" style="Rounded" buttonIconName="cross" isLoading />,
  Secondary: <Tag label="Premiere" color="Secondary" indicatorIconName="star" />,
  Primary: <Tag label="Visa ...4021" color="Primary" indicatorIconName="credit-card" />,
  Warning: <Tag label="Expires in May" color="Warning" />,
  Error: <Tag label="Payment failed" color="Error" />,
};
