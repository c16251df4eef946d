import { observer } from "mobx-react-lite";
import { getFilmPromotedTagType } from "ulk-domain/browsing";
import { PromotedTag, PromotedTagAlignment } from "../../../basics/promoted-tag/PromotedTag.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useDisplayText } from "../../../frame/useUlkContext.ts";
import { useFilmContext } from "../context/FilmContextValue.ts";
import { filmStatusLabels } from "./filmStatusLabels.ts";

interface FilmPromotedTagProps {
  alignment?: PromotedTagAlignment;
  /** The part of a page whose sponsored films are marked. */
  componentId?: string;
}

const css = cssBlock("wx-film-promoted-tag");

/** Marks the picture of the surrounding film if it is sponsored or not showing yet. */
export const FilmPromotedTag = observer((props: FilmPromotedTagProps) => {
  const { alignment = PromotedTagAlignment.Center, componentId } = props;
  const { filmAvailability } = useFilmContext();
  const texts = useDisplayText().film;
  const type = filmAvailability && getFilmPromotedTagType(filmAvailability, componentId);
  return (
    type && (
      <PromotedTag
        className={css.block({ type })}
        label={texts[filmStatusLabels[type]]}
        alignment={alignment}
      />
    )
  );
});
FilmPromotedTag.displayName = "FilmPromotedTag";
