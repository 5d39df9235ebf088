/** The union of all plain values in a record, those of nested records included. */
export type DeepValueOf<Type> = Type extends object ? DeepValueOf<Type[keyof Type]> : Type;
