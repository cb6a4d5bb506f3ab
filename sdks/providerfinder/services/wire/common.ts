/** A code of the back end, with its name in the member's language. */
export interface CodeName {
  code: string;
  name: string;
}

/** What the back end did to a search, or wants hidden in its answer. */
export interface VisibilityRule {
  /** A `RuleCode`. */
  code: string;
  /** Each `name` is a `RuleFieldName`. */
  fieldList?: { name: string; value?: string }[];
}
