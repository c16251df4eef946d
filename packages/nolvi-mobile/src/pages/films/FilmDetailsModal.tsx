/*
 * Shows a film's backdrop, title, synopsis, directors and actors in a modal. The film context gets
 * the id and surrounds the parts, which get no id themselves. Since the modal brings its own
 * context, it works wherever it is given a film id.
 */
import { useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { DescriptionList } from "ulk-ui/basics";
import {
  WexelFilmActorsComponent,
  WexelFilmContextComponent,
  WexelFilmDirectorsComponent,
  WexelFilmSynopsisComponent,
  WexelFilmThumbnailComponent,
  WexelFilmTitleComponent,
} from "ulk-ui/browsing/films";
import { cssBlock } from "ulk-ui/frame";
import { useFilmThumbnailProps } from "../../browsing/films/useFilmThumbnailProps.ts";
import { MobileModal } from "../../controls/MobileModal.tsx";
import "./FilmDetailsModal.css";

interface FilmDetailsModalProps {
  show: boolean;
  /**
   * Called when the modal is to close. The owner holds the state and has to set show to false.
   */
  onClose: () => void;
  filmId: string;
}

const css = cssBlock("nm-film-details-modal");

/**
 * Both configurations stand outside the component, so renders reuse the same objects. They tell
 * the parts that they sit in the description list that surrounds them.
 */
const inDescriptionList = { inDescriptionList: true };
/**
 * For the synopsis, which still gets a label text although the label is not shown.
 */
const withoutLabel = { inDescriptionList: true, showLabel: false };

/** What a film is about, and who made it. */
export const FilmDetailsModal = ({ show, onClose, filmId }: FilmDetailsModalProps) => {
  const { components, omnichannel } = useBrowsingLanguageText().films;
  const { directorsLabel, actorsLabel, synopsisLabel } = omnichannel.filmDetails;
  // Unlike the film's summary, which asks for the same props with true and no type, this asks for
  // a backdrop.
  const thumbnailProps = useFilmThumbnailProps(false, "Backdrop");
  return (
    <MobileModal
      show={show}
      onClose={onClose}
      heading={components.filmDetailsModal.heading}
      className={css.block()}
    >
      <WexelFilmContextComponent filmId={filmId} displayText={omnichannel.filmContext}>
        <WexelFilmThumbnailComponent {...thumbnailProps} />
        <div className={css.element("content")}>
          <WexelFilmTitleComponent as="h3" />
          <DescriptionList>
            <WexelFilmSynopsisComponent
              config={withoutLabel}
              displayText={{ label: synopsisLabel }}
            />
            <WexelFilmDirectorsComponent
              config={inDescriptionList}
              displayText={{ label: directorsLabel }}
            />
            <WexelFilmActorsComponent
              config={inDescriptionList}
              displayText={{ label: actorsLabel }}
            />
          </DescriptionList>
        </div>
      </WexelFilmContextComponent>
    </MobileModal>
  );
};
FilmDetailsModal.displayName = "FilmDetailsModal";
