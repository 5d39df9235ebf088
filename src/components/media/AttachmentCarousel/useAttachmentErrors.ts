/*
 * Keeps one error flag per source key in React state, so reporting or clearing an error redraws
 * the component that uses the hook.
 */
import {useState} from 'react';
import {getSourceKey} from './getSourceKey';

type Source = Parameters<typeof getSourceKey>[0];

/** Remembers which files could not be shown. */
export function useAttachmentErrors() {
    const [errors, setErrors] = useState<ReadonlyMap<string, boolean>>(new Map());
    return {
        setAttachmentError: (source: Source, hasError = true) => {
            const key = getSourceKey(source);
            if (key) {
                // Copied, because React ignores a state that is the same object. Starting from the
                // latest map keeps several errors reported before one redraw.
                setErrors((before) => new Map(before).set(key, hasError));
            }
        },
        clearAttachmentErrors: () => setErrors(new Map()),
        // Gives undefined, not false, for a file nothing was reported about.
        isErrorInAttachment: (source: Source) => errors.get(getSourceKey(source)),
    };
}
