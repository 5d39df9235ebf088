import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';
import {getParsedCommentLength} from '@src/libs/reports/ReportUtils';

const {MAX_COMMENT_LENGTH} = CONST;
/** Markup, such as a short address that becomes a link, makes no text longer than this many times. */
const GREATEST_GROWTH = 20;
const PAUSE = 200;

const isShortForSure = (text: string) => text.length * GREATEST_GROWTH < MAX_COMMENT_LENGTH;

/** Whether a text may not be sent, known at once. */
export const isCommentTooLong = (text: string, reportID?: string) =>
    !isShortForSure(text) && getParsedCommentLength(text, {reportID}) > MAX_COMMENT_LENGTH;

/** How long a text is as a comment, known a moment after the last key; 0 as long as it is far from the limit. */
export function useCommentLength(text: string, reportID: string): number {
    const isShort = isShortForSure(text);
    const [length, setLength] = useState(0);
    useEffect(() => {
        if (isShort) {
            return undefined;
        }
        const timer = setTimeout(() => setLength(getParsedCommentLength(text.trim(), {reportID})), PAUSE);
        return () => clearTimeout(timer);
    }, [text, reportID, isShort]);
    return isShort ? 0 : length;
}
