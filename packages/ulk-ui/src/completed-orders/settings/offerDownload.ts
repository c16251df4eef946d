/** Lets the browser save a file, or open it in the app for its kind. */
export const offerDownload = (file: Blob, name: string) => {
  const address = URL.createObjectURL(file);
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  link.click();
  // Safari reads the file only after a moment.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
};
