import {useEffect, useEffectEvent, useRef} from 'react';
import type {RefObject} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';

interface SilentCommentUpdaterProps {
    /** What stands in the composer now. */
    commentRef: RefObject<string>;
    reportID: string;
    value: string;
    updateComment: (comment: string) => void;
    /** Whether the composer has a text that is not in the store yet. */
    isCommentPendingSaved: Readonly<RefObject<boolean>>;
}

/** Brings a draft into the composer that was written in another window, or before the report was opened. */
export function SilentCommentUpdater({commentRef, reportID, value, updateComment, isCommentPendingSaved}: SilentCommentUpdaterProps) {
    const [draft = '', {status}] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${reportID}`);
    const {preferredLocale} = useLocalize();
    const previous = useRef<{draft: string; reportID: string; preferredLocale: string}>(undefined);

    const compare = useEffectEvent(() => {
        const before = previous.current;
        previous.current = {draft, reportID, preferredLocale};
        const isChangedElsewhere = before?.draft !== draft && draft !== commentRef.current;
        const isAnotherText = !!before && (before.reportID !== reportID || before.preferredLocale !== preferredLocale);
        // What is being typed is newer than any draft
        if ((isChangedElsewhere || isAnotherText) && !isCommentPendingSaved.current) {
            updateComment(draft);
        }
    });
    useEffect(() => {
        if (status === 'loaded') {
            compare();
        }
    }, [draft, status, reportID, value, preferredLocale]);
    return null;
}
