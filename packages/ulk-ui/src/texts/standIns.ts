const standIns = new Map<string, string>();

/** Notes what to show if a text, such as one from the chain's content, can't be filled in. */
export const setStandIn = (text: string, standIn: string) => void standIns.set(text, standIn);

export const getStandIn = (text: string) => standIns.get(text);
