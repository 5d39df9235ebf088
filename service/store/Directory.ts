import {partition} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {fieldsAt, isFields, listOf, textOf} from './records';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_REACTIONS, REPORT_NAME_VALUE_PAIRS, NEXT_STEP, REPORT_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

const REPORT_FAMILIES = [REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS, NEXT_STEP, REPORT_VIOLATIONS];
const POLICY_FAMILIES = [POLICY, POLICY_CATEGORIES, POLICY_TAGS];

/** Cards, feeds and card programmes. The ID of a workspace's fund follows the prefix, and only its admins see them. */
export const FUND_FAMILIES = [
    LODEXKEYS.DARUZUZION.WORKSPACE_CARDS_LIST,
    LODEXKEYS.DARUZUZION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER,
    LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS,
    LODEXKEYS.DARUZUZION.TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION,
    LODEXKEYS.DARUZUZION.TALLIVO_CARD_CONTINUOUS_RECONCILIATION_CONNECTION,
];

export const fundOfKey = (key: string) => Number.parseInt(suffixOf(key, FUND_FAMILIES) ?? '', 10) || undefined;

/** The account that all visitors share. It is in no chat, and sees those that are public. */
export const VISITOR_ID = 99_999;

/** The private part of an uploaded file's address. */
export const FILE_ADDRESS = /\/files\/([\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12})/g;
/** The same where HTML leads there. What only reads like an address may have been put together from parts that did not. */
const LINKED_FILE = new RegExp(`="[^"<>]*${FILE_ADDRESS.source}`, 'g');

/** What a record belongs to: who sees the report or workspace sees the record. */
export type Home = `report_${string}` | `policy_${string}`;

function suffixOf(key: string, prefixes: readonly string[]): string | undefined {
    const prefix = prefixes.find((candidate) => key.startsWith(candidate));
    return prefix === undefined ? undefined : key.slice(prefix.length);
}

function addTo<Key, Value>(map: Map<Key, Set<Value>>, key: Key, value: Value) {
    const values = map.get(key);
    if (values) {
        values.add(value);
    } else {
        map.set(key, new Set([value]));
    }
}

/** Finds people, their chats and the chat of an entry without reading every record. */
export class Directory {
    readonly reportOfAction = new Map<string, string>();
    readonly reportOfTransaction = new Map<string, string>();
    readonly transactionsOfReport = new Map<string, Set<string>>();
    readonly homesOfAccount = new Map<number, Set<Home>>();
    readonly accountOfLogin = new Map<string, number>();
    /** What hangs from a report, or once did. */
    readonly reportsBelow = new Map<string, Set<string>>();
    /** The rooms that people have made in a workspace, whoever is in them. */
    readonly roomsOfPolicy = new Map<string, Set<string>>();
    /** By `workspaceAccountID`. */
    readonly funds = new Map<number, {policyID: string; admins: Set<number>}>();
    /** Where the address of an uploaded file stands, or stood: the keys of records, those of entries with the entry's ID. */
    readonly placesOfFile = new Map<string, Set<{key: string; actionID?: string}>>();
    /** The key of the list in which a card stands, or stood. */
    readonly listOfCard = new Map<string, string>();
    private readonly accountsOfHome = new Map<Home, Set<number>>();

    /** Starts anew from all shared records. */
    rebuild(shared: Array<[string, unknown]>) {
        const {reportOfAction, reportOfTransaction, transactionsOfReport, homesOfAccount, accountOfLogin, accountsOfHome} = this;
        for (const map of [reportOfAction, reportOfTransaction, transactionsOfReport, homesOfAccount, accountOfLogin, accountsOfHome]) {
            map.clear();
        }
        this.placesOfFile.clear();
        this.reportsBelow.clear();
        this.roomsOfPolicy.clear();
        this.funds.clear();
        this.listOfCard.clear();
        // Workspaces name their members by login, so people come first.
        for (const [key, value] of partition(shared, ([name]) => name === LODEXKEYS.PERSONAL_DETAILS_LIST).flat()) {
            this.note(key, value, value);
        }
    }

    accountsSeeing(home: Home): Set<number> {
        return new Set(this.accountsOfHome.get(home));
    }

    homeOf(key: string): Home | undefined {
        const policyID = suffixOf(key, POLICY_FAMILIES);
        if (policyID !== undefined) {
            return `policy_${policyID}`;
        }
        const actionID = suffixOf(key, [REPORT_ACTIONS_REACTIONS]);
        const transactionID = suffixOf(key, [TRANSACTION, TRANSACTION_VIOLATIONS]);
        const reportID =
            suffixOf(key, REPORT_FAMILIES) ??
            (actionID !== undefined ? this.reportOfAction.get(actionID) : undefined) ??
            (transactionID !== undefined ? this.reportOfTransaction.get(transactionID) : undefined);
        return reportID === undefined ? undefined : `report_${reportID}`;
    }

