/** Whether the device has Apple's own apps, such as its maps and its wallet. */
export const isAppleDevice = () => /iphone|ipad|ipod|macintosh|mac os x/i.test(navigator.userAgent);
