/*
 * Runs the check of required content on documents fetched from a demo chain through the CMS
 * client. A row removes one path, fetches both documents again and compares the messages with the
 * full expected list, so an extra error fails the test as much as a lacking one. The chain is
 * started once for the file and reset after each test, because a removal that stayed would show up
 * in the next row.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, afterEach, expect, it } from "vitest";
import { createCmsClient } from "../content/createCmsClient.ts";
import type { ConfigurationDocument, LanguageTextDocument } from "../content/documents.ts";
import { checkRequiredContent } from "./checkRequiredContent.ts";

const chain = await startDemoChain();
afterEach(chain.startAfresh);
afterAll(chain.stop);

const check = async (languageTag = "en") => {
  const { salesChannel } = createCmsClient({ apiUrl: `${chain.url}/cms`, salesChannel: "Mobile" });
  const result = checkRequiredContent(
    {
      configuration: await salesChannel.getConfiguration<ConfigurationDocument>(),
      languageText: await salesChannel.getLanguageText<LanguageTextDocument>(),
      assets: { cinemaLogoDarkDataUrl: "", cinemaLogoLightDataUrl: "" },
    },
    languageTag,
  );
  // Only a failed result carries errors, so success is tested first.
  return result.success ? [] : result.errors.map(({ message }) => message);
};

it("finds nothing missing in a whole chain, in any language", async () => {
  expect([await check("en"), await check("fr")]).toEqual([[], []]);
});

// Where the whole loyalty block is gone, one message is expected: the requirements inside it stay
// silent.
it.each([
  {
    gone: ["language-text", "languageText.en.loyalty"],
    missing: ["Cannot render language text without loyalty content."],
  },
  {
    gone: ["language-text", "languageText.en.browsing.events.pages.events"],
    missing: ["Cannot render events.pages.events without events language text content."],
  },
  {
    gone: ["configuration", "configuration.loyalty"],
    missing: ["Cannot render configuration without loyalty content."],
  },
  {
    gone: ["configuration", "configuration.loyalty.signUp.clubId"],
    missing: ["Cannot render signUp.clubId without sign up configuration content."],
  },
  {
    gone: ["configuration", "configuration.transaction.customerDetails"],
    missing: [
      "Cannot render transaction.customerDetails without customer details configuration content.",
    ],
  },
] as const)("names what is missing without $gone", async ({ gone: [document, path], missing }) => {
  await chain.dropContent(document, path);
  expect(await check()).toEqual(missing);
});
