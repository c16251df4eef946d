/*
 * Lists the extra actions configured for the surrounding film, each as a link with an optional
 * icon and message. The list takes the film from context and looks up its actions by film id in
 * the global config; a small component then draws each action and translates its texts. There is
 * no skeleton: nothing appears until the film is known.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { Icon } from "../../../basics/icon/Icon.tsx";
import { Link } from "../../../basics/link/Link.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { FilmCustomAction } from "../../../frame/settings/defaultGlobalConfig.ts";
import { useConfig, useI18n } from "../../../frame/useUlkContext.ts";
import { useFilmContext } from "../context/FilmContextValue.ts";
import "./FilmCustomActionList.css";

const listCss = cssBlock("wx-film-custom-action-list");
const css = cssBlock("wx-film-custom-action-list-action");

interface FilmCustomActionListActionProps {
  film: Film;
  customAction: FilmCustomAction;
}

const FilmCustomActionListAction = (props: FilmCustomActionListActionProps) => {
  const { film, customAction } = props;
  const { title, message, iconName, href, onClick } = customAction;
  const i18n = useI18n();
  // The configured handler is called with the film, not with the click event. An action without a
  // handler gets none and relies on its href.
  return (
    <Link className={css.block()} href={href} onClick={onClick && (() => onClick(film))}>
      {iconName && (
        <span className={css.element("icon-wrapper")}>
          <Icon name={iconName} className={css.element("icon")} />
        </span>
      )}
      <span className={css.element("details")}>
        <span className={css.element("heading")}>{i18n.translatable(title)}</span>
        {message && <span className={css.element("message")}>{i18n.translatable(message)}</span>}
      </span>
    </Link>
  );
};

/** What else the chain offers for the surrounding film, such as tickets for a private screening. */
export const FilmCustomActionList = () => {
  const { film } = useFilmContext();
  const { customActions } = useConfig().film;
  // Undefined both while the film is missing and for a film that has no entry in the config, so
  // one check covers the two cases.
  const actions = film && customActions[film.id];
  if (!actions) return null;
  return (
    <ul className={listCss.block()}>
      {actions.map((customAction, index) => (
        <li key={index} className={listCss.element("item")}>
          <FilmCustomActionListAction film={film} customAction={customAction} />
        </li>
      ))}
    </ul>
  );
};
FilmCustomActionList.displayName = "FilmCustomActionList";
