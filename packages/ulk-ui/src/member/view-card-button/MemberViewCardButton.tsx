/*
 * Shows a button that opens the member's card in a modal. MemberOrSkeleton supplies the member or
 * draws the skeleton, and a member without a primary card gets nothing. The settings are those of
 * the card plus a few for the button, so that one set of props serves both.
 */
import { useState } from "react";
import { getPrimaryCard } from "ulk-domain/member/account";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Button } from "../../basics/button/Button.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { VisuallyHidden } from "../../basics/visually-hidden/VisuallyHidden.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { buttonColorSchema, imageSizeSchema, sizeSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import { MemberCard } from "../card/MemberCard.tsx";
import { memberCardConfigChecks, memberCardDefaults } from "../card/MemberCard.defaults.ts";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";
import "../../basics/ticket-stub/ticketShape.css";
import "./MemberViewCardButton.css";

/**
 * The card's defaults are spread in because the modal passes all props on to MemberCard. The added
 * label is used twice, as the button's text and as the modal's heading.
 */
const defaults = {
  config: {
    ...memberCardDefaults.config,
    color: ButtonColor.Tertiary as ButtonColor,
    size: Size.Small as Size,
  },
  displayText: { ...memberCardDefaults.displayText, label: "View card" },
  cdnOptions: memberCardDefaults.cdnOptions,
};

const { object } = validators;

/**
 * The check of the texts is built from the defaults, so a text that is added there is covered here
 * too.
 */
const schema = object({
  config: object({ ...memberCardConfigChecks, color: buttonColorSchema, size: sizeSchema }),
  displayText: textsSchema(defaults.displayText),
  cdnOptions: object({ clubLogo: imageSizeSchema, subscriptionLogo: imageSizeSchema }),
});

const css = cssBlock("wx-member-view-card-button");

/**
 * While it is shown, aria-busy tells assistive technology that the content is still to come.
 */
export const MemberViewCardButtonSkeleton = () => (
  <div className={css.block({ skeleton: true })} aria-busy="true">
    <div className="wx-skeleton" />
  </div>
);
MemberViewCardButtonSkeleton.displayName = "MemberViewCardButtonSkeleton";

/** Opens the member's card, if they have one. */
export const MemberViewCardButton = (props: CheckedBy<typeof schema>) => {
  const { config, displayText } = props;
  // Held here and not in the function below, which is a render callback where hooks may not be
  // called.
  const [isModalOpen, setIsModalOpen] = useState(false);
  // The modal is rendered beside the button the whole time, and isModalOpen alone decides whether
  // it shows. Its heading is hidden from sight but still there for screen readers.
  return (
    <MemberOrSkeleton skeleton={<MemberViewCardButtonSkeleton />}>
      {({ cards }) =>
        getPrimaryCard(cards) ? (
          <div className={css.block()}>
            <Button
              className={css.element("button")}
              label={displayText.label}
              color={config.color}
              size={config.size}
              onClick={() => setIsModalOpen(true)}
            />
            <Modal
              className={css.element("modal")}
              anchoredToTop
              heading={<VisuallyHidden as="span">{displayText.label}</VisuallyHidden>}
              show={isModalOpen}
              onClose={() => setIsModalOpen(false)}
            >
              <MemberCard {...props} />
            </Modal>
          </div>
        ) : null
      }
    </MemberOrSkeleton>
  );
};
MemberViewCardButton.displayName = "MemberViewCardButton";

export const WexelMemberViewCardButtonComponent = publicComponent(
  MemberViewCardButton,
  defaults,
  schema,
);
