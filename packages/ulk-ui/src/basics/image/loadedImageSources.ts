/** Pictures that have been shown in this run of the app: they stand at once the next time. */
export const loadedImageSources = new Set<string>();

export const isImageSourceLoaded = (source?: string) =>
  source !== undefined && loadedImageSources.has(source);
