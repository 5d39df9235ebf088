import {pick} from './values';
import type {StoreRecord} from './values';

/** The part of the browser's state-inspection extension that is used here. */
interface InspectorLink {
    init: (state: StoreRecord) => void;
    send: (action: {type: string; payload?: unknown}, state: StoreRecord) => void;
}

interface Inspector {
    connect: (options: {name: string}) => InspectorLink;
}

declare global {
    var __REDUX_DEVTOOLS_EXTENSION__: Inspector | undefined;
}

/** The name of a store change in the inspector: "MERGE/report_1". */
export function formatActionName(method: string, key?: string): string {
    return key ? `${method.toUpperCase()}/${key}` : method.toUpperCase();
}

/** Shows every store change in the state inspector, when the page has one. */
export class DevTools {
    private link: InspectorLink | undefined;
    private state: StoreRecord = {};
    private defaultState: StoreRecord = {};

    constructor() {
        this.attempt(() => {
            this.link = globalThis.__REDUX_DEVTOOLS_EXTENSION__?.connect({name: 'Lodex'});
        });
    }

    get isConnected() {
        return this.link !== undefined;
    }

    registerAction(type: string, payload: unknown, changes: StoreRecord = {}) {
        this.show({type, payload}, () => ({...this.state, ...changes}));
    }

    initState(initialState: StoreRecord = {}) {
        this.attempt(() => {
            this.link?.init(initialState);
            this.state = initialState;
            this.defaultState = initialState;
        });
    }

    clearState(keysToKeep: readonly string[] = []) {
        this.show({type: 'CLEAR'}, () => ({...this.defaultState, ...pick(this.state, keysToKeep)}));
    }

    private show(action: {type: string; payload?: unknown}, nextState: () => StoreRecord) {
        const link = this.link;
        if (!link) {
            return;
        }
        this.attempt(() => {
            const state = nextState();
            link.send(action, state);
            this.state = state;
        });
    }

    private attempt(step: () => void) {
        try {
            step();
        } catch (error) {
            console.error('Lodex DevTools - Error: ', error);
        }
    }
}
