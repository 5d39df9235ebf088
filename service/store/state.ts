import {mapValues, pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LODEX_METHOD} from '@src/constants/wire';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {sortedActions} from '../chats/chats';
import {introduceInvitees} from '../chats/invitees';
import {FUND_FAMILIES, type Home} from './Directory';
import {entryAbove, expenseAbove, isFor, partFor} from './reading';
import {fieldsAt, listOf, mergeUpdate, setUpdate, textOf, type Fields} from './records';
import {CURRENCY_COUNTRIES} from '../seed/currencies';
import type {Service} from '../Service';
import type {World} from './World';

const FAMILIES = LODEXKEYS.DARUZUZION;
const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_REACTIONS, POLICY, TRANSACTION, TRANSACTION_VIOLATIONS} = FAMILIES;
/** Chats that come with their latest entries; the others get theirs when they are opened. */
const CHATS_WITH_ACTIONS = 200;
const LATEST_ACTIONS = 20;

/** Records whose key is the family's prefix and an ID, as one account sees them. */
function recordsOf(world: World, accountID: number, prefix: string, ids: Iterable<string>): Fields {
    const records: Fields = {};
    for (const id of ids) {
        const record = world.view(accountID, `${prefix}${id}`);
        if (record !== undefined) {
            records[`${prefix}${id}`] = record;
        }
    }
    return records;
}

const mergeFamily = (prefix: string, records: Fields): LodexUpdate[] =>
    Object.keys(records).length ? [{lodexMethod: LODEX_METHOD.MERGE_DARUZUZION, key: prefix, value: records}] : [];

function family(world: World, accountID: number, prefix: string, ids: Iterable<string>): LodexUpdate[] {
    return mergeFamily(prefix, recordsOf(world, accountID, prefix, ids));
}

/** Every record of a family that an account sees: the client gives up the others, and what these lack. */
const wholeFamily = (prefix: string, records: Fields): LodexUpdate => ({
    lodexMethod: LODEX_METHOD.SET_DARUZUZION,
    key: prefix,
    value: records,
});

/** Some records: the client gives up what these lack. */
const wholeRecords = (records: Fields): LodexUpdate => ({lodexMethod: LODEX_METHOD.MULTI_SET, key: '', value: records});

/** Workspaces with their categories and tags. */
export function workspaceState(world: World, accountID: number, policyIDs: readonly string[]): LodexUpdate[] {
    return [POLICY, FAMILIES.POLICY_CATEGORIES, FAMILIES.POLICY_TAGS].flatMap((prefix) => family(world, accountID, prefix, policyIDs));
}

/** The cards, feeds and card programme of a workspace, for its admins. */
function recordsOfFund(world: World, accountID: number, policyID: string): Array<[string, unknown]> {
    const fundID = Number(world.shared(`${POLICY}${policyID}`).workspaceAccountID);
    return world.adminsOfFund(fundID).has(accountID) ? world.recordsOfFund(fundID) : [];
}

/** Merged, so that marks of changes on their way stay. */
export function fundState(world: World, accountID: number, policyID: string): LodexUpdate[] {
    return recordsOfFund(world, accountID, policyID).map(([key, value]) => mergeUpdate(key, value));
}

const isDeleted = (action: Fields) => listOf(action.message).some(({deleted}) => !!deleted);

type Entries = Record<string, Fields>;

