/** For fetching a token: every other request waits for it, and a guest shouldn't wait for minutes. */
export const tokenRequestLimits = { maxAttempts: 2, requestTimeoutInMilliseconds: 10_000 };
