import {throttle} from 'es-toolkit';
import {useEffect, useState} from 'react';

/** Typing must not wait for the store, and a reload must not lose more than a moment of it. */
const SAVE_INTERVAL = 300;

class DraftKeeper {
    private text: string | undefined;

    /** The newest text, until storage has it. */
    private unstored: string | undefined;

    /** What was typed in the last moment before a reload. It is newer than the stored draft. */
    readonly rescuedText: string | undefined;

    private readonly saveSoon = throttle(() => this.flush(), SAVE_INTERVAL, {edges: ['trailing']});

    /** Whether there is a text that is not in the store yet. */
    readonly isCommentPendingSaved = {current: false};

    constructor(
        private readonly rescueKey: string,
        private readonly save: (text: string) => Promise<void>,
    ) {
        this.rescuedText = sessionStorage.getItem(rescueKey) ?? undefined;
        this.text = this.rescuedText;
        this.unstored = this.rescuedText;
        this.isCommentPendingSaved.current = this.rescuedText !== undefined;
    }

    keep(text: string) {
        this.text = text;
        this.unstored = text;
        sessionStorage.removeItem(this.rescueKey);
        this.isCommentPendingSaved.current = true;
        this.saveSoon();
    }

    flush() {
        const {text} = this;
        if (text === undefined) {
            return;
        }
        this.text = undefined;
        void this.save(text).then(() => {
            this.isCommentPendingSaved.current = this.text !== undefined;
            if (this.unstored === text) {
                this.forgetUnstored();
            }
        });
    }

    /** A page that goes away cannot wait for the store, but the session's storage is written at once. */
    leave() {
        this.flush();
        if (this.unstored) {
            sessionStorage.setItem(this.rescueKey, this.unstored);
        }
    }

    private forgetUnstored() {
        this.unstored = undefined;
        sessionStorage.removeItem(this.rescueKey);
    }

    /** Forgets what is not stored yet. */
    drop() {
        this.text = undefined;
        this.forgetUnstored();
    }
}

/** Keeps what is typed in a composer, also when the window goes away in the middle of it. The first `id` and `save` stay in use. */
export function useDraft(id: string, save: (text: string) => Promise<void>) {
    const [keeper] = useState(() => new DraftKeeper(`unstoredDraft_${id}`, save));
    useEffect(() => {
        const leave = () => keeper.leave();
        // Brings a rescued text into the store
        keeper.flush();
        window.addEventListener('pagehide', leave);
        return () => {
            window.removeEventListener('pagehide', leave);
            keeper.flush();
        };
    }, [keeper]);
    return keeper;
}