/** The newest entries of the latest chats without a gap, and single others that a client needs or may not know to be deleted. */
function latestActions(world: World, accountID: number, reports: Fields[]): {latest: Entries; others: Entries} {
    const latest: Entries = {};
    const others: Entries = {};
    const add = (reportID: string, action: Fields, actions = others) => {
        (actions[`${REPORT_ACTIONS}${reportID}`] ??= {})[textOf(action.reportActionID)] = action;
    };
    for (const report of reports.slice(0, CHATS_WITH_ACTIONS)) {
        const reportID = textOf(report.reportID);
        const actions = sortedActions(world, reportID).filter((action) => isFor(accountID, action));
        actions.slice(0, LATEST_ACTIONS).forEach((action) => add(reportID, action, latest));
        actions
            .slice(LATEST_ACTIONS)
            .filter(isDeleted)
            .forEach((action) => add(reportID, action));
    }
    // A thread or money report is named and drawn from the entry that it hangs from.
    for (const report of reports) {
        const parent = entryAbove(world, accountID, report);
        if (parent) {
            add(textOf(report.parentReportID), parent);
        }
    }
    const seen = (entries: Entries) => mapValues(entries, (some, key) => fieldsAt(partFor(world, accountID, key, some)));
    return {latest: seen(latest), others: seen(others)};
}

/** Chats as a list shows them, with their people. Those of a room that somebody has only found come once they open it. */
export const chatState = (world: World, accountID: number, reportIDs: readonly string[]): LodexUpdate[] => [
    mergeUpdate(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        world.peopleSeeing(
            accountID,
            reportIDs.map((reportID): Home => `report_${reportID}`).filter((home) => world.canSee(accountID, home)),
        ),
    ),
    ...[REPORT, FAMILIES.REPORT_NAME_VALUE_PAIRS].flatMap((prefix) => family(world, accountID, prefix, reportIDs)),
];

function currencies(): Fields {
    return Object.fromEntries(
        Object.entries(CURRENCY_COUNTRIES).map(([currency, countries]) => {
            const format = new Intl.NumberFormat('en', {style: 'currency', currency, currencyDisplay: 'narrowSymbol'});
            const symbol = format.formatToParts(0).find(({type}) => type === 'currency')?.value ?? currency;
            // Amounts are hundredths, also in the few currencies that have thousandths
            const decimals = Math.min(format.resolvedOptions().maximumFractionDigits ?? 2, 2);
            const name = new Intl.DisplayNames('en', {type: 'currency'}).of(currency) ?? currency;
            return [currency, {name, symbol, decimals, countries: countries.split(' '), ISO4217: currency}];
        }),
    );
}

