import {throttle} from 'es-toolkit';
import {useEffect, useState} from 'react';

/** Typing must not wait for the store, and a reload must not lose more than a moment of it. */
const SAVE_INTERVAL = 300;

class DraftKeeper {
    private text: string | undefined;

    private readonly saveSoon = throttle(() => this.flush(), SAVE_INTERVAL, {edges: ['trailing']});

    /** Whether there is a text that is not in the store yet. */
    readonly isCommentPendingSaved = {current: false};

    constructor(private readonly save: (text: string) => Promise<void>) {}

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
        void this.save(text).then(() => {
            this.isCommentPendingSaved.current = this.text !== undefined;
        });
    }

    /** Forgets what is not stored yet. */
    drop() {
        this.text = undefined;
    }
}

/** Keeps what is typed in a composer, also when the window goes away in the middle of it. The first `save` stays in use. */
export function useDraft(save: (text: string) => Promise<void>) {
    const [keeper] = useState(() => new DraftKeeper(save));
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
