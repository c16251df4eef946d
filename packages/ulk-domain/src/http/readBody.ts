import { TimeoutError } from "./withTimeout.ts";

/** In milliseconds. */
const longestSilence = 30_000;

/**
 * Reads a whole body. On a slow network that may take long, but it fails once no more data arrives: a phone that
 * loses its network isn't notified, and would wait for minutes.
 */
const readPieces = async ({ body }: Response): Promise<Uint8Array<ArrayBuffer>[]> => {
  if (!body) return [];
  const reader = body.getReader();
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  let isSilent = false;
  const waitForMore = () =>
    setTimeout(() => {
      isSilent = true;
      // Ends the read below.
      void reader.cancel();
    }, longestSilence);
  let timer = waitForMore();
  try {
    for (;;) {
      const { done, value } = await reader.read();
      if (isSilent) throw new TimeoutError();
      if (done) return pieces;
      pieces.push(value);
      clearTimeout(timer);
      timer = waitForMore();
    }
  } finally {
    clearTimeout(timer);
  }
};

export const readText = async (response: Response) => {
  const decoder = new TextDecoder();
  // A character may lie across two pieces.
  const texts = (await readPieces(response)).map((piece) =>
    decoder.decode(piece, { stream: true }),
  );
  return texts.join("") + decoder.decode();
};

export const readBytes = async (response: Response) => {
  const pieces = await readPieces(response);
  const bytes = new Uint8Array(pieces.reduce((length, piece) => length + piece.length, 0));
  let end = 0;
  for (const piece of pieces) {
    bytes.set(piece, end);
    end += piece.length;
  }
  return bytes;
};

export const readFile = async (response: Response) =>
  new Blob(await readPieces(response), { type: response.headers.get("content-type") ?? "" });
