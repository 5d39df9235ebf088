import type {NavigationState} from '@react-navigation/core';
import CONST from '@src/constants/CONST';
import {isHistoryMoving, stepThroughHistory, untilHistoryRests} from '@src/libs/platform/historySteps';
import {getCurrentAccountID, isOfAnother} from '@src/libs/server/Network/NetworkStore';
import {getPathFromState} from './helpers/getPathFromState';
import {expectScreenOf, wasGoneOnTo} from './helpers/goingOn';
import {getMatchingNewRoute} from './helpers/paths';
import {isRightModalNavigatorName} from './helpers/routeNames';
import {getFocusedRoute, getNestedState} from './helpers/state';
import {getStateFromPath} from './linkingConfig/getStateFromPath';
import type {AnyState} from './types';

/** All that is known of an entry from before the window loaded anew. */
type FormerEntry = {
    path: string;
    isInPane: boolean;
};

type Entry = FormerEntry & {
    /** The step that was shown: a screen, or the help panel over it. */
    step: string | undefined;
    /** A screen that is come back to by its tab is a step forward, not back. */
    visit: number | undefined;
    state: NavigationState;
};

type Options = {
    getState: () => NavigationState | undefined;
    reset: (state: AnyState) => void;
};

const SIDE_PANEL = CONST.NAVIGATION.CUSTOM_HISTORY_ENTRY_SIDE_PANEL;

/** Longer than any flow. */
const MAX_TRAIL = 30;

/** What the client has noted in the entry of the browser's history that is shown. The trail are the entries before it. */
function readNote(): {navigationIndex?: number; accountID?: number; wasGoneOnTo?: boolean; trail?: Array<FormerEntry | null>} {
    const state: unknown = window.history.state;
    return state && typeof state === 'object' ? state : {};
}

const readIndex = () => readNote().navigationIndex;

/** The state that the page's address names. A window that loads anew may stay where its buttons have led; no link can write such a note. */
export function readAddress() {
    const path = window.location.pathname + window.location.search;
    if (readNote().wasGoneOnTo) {
        expectScreenOf(path);
    }
    return getStateFromPath(path);
}

/** The key of the focused screen, or of the view that is still loading it. */
function getFocusedKey(state: AnyState | undefined): string | undefined {
    const route = state?.routes[state.index ?? state.routes.length - 1];
    return route && (getFocusedKey(getNestedState(route)) ?? route.key);
}

function getStep(state: NavigationState & {history?: unknown[]}): string | undefined {
    const key = getFocusedKey(state);
    return state.history?.at(-1) === SIDE_PANEL ? `${key}+${SIDE_PANEL}` : key;
}

/** The keys of all routes, those that hold others included: a view that is still loading has no screen of its own yet. */
function listKeys(state: AnyState | undefined): Array<string | undefined> {
    return (state?.routes ?? []).flatMap((route) => [route.key, ...listKeys(getNestedState(route))]);
}

/** Whether the focused screen lies in the view with the given key. */
function isFocusedWithin(state: AnyState | undefined, key: string | undefined): boolean {
    const route = state?.routes[state.index ?? state.routes.length - 1];
    const nested = route && getNestedState(route);
    return !!nested && (route.key === key || isFocusedWithin(nested, key));
}

/**
 * Keeps the browser's history in step with the navigation: one entry a step, so that back, forward and reload do what
 * people expect. Modals and the search router push entries of their own on top; those carry no position and are left alone.
 */
export class BrowserHistory {
    #entries: Array<Entry | FormerEntry | null | undefined> = [];
    #index = 0;
    #options: Options;
    #isBusy = false;
    #hasChanged = false;

    constructor(options: Options) {
        this.#options = options;
    }

    /** Starts with the state that is shown now, and gives what stops it. */
    start(): () => void {
        window.addEventListener('popstate', this.#handlePopState);
        if (Object.keys(readNote()).length > 0 && readIndex() === undefined) {
            // The entry of a modal that was open when the window loaded anew lies over that of its page
            this.#isBusy = true;
            void this.#go().then(() => {
                this.#isBusy = false;
                this.#begin();
            });
        } else {
            this.#begin();
        }
        return () => window.removeEventListener('popstate', this.#handlePopState);
    }

