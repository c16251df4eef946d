import type { ReactNode } from "react";
import { Heading } from "ulk-ui/basics";
import { cssBlock, useI18n } from "ulk-ui/frame";
import { MobileButton } from "../controls/MobileButton.tsx";
import { PageSection } from "../frame/PageSection.tsx";
import "./LoyaltyListWrapper.css";

interface LoyaltyListWrapperProps {
  /** Undefined until it is known: then its line stays empty. */
  itemCount: number | undefined;
  /** With `${itemCount}` in it. */
  headerTemplate: string | undefined;
  /** Only for a list that isn't empty. */
  viewAllButton?: { label?: string; onClick: () => void };
  className?: string;
  children: ReactNode;
}

const css = cssBlock("nm-loyalty-list-wrapper");

/** A short list of what the member has, between how much it is and the way to all of it. */
export const LoyaltyListWrapper = (props: LoyaltyListWrapperProps) => {
  const { itemCount, headerTemplate, viewAllButton, className, children } = props;
  const i18n = useI18n();
  return (
    <PageSection className={css.block({}, className)}>
      {headerTemplate &&
        (itemCount === undefined ? (
          <div className={css.element("heading")}>{"\u00a0"}</div>
        ) : (
          <Heading level="h2" className={css.element("heading")}>
            {i18n.template(headerTemplate, { itemCount: String(itemCount) })}
          </Heading>
        ))}
      {children}
      {itemCount !== 0 && viewAllButton && (
        <MobileButton
          className={css.element("view-all-button")}
          color="Secondary"
          expand="block"
          {...viewAllButton}
        />
      )}
    </PageSection>
  );
};
LoyaltyListWrapper.displayName = "LoyaltyListWrapper";
