const showtimeStartsAtFormat = "${startsAt|d|ddd D MMM, h:mm A}";

/** The tickets of guests, one by one and in lists. */
export const livingTicket = {
  livingTicketV2: { omnichannel: { completedOrder: { showtimeStartsAtFormat } } },
};

export const transaction = {
  transaction: {
    components: {
      completedOrderList: {
        showtimeStartsAtFormat,
        noActiveOrdersTitle: "You don't have any upcoming orders.",
        refundedOrderTagLabel: "Refunded",
      },
    },
  },
};
