import { cssBlock } from "../../../frame/cssBlock.ts";
import { ItemPickerMode } from "../settings/itemPickerSettings.ts";
import "./ItemPickerGrid.css";
import "./ItemPickerItemButton.css";
import "./ItemPickerSkeleton.css";

const css = cssBlock("wx-item-picker");
const gridCss = cssBlock("wx-item-picker-grid");
const buttonCss = cssBlock("wx-item-picker-item-button");
const skeleton = { skeleton: true };

const range = (length: number) => Array.from({ length }, (_, index) => index);

const GridSkeleton = () => (
  <div className={gridCss.block(skeleton)}>
    {range(6).map((index) => (
      <div key={index} className={buttonCss.block(skeleton)}>
        <div className={buttonCss.element("button", skeleton, "wx-skeleton")} />
      </div>
    ))}
  </div>
);

/** Shown while a menu loads. */
export const ItemPickerSkeleton = ({ mode }: { mode: ItemPickerMode }) => (
  <div className={css.block()} aria-hidden>
    {mode === ItemPickerMode.Tabs ? (
      <>
        <div className={css.element("tabs", skeleton)}>
          {range(5).map((index) => (
            <div key={index} className={css.element("tab", skeleton, "wx-skeleton")} />
          ))}
        </div>
        <GridSkeleton />
      </>
    ) : (
      range(2).map((index) => (
        <div key={index}>
          <div className={css.element("list", skeleton, "wx-skeleton")} />
          <GridSkeleton />
        </div>
      ))
    )}
  </div>
);
ItemPickerSkeleton.displayName = "ItemPickerSkeleton";
