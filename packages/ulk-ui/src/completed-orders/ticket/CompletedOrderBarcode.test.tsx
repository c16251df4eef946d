/*
 * Draws a ticket in the browser, takes a screenshot of the page and decodes it with ZXing, so that
 * a row passes only if the barcode can be read as drawn, with its real size and colours. Each row
 * pairs a symbology with a black or a white ground, and the text that is read must equal the
 * booking id.
 */
import {
  BinaryBitmap,
  DecodeHintType,
  HTMLCanvasElementLuminanceSource,
  HybridBinarizer,
  MultiFormatReader,
} from "@zxing/library";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { ExampleTicket } from "../ExampleTicket.tsx";
import { WexelCompletedOrderComponent } from "../root/CompletedOrder.tsx";

await startCinema();

/** Reads the code in a picture of the page, as the scanner at the door does. */
const scan = async () => {
  const base64 = await page.screenshot({ base64: true, save: false });
  const image = new Image();
  image.src = `data:image/png;base64,${base64}`;
  await image.decode();
  const canvas = document.createElement("canvas");
  canvas.width = image.width;
  canvas.height = image.height;
  canvas.getContext("2d")!.drawImage(image, 0, 0);
  const source = new HTMLCanvasElementLuminanceSource(canvas);
  // The code is only a part of the whole page, so the reader is told to spend more time on finding
  // it.
  const hints = new Map([[DecodeHintType.TRY_HARDER, true]]);
  return new MultiFormatReader()
    .decode(new BinaryBitmap(new HybridBinarizer(source)), hints)
    .getText();
};

const bookingId = "WG7K2QF9";

test.each([
  { barcodeType: "QrCode", ground: "#000" },
  { barcodeType: "QrCode", ground: "#fff" },
  { barcodeType: "Code128", ground: "#000" },
  { barcodeType: "Code128", ground: "#fff" },
] as const)("a scanner reads the $barcodeType in front of a picture of $ground", async (row) => {
  const { barcodeType, ground } = row;
  await draw(
    <div style={{ background: ground }}>
      <style>{`.wx-completed-order-hero-banner__background { background: ${ground} !important }`}</style>
      <ExampleTicket>
        <WexelCompletedOrderComponent config={{ barcodeType }} />
      </ExampleTicket>
    </div>,
  );
  // The scan takes one screenshot and doesn't retry, so the barcode has to be there first. Its
  // image is named after the booking id.
  await expect.element(page.getByRole("img", { name: bookingId })).toBeVisible();
  expect(await scan()).toBe(bookingId);
});
