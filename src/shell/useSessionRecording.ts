import {useEffect} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {FullStory} from '@src/libs/diagnostics/Telemetry/FullStory';

/** Tells a session recorder, where the page has one, who has signed in and when they have left. */
export function useSessionRecording() {
    const [{accountID, email} = {}] = useLodex(LODEXKEYS.SESSION, {
        selector: (session) => ({accountID: session?.accountID, email: session?.email}),
    });
    useEffect(() => {
        if (!accountID || !email) {
            return undefined;
        }
        void FullStory.consentAndIdentify({accountID, email});
        return FullStory.anonymize;
    }, [accountID, email]);
}
