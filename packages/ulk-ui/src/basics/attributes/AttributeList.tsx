/*
 * Lists attributes in three groups: hero ones first, then promoted ones, then standard ones. The
 * three getters go over the same input and each sorts its own group, so a promoted attribute comes
 * before a standard one whatever their priorities are.
 */
import type { MediaSizeOptions } from "ulk-domain/media";
import type { ShowtimeAttribute } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { Attribute } from "./Attribute.tsx";
import {
  getHeroAttributes,
  getPromotedAttributes,
  getStandardAttributes,
} from "./attributeKinds.ts";

interface AttributeListProps {
  /**
   * The ids serve as keys of the list items, so each may occur only once.
   */
  attributes: readonly ShowtimeAttribute[];
  /**
   * Left out if there are no attributes, so it never stands above an empty list.
   */
  heading?: string;
  showDetails?: boolean;
  iconCdnOptions?: MediaSizeOptions;
  className?: string;
}

const css = cssBlock("wx-attribute-list");

export const AttributeList = (props: AttributeListProps) => {
  const { attributes, heading, showDetails, iconCdnOptions, className } = props;
  const i18n = useI18n();
  const sorted = [
    ...getHeroAttributes(attributes, i18n),
    ...getPromotedAttributes(attributes, i18n),
    ...getStandardAttributes(attributes, i18n),
  ];
  return (
    <ul className={css.block({ showDetails }, className)}>
      {heading && sorted.length > 0 && <li className={css.element("heading")}>{heading}</li>}
      {sorted.map((attribute) => (
        <li key={attribute.id} className={css.element("item")}>
          <Attribute attribute={attribute} showDetails={showDetails} cdnOptions={iconCdnOptions} />
        </li>
      ))}
    </ul>
  );
};
AttributeList.displayName = "AttributeList";
