import type {FamilyRecords, SingleRecords} from '@lodex/records';
import type {CardFeeds} from './cards/CardFeeds';
import type {Report} from './reports/Report';
import type {Policy} from './workspaces/Policy';
import type {PolicyTagList} from './workspaces/PolicyTag';

type Values<Table> = Table[keyof Table];
type IsList<Value> = Value extends readonly unknown[] ? true : false;

/** Whether a record holds others by name or ID, each of which may carry an error. */
type HoldsEntries<Value> = string extends keyof Value ? IsEntry<NonNullable<Value[keyof Value]>> : false;
type IsEntry<Value> = string extends keyof Value ? false : 'errors' extends keyof Value ? true : false;

/** Fields at any depth, without what an accounting system tells of itself: that is nobody's to change. */
type ListIn<Value, Name = never> =
    IsList<Value> extends true
        ? Name
        : Value extends object
          ? Values<{[Field in Exclude<keyof Value, 'data'>]-?: ListIn<NonNullable<Value[Field]>, Field>}>
          : never;

type EntriesIn<Value, Name = never> =
    IsList<Value> extends true
        ? never
        : Value extends object
          ? | (HoldsEntries<Value> extends true ? Name : never)
            | Values<{[Field in keyof Value]-?: EntriesIn<NonNullable<Value[Field]>, Field>}>
          : never;

type KeysOfEntries<Table> = Values<{[Key in keyof Table]: HoldsEntries<Table[Key]> extends true ? Key : never}>;
type KeysOfLists<Table> = Values<{[Key in keyof Table]: IsList<Table[Key]> extends true ? Key : never}>;

/** Lists of values that several people may change: families of keys, and fields of workspaces. */
export type SharedList = KeysOfLists<FamilyRecords> | ListIn<Policy>;

/** The same for entries that stand by name or ID in a record. */
export type SharedEntries =
    | KeysOfEntries<FamilyRecords>
    | KeysOfEntries<SingleRecords>
    | EntriesIn<Policy | PolicyTagList | Report | CardFeeds>;
