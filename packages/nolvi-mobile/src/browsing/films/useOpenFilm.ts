import type { Film } from "ulk-domain/sales-api/contract";
import { useNavigateToFilm } from "../../navigation/destinations.ts";

/** Opens a film's page. */
export const useOpenFilm = () => {
  const navigateToFilm = useNavigateToFilm();
  return ({ id }: Film) => {
    // Late: the first page can do without the code that loads showtimes.
    import("./preloadShowtimes.ts").then(
      ({ preloadShowtimes }) => preloadShowtimes(id),
      () => {}, // The page loads them itself.
    );
    navigateToFilm(id);
  };
};
