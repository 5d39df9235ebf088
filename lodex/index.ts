import {store} from './instance';
import type {LodexStore} from './types';

/** The one store of this process. Inside, values are unknown; here each key gets its record's type from `records.ts`. */
const Lodex = store as unknown as LodexStore;

export default Lodex;
export {createCipher} from './storage/cipher';
export {browserDeviceKey} from './storage/deviceKey';
export {mergeUpdate, setUpdate} from './updates';
export {useLodex} from './useLodex';
export type {StoreMethod} from '@commonkit/LODEX_METHOD';
export type {ChangeOf, FamilyKey, LodexKey, MemberKey, RecordOf, SingleKey} from './records';
export type {
    ConnectOptions,
    Connection,
    InitOptions,
    LodexStore,
    LodexUpdate,
    LogRecord,
    LostWrite,
    StoreCipher,
    UseLodexOptions,
    UseLodexResult,
} from './types';
