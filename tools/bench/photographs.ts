import { randomBytes } from "node:crypto";
import { crc32, deflateSync } from "node:zlib";

const buildPngChunk = (type: string, data: Buffer) => {
  const named = Buffer.concat([Buffer.from(type), data]);
  const chunk = Buffer.alloc(named.length + 8);
  chunk.writeUInt32BE(data.length);
  named.copy(chunk, 4);
  chunk.writeUInt32BE(crc32(named), named.length + 4);
  return chunk;
};

/** A grey picture, as heavy as a photograph of its size: one row in twenty can't be compressed. */
const buildPhotograph = (width: number, height: number) => {
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 2, 0, 0, 0]);
  header.writeUInt32BE(width);
  header.writeUInt32BE(height, 4);
  const rows = Array.from({ length: height }, (_, index) => {
    const pixels = index % 20 === 0 ? randomBytes(width * 3) : Buffer.alloc(width * 3, 128);
    return Buffer.concat([Buffer.alloc(1), pixels]);
  });
  return Buffer.concat([
    Buffer.from("\x89PNG\r\n\x1A\n", "latin1"),
    buildPngChunk("IHDR", header),
    buildPngChunk("IDAT", deflateSync(Buffer.concat(rows))),
    buildPngChunk("IEND", Buffer.alloc(0)),
  ]);
};

/** By the size that the app asks for. */
export const photographs = new Map([
  ["width=1080", buildPhotograph(1080, 608)],
  ["width=400", buildPhotograph(400, 600)],
]);
