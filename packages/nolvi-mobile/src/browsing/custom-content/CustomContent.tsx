/*
 * Draws one entry of the chain's content by looking its kind up in a table of components. Embedded
 * pages and rich text both hand their HTML to Markup, which sanitizes it and keeps its styles to
 * itself; pictures are drawn directly, with an optional caption. A new kind needs a component and
 * an entry in the table.
 */
import type { CustomContentEntry, CustomContentType } from "nolvi-mobile-core/content";
import type { ComponentType } from "react";
import { Heading, Image } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { Markup } from "./Markup.tsx";
import "./CustomContent.css";

/**
 * Narrows the union of entries to the kind given, so that the component for "Image" can read url
 * and altText without a check. With no argument it accepts every kind.
 */
interface CustomContentProps<Type extends CustomContentType = CustomContentType> {
  contentConfiguration: Extract<CustomContentEntry, { contentType: Type }>;
}

const embeddedCss = cssBlock("nm-custom-content-embedded");
const imageCss = cssBlock("nm-custom-content-image");
const richTextCss = cssBlock("nm-custom-content-rich-text");

const CustomContentEmbedded = ({ contentConfiguration }: CustomContentProps<"Embed">) => {
  const { htmlContent, width, height } = contentConfiguration;
  // The width is only a limit, so the box can shrink with a narrow page, while the height is
  // fixed. Markup's host fills that height, which gives percentages inside something to refer to.
  return (
    <div className={embeddedCss.block()} style={{ maxWidth: width, height }}>
      <Markup html={htmlContent} />
    </div>
  );
};
CustomContentEmbedded.displayName = "CustomContentEmbedded";

const CustomContentImage = ({ contentConfiguration }: CustomContentProps<"Image">) => {
  const { url, altText, caption } = contentConfiguration;
  return (
    <div className={imageCss.block()}>
      <Image className={imageCss.element("image")} src={url} alt={altText} />
      {caption && (
        <Heading level="h4" className={imageCss.element("caption")}>
          {caption}
        </Heading>
      )}
    </div>
  );
};
CustomContentImage.displayName = "CustomContentImage";

const CustomContentRichText = ({ contentConfiguration }: CustomContentProps<"RichTextEditor">) => (
  <div className={richTextCss.block()}>
    <Markup html={contentConfiguration.htmlContent} />
  </div>
);
CustomContentRichText.displayName = "CustomContentRichText";

/**
 * The mapped type demands a component for each known kind, with props that fit that kind.
 */
const components: { [Type in CustomContentType]: ComponentType<CustomContentProps<Type>> } = {
  Embed: CustomContentEmbedded,
  Image: CustomContentImage,
  RichTextEditor: CustomContentRichText,
};

/** One piece of the chain's content. Kinds that a later version may know are left out. */
export const CustomContent = ({ contentConfiguration }: CustomContentProps) => {
  // TypeScript can't link the component found to the kind of this entry, so the cast does. It also
  // admits undefined: a kind such as "Game" has no key in the table.
  const Content = components[contentConfiguration.contentType] as
    | ComponentType<CustomContentProps>
    | undefined;
  return Content && <Content contentConfiguration={contentConfiguration} />;
};
CustomContent.displayName = "CustomContent";
