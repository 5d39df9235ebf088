import Lodex from '@lodex';
import type {ChangeOf, RecordOf} from '@lodex';
import type LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type DerivedKey = ValueOf<typeof LODEXKEYS.DERIVED>;

const reportFailure = (key: DerivedKey) => (error: unknown) => Log.warn(`[LodexDerived] ${key} was not stored`, {error: String(error)});

/** Writes only what is different; the rest of a large value stays the same object. */
export function changeDerivedValue<Key extends DerivedKey>(key: Key, change: ChangeOf<RecordOf<Key>>): void {
    Lodex.merge(key, change).catch(reportFailure(key));
}
