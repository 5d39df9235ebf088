import {throttle} from 'es-toolkit';
import {useEffect, useState} from 'react';
import Lodex from '@lodex';
import {withFreeLock, withLock} from '@lodex/locks';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {holdWindowOpen} from '@src/libs/platform/holdWindowOpen';
import {getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';
import {forgetUnstoredDraft, noteUnstoredDraft, readUnstoredDraft} from '@src/libs/store/unstoredDrafts';
import {noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import {useRule} from '@src/hooks/useRule';

/** Typing must not wait for the store. */
const SAVE_INTERVAL = 300;

/** What the store shows in this window, or has replaced since, and may still lack on a full disk. Only others look for it elsewhere. */
const handedOver = new Map<string, string>();

/** Resolves once the disk has the text. On a full one that may be long after the store has taken it, when `onSaved` runs. */
type Save = (text: string, onSaved: () => void) => Promise<void>;

class DraftKeeper {
    private text: string | undefined;
    private lastSave: Promise<void> | undefined;
    private readonly isForAnother = noteAccount();

    /** Held, in the sight of all windows, for as long as this one has a text that is not in the store yet. */
    private readonly lock: string;
    private release: (() => void) | undefined;

    /** What is newer than the stored draft: typed in the last moment before a window went away, or just now in another one. */
    readonly rescuedText: string | undefined;
    private isRescuing: boolean;
    private showNewest = () => {};

    private readonly saveSoon = throttle(() => this.flush(), SAVE_INTERVAL, {edges: ['trailing']});

    /** Whether there is a text that is not in the store yet. */
    readonly isCommentPendingSaved = {current: false};

    constructor(
        private readonly id: string,
        private readonly save: Save,
    ) {
        const left = readUnstoredDraft(id);
        this.rescuedText = left === handedOver.get(id) ? undefined : left;
        this.isRescuing = this.rescuedText !== undefined;
        this.isCommentPendingSaved.current = this.isRescuing;
        this.lock = `draft:${id}`;
    }

    /** Brings a rescued text into the store. A window that is still there does so itself, and would find its newer text replaced. */
    async rescue() {
        if (!this.isRescuing) {
            return;
        }
        await withFreeLock(this.lock, () => {
            const left = readUnstoredDraft(this.id);
            if (this.isRescuing && left !== undefined) {
                this.keep(left);
                this.flush();
            }
        });
        if (this.isRescuing) {
            this.isRescuing = false;
            this.isCommentPendingSaved.current = false;
            this.showNewest();
        }
    }

    keep(text: string) {
        this.text = text;
        this.isRescuing = false;
        if (!this.release) {
            const isStored = new Promise<void>((resolve) => {
                this.release = resolve;
            });
            void withLock(this.lock, () => isStored);
        }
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
            this.letGo();
            return;
        }
        handedOver.set(this.id, text);
        const isNewest = () => this.text === undefined && this.lastSave === saved;
        const saved = this.save(text, () => {
            if (isNewest()) {
                this.isCommentPendingSaved.current = false;
            }
        });
        this.lastSave = saved;
        if (!text) {
            // After a restart, what has been sent would stand in the composer again
            void holdWindowOpen(saved);
        }
        void saved.then(() => {
            if (!isNewest()) {
                return;
            }
            handedOver.delete(this.id);
            this.isCommentPendingSaved.current = false;
            if (!this.isForAnother() && readUnstoredDraft(this.id) === text) {
                forgetUnstoredDraft(this.id);
            }
            this.letGo();
        });
    }

    /** Shows what the store holds, unless something newer is being typed here. */
    follow(stored: string, show: (text: string) => void) {
        // The window in which it is being typed may hang before it is stored
        this.showNewest = () => show(readUnstoredDraft(this.id) ?? stored);
        if (!this.isCommentPendingSaved.current) {
            show(stored);
        }
    }

    /** Forgets what is not stored yet. */
    drop() {
        this.text = undefined;
        this.isRescuing = false;
        forgetUnstoredDraft(this.id);
        this.letGo();
    }

    private letGo() {
        this.release?.();
        this.release = undefined;
    }
}

/** Keeps what is typed in a composer, also when the window goes away in the middle of it. The first `id` and `save` stay in use. */
export function useDraft(id: string, save: Save) {
    const consult = useRule();
    const [keeper] = useState(() => new DraftKeeper(`${consult(getCurrentUserAccountID)}_${id}`, save));
    useEffect(() => {
        const flush = () => keeper.flush();
        void keeper.rescue();
        window.addEventListener('pagehide', flush);
        return () => {
            window.removeEventListener('pagehide', flush);
            flush();
        };
    }, [keeper]);
    return keeper;
}
