import {useEffect, useEffectEvent} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';

interface SilentCommentUpdaterProps {
    reportID: string;
    /** Takes the stored draft, unless something newer is being typed. */
    follow: (draft: string) => void;
}

/** Brings a draft into the composer that was written in another window, or before the report was opened. */
export function SilentCommentUpdater({reportID, follow}: SilentCommentUpdaterProps) {
    const [draft = '', {status}] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${reportID}`);
    const {preferredLocale} = useLocalize();
    const followDraft = useEffectEvent(() => follow(draft));
    useEffect(() => {
        if (status === 'loaded') {
            followDraft();
        }
    }, [draft, status, reportID, preferredLocale]);
    return null;
}
