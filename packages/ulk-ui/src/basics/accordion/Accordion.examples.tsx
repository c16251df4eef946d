/*
 * An accordion with two sections under titles of level h3: the first opens by default, the second
 * waits for a click.
 */
import { Accordion } from "./Accordion.tsx";
import { AccordionSection } from "./AccordionSection.tsx";

export const accordionExamples = {
  "What to drink": (
    <Accordion headingLevel="h3">
      <AccordionSection id="size" title="Size" subtitle="Large" expandedByDefault>
        <p>Small, medium or large</p>
      </AccordionSection>
      <AccordionSection id="ice" title="Ice">
        <p>With or without</p>
      </AccordionSection>
    </Accordion>
  ),
};
