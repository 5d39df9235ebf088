import {mapValues} from 'es-toolkit';
import {DELEGATED_ENTRIES} from '@src/constants/DELEGATED_ENTRIES';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LODEX_METHOD} from '@src/constants/wire';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {ALREADY_EXISTS, isID, isTaken, refuse} from '../access';
import {timeNow} from './clock';
import type {Home} from './Directory';
import {fieldsAt, isFields, mergeUpdate, textOf} from './records';
import type {Write} from './Vault';
import type {World} from './World';

/** Who acts in whose account. */
export interface Delegation {
    ownerID: number;
    delegateID: number;
}

/** What one command changes. Every write takes effect at once; who must be told is worked out at the end. */
export class Change {
    readonly writes: Write[] = [];
    /** Who saw a report or workspace before this change touched it. */
    readonly seenBefore = new Map<Home, Set<number>>();
    /** Who managed a workspace's cards before this change touched the workspace, by fund. */
    readonly adminsBefore = new Map<number, Set<number>>();
    /** What accounts are told that is not among their records. */
    readonly told: Array<[accountID: number, update: LodexUpdate]> = [];
    /** What follows once the change is kept. */
    readonly sequels: Array<() => void> = [];
    private readonly undoing: Write[] = [];
    private readonly begun = timeNow();

    constructor(
        private readonly world: World,
        private readonly delegation?: Delegation,
    ) {}

    /** Changes everybody's copy of a record. */
    merge(key: string, value: unknown) {
        this.write({scope: 'shared', method: LODEX_METHOD.MERGE, key, value: this.signed(key, value)});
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

    /**
     * Tells all devices of an account what the service keeps elsewhere. Among the account's records it would be sent as a whole one at a
     * start, and take away what only the device has in that, such as its token.
     */
    tell(accountID: number, key: string, value: unknown) {
        this.told.push([accountID, mergeUpdate(key, value)]);
    }

    /** Refuses the command when an ID for a new record is none, or belongs to another. */
    claimIDs(...ids: Array<string | undefined>) {
        const named = ids.flatMap((id) => id || []);
        if (!named.every(isID)) {
            refuse('Not an ID');
        }
        if (named.some((id) => isTaken(this.world, id))) {
            refuse(ALREADY_EXISTS);
        }
    }

    /** For what can't be taken back, such as a timer or an event: it runs only when the change is kept. */
    afterwards(sequel: () => void) {
        this.sequels.push(sequel);
    }

    /** Puts every record back as it was. */
    takeBack() {
        for (const write of this.undoing.toReversed()) {
            this.world.vault.write(write);
        }
        if (this.undoing.some(({scope}) => scope === 'shared')) {
            this.world.index.rebuild(this.world.vault.entries('shared'));
        }
    }

    /**
     * Names the delegate in what they write as the account's owner. Of the other new entries it says that there is none, for a client that
     * has guessed one. What is older stays its author's, also where it moves.
     */
    private signed(key: string, value: unknown): unknown {
        const {begun, delegation} = this;
        if (!delegation || !key.startsWith(LODEXKEYS.DARUZUZION.REPORT_ACTIONS) || !isFields(value)) {
            return value;
        }
        return mapValues(value, (entry) => {
            const {actionName, actorAccountID, created} = fieldsAt(entry);
            if (!isFields(entry) || !actionName || textOf(created) <= begun) {
                return entry;
            }
            const isTheirs = actorAccountID === delegation.ownerID && DELEGATED_ENTRIES.has(actionName);
            return {...entry, delegateAccountID: isTheirs ? delegation.delegateID : null};
        });
    }

    private write(write: Write) {
        const {scope, key, value} = write;
        const {index, vault} = this.world;
        if (scope === 'shared' && (key.startsWith(LODEXKEYS.DARUZUZION.REPORT) || key.startsWith(LODEXKEYS.DARUZUZION.POLICY))) {
            const home = index.homeOf(key);
            if (home && !this.seenBefore.has(home)) {
                this.seenBefore.set(home, index.accountsSeeing(home));
                const fundID = Number(this.world.shared(home).workspaceAccountID);
                if (fundID) {
                    this.adminsBefore.set(fundID, this.world.adminsOfFund(fundID));
                }
            }
        }
        this.undoing.push({scope, method: LODEX_METHOD.SET, key, value: vault.read(scope, key)});
        vault.write(write);
        if (scope === 'shared') {
            index.note(key, vault.read('shared', key), value);
        }
        this.writes.push(write);
    }
}