/** Everything that an account holds and sees. */
export function wholeState(service: Service, accountID: number, delegate?: string): LodexUpdate[] {
    const {world, accounts} = service;
    const isSingle = (key: string) => !Object.values(FAMILIES).some((prefix) => key.startsWith(prefix));
    const own = world.vault.entries(`${accountID}`).filter(([key]) => isSingle(key) && key !== LODEXKEYS.ACCOUNT);
    const reportIDs = world.homesOf(accountID, 'report_');
    const reports = reportIDs
        .map((reportID) => fieldsAt(world.view(accountID, `${REPORT}${reportID}`)))
        .sort((one, other) => (textOf(one.lastVisibleActionCreated) < textOf(other.lastVisibleActionCreated) ? 1 : -1));
    const policyIDs = world.homesOf(accountID, 'policy_');
    const transactionIDs = [
        ...reportIDs.flatMap((reportID) => [...(world.index.transactionsOfReport.get(reportID) ?? [])]),
        // Whoever is only in the thread of an expense does not see its report
        ...reports.map((report) => expenseAbove(world, accountID, report)),
    ];
    const ownTransactions = world.vault.entries(`${accountID}`, TRANSACTION).map(([key]) => key.slice(TRANSACTION.length));
    const {latest, others} = latestActions(world, accountID, reports);
    const actionIDs = [...Object.values(latest), ...Object.values(others)].flatMap((entries) => Object.keys(entries));
    const entries = [latest, others].flatMap(Object.values).flatMap(Object.values);
    const seen = (prefix: string, ids: Iterable<string>) => recordsOf(world, accountID, prefix, ids);
    // Of a workspace that somebody has asked to join, they have only their own note
    const joinRequests = Object.fromEntries(
        world.vault.entries(`${accountID}`, POLICY).filter(([, policy]) => fieldsAt(policy).isJoinRequestPending),
    );
    const funds = policyIDs.flatMap((policyID) => recordsOfFund(world, accountID, policyID));
    const homes = world.index.homesOfAccount.get(accountID) ?? new Set<Home>();
    const everybody = world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const {MANAGER_QUILLBY} = CONST.ACCOUNT_ID;
    const mayPractise = [world.view(accountID, LODEXKEYS.BETAS)].flat().includes(CONST.BETAS.NEWDECK_MANAGER_QUILLBY);
    const email = accounts.loginOf(accountID);
    const {validated, requiresTwoFactorAuth = false} = accounts.private(accountID) ?? {validated: false};
    return [
        mergeUpdate(LODEXKEYS.SESSION, {accountID, email}),
        mergeUpdate(LODEXKEYS.ACCOUNT, {
            primaryLogin: email,
            validated,
            requiresTwoFactorAuth,
            ...fieldsAt(world.vault.read(`${accountID}`, LODEXKEYS.ACCOUNT)),
            delegatedAccess: {
                ...fieldsAt(world.vault.read(`${accountID}`, LODEXKEYS.ACCOUNT), 'delegatedAccess'),
                delegate: delegate ?? null,
            },
        }),
        wholeRecords(Object.fromEntries(own)),
        setUpdate(LODEXKEYS.CURRENCY_LIST, currencies()),
        mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, {
            ...world.delegatesIn(accountID, entries),
            ...introduceInvitees(service, accountID, entries),
            // The login of a closed account may be that of another one by now
            ...mapValues(world.peopleSeeing(accountID, homes), (person) => (person ? {login: null, ...fieldsAt(person)} : person)),
            ...pick(everybody, world.delegationsOf(accountID).map(String)),
            [accountID]: everybody[accountID],
            [CONST.ACCOUNT_ID.VALETOR]: everybody[CONST.ACCOUNT_ID.VALETOR],
            ...(mayPractise && {[MANAGER_QUILLBY]: everybody[MANAGER_QUILLBY]}),
        }),
        wholeFamily(POLICY, {...joinRequests, ...seen(POLICY, policyIDs)}),
        ...[
            FAMILIES.POLICY_CATEGORIES,
            FAMILIES.POLICY_TAGS,
            FAMILIES.POLICY_RECENTLY_USED_CATEGORIES,
            FAMILIES.POLICY_RECENTLY_USED_TAGS,
            FAMILIES.POLICY_RECENTLY_USED_DESTINATIONS,
        ].map((prefix) => wholeFamily(prefix, seen(prefix, policyIDs))),
        ...FUND_FAMILIES.map((prefix) => wholeFamily(prefix, Object.fromEntries(funds.filter(([key]) => key.startsWith(prefix))))),
        ...[FAMILIES.DOMAIN, FAMILIES.SECURITY_GROUP, FAMILIES.SHARED_NVP_PRIVATE_ADMIN_ACCESS].map((prefix) =>
            wholeFamily(prefix, Object.fromEntries(world.vault.entries(`${accountID}`, prefix))),
        ),
        ...[REPORT, FAMILIES.REPORT_NAME_VALUE_PAIRS, FAMILIES.NEXT_STEP, FAMILIES.REPORT_VIOLATIONS].map((prefix) =>
            wholeFamily(prefix, seen(prefix, reportIDs)),
        ),
        wholeRecords(latest),
        ...mergeFamily(REPORT_ACTIONS, others),
        wholeRecords(seen(REPORT_ACTIONS_REACTIONS, actionIDs)),
        wholeFamily(TRANSACTION, seen(TRANSACTION, [...transactionIDs, ...ownTransactions])),
        wholeFamily(TRANSACTION_VIOLATIONS, seen(TRANSACTION_VIOLATIONS, transactionIDs)),
    ];
}
