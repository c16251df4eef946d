/** Never rounds up, so that guests don't pay more than they typed. */
export const truncateDecimals = (value: number, count: number) => {
  const text = String(value);
  const point = text.indexOf(".");
  return point < 0 || text.length - point - 1 <= count
    ? value
    : Number(text.slice(0, point + 1 + count));
};
