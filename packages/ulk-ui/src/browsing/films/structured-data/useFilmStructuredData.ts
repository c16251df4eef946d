import type { Film } from "ulk-domain/sales-api/contract";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { useStructuredDataScript } from "../../structured-data/useStructuredDataScript.ts";
import { buildFilmListStructuredData, buildFilmStructuredData } from "./buildFilmStructuredData.ts";

interface StructuredDataConfig {
  enable: boolean;
}

/** Describes a film to search engines. Use it in an observer. */
export const useFilmStructuredData = ({ enable }: StructuredDataConfig, film?: Film) => {
  const i18n = useI18n();
  useStructuredDataScript(enable && film ? buildFilmStructuredData(film, i18n) : undefined);
};

/** Describes the films of a list, in their order. Use it in an observer. */
export const useFilmListStructuredData = (
  { enable }: StructuredDataConfig,
  films: readonly Film[],
  getFilmUrl?: (film: Film) => string | undefined,
) => {
  const i18n = useI18n();
  useStructuredDataScript(
    enable && films.length > 0 ? buildFilmListStructuredData(films, i18n, getFilmUrl) : undefined,
  );
};
