import {parseStringifiedMessages} from '@src/libs/diagnostics/Console';
import {appendTimeToFileName, makeFile} from '@src/libs/files/FileUtils';
import type {StoredLog} from '@src/types/lodex/StoredLog';

/** The stored lines as a file that people can read. */
export function createLogFile(lines: StoredLog[]) {
    const text = JSON.stringify(parseStringifiedMessages(lines), null, 2);
    return makeFile(new Blob([text], {type: 'text/plain'}), appendTimeToFileName('logs.txt'));
}
