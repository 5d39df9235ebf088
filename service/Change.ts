import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LODEX_METHOD} from '@src/constants/wire';
import type {Home} from './Directory';
import type {Write} from './Vault';
import type {World} from './World';

/** What one command changes. Every write takes effect at once; who must be told is worked out at the end. */
export class Change {
    readonly writes: Write[] = [];
    /** Who saw a report or workspace before this change touched it. */
    readonly seenBefore = new Map<Home, Set<number>>();

    constructor(private readonly world: World) {}

    /** Changes everybody's copy of a record. */
    merge(key: string, value: unknown) {
        this.write({scope: 'shared', method: LODEX_METHOD.MERGE, key, value});
    }

    set(key: string, value: unknown) {
        this.write({scope: 'shared', method: LODEX_METHOD.SET, key, value});
    }

    /** Changes what one account alone sees in a record. */
    mergeOwn(accountID: number, key: string, value: unknown) {
        this.write({scope: `${accountID}`, method: LODEX_METHOD.MERGE, key, value});
    }

    setOwn(accountID: number, key: string, value: unknown) {
        this.write({scope: `${accountID}`, method: LODEX_METHOD.SET, key, value});
    }

    /** Changes the service's own notes, which no client sees. */
    note(key: string, value: unknown) {
        this.write({scope: 'service', method: LODEX_METHOD.SET, key, value});
    }

    private write(write: Write) {
        const {scope, key, value} = write;
        const {index, vault} = this.world;
        if (scope === 'shared' && (key.startsWith(LODEXKEYS.DARUZUZION.REPORT) || key.startsWith(LODEXKEYS.DARUZUZION.POLICY))) {
            const home = index.homeOf(key);
            if (home && !this.seenBefore.has(home)) {
                this.seenBefore.set(home, index.accountsSeeing(home));
            }
        }
        vault.write(write);
        if (scope === 'shared') {
            index.note(key, vault.read('shared', key), value);
        }
        this.writes.push(write);
    }
}
