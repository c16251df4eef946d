import { withTimeout } from "./withTimeout.ts";

const chunkTimeout = 30_000;

/**
 * Reads a whole body. On a slow network that may take long, but it fails once no more data arrives:
 * a phone that loses its network isn't notified, and would wait for minutes.
 */
export const readBody = async (response: Response): Promise<Blob> => {
  if (!response.body) return response.blob();
  const reader = response.body.getReader();
  const readChunk = (signal: AbortSignal) => {
    signal.addEventListener("abort", () => void reader.cancel());
    return reader.read();
  };
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  for (;;) {
    const { done, value } = await withTimeout(readChunk, chunkTimeout);
    if (done) return new Blob(chunks, { type: response.headers.get("content-type") ?? "" });
    chunks.push(value);
  }
};
