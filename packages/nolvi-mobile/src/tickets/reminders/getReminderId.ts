/** Phones know reminders by numbers. The same order always has the same, so a new one replaces the old. */
export const getReminderId = (orderId: string) => {
  let id = 0;
  // By UTF-16 code units, and cut to 32 bits each time.
  for (let index = 0; index < orderId.length; index += 1)
    id = (Math.imul(id, 31) + orderId.charCodeAt(index)) | 0;
  return id;
};
