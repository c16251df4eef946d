/** A form was told to draw a field that there is none of. */
export class UnsupportedFieldNameError extends Error {
  override readonly name = "UnsupportedFieldNameError";

  constructor(
    readonly componentName: string,
    readonly fieldName: string,
  ) {
    super(`Cannot render ${componentName}. Unsupported field name: '${fieldName}'.`);
  }
}
