import { withTimeout } from "./withTimeout.ts";

const longestSilence = 30_000;

/**
 * Reads a whole body. On a slow network that may take long, but it fails once nothing more comes: a
 * phone that lost its network on the way isn't told so, and would wait for minutes.
 */
export const readBody = async (answer: Response): Promise<Blob> => {
  if (!answer.body) return answer.blob();
  const reader = answer.body.getReader();
  const readOn = (signal: AbortSignal) => {
    signal.addEventListener("abort", () => void reader.cancel());
    return reader.read();
  };
  const parts: Uint8Array<ArrayBuffer>[] = [];
  for (;;) {
    const { done, value } = await withTimeout(readOn, longestSilence);
    if (done) return new Blob(parts, { type: answer.headers.get("content-type") ?? "" });
    parts.push(value);
  }
};
