/*
 * Decides by type how the banner finds its film and leaves loading and drawing to the component
 * for that type.
 */
import { observer } from "mobx-react-lite";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { useRefreshMember } from "../../../frame/hooks/useRefreshMember.ts";
import {
  FilmHeroBannerType,
  filmHeroBannerSchema,
  getFilmHeroBannerDefaults,
} from "./FilmHeroBanner.defaults.ts";
import type { FilmHeroBannerProps } from "./FilmHeroBanner.defaults.ts";
import { FilmHeroBannerFenra } from "./FilmHeroBannerFenra.tsx";
import { FilmHeroBannerNormal } from "./FilmHeroBannerNormal.tsx";

/** Introduces one film with a large picture. */
export const FilmHeroBanner = observer((props: FilmHeroBannerProps) => {
  // Rewards open films for booking earlier.
  useRefreshMember();
  // The check narrows the props, so each component receives the fields its way of choosing needs.
  return props.type === FilmHeroBannerType.Fenra ? (
    <FilmHeroBannerFenra {...props} />
  ) : (
    <FilmHeroBannerNormal {...props} />
  );
});
FilmHeroBanner.displayName = "FilmHeroBanner";

/**
 * The defaults are a function because they depend on the type: a position and component id are
 * filled in for Fenra only.
 */
export const WexelFilmHeroBannerComponent = publicComponent(
  FilmHeroBanner,
  getFilmHeroBannerDefaults,
  filmHeroBannerSchema,
);
