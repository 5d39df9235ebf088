import {useEffect, useRef} from 'react';
import {releaseObjectURL} from '@src/libs/files/FileUtils';

/** Gives back the address that a file had on this device, as soon as the one on the service takes its place. */
export function useLocalFileRelease(source: string) {
    const shown = useRef(source);
    useEffect(() => {
        if (shown.current !== source) {
            releaseObjectURL({uri: shown.current});
            shown.current = source;
        }
    }, [source]);
}
