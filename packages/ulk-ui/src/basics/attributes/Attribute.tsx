/*
 * Draws one attribute as an icon and, on request, its translated name and description beside it.
 * The kind from `getAttributeKind` becomes a modifier of both the block and the icon, so the
 * stylesheet can tell the kinds apart. Only a hero attribute can also get an inline background,
 * looked up by its id in the config for showtimes.
 */
import { cdnClient } from "ulk-domain/media";
import type { MediaSizeOptions } from "ulk-domain/media";
import type { ShowtimeAttribute } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useConfig, useI18n } from "../../frame/useUlkContext.ts";
import type { GlobalConfig } from "../../frame/settings/defaultGlobalConfig.ts";
import { Image } from "../image/Image.tsx";
import { getAttributeKind, isHeroAttribute } from "./attributeKinds.ts";
import "./Attribute.css";

interface AttributeProps {
  attribute: ShowtimeAttribute;
  /** Name and description beside the icon. */
  showDetails?: boolean;
  cdnOptions?: MediaSizeOptions;
}

const css = cssBlock("wx-attribute");

/**
 * An id without a configured colour gives undefined, so no inline style is set and the background
 * is left to the stylesheet.
 */
const heroAttributeStyle = (id: string, { heroAttributeColours }: GlobalConfig["showtime"]) => {
  const backgroundColor = heroAttributeColours[id];
  return backgroundColor ? { backgroundColor } : undefined;
};

/** A feature of a showtime, such as its screen, sound or language. */
export const Attribute = ({ attribute, showDetails, cdnOptions }: AttributeProps) => {
  const i18n = useI18n();
  const { showtime } = useConfig();
  const type = getAttributeKind(attribute);
  const name = i18n.translatable(attribute.name);
  // A missing or empty description is not translated, and its element is left out below even if
  // details are shown.
  const description = attribute.description && i18n.translatable(attribute.description);
  return (
    <div className={css.block({ type, showDetails })}>
      <div
        className={css.element("icon", { type })}
        style={isHeroAttribute(attribute) ? heroAttributeStyle(attribute.id, showtime) : undefined}
      >
        <Image
          src={cdnClient.instance.attribute(attribute.id).icon(cdnOptions)}
          className={css.element("img")}
          alt={name}
          title={name}
        />
      </div>
      {showDetails && (
        <div className={css.element("details")}>
          <div className={css.element("name")}>{name}</div>
          {description && <div className={css.element("description")}>{description}</div>}
        </div>
      )}
    </div>
  );
};
Attribute.displayName = "Attribute";
