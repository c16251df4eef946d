/** A form has a field with an unknown name. */
export class UnsupportedFieldNameError extends Error {
  override readonly name = "UnsupportedFieldNameError";

  constructor(
    readonly componentName: string,
    readonly fieldName: string,
  ) {
    super(`Cannot render ${componentName}. Unsupported field name: '${fieldName}'.`);
  }
}
