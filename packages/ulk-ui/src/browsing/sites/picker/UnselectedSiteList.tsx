/*
 * Lists the given sites as rows with one button each and reports the id of the one that is
 * clicked. It keeps no selection of its own: the parent has to pass a new `sites` array for a row
 * to go. A click first moves the focus and then calls the parent, in that order.
 */
import type { MouseEvent } from "react";
import type { Site } from "ulk-domain/sales-api/contract";
import { Icon } from "../../../basics/icon/Icon.tsx";
import { RowList } from "../../../basics/row-list/RowList.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { passFocusOn } from "../../../frame/focusNextButton.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { formatSiteAddressLine } from "../siteAddress.ts";

interface UnselectedSiteListProps {
  sites: readonly Site[];
  /**
   * Takes the click handler from each button and marks the rows, but leaves the buttons focusable.
   */
  isDisabled: boolean;
  onSiteClicked: (siteId: string) => void;
}

const listCss = cssBlock("wx-site-picker-unselected-site-list");
const css = cssBlock("wx-site-picker-unselected-site");
const spring = { stiffness: 500, damping: 50 };

/** The cinemas that can still be chosen, each as a button that adds it. */
export const UnselectedSiteList = (props: UnselectedSiteListProps) => {
  const { sites, isDisabled, onSiteClicked } = props;
  const i18n = useI18n();
  // The focus moves while the clicked row is still in the document. The callback can lead to the
  // row's removal, and a button that is removed takes the focus with it.
  const add = (event: MouseEvent<HTMLElement>, siteId: string) => {
    passFocusOn(event.currentTarget.closest("li"));
    onSiteClicked(siteId);
  };
  return (
    <RowList
      items={sites}
      className={listCss.block()}
      itemClassName={css.block({ disabled: isDisabled })}
      spring={spring}
    >
      {(site) => {
        // An empty string when no address line is known, and then the element for it is left out.
        const address = formatSiteAddressLine(site, i18n);
        return (
          <button
            type="button"
            className={css.element("button")}
            // With `disabled` the button would lose the focus when the last cinema is added.
            aria-disabled={isDisabled || undefined}
            onClick={isDisabled ? undefined : (event) => add(event, site.id)}
          >
            <span className={css.element("button-wrapper")}>
              <Icon name="plus-square" className={css.element("add-icon")} />
              <span className={css.element("details")}>
                <span className={css.element("name")}>{i18n.translatable(site.name)}</span>
                {address && <span className={css.element("address")}>{address}</span>}
              </span>
            </span>
          </button>
        );
      }}
    </RowList>
  );
};
UnselectedSiteList.displayName = "UnselectedSiteList";
