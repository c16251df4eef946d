/*
 * Shows the item picture in its variants: plain, marked with a discount, disabled, and with a code
 * meant to have no picture.
 */
import { ItemImage } from "./ItemImage.tsx";

/** The demo chain has a picture for this code. */
const popcorn = {
  hoCode: "F-popcorn-large",
  name: { text: "Popcorn, large, salted", translations: [] },
};

/**
 * The props come after the default item, so an example can replace it.
 */
const Picture = (props: Partial<Parameters<typeof ItemImage>[0]>) => (
  <div style={{ width: 160 }}>
    <ItemImage item={popcorn} {...props} />
  </div>
);

export const itemImageExamples = {
  "An item": <Picture />,
  "With a discount": <Picture promotedLabel="Save €1.50" />,
  Unavailable: <Picture isDisabled />,
  "No picture": <Picture item={{ ...popcorn, hoCode: "none" }} />,
};
