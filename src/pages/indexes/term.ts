export interface Term {
  readonly word: string;
  /** The explanation, as HTML. */
  readonly desc: string;
}
