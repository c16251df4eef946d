/*
 * Turns the chain's rows into nested blocks: the container draws each row, a row its areas, and an
 * area its entries through CustomContent. The order of the data is the order on the page, and an
 * empty list at one level leaves an empty block there.
 */
import type {
  CustomContentAreaConfiguration,
  CustomContentRowConfiguration,
} from "nolvi-mobile-core/content";
import { cssBlock } from "ulk-ui/frame";
import { CustomContent } from "./CustomContent.tsx";
import "./CustomContentContainer.css";

const containerCss = cssBlock("nm-custom-content-container");
const rowCss = cssBlock("nm-custom-content-row");
const areaCss = cssBlock("nm-custom-content-area");

const CustomContentArea = (props: { areaConfiguration: CustomContentAreaConfiguration }) => {
  const { numberOfColumns, contents } = props.areaConfiguration;
  // The column count goes into the block's class as its size, so the layout is left to the style
  // sheet. The position serves as key: after a reordering React keeps the component at a place and
  // gives it the new entry.
  return (
    <div className={areaCss.block({ size: numberOfColumns })}>
      {contents.map((content, index) => (
        <CustomContent key={index} contentConfiguration={content} />
      ))}
    </div>
  );
};
CustomContentArea.displayName = "CustomContentArea";

const CustomContentRow = (props: { rowConfiguration: CustomContentRowConfiguration }) => (
  <div className={rowCss.block()}>
    {props.rowConfiguration.areas.map((area, index) => (
      <CustomContentArea key={index} areaConfiguration={area} />
    ))}
  </div>
);
CustomContentRow.displayName = "CustomContentRow";

/** What the chain adds to a page: texts, pictures and embedded pages, in rows. */
export const CustomContentContainer = (props: {
  rows: readonly CustomContentRowConfiguration[];
}) => (
  <div className={containerCss.block()}>
    {props.rows.map((row, index) => (
      <CustomContentRow key={index} rowConfiguration={row} />
    ))}
  </div>
);
CustomContentContainer.displayName = "CustomContentContainer";
