/**
 * Which record each key holds. The client fills the two tables in by declaration merging:
 *
 *     declare module '@lodex/records' {
 *         interface SingleRecords { session: Session }
 *         interface FamilyRecords { report_: Report }
 *     }
 *
 * Every operation of the store takes its value's type from here.
 */
export interface SingleRecords {}
export interface FamilyRecords {}

export type SingleKey = keyof SingleRecords;
export type FamilyKey = keyof FamilyRecords;
export type MemberKey = `${FamilyKey}${string}`;
export type LodexKey = SingleKey | MemberKey;

/** The record under a key; for a family's own prefix, all of its members by key. */
export type RecordOf<Key extends string> = Key extends SingleKey
    ? SingleRecords[Key]
    : Key extends FamilyKey
      ? Record<string, FamilyRecords[Key] | undefined>
      : {[Prefix in FamilyKey]: Key extends `${Prefix}${string}` ? FamilyRecords[Prefix] : never}[FamilyKey];

/** A change to a record: any part of it, with null for what is to go. */
export type ChangeOf<Value> = Value extends readonly unknown[]
    ? Value
    : Value extends object
      ? {[Field in keyof Value]?: ChangeOf<Value[Field]> | null}
      : Value;
