/** The source's values under the keys of a model. A key that the source lacks has no value. */
export const pickKeysOf = <Source extends object, Model extends object>(
  source: Source,
  model: Model,
) =>
  Object.fromEntries(
    Object.keys(model).map((key) => [key, (source as Record<string, unknown>)[key]]),
  ) as { [Key in keyof Model]: Key extends keyof Source ? Source[Key] : undefined };
