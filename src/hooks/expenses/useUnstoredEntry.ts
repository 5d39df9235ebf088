import {useEffect} from 'react';
import {forgetUnstoredDraft, noteUnstoredDraft} from '@src/libs/store/unstoredDrafts';

/** Keeps under a name what is typed into a step, should the window close or reload before it is submitted. */
export function useUnstoredEntry(id: string | undefined, typed: string, stored: string) {
    useEffect(() => {
        if (!id || typed === stored) {
            return undefined;
        }
        noteUnstoredDraft(id, typed);
        return () => forgetUnstoredDraft(id);
    }, [id, typed, stored]);
}
