/** Where the content of a sheet keeps away from its edges. */
export const ModalPadding = {
  Top: "top",
  Right: "right",
  Bottom: "bottom",
  Left: "left",
  Vertical: "vertical",
  Horizontal: "horizontal",
  All: "all",
  None: "none",
} as const;
export type ModalPadding = (typeof ModalPadding)[keyof typeof ModalPadding];