    #begin() {
        const {navigationIndex = 0, trail = []} = readNote();
        this.#index = navigationIndex;
        trail.forEach((former, place) => {
            this.#entries[navigationIndex - trail.length + place] = former;
        });
        const state = this.#options.getState();
        if (state) {
            const entry = this.#createEntry(state);
            const address = window.location.pathname + window.location.search;
            // A visitor sees another screen than the address names, and goes on to that one after the sign-in
            const named = getMatchingNewRoute(address) ?? window.location.href;
            // The bare address names nothing, and the screen may have found its chat already
            this.#write('replaceState', this.#index, entry, address === '/' ? entry.path : named);
        }
    }

    /** Called after each change of the navigation state. Changes that come while the browser is on its way are taken together. */
    async sync(): Promise<void> {
        this.#hasChanged = true;
        if (this.#isBusy) {
            return;
        }
        this.#isBusy = true;
        while (this.#hasChanged) {
            if (isHistoryMoving()) {
                await untilHistoryRests();
            }
            this.#hasChanged = false;
            const state = this.#options.getState();
            if (state) {
                await this.#follow(state);
            }
        }
        this.#isBusy = false;
    }

    #createEntry(state: NavigationState): Entry {
        return {
            step: getStep(state),
            visit: (state as AnyState).routes.at(-1)?.visit,
            path: getPathFromState(state),
            isInPane: isRightModalNavigatorName(state.routes[state.index]?.name),
            state,
        };
    }

    #write(method: 'pushState' | 'replaceState', index: number, entry: Entry, path = entry.path) {
        this.#entries[index] = entry;
        if (method === 'pushState') {
            this.#entries.length = index + 1;
        }
        this.#index = index;
        const shown = getFocusedRoute(entry.state);
        const trail = Array.from(this.#entries.slice(Math.max(0, index - MAX_TRAIL), index), (other) =>
            other ? {path: other.path, isInPane: other.isInPane} : null,
        );
        const note = {navigationIndex: index, accountID: getCurrentAccountID(), wasGoneOnTo: !!shown && wasGoneOnTo(shown), trail};
        window.history[method](note, '', path);
    }

    async #follow(state: NavigationState) {
        const entry = this.#createEntry(state);
        const current = this.#entries[this.#index];
        if (!current || !('state' in current)) {
            this.#write('replaceState', this.#index, entry);
            return;
        }
        if (current.step && (current.step === entry.step || isFocusedWithin(state, current.step))) {
            if (current.path === entry.path && !isOfAnother(readNote().accountID)) {
                this.#entries[this.#index] = entry;
            } else {
                this.#write('replaceState', this.#index, entry);
            }
            return;
        }

        const alive = new Set(listKeys(state));
        const isAlive = (other: Entry) => !!other.step && alive.has(other.step);
        // What leads back in a pane that was open when the window loaded anew, or out of it, makes a new screen of the one before
        const isPaneLeft = current.isInPane && !isAlive(current);
        const earlier = this.#entries
            .slice(0, this.#index)
            .findLastIndex((other) =>
                other && 'state' in other
                    ? other.step === entry.step && other.visit === entry.visit
                    : isPaneLeft && other?.path === entry.path,
            );
        if (earlier !== -1) {
            await this.#go(earlier);
            this.#write('replaceState', earlier, entry);
            return;
        }

        // Steps whose screens are gone must not come back: the new step takes the place of the first of them.
        const lastAlive = this.#entries
            .slice(0, this.#index + 1)
            .findLastIndex((other) => other && ('state' in other ? isAlive(other) : !other.isInPane));
        if (lastAlive === -1 || lastAlive === this.#index - 1) {
            this.#write('replaceState', this.#index, entry);
            return;
        }
        if (lastAlive < this.#index) {
            await this.#go(lastAlive);
        }
        // An entry that a modal left on top is taken over.
        this.#write(readIndex() === undefined ? 'replaceState' : 'pushState', lastAlive + 1, entry);
    }

    /** Goes to an entry, past those that others have put on top; without an index, only past those. */
    async #go(index?: number) {
        let here = readIndex();
        while (here === undefined) {
            if (!(await stepThroughHistory(-1))) {
                return;
            }
            here = readIndex();
        }
        if (index !== undefined && here !== index) {
            await stepThroughHistory(index - here);
        }
    }

    #handlePopState = () => {
        if (isHistoryMoving()) {
            return;
        }
        const index = readIndex();
        if (index === undefined || index === this.#index) {
            return;
        }
        const note = readNote();
        if (isOfAnother(note.accountID)) {
            // What was open in another account is not there in this one, which begins at home
            this.#entries[index] = undefined;
            window.history.replaceState(note, '', '/');
        }
        const path = window.location.pathname + window.location.search;
        const reached = this.#entries[index];
        const entry = reached && 'state' in reached ? reached : undefined;
        const previous = this.#index;
        const stepBefore = this.#getStep();
        this.#index = index;
        this.#options.reset(entry?.state ?? readAddress());

        if (this.#getStep() === stepBefore && entry?.step !== stepBefore) {
            // A screen with unsaved changes or the setup questions refused to be left: the browser returns to them.
            this.#index = previous;
            window.history.replaceState(note, '', path);
            void stepThroughHistory(previous - index);
        }
    };

    #getStep(): string | undefined {
        const state = this.#options.getState();
        return state && getStep(state);
    }
}
