import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';

const DURATION =
    CONST.ANIMATED_HIGHLIGHT_ENTRY_DELAY +
    CONST.ANIMATED_HIGHLIGHT_ENTRY_DURATION +
    CONST.ANIMATED_HIGHLIGHT_START_DELAY +
    CONST.ANIMATED_HIGHLIGHT_START_DURATION +
    CONST.ANIMATED_HIGHLIGHT_END_DELAY +
    CONST.ANIMATED_HIGHLIGHT_END_DURATION;

/** Gives the ID of the entry that a link leads to for as long as it is lit up. */
export function useFadingHighlight(reportActionID: string | undefined) {
    const [fadedID, setFadedID] = useState<string>();
    useEffect(() => {
        const timer = window.setTimeout(() => setFadedID(reportActionID), DURATION);
        return () => window.clearTimeout(timer);
    }, [reportActionID]);
    return reportActionID === fadedID ? undefined : reportActionID;
}
