/*
 * Runs a troubleshooting recording and collects its results in memory until they are downloaded.
 * The flag that says whether one is running comes from the store, while the collected files live
 * in a ref and go when the component unmounts. The returned toggle is start or stop depending on
 * that flag, and download is meant for after a stop, once hasFiles is true.
 */
import {strToU8, zip} from 'fflate';
import {useRef, useState} from 'react';
import Lodex from '@lodex';
import {useLodex} from '@src/hooks/useLodex';
import {APP_VERSION} from '@src/constants/APP_VERSION';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {startRecording, stopRecording} from '@src/libs/actions/diagnostics/Troubleshoot';
import {appendTimeToFileName} from '@src/libs/files/FileUtils';
import {shouldShowProfileTool} from '@src/libs/actions/diagnostics/TestTools';
import {startProfiling, stopProfiling} from '@src/libs/diagnostics/cpuProfile';
import Log from '@src/libs/diagnostics/Log';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {maskLodexState, readFromLodexDatabase} from '@src/libs/store/StoreDump';
import {saveFile} from './saveFile';

const pack = (files: Record<string, Uint8Array>) =>
    new Promise<Uint8Array<ArrayBuffer>>((resolve, reject) => {
        // Turns fflate's callback into a promise. The copy gives an array backed by a plain
        // ArrayBuffer, the type that Blob takes.
        zip(files, (error, bytes) => (error ? reject(error) : resolve(new Uint8Array(bytes))));
    });

/** Gathers log lines, timings and a CPU profile between a start and a stop, and then offers them, with the records as they stand, as one file. */
export function useTroubleshootRecording() {
    const [isRecording = false] = useLodex(LODEXKEYS.SHOULD_RECORD_TROUBLESHOOT_DATA);
    // Stopping twice before a download adds to the same object: the profile and the dump have
    // fixed names, so the newer replaces the older.
    const files = useRef<Record<string, Uint8Array>>({});
    /** Letters in the last recording's log. */
    const [size, setSize] = useState<number>();
    // Changing a ref does not render, so this state tells the caller that there is something to
    // download.
    const [hasFiles, setHasFiles] = useState(false);

    const start = async () => {
        setSize(undefined);
        await startRecording();
        if (shouldShowProfileTool()) {
            startProfiling();
        }
        Log.info('[Troubleshoot] Recording begins');
    };
    const stop = async () => {
        const text = JSON.stringify(await stopRecording(), null, 2);
        files.current[appendTimeToFileName('logs.txt')] = strToU8(text);
        files.current[appendTimeToFileName('timings.json')] = strToU8(JSON.stringify(Performance.getPerformanceMeasures()));
        const profile = await stopProfiling();
        if (profile) {
            files.current[`Profile_trace_for_${APP_VERSION}.cpuprofile`] = strToU8(JSON.stringify(profile));
        }
        // Read when the recording stops, so the latest choice counts. Only null or undefined turns
        // into true; a stored false stays.
        const shouldMask = Lodex.getCached(LODEXKEYS.SHOULD_MASK_LODEX_STATE) ?? true;
        const dump = maskLodexState(await readFromLodexDatabase(), shouldMask);
        files.current[CONST.DEFAULT_LODEX_DUMP_FILE_NAME] = strToU8(JSON.stringify(dump));
        // Counts the indented JSON text, not the log lines: an empty list would give 2, for its
        // brackets.
        setSize(text.length);
        setHasFiles(true);
    };
    const download = async () => {
        // The files are dropped after the download has resolved, so a failed one can be tried
        // again.
        await saveFile(new Blob([await pack(files.current)], {type: 'application/zip'}), 'troubleshoot.zip');
        files.current = {};
        setHasFiles(false);
    };
    return {isRecording, size, hasFiles, toggle: isRecording ? stop : start, download};
}
