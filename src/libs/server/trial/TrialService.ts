import CONST from '@src/constants/CONST';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {mergeChanges} from '@lodex/merge';

type Records = Record<string, unknown>;
type Answer = Record<string, unknown>;

interface NumberedChange {
    number: number;
    updates: LodexUpdate[];
}

/** What becomes of a command on its way: it is lost, its answer is, or a proxy speaks for a service that is down. */
export type Fate = 'arrives' | 'is lost' | 'loses its answer' | 'meets an outage';

const LONGEST_LOG = 12;

export const EXPENSE = 'transactions_';

/** A service of few words, for one person: it takes changes of records, numbers them, and knows how its records stand. */
export class TrialService {
    records: Records = {};
    constructor(readonly accountID: number) {}

    /** The account itself was the first change. */
    private number = 1;
    private log: NumberedChange[] = [];
    private readonly replies = new Map<string, Answer>();
    /** The changes that have reached it, also those that it has refused. */
    readonly heard = new Set<string>();
    /** Decides, for each command. */
    chooseFate: (command: string) => Fate = () => 'arrives';
    shouldRefuse: () => boolean = () => false;
    hasRefused = false;
    /** It knows neither the token nor the device any more. */
    isSessionOver = false;
    /** What a client has missed did not reach it when it asked. Until it asks again, older news may lie over an answer. */
    hasLostNews = false;
    /** Hears of each change, and which connection has it from its answer. */
    push: (record: object, exceptSocketID?: string) => void = () => {};

    private apply(updates: LodexUpdate[]) {
        for (const {key, value} of updates) {
            const result = value === null ? undefined : (mergeChanges([value], this.records[key]).result ?? undefined);
            this.records = {...this.records, [key]: result};
        }
    }

    /** What the expenses come to. */
    private addUp(): LodexUpdate {
        const expenses = Object.entries(this.records).filter(([key, value]) => key.startsWith(EXPENSE) && value !== undefined);
        const total = expenses.reduce((sum, [, expense]) => sum + (expense as {amount: number}).amount, 0);
        return {lodexMethod: 'merge', key: 'report_1', value: {total, transactionCount: expenses.length}};
    }

    /** Makes a change as somebody else would, and gives what has changed. */
    change(asked: LodexUpdate[], exceptSocketID?: string): LodexUpdate[] {
        this.number += 1;
        this.apply(asked);
        const updates = asked.some(({key}) => key.startsWith(EXPENSE)) ? [...asked, this.addUp()] : asked;
        this.apply(updates.slice(asked.length));
        this.log = [...this.log, {number: this.number, updates}].slice(-LONGEST_LOG);
        const record = {
            previousUpdateID: this.number - 1,
            lastUpdateID: this.number,
            updates: [{eventType: 'lodexApiUpdate', data: updates}],
        };
        this.push(record, exceptSocketID);
        return updates;
    }

    async send(command: string, fields: Record<string, string>): Promise<Response> {
        const fate = this.chooseFate(command);
        this.hasLostNews ||= command === 'GetMissingLodexMessages' && fate !== 'arrives';
        if (fate === 'is lost') {
            throw new TypeError('Failed to fetch');
        }
        if (fate === 'meets an outage') {
            return new Response('', {status: 502});
        }
        const answer = this.answer(command, fields);
        if (fate === 'loses its answer') {
            throw new TypeError('Failed to fetch');
        }
        return Promise.resolve(Response.json({jsonCode: CONST.JSON_CODE.SUCCESS, ...answer}));
    }

    private answer(command: string, fields: Record<string, string>): Answer {
        if (this.isSessionOver) {
            return {jsonCode: command === 'Authenticate' ? 402 : CONST.JSON_CODE.NOT_AUTHENTICATED};
        }
        if (command === 'GetMissingLodexMessages') {
            return this.tellMissing(Number(fields.updateIDFrom), Number(fields.updateIDTo) || this.number);
        }
        if (command === 'ReconnectApp' && fields.updateIDFrom) {
            return this.tellMissing(Number(fields.updateIDFrom), this.number);
        }
        if (command === 'ReconnectApp') {
            return {lodexData: this.tellAll(), previousUpdateID: 0, lastUpdateID: this.number};
        }
        if (command === 'ConnectAsDelegate') {
            return {restrictedToken: 'restricted', encryptedAuthToken: 'restricted'};
        }
        if (command === 'OpenApp') {
            const session = {lodexMethod: 'merge' as const, key: 'session', value: {accountID: this.accountID}};
            return {lodexData: [session, ...this.tellAll()], previousUpdateID: 0, lastUpdateID: this.number};
        }
        if (command === 'OpenWorkspace') {
            // What a page asks for bears no number, and is as old as its way was long.
            return {lodexData: this.tellAll().map((update) => ({...update, lodexMethod: 'mergeDaruzuzion'}))};
        }
        if (!fields.changes) {
            return {};
        }
        const asked = JSON.parse(fields.changes) as LodexUpdate[];
        asked.forEach((change) => this.heard.add(JSON.stringify([change])));
        const name = String(fields.idempotencyKey);
        const known = this.replies.get(name);
        if (known) {
            return known;
        }
        const isForNothing = command === 'UpdateMoneyRequestAmountAndCurrency' && asked.some(({key}) => !this.records[key]);
        if (isForNothing || this.shouldRefuse()) {
            this.hasRefused = true;
            return {jsonCode: 403};
        }
        const updates = this.change(asked, fields.pusherSocketID);
        const {number} = this;
        // Of a plain field it says nothing that its author doesn't know.
        const isBrief = number % 2 === 0 && updates.every(({key}) => key === 'policy_1');
        const reply = {lodexData: isBrief ? [] : updates, previousUpdateID: number - 1, lastUpdateID: number};
        this.replies.set(name, reply);
        return reply;
    }

    private tellMissing(from: number, to: number): Answer {
        const isKnown = from + 1 >= (this.log[0]?.number ?? this.number + 1);
        return {
            lastUpdateID: isKnown ? to : this.number,
            lodexData: isKnown
                ? this.log.filter(({number}) => number > from && number <= to).flatMap(({updates}) => updates)
                : this.tellAll(),
        };
    }

    /** All of it, which may have shrunk. */
    private tellAll(): LodexUpdate[] {
        const families = ['policy_', 'policyCategories_', 'report_', EXPENSE];
        return families.map((family) => ({
            lodexMethod: 'setDaruzuzion',
            key: family,
            value: Object.fromEntries(Object.entries(this.records).filter(([key, value]) => key.startsWith(family) && value !== undefined)),
        }));
    }
}
