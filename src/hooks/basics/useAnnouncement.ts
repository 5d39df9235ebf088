import {useEffect, useEffectEvent} from 'react';
import {announce} from '@src/libs/platform/announce';

/** Says a text aloud once it is there, but not each change of it, which may follow what is being typed. */
export function useAnnouncement(text: string | undefined) {
    const isThere = !!text;
    const speak = useEffectEvent(() => announce(text ?? ''));
    useEffect(() => {
        if (isThere) {
            speak();
        }
    }, [isThere]);
}
