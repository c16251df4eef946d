/** A document of the chain's content. Its tag changes whenever its content does. */
export interface CmsDocument {
  entityTag?: string;
}
