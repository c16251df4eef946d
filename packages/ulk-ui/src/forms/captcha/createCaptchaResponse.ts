/** A service's response: a token, or none if it has failed or needs the guest. */
export const createCaptchaResponse = () => {
  let response: { token?: string } | undefined;
  const waiting = new Set<(token?: string) => void>();

  return {
    settle: (token?: string) => {
      response = { token };
      for (const resolve of waiting) resolve(token);
      waiting.clear();
    },
    clear: () => {
      response = undefined;
    },
    /** Resolves with the token, or with undefined after the timeout, in milliseconds. */
    wait: async (timeout: number) => {
      if (response) return response.token;
      return new Promise<string | undefined>((resolve) => {
        waiting.add(resolve);
        setTimeout(() => {
          waiting.delete(resolve);
          resolve(undefined);
        }, timeout);
      });
    },
  };
};
export type CaptchaResponse = ReturnType<typeof createCaptchaResponse>;
