const showtimeStartsAtFormat = "${startsAt|d|ddd D MMM, h:mm A}";
const orderStatusShowtimePendingTodayFormat = "Today | ${startsAt|d|h:mm A}";

/** The tickets of guests, one by one and in lists. */
export const livingTicket = {
  livingTicketV2: {
    omnichannel: {
      completedOrder: {
        showtimeStartsAtFormat,
        orderStatusShowtimePendingFormat: "${startsAt|d|ddd D MMM} | ${startsAt|d|h:mm A}",
        orderStatusShowtimePendingTodayFormat,
      },
    },
  },
};

export const transaction = {
  transaction: {
    components: {
      completedOrderList: {
        showtimeStartsAtFormat,
        orderStatusShowtimePendingTodayFormat,
        noActiveOrdersTitle: "You don't have any upcoming orders.",
        refundedOrderTagLabel: "Refunded",
      },
    },
  },
};
