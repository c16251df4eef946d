/** The record that the server's list has and the app's hasn't: what a request has added whose response was lost. */
export const findAdded = <Item extends { id: string }>(
  known: readonly Item[] | undefined,
  all: readonly Item[] | undefined,
) => all?.find(({ id }) => !known?.some((one) => one.id === id));
