/*
 * Draws a button for the film in the surrounding context and opens a modal with its trailer. The
 * modal goes through three states: it isn't rendered before the first opening, then it is shown,
 * and after closing it stays rendered with `show` set to false. The page's handler is asked before
 * each opening and can prevent it. The button's own props are passed on whole to the trailer.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Button } from "../../../basics/button/Button.tsx";
import type { ModalProps } from "../../../basics/modal/Modal.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { lazyComponent } from "../../../frame/lazyComponent.tsx";
import { slot } from "../../../frame/slot.tsx";
import { useAccessibilityText, useI18n } from "../../../frame/useUlkContext.ts";
import { useFilmContext } from "../../films/context/FilmContextValue.ts";
import { trailerButtonChecks, trailerButtonDefaults } from "../trailerSettings.ts";
import "./FilmTrailerButton.css";

/**
 * Imported on demand, so that the button doesn't bring the code of the trailer with it.
 */
const FilmTrailer = lazyComponent(
  async () => (await import("../trailer/FilmTrailer.tsx")).FilmTrailer,
);
const FilmTrailerModal = slot<ModalProps>("FilmTrailerModal");

const { object } = validators;

/**
 * The type of the props is derived from this schema, so the check at run time and the types change
 * together.
 */
const schema = object({
  config: object(trailerButtonChecks.config),
  displayText: object(trailerButtonChecks.displayText),
  assets: object(trailerButtonChecks.assets),
  events: object(trailerButtonChecks.events),
});

const css = cssBlock("wx-film-trailer-button");

/** Opens the trailer of the film around it, if it has one. */
export const FilmTrailerButton = observer((props: CheckedBy<typeof schema>) => {
  const { config, displayText, assets, events } = props;
  const { film } = useFilmContext();
  const { playFilmTrailerButtonAriaLabel } = useAccessibilityText();
  const i18n = useI18n();
  // Undefined until it is first opened: a list of films would otherwise have a modal for each.
  const [isOpen, setIsOpen] = useState<boolean>();
  // Has to stay below the hooks, which must run in the same order at every render. It covers both
  // a missing film and an empty list of trailers.
  if (!film?.trailers.length) return null;

  // Without this text the accessibility text becomes the label and only the icon is shown. With
  // the text but `showLabel` off, the text is still passed as the label of the icon.
  const { playTrailerButtonLabel } = displayText;
  return (
    <>
      <Button
        className={css.block()}
        color="Tertiary"
        iconName={assets.playTrailerButtonIconName}
        label={playTrailerButtonLabel ?? playFilmTrailerButtonAriaLabel}
        iconOnly={!config.showLabel || !playTrailerButtonLabel}
        onClick={() => {
          // Only a returned false keeps the modal closed. No handler, or one that returns nothing,
          // gives undefined and lets it open.
          if (events.onPlayTrailerButtonClicked?.(film) !== false) setIsOpen(true);
        }}
      />
      {isOpen !== undefined && (
        <FilmTrailerModal
          className={css.element("modal")}
          heading={i18n.translatable(film.title)}
          show={isOpen}
          onClose={() => setIsOpen(false)}
        >
          <div className={css.element("player")}>
            <FilmTrailer {...props} />
          </div>
        </FilmTrailerModal>
      )}
    </>
  );
});
FilmTrailerButton.displayName = "FilmTrailerButton";

/**
 * `events` defaults to an empty object because the button reads its handler without checking the
 * object first.
 */
export const WexelFilmTrailerButtonComponent = publicComponent(
  FilmTrailerButton,
  { ...trailerButtonDefaults, events: {} },
  schema,
);
