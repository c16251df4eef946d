/*
 * Draws one showtime of the cart as a list entry, with the title of its film above its tickets.
 * The cart's config can hide either of the two, and sets the level of the heading.
 */
import { observer } from "mobx-react-lite";
import { use } from "react";
import { getOrderShowtimeFilm } from "ulk-domain/order/contents";
import type { OrderShowtime } from "ulk-domain/sales-api/contract";
import { Heading } from "../../basics/heading/Heading.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { OrderCartContext } from "./OrderCartContext.ts";
import { OrderCartTicketList } from "./OrderCartTicketList.tsx";

const css = cssBlock("wx-order-cart-showtime");

export const OrderCartShowtime = observer(({ orderShowtime }: { orderShowtime: OrderShowtime }) => {
  const { filmTitle, tickets } = use(OrderCartContext).config;
  const i18n = useI18n();
  // The page may open before it is loaded.
  const film = getOrderShowtimeFilm(orderShowtime.showtimeId);
  // A film that is not there yet leaves out just the title. A showtime without tickets passes on
  // an empty list, for which `OrderCartTicketList` draws nothing.
  return (
    <li className={css.block()}>
      {film && filmTitle.show && (
        <Heading level={filmTitle.headingLevel} className={css.element("film-title")}>
          {i18n.translatable(film.title)}
        </Heading>
      )}
      {tickets.show && <OrderCartTicketList orderTickets={orderShowtime.tickets ?? []} />}
    </li>
  );
});
OrderCartShowtime.displayName = "OrderCartShowtime";
