import {throttle} from 'es-toolkit';
import {useEffect, useState} from 'react';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {holdWindowOpen} from '@src/libs/platform/holdWindowOpen';
import {getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';
import {forgetUnstoredDraft, noteUnstoredDraft, readUnstoredDraft} from '@src/libs/store/unstoredDrafts';
import {noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import {useRule} from '@src/hooks/useRule';

/** Typing must not wait for the store. */
const SAVE_INTERVAL = 300;

class DraftKeeper {
    private text: string | undefined;
    private readonly isForAnother = noteAccount();

    /** What was typed in the last moment before a window went away. It is newer than the stored draft. */
    readonly rescuedText: string | undefined;

    private readonly saveSoon = throttle(() => this.flush(), SAVE_INTERVAL, {edges: ['trailing']});

    /** Whether there is a text that is not in the store yet. */
    readonly isCommentPendingSaved = {current: false};

    constructor(
        private readonly id: string,
        private readonly save: (text: string) => Promise<void>,
    ) {
        this.rescuedText = readUnstoredDraft(id);
        this.text = this.rescuedText;
        this.isCommentPendingSaved.current = this.rescuedText !== undefined;
    }

    keep(text: string) {
        this.text = text;
        if (text) {
            noteUnstoredDraft(this.id, text);
        } else {
            forgetUnstoredDraft(this.id);
        }
        this.isCommentPendingSaved.current = true;
        this.saveSoon();
    }

    flush() {
        const {text} = this;
        if (text === undefined) {
            return;
        }
        if (!Lodex.getCached(LODEXKEYS.SESSION)?.authToken) {
            // The screens outlast a session by a moment. Whoever signs in next must not find what is typed then.
            this.drop();
            return;
        }
        this.text = undefined;
        if (this.isForAnother()) {
            // Another window has moved to a different account. What is noted here waits for its author.
            return;
        }
        const saved = this.save(text);
        if (!text) {
            // After a restart, what has been sent would stand in the composer again
            void holdWindowOpen(saved);
        }
        void saved.then(() => {
            this.isCommentPendingSaved.current = this.text !== undefined;
            if (!this.isForAnother() && readUnstoredDraft(this.id) === text) {
                forgetUnstoredDraft(this.id);
            }
        });
    }

    /** Shows what the store holds, unless something newer is being typed here. */
    follow(stored: string, show: (text: string) => void) {
        if (!this.isCommentPendingSaved.current) {
            show(stored);
        }
    }

    /** Forgets what is not stored yet. */
    drop() {
        this.text = undefined;
        forgetUnstoredDraft(this.id);
    }
}

/** Keeps what is typed in a composer, also when the window goes away in the middle of it. The first `id` and `save` stay in use. */
export function useDraft(id: string, save: (text: string) => Promise<void>) {
    const consult = useRule();
    const [keeper] = useState(() => new DraftKeeper(`${consult(getCurrentUserAccountID)}_${id}`, save));
    useEffect(() => {
        const flush = () => keeper.flush();
        // Brings a rescued text into the store
        flush();
        window.addEventListener('pagehide', flush);
        return () => {
            window.removeEventListener('pagehide', flush);
            flush();
        };
    }, [keeper]);
    return keeper;
}
