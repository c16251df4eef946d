import { Tag } from "./Tag.tsx";
import { Tags } from "./Tags.tsx";

const cinemas = ["Hafenspeicher", "Altstadt"].map((label) => ({
  id: label,
  label,
  style: "Rounded" as const,
  buttonIconName: "cross",
}));

export const tagExamples = {
  "Cinemas that were chosen": <Tags tags={cinemas} />,
  "One is being taken away": (
    <Tag label="Altstadt" style="Rounded" buttonIconName="cross" isLoading />
  ),
  "Good to know": <Tag label="Premiere" color="Secondary" indicatorIconName="star" />,
  "The card that pays": (
    <Tag label="Visa ...4021" color="Primary" indicatorIconName="credit-card" />
  ),
  "Runs out soon": <Tag label="Expires in May" color="Warning" />,
  Failed: <Tag label="Payment failed" color="Error" />,
};
