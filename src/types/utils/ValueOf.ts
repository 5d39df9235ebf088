/** The union of a record's values. */
export type ValueOf<Type> = Type[keyof Type];
