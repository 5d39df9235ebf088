export type EmptyObject = Record<string, never>;

/** Tells whether a record is absent or has no fields of its own. */
export function isEmptyObject(value: object | null | undefined): value is EmptyObject | null | undefined {
    return !value || Object.keys(value).length === 0;
}
