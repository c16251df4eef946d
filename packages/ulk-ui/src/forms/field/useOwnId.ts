import { useId, useState } from "react";

/**
 * Makes an id unique if the document has it already: the page of an earlier order, with the same form or hall, may
 * still lie beneath. A label would belong to the field there, and a gradient there fills nothing.
 */
export const useOwnId = (id: string | undefined) => {
  const suffix = useId();
  const [isTaken] = useState(() => id !== undefined && document.getElementById(id) !== null);
  return isTaken ? `${id}${suffix}` : id;
};
