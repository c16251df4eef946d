/** What a service has answered so far: a token, nothing (it failed, or asks the guest), or not yet. */
export const createCaptchaResponse = () => {
  let answer: { token?: string } | undefined;
  const waiting = new Set<(token?: string) => void>();

  return {
    settle: (token?: string) => {
      answer = { token };
      for (const tell of waiting) tell(token);
      waiting.clear();
    },
    withdraw: () => {
      answer = undefined;
    },
    /** The token, or nothing when there is none within the time, in milliseconds. */
    wait: async (time: number) => {
      if (answer) return answer.token;
      return new Promise<string | undefined>((resolve) => {
        waiting.add(resolve);
        setTimeout(() => {
          waiting.delete(resolve);
          resolve(undefined);
        }, time);
      });
    },
  };
};
export type CaptchaResponse = ReturnType<typeof createCaptchaResponse>;
