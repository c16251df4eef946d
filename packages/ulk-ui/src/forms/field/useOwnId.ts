import { useId, useState } from "react";

/**
 * Makes the id of a control unique if the document has it already: the page of an earlier order, with the
 * same form, may still lie beneath. A label would belong to the field there.
 */
export const useOwnId = (id: string | undefined) => {
  const suffix = useId();
  const [isTaken] = useState(() => id !== undefined && document.getElementById(id) !== null);
  return isTaken ? `${id}${suffix}` : id;
};
