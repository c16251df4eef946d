import { useMemo } from "react";
import type { ItemProfilePage } from "ulk-domain/order/items";
import { Carousel } from "../../../basics/carousel/Carousel.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ItemPickerItemButton } from "./ItemPickerItemButton.tsx";
import { useCarouselEdgeShadows } from "./useCarouselEdgeShadows.ts";
import "./ItemPickerCarousel.css";

const css = cssBlock("wx-item-picker-carousel");

/** A menu in one row, in the order of its pages. */
export const ItemPickerCarousel = ({ pages }: { pages: readonly ItemProfilePage[] }) => {
  const { carouselConfig, enableShadow } = useItemPicker().config.carousel;
  const { left, right, setCarousel } = useCarouselEdgeShadows();
  const config = useMemo(
    () => ({
      ...carouselConfig,
      onInit: (carousel: Parameters<NonNullable<typeof carouselConfig.onInit>>[0]) => {
        carouselConfig.onInit?.(carousel);
        if (enableShadow) setCarousel(carousel);
      },
    }),
    [carouselConfig, enableShadow, setCarousel],
  );
  const buttons = pages.flatMap((page) => page.buttons);
  return (
    <div className={css.block()}>
      <Carousel config={config}>
        {buttons.map((button, index) => (
          <ItemPickerItemButton key={`${button.itemId}-${index}`} button={button} />
        ))}
      </Carousel>
      {/* After the items, so that they lie over them. */}
      {enableShadow && <div className={css.element("left-shadow")} style={{ width: left }} />}
      {enableShadow && <div className={css.element("right-shadow")} style={{ width: right }} />}
    </div>
  );
};
ItemPickerCarousel.displayName = "ItemPickerCarousel";
