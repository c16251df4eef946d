/** Of a notification, so that the menu can dismiss it later. */
export const itemPickerErrorId = (name: string) => `item-picker-error-${name}`;
