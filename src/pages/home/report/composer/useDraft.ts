import {throttle} from 'es-toolkit';
import {useEffect, useState} from 'react';
import {saveReportDraftComment} from '@src/libs/actions/reports/ReportChatActions';

/** Typing must not wait for the store, and a reload must not lose more than a moment of it. */
const SAVE_INTERVAL = 300;

class DraftKeeper {
    private text: string | undefined;

    private readonly saveSoon = throttle(() => this.flush(), SAVE_INTERVAL, {edges: ['trailing']});

    /** Whether there is a text that is not in the store yet. */
    readonly isCommentPendingSaved = {current: false};

    constructor(private readonly reportID: string) {}

    keep(text: string) {
        this.text = text;
        this.isCommentPendingSaved.current = true;
        this.saveSoon();
    }

    flush() {
        const {text} = this;
        if (text === undefined) {
            return;
        }
        this.text = undefined;
        void saveReportDraftComment(this.reportID, text, () => {
            this.isCommentPendingSaved.current = this.text !== undefined;
        });
    }
}

/** Keeps what is typed in a report's composer, also when the window goes away in the middle of it. */
export function useDraft(reportID: string) {
    const [keeper] = useState(() => new DraftKeeper(reportID));
    useEffect(() => {
        const flush = () => keeper.flush();
        window.addEventListener('pagehide', flush);
        return () => {
            window.removeEventListener('pagehide', flush);
            flush();
        };
    }, [keeper]);
    return keeper;
}
