/** Everything travels in a form, so a record or a list goes as text. The service reads these with `json`. */
export type JSONText = string;

/** Texts with commas between them. The service reads these with `list`. */
export type List = string;

/** Of a command whose name says it all. */
export type None = Record<never, never>;