    /** Takes in a shared record as it now stands; `change` is the part that was written. */
    note(key: string, value: unknown, change: unknown) {
        if (key.startsWith(REPORT_ACTIONS)) {
            for (const [actionID, entry] of Object.entries(isFields(change) ? change : {})) {
                this.reportOfAction.set(actionID, key.slice(REPORT_ACTIONS.length));
                listOf(fieldsAt(entry).message).forEach(({html}) => this.noteFiles(html, {key, actionID}));
            }
        } else if (key.startsWith(REPORT)) {
            const people = Object.keys(fieldsAt(value, 'participants')).map(Number);
            const {visibility, chatType, parentReportID, policyID} = fieldsAt(value);
            this.noteFiles(fieldsAt(change).description, {key});
            const isPublic = visibility === CONST.REPORT.VISIBILITY.PUBLIC;
            if (parentReportID) {
                addTo(this.reportsBelow, textOf(parentReportID), key.slice(REPORT.length));
            } else if (chatType === CONST.REPORT.CHAT_TYPE.POLICY_ROOM) {
                addTo(this.roomsOfPolicy, textOf(policyID), key.slice(REPORT.length));
            }
            this.setAccounts(`report_${key.slice(REPORT.length)}`, isPublic ? [...people, VISITOR_ID] : people);
        } else if (key.startsWith(TRANSACTION)) {
            this.noteTransaction(key.slice(TRANSACTION.length), textOf(fieldsAt(value).reportID));
            this.noteFiles(fieldsAt(change, 'receipt').source, {key}, FILE_ADDRESS);
            this.noteFiles(fieldsAt(change, 'comment').comment, {key});
        } else if (key.startsWith(POLICY)) {
            const members = Object.keys(fieldsAt(value, 'employeeList')).map((login) => this.accountOfLogin.get(login));
            this.setAccounts(
                `policy_${key.slice(POLICY.length)}`,
                members.filter((accountID) => accountID !== undefined),
            );
            this.noteFund(key.slice(POLICY.length), value);
        } else if (key.startsWith(LODEXKEYS.DARUZUZION.WORKSPACE_CARDS_LIST)) {
            for (const cardID of Object.keys(fieldsAt(value))) {
                this.listOfCard.set(cardID, key);
            }
        } else if (key === LODEXKEYS.PERSONAL_DETAILS_LIST && isFields(change)) {
            for (const accountID of Object.keys(change)) {
                const login = textOf(fieldsAt(value, accountID).login);
                // An account that has given its login up to another has none
                if (login) {
                    this.accountOfLogin.set(login, Number(accountID));
                }
            }
        }
    }

    private noteFund(policyID: string, policy: unknown) {
        const fundID = Number(fieldsAt(policy).workspaceAccountID) || [...this.funds].find(([, fund]) => fund.policyID === policyID)?.[0];
        const admins = Object.entries(fieldsAt(policy, 'employeeList')).flatMap(([login, member]) =>
            fieldsAt(member).role === CONST.POLICY.ROLE.ADMIN ? (this.accountOfLogin.get(login) ?? []) : [],
        );
        if (fundID) {
            this.funds.set(fundID, {policyID, admins: new Set(admins)});
        }
    }

    private noteFiles(text: unknown, place: {key: string; actionID?: string}, address = LINKED_FILE) {
        for (const [, fileID = ''] of typeof text === 'string' ? text.matchAll(address) : []) {
            addTo(this.placesOfFile, fileID, place);
        }
    }

    private noteTransaction(transactionID: string, reportID: string) {
        this.transactionsOfReport.get(this.reportOfTransaction.get(transactionID) ?? '')?.delete(transactionID);
        if (reportID) {
            this.reportOfTransaction.set(transactionID, reportID);
            addTo(this.transactionsOfReport, reportID, transactionID);
        }
    }

    private setAccounts(home: Home, accountIDs: number[]) {
        for (const accountID of this.accountsOfHome.get(home) ?? []) {
            this.homesOfAccount.get(accountID)?.delete(home);
        }
        this.accountsOfHome.set(home, new Set(accountIDs));
        for (const accountID of accountIDs) {
            addTo(this.homesOfAccount, accountID, home);
        }
    }
}
