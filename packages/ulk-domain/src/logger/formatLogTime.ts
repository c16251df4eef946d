const twoDigits = (value: number) => String(value).padStart(2, "0");

/** "2024/06/13 14:05:09", by the device's own clock, as the other logs of the device have it. */
export const formatLogTime = (time = new Date()) => {
  const date = [time.getFullYear(), twoDigits(time.getMonth() + 1), twoDigits(time.getDate())];
  const clock = [time.getHours(), time.getMinutes(), time.getSeconds()].map(twoDigits);
  return `${date.join("/")} ${clock.join(":")}`;
};
