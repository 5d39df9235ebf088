import {setUpdate} from '@lodex';
import type {LodexKey, RecordOf} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import {write} from '@src/libs/server/API';

/** Keeps a setting of the user's own. When the service refuses, the other value stands again. */
export function saveNameValuePair<Key extends LodexKey>(name: Key, value: RecordOf<Key>, valueToRestore: RecordOf<Key>) {
    void write(
        WRITE_COMMANDS.SET_NAME_VALUE_PAIR,
        {name, value: JSON.stringify(value)},
        {optimisticData: [setUpdate(name, value)], failureData: [setUpdate(name, valueToRestore)]},
    );
}
