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
  "The card that pays": (
    <Tag label="Visa ...4021" color="Primary" indicatorIconName="credit-card" />
  ),
  "Runs out soon": <Tag label="Expires in May" color="Warning" />,
  Failed: <Tag label="Payment failed" color="Error" />,
};
