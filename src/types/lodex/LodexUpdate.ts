import type {ChangeOf, LodexKey, RecordOf} from '@lodex/records';
import type {LODEX_METHOD} from '@src/constants/wire';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type LodexMethod = ValueOf<typeof LODEX_METHOD>;

/** One change of the store, as it travels in requests, replies and pushed updates. */
export interface LodexUpdate {
    lodexMethod: LodexMethod;
    /** A single key or a member key; for the two family methods the family's prefix. Empty when all keys are meant. */
    key: string;
    /** For the methods that write several keys: a record from key to value. */
    value?: unknown;
}

/** A change whose value fits its key. It may stand wherever a `LodexUpdate` is wanted. */
export interface LodexUpdateOf<Key extends LodexKey> extends LodexUpdate {
    lodexMethod: 'set' | 'merge';
    key: Key;
    value: ChangeOf<RecordOf<Key>> | null;
}
