import {useEffect, useState} from 'react';
import {HIGHLIGHT_DURATION} from '@src/constants/highlightDuration';

/** Gives the ID of the entry that a link leads to for as long as it is lit up. */
export function useFadingHighlight(reportActionID: string | undefined) {
    const [fadedID, setFadedID] = useState<string>();
    useEffect(() => {
        const timer = window.setTimeout(() => setFadedID(reportActionID), HIGHLIGHT_DURATION);
        return () => window.clearTimeout(timer);
    }, [reportActionID]);
    return reportActionID === fadedID ? undefined : reportActionID;
}
