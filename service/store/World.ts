import {omit, partition, xor} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LODEX_METHOD} from '@src/constants/wire';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {Change, type Delegation} from './Change';
import {Directory, FUND_FAMILIES, fundOfKey, VISITOR_ID, type Home} from './Directory';
import {News} from './News';
import {entryAbove, expenseAbove, mayRead, partFor, threadOn} from './reading';
import {fieldsAt, isFields, listOf, merged, mergeUpdate, setUpdate, textOf, type Fields} from './records';
import type {NumberedUpdate, Vault, Write} from './Vault';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_REACTIONS, REPORT_NAME_VALUE_PAIRS, NEXT_STEP, REPORT_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** People without a name are called by their address or telephone number. */
const LOGIN = /@|^\+?[\d\s()-]+$/;

/** Hears of every numbered update; `exceptSocketID` names the connection that has it from its own reply. */
export type UpdateListener = (accountID: number, update: NumberedUpdate, exceptSocketID?: string) => void;

/** All records, and who sees which. A record is everybody's copy with the account's own copy laid over it. */
export class World {
    readonly index = new Directory();
    private readonly listeners = new Set<UpdateListener>();

    constructor(readonly vault: Vault) {
        this.index.rebuild(vault.entries('shared'));
    }

    onUpdate(listener: UpdateListener) {
        this.listeners.add(listener);
    }

    shared(key: string): Fields {
        return fieldsAt(this.vault.read('shared', key));
    }

    /** A record as one account sees it. */
    view(accountID: number, key: string): unknown {
        const shared = this.vault.read('shared', key);
        const own = this.vault.read(`${accountID}`, key);
        return partFor(this, accountID, key, own === undefined ? shared : merged(shared, own));
    }

    report(reportID: string): Fields | undefined {
        const report = this.shared(`${REPORT}${reportID}`);
        return report.reportID ? report : undefined;
    }

    /** The threads, tasks and reports of expenses that hang from a report. */
    reportsBelow(reportID: string): Fields[] {
        return [...(this.index.reportsBelow.get(reportID) ?? [])].flatMap((childID) => {
            const child = this.report(childID);
            return child?.parentReportID === reportID ? [child] : [];
        });
    }

    canSee(accountID: number, home: Home): boolean {
        return this.index.homesOfAccount.get(accountID)?.has(home) ?? false;
    }

    /** The logins that lead to an account besides the one by which others know it, such as that of an account merged into it. */
    furtherLogins(): Map<string, number> {
        return new Map(
            this.vault.entries('service', 'account_').flatMap(([key, account]) => {
                const logins = fieldsAt(account).secondaryLogins;
                return Array.isArray(logins) ? logins.map((login) => [textOf(login), Number(key.slice('account_'.length))] as const) : [];
            }),
        );
    }

    /** Those who act for somebody, and those for whom they act. */
    delegationsOf(accountID: number): number[] {
        const {delegates, delegators} = fieldsAt(this.vault.read(`${accountID}`, LODEXKEYS.ACCOUNT), 'delegatedAccess');
        return [delegates, delegators].flatMap(listOf).flatMap(({email}) => this.index.accountOfLogin.get(textOf(email)) ?? []);
    }

    /** Whether two people share a chat, a workspace or an account. Others may learn little of each other by an ID, which can be guessed. */
    knows(accountID: number, otherID: number): boolean {
        if (accountID === VISITOR_ID) {
            return false;
        }
        return (
            accountID === otherID ||
            [...(this.index.homesOfAccount.get(accountID) ?? [])].some((home) => this.canSee(otherID, home)) ||
            this.delegationsOf(accountID).includes(otherID)
        );
    }

