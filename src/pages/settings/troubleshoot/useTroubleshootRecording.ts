import {strToU8, zip} from 'fflate';
import {useRef, useState} from 'react';
import Lodex from '@lodex';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {setShouldRecordTroubleshootData} from '@src/libs/actions/diagnostics/Troubleshoot';
import {disableLoggingAndFlushLogs, setShouldStoreLogs} from '@src/libs/diagnostics/Console';
import {appendTimeToFileName} from '@src/libs/files/FileUtils';
import Log from '@src/libs/diagnostics/Log';
import {maskLodexState, readFromLodexDatabase} from '@src/libs/store/StoreDump';
import type {StoredLog} from '@src/types/lodex/StoredLog';
import {saveFile} from './saveFile';

const pack = (files: Record<string, Uint8Array>) =>
    new Promise<Uint8Array<ArrayBuffer>>((resolve, reject) => {
        zip(files, (error, bytes) => (error ? reject(error) : resolve(new Uint8Array(bytes))));
    });

/** Gathers log lines between a start and a stop, and then offers them, with the records as they stand, as one file. */
export function useTroubleshootRecording() {
    const [isRecording = false] = useLodex(LODEXKEYS.SHOULD_RECORD_TROUBLESHOOT_DATA);
    const files = useRef<Record<string, Uint8Array>>({});
    /** Letters in the last recording's log. */
    const [size, setSize] = useState<number>();
    const [hasFiles, setHasFiles] = useState(false);

    const start = async () => {
        setSize(undefined);
        await setShouldStoreLogs(true);
        await setShouldRecordTroubleshootData(true);
        Log.info('[Troubleshoot] Recording begins');
    };
    const stop = async () => {
        const logs: StoredLog[] = Object.values(Lodex.getCached(LODEXKEYS.LOGS) ?? {});
        const text = JSON.stringify(logs, null, 2);
        files.current[appendTimeToFileName('logs.txt')] = strToU8(text);
        const shouldMask = Lodex.getCached(LODEXKEYS.SHOULD_MASK_LODEX_STATE) ?? true;
        const dump = maskLodexState(await readFromLodexDatabase(), shouldMask);
        files.current[CONST.DEFAULT_LODEX_DUMP_FILE_NAME] = strToU8(JSON.stringify(dump));
        await setShouldRecordTroubleshootData(false);
        await disableLoggingAndFlushLogs();
        setSize(text.length);
        setHasFiles(true);
    };
    const download = async () => {
        const packed = files.current;
        files.current = {};
        setHasFiles(false);
        await saveFile(new Blob([await pack(packed)], {type: 'application/zip'}), 'troubleshoot.zip');
    };
    return {isRecording, size, hasFiles, toggle: isRecording ? stop : start, download};
}