    /** What somebody may learn of another person. Strangers learn no login. */
    detailsFor(viewerID: number, accountID: number): Fields {
        const details = fieldsAt(this.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)[accountID]);
        return this.knows(viewerID, accountID)
            ? details
            : omit(details, ['login', 'status', ...(LOGIN.test(textOf(details.displayName)) ? ['displayName'] : [])]);
    }

    /**
     * Those who have written some of these entries for others, for whoever reads them: they may be in none of the reader's chats. Who has
     * written in the reader's own account is no stranger to them, also once they can't any more.
     */
    delegatesIn(readerID: number, entries: readonly unknown[]): Fields {
        const delegated = entries.map((entry) => fieldsAt(entry)).filter(({delegateAccountID}) => delegateAccountID);
        const idsIn = (some: Fields[]) => new Set(some.map(({delegateAccountID}) => Number(delegateAccountID)));
        const own = idsIn(delegated.filter(({actorAccountID}) => actorAccountID === readerID));
        const everybody = this.shared(LODEXKEYS.PERSONAL_DETAILS_LIST);
        return Object.fromEntries(
            [...idsIn(delegated)].map((accountID) => [
                accountID,
                own.has(accountID) ? everybody[accountID] : this.detailsFor(readerID, accountID),
            ]),
        );
    }

    private introduceDelegates(readerID: number, entries: readonly unknown[]): LodexUpdate[] {
        const delegates = this.delegatesIn(readerID, entries);
        return Object.keys(delegates).length > 0 ? [mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, delegates)] : [];
    }

    homesOf(accountID: number, kind: 'report_' | 'policy_'): string[] {
        return [...(this.index.homesOfAccount.get(accountID) ?? [])]
            .filter((home) => home.startsWith(kind))
            .map((home) => home.slice(kind.length));
    }

    adminsOfFund(fundID: number): Set<number> {
        return this.index.funds.get(fundID)?.admins ?? new Set();
    }

    /** A fund's card lists, feeds and card programme. */
    recordsOfFund(fundID: number): Array<[string, unknown]> {
        return FUND_FAMILIES.flatMap((prefix) => this.vault.entries('shared', `${prefix}${fundID}`)).filter(
            ([key]) => fundOfKey(key) === fundID,
        );
    }

    /** People who have never signed in have no client that must be told. */
    hasClients(accountID: number): boolean {
        return this.vault.read('service', `account_${accountID}`) !== undefined;
    }

    /** Nobody comes back into a closed account. */
    isClosed(accountID: number): boolean {
        return !!fieldsAt(this.vault.read('service', `account_${accountID}`)).isClosed;
    }

    /** Runs one change, keeps it, and tells everybody who sees it. Gives the actor's own update. Work that throws changes nothing. */
    change<Result>(
        work: (change: Change) => Result,
        actorID?: number,
        socketID?: string,
        delegation?: Delegation,
    ): {result: Result; update?: NumberedUpdate} {
        const change = new Change(this, delegation);
        let result: Result;
        let numbered: Map<number, NumberedUpdate>;
        try {
            result = work(change);
            numbered = change.writes.length ? this.vault.keep(change.writes, this.updatesFor(change)) : new Map();
        } catch (error) {
            change.takeBack();
            this.vault.noteFailure(error);
            throw error;
        }
        for (const [accountID, update] of numbered) {
            for (const listener of this.listeners) {
                listener(accountID, update, accountID === actorID ? socketID : undefined);
            }
        }
        for (const sequel of change.sequels) {
            sequel();
        }
        return {result, update: actorID === undefined ? undefined : numbered.get(actorID)};
    }

    /** All records that come into sight with a report or workspace, and go with it. */
    private keysWith(home: Home): string[] {
        const id = home.slice(home.indexOf('_') + 1);
        if (home.startsWith('policy_')) {
            return [POLICY, POLICY_CATEGORIES, POLICY_TAGS].map((prefix) => `${prefix}${id}`);
        }
        return [
            ...[REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS, NEXT_STEP, REPORT_VIOLATIONS].map((prefix) => `${prefix}${id}`),
            ...Object.keys(this.shared(`${REPORT_ACTIONS}${id}`)).map((actionID) => `${REPORT_ACTIONS_REACTIONS}${actionID}`),
            ...[...(this.index.transactionsOfReport.get(id) ?? [])].flatMap((transactionID) => [
                `${TRANSACTION}${transactionID}`,
                `${TRANSACTION_VIOLATIONS}${transactionID}`,
            ]),
        ];
    }

    /** Everything that an account needs when a report or workspace comes into its sight. */
    introduction(accountID: number, home: Home): LodexUpdate[] {
        const report = this.shared(home);
        // Whoever has begun a report has guessed its next step, also where nothing follows
        const [nextStepKey, hasGuess] = [home.replace(REPORT, NEXT_STEP), report.type === CONST.REPORT.TYPE.EXPENSE];
        const updates = this.keysWith(home)
            .map((key) => setUpdate(key, this.view(accountID, key) ?? (hasGuess && key === nextStepKey ? null : undefined)))
            .filter((update) => update.value !== undefined);
        const isGuest = !!report.parentReportID && !this.canSee(accountID, `report_${textOf(report.parentReportID)}`);
        return [
            ...this.introduceDelegates(
                accountID,
                updates.flatMap(({key, value}) => (key.startsWith(REPORT_ACTIONS) ? Object.values(fieldsAt(value)) : [])),
            ),
            mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, this.peopleSeeing(accountID, [home])),
            ...updates,
            ...(isGuest ? this.nameOfThread(accountID, report) : []),
        ];
    }

    /** The message or expense that names a thread, for somebody who is in the thread only. It is no news, as a merged entry would be. */
    private nameOfThread(accountID: number, thread: Fields): LodexUpdate[] {
        const entry = entryAbove(this, accountID, thread);
        if (!entry) {
            return [];
        }
        const value = {[`${REPORT_ACTIONS}${textOf(thread.parentReportID)}`]: {[textOf(entry.reportActionID)]: entry}};
        const expenseID = expenseAbove(this, accountID, thread);
        const expenseKeys = expenseID ? [`${TRANSACTION}${expenseID}`, `${TRANSACTION_VIOLATIONS}${expenseID}`] : [];
        return [
            ...this.introduceDelegates(accountID, [entry]),
            {lodexMethod: LODEX_METHOD.MERGE_DARUZUZION, key: REPORT_ACTIONS, value},
            ...expenseKeys.map((key) => setUpdate(key, this.view(accountID, key) ?? null)),
        ];
    }

    /** The people whom somebody meets where they read. */
    peopleFor(viewerID: number, accountIDs: Iterable<number>): Fields {
        const everybody = this.shared(LODEXKEYS.PERSONAL_DETAILS_LIST);
        const detailsOf = (accountID: number) =>
            viewerID === VISITOR_ID && everybody[accountID] ? this.detailsFor(viewerID, accountID) : everybody[accountID];
        return Object.fromEntries(Array.from(accountIDs, (accountID) => [accountID, detailsOf(accountID)]));
    }

    peopleSeeing(viewerID: number, homes: Iterable<Home>): Fields {
        return this.peopleFor(viewerID, new Set([...homes].flatMap((home) => [...this.index.accountsSeeing(home)])));
    }

    private updatesFor(change: Change): News['updates'] {
        const news = new News();
        const tell = (accountID: number, findUpdates: () => LodexUpdate[]) => {
            if (this.hasClients(accountID)) {
                news.tell(accountID, findUpdates);
            }
        };
        const introduced = new Set<string>();
        for (const [home, before] of change.seenBefore) {
            const [present, newcomers] = partition([...this.index.accountsSeeing(home)], (accountID) => before.has(accountID));
            for (const accountID of newcomers) {
                introduced.add(`${accountID} ${home}`);
                tell(accountID, () => this.introduction(accountID, home));
            }
            if (newcomers.length > 0) {
                // They may never have met
                for (const accountID of present) {
                    tell(accountID, () => [mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, this.peopleFor(accountID, newcomers))]);
                }
            }
        }
        for (const [fundID, before] of change.adminsBefore) {
            const now = this.adminsOfFund(fundID);
            for (const accountID of [...before, ...now].filter((admin) => before.has(admin) !== now.has(admin))) {
                const isAdmin = now.has(accountID);
                tell(accountID, () => this.recordsOfFund(fundID).map(([key, value]) => setUpdate(key, isAdmin ? value : null)));
            }
        }
        for (const write of change.writes) {
            const home = this.index.homeOf(write.key);
            // What a chat begins with is news to the others in it, as it would be in an older one
            const isEntry = write.method === LODEX_METHOD.MERGE && write.key.startsWith(REPORT_ACTIONS);
            const isFirstWord = !!home && isEntry && change.seenBefore.get(home)?.size === 0;
            for (const accountID of this.accountsFor(write, home)) {
                if (!home || isFirstWord || !introduced.has(`${accountID} ${home}`)) {
                    tell(accountID, () => this.updateFor(accountID, write));
                }
            }
            for (const [accountID, thread] of this.guestsBelow(write)) {
                tell(accountID, () => this.nameOfThread(accountID, thread));
            }
        }
        for (const [accountID, update] of change.told) {
            tell(accountID, () => [update]);
        }
        for (const [accountID, key] of this.expensesSeenAnew(change)) {
            tell(accountID, () => [setUpdate(key, this.view(accountID, key) ?? null)]);
        }
        for (const [accountID, child] of this.readersWithNewParents(change)) {
            const reportID = textOf(child.reportID);
            if (!introduced.has(`${accountID} report_${reportID}`)) {
                const hasParentAccess = mayRead(this, accountID, textOf(child.parentReportID)) ? null : false;
                tell(accountID, () => [mergeUpdate(`${REPORT}${reportID}`, {hasParentAccess})]);
            }
        }
        // Last, since leaving may have written something more into the record, such as when it was read
        for (const [home, before] of change.seenBefore) {
            const now = this.index.accountsSeeing(home);
            for (const accountID of before) {
                // Whoever is led on from there to another chat needs the record for that
                const isLedOn = !!fieldsAt(this.vault.read(`${accountID}`, home)).preexistingReportID;
                if (!now.has(accountID) && !isLedOn) {
                    // Those of a record that has ended were dealt with by whoever ended it
                    tell(accountID, () =>
                        (this.vault.read('shared', home) ? this.keysWith(home) : [home]).map((key) => setUpdate(key, null)),
                    );
                }
            }
        }
        return news.updates;
    }

    /** Those who are in the thread of a changed entry, but not in its chat, with that thread. */
    private guestsBelow({scope, key, value}: Write): Array<[accountID: number, thread: Fields]> {
        if (scope !== 'shared' || !key.startsWith(REPORT_ACTIONS) || !isFields(value)) {
            return [];
        }
        const [entries, insiders] = [this.shared(key), this.index.accountsSeeing(`report_${key.slice(REPORT_ACTIONS.length)}`)];
        return Object.keys(value).flatMap((actionID) => {
            const thread = threadOn(this, fieldsAt(entries[actionID]));
            const readers = thread ? [...this.index.accountsSeeing(`report_${textOf(thread.reportID)}`)] : [];
            return readers.flatMap((accountID): Array<[number, Fields]> =>
                thread && !insiders.has(accountID) ? [[accountID, thread]] : [],
            );
        });
    }

    /** What invoices bill, for their customers who have come into the workspace that sends them, or left it: they get more of it there. */
    private expensesSeenAnew({seenBefore}: Change): Array<[accountID: number, key: string]> {
        const isSentBy = (home: Home, reportID: string) => {
            const {type, policyID} = this.report(reportID) ?? {};
            return type === CONST.REPORT.TYPE.INVOICE && home === `policy_${textOf(policyID)}`;
        };
        return [...seenBefore].flatMap(([home, before]) =>
            (home.startsWith(POLICY) ? xor([...before], [...this.index.accountsSeeing(home)]) : []).flatMap((accountID) =>
                this.homesOf(accountID, 'report_')
                    .filter((reportID) => isSentBy(home, reportID))
                    .flatMap((reportID) => [...(this.index.transactionsOfReport.get(reportID) ?? [])])
                    .map((transactionID): [number, string] => [accountID, `${TRANSACTION}${transactionID}`]),
            ),
        );
    }

    /** Those for whom a chat has opened or closed from whose threads, tasks or reports they read one, with that one. */
    private readersWithNewParents({seenBefore, writes}: Change): Array<[accountID: number, child: Fields]> {
        const below = (reportID: string, isConcerned: (accountID: number) => boolean): Array<[number, Fields]> =>
            this.reportsBelow(reportID).flatMap((child) => {
                const childID = textOf(child.reportID);
                const readers = [...this.index.accountsSeeing(`report_${childID}`)].filter(isConcerned);
                return [...readers.map((accountID): [number, Fields] => [accountID, child]), ...below(childID, isConcerned)];
            });
        const opened = new Set(writes.flatMap(({key, value}) => (fieldsAt(value).visibility === undefined ? [] : key)));
        return [...seenBefore].flatMap(([home, before]) => {
            const now = this.index.accountsSeeing(home);
            const changed = new Set([...before, ...now].filter((accountID) => before.has(accountID) !== now.has(accountID)));
            const isForAll = opened.has(home);
            const id = home.slice(home.indexOf('_') + 1);
            const roots = home.startsWith(POLICY) ? [...(this.index.roomsOfPolicy.get(id) ?? [])] : [id];
            return changed.size > 0 || isForAll
                ? roots.flatMap((root) => below(root, (accountID) => isForAll || changed.has(accountID)))
                : [];
        });
    }

    private accountsFor({scope, key, value}: Write, home: Home | undefined): Iterable<number> {
        if (scope === 'service') {
            return [];
        }
        if (scope !== 'shared') {
            // What somebody has noted of a report waits there until they come into it
            const isClosed = key.startsWith(REPORT) && home && this.vault.read('shared', key) && !this.canSee(Number(scope), home);
            return isClosed ? [] : [Number(scope)];
        }
        if (key === LODEXKEYS.PERSONAL_DETAILS_LIST) {
            const accountIDs = Object.keys(fieldsAt(value)).map(Number);
            const homes = [...new Set(accountIDs.flatMap((accountID) => [...(this.index.homesOfAccount.get(accountID) ?? [])]))];
            return new Set([
                ...accountIDs,
                ...accountIDs.flatMap((accountID) => this.delegationsOf(accountID)),
                ...homes.flatMap((shared) => [...this.index.accountsSeeing(shared)]),
            ]);
        }
        return home ? this.index.accountsSeeing(home) : this.adminsOfFund(fundOfKey(key) ?? 0);
    }

    /** A record set anew would wipe out what is the account's own in it. Nobody hears of a whisper to others. */
    private updateFor(accountID: number, {scope, method, key, value}: Write): LodexUpdate[] {
        if (accountID === VISITOR_ID && key === LODEXKEYS.PERSONAL_DETAILS_LIST) {
            return [mergeUpdate(key, this.peopleFor(accountID, Object.keys(fieldsAt(value)).map(Number)))];
        }
        const needsWhole =
            method === LODEX_METHOD.SET && value !== null && (scope !== 'shared' || this.vault.read(`${accountID}`, key) !== undefined);
        const part = needsWhole ? this.view(accountID, key) : partFor(this, accountID, key, value);
        const isNothing = method === LODEX_METHOD.MERGE && part !== value && isFields(part) && Object.keys(part).length === 0;
        const delegates = key.startsWith(REPORT_ACTIONS) ? this.introduceDelegates(accountID, Object.values(fieldsAt(part))) : [];
        return isNothing ? [] : [...delegates, {lodexMethod: method, key, value: part}];
    }
}
