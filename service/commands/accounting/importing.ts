import {dropRightWhile, keyBy} from 'es-toolkit';
import {CONNECTION_SETTINGS} from '@src/constants/connectionSettings';
import type {Setting} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import type {PolicyTagList} from '@src/types/lodex/workspaces/PolicyTag';
import {expensesOf, isUndecided, levelsOf} from '../../books';
import {fieldsAt, type Fields} from '../../store/records';
import {categoriesOf, changeCategories} from '../workspaces/categories';
import {switchFeature} from '../workspaces/features';
import {accountFor} from '../workspaces/members';
import {addMembers} from '../workspaces/membership';
import {changeTagLists, tagListsOf} from '../workspaces/tags';
import {entryOf, forAll} from '../workspaces/values';
import {reportsOf, undecidedReportsOf, type StoredPolicy, type Workspace} from '../workspaces/workspace';
import {DIMENSIONS, EMPLOYEES, EXPENSE_ACCOUNTS, TAX_RATES} from './trialCompany';

/** Brings into a workspace what its connection's settings ask for, and takes back what they no longer do. */

type Mappings = Array<[name: string, mapping: string | undefined]>;

const asTags = (isOn: boolean | undefined) => (isOn ? 'TAG' : undefined);

function mappingsOf({connections = {}}: StoredPolicy): Mappings {
    const {quickbooksOnline: online, quickbooksDesktop: desktop, xero, intacct, netsuite} = connections;
    const {mapping, customLists = [], customSegments = []} = netsuite?.options?.config?.syncOptions ?? {};
    const standard = {...desktop?.config?.mappings, ...intacct?.config?.mappings, ...mapping};
    const tracked = xero?.config?.importTrackingCategories ? (xero.data?.trackingCategories ?? []) : [];
    return [
        ['Departments', standard.departments],
        ['Classes', standard.classes ?? online?.config?.syncClasses],
        ['Locations', standard.locations ?? online?.config?.syncLocations],
        ['Customers', standard.customers ?? online?.config?.syncCustomers ?? asTags(xero?.config?.importCustomers)],
        ['Projects', standard.projects ?? standard.jobs],
        ['Items', asTags(desktop?.config?.importItems)],
        ...tracked.map(({id, name}): Mappings[0] => [name, xero?.config?.mappings?.[`${CONST.XERO_CONFIG.TRACKING_CATEGORY_PREFIX}${id}`]]),
        ...(standard.dimensions ?? []).map((entry): Mappings[0] => [entry.dimension, entry.mapping]),
        ...customLists.map((entry): Mappings[0] => [entry.listName, entry.mapping]),
        ...customSegments.map((entry): Mappings[0] => [entry.segmentName, entry.mapping]),
    ];
}

/** The names of the dimensions that are used in one way. A name that the trial's books don't know brings nothing. */
const mappedAs = (policy: StoredPolicy, wanted: string) =>
    mappingsOf(policy).flatMap(([name, mapping]) => (mapping === wanted && entryOf(DIMENSIONS, name) ? [name] : []));

const noteOf = (kind: 'tags' | 'fields', policyID: string) => `imported_${kind}_${policyID}`;

/** What stayed when a connection ended is the workspace's own, and no later one takes it back. */
export function keepEarlierImports({change, policyID}: Workspace) {
    change.note(noteOf('tags', policyID), null);
    change.note(noteOf('fields', policyID), null);
}

/** What the connection has brought, so that nothing else is ever taken back. */
function exchange({service, change, policyID}: Workspace, kind: 'tags' | 'fields', wanted: string[], present: string[]) {
    const note = noteOf(kind, policyID);
    const noted = service.world.vault.read('service', note);
    const before = (Array.isArray(noted) ? noted.map(String) : []).filter((name) => present.includes(name));
    const added = wanted.filter((name) => !present.includes(name));
    const removed = before.filter((name) => !wanted.includes(name));
    if (added.length + removed.length > 0) {
        change.note(note, [...before.filter((name) => wanted.includes(name)), ...added]);
    }
    return {added, removed};
}

/**
 * An expense's tags go by the position of their lists, so they move with them. What was approved loses nothing:
 * a tag whose list has gone waits behind the others, and takes its place again when the list comes back.
 */
function realignExpenses(workspace: Workspace, before: readonly PolicyTagList[], after: readonly PolicyTagList[]) {
    const oldLevels = after.map((list) => before.findIndex(({name}) => name === list.name));
    for (const report of reportsOf(workspace)) {
        const isOpen = report.type === CONST.REPORT.TYPE.EXPENSE && isUndecided(report);
        for (const {transactionID, tag = ''} of expensesOf(workspace.service.world, report.reportID)) {
            const levels = levelsOf(tag);
            const loose = levels.filter((name, level) => name && !oldLevels.includes(level));
            const placed = after.map(
                ({tags}, level) => levels[oldLevels[level] ?? -1] || (loose.find((name) => entryOf(tags, name)) ?? ''),
            );
            const waiting = isOpen ? [] : loose.filter((name) => !placed.includes(name));
            const realigned = dropRightWhile([...placed, ...waiting], (name) => !name).join(':');
            if (realigned !== tag) {
                workspace.change.merge(`${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}`, {tag: realigned});
            }
        }
    }
}

function importTags(workspace: Workspace) {
    const before = tagListsOf(workspace);
    const {added, removed} = exchange(
        workspace,
        'tags',
        mappedAs(workspace.policy, 'TAG'),
        // An empty list counts as none: it gives way, or is filled again
        before.filter(({tags}) => Object.keys(tags).length > 0).map(({name}) => name),
    );
    if (added.length + removed.length === 0) {
        return;
    }
    const kept = before.filter(({name, tags}) => !removed.includes(name) && Object.keys(tags).length > 0);
    const brought = added.map((name) => ({
        name,
        required: false,
        tags: Object.fromEntries((DIMENSIONS[name] ?? []).map((tag) => [tag, {name: tag, enabled: true}])),
    }));
    const lists = [...kept, ...brought].map((list, orderWeight) => ({...list, orderWeight}));
    changeTagLists(workspace, {
        ...forAll(
            before.map(({name}) => name),
            null,
        ),
        ...(lists.length > 0 ? keyBy(lists, ({name}) => name) : CONST.POLICY.DEFAULT_TAG_LIST),
    });
    workspace.update({
        hasMultipleTagLists: lists.length > 1,
        requiresTag: !!workspace.policy.requiresTag && lists.some(({required}) => required),
        ...(added.length > 0 && {areTagsEnabled: true}),
    });
    realignExpenses(workspace, before, lists);
}

function importReportFields(workspace: Workspace, origin: ConnectionName) {
    const {fieldList = {}} = workspace.policy;
    const {added, removed} = exchange(
        workspace,
        'fields',
        mappedAs(workspace.policy, 'REPORT_FIELD'),
        Object.values(fieldList).map(({name}) => name),
    );
    const idOf = (name: string) => `field_id_${name.toUpperCase().replaceAll(' ', '_')}`;
    const change: Fields = forAll(
        removed.map((name) => `tallivo_${idOf(name)}`),
        null,
    );
    for (const [position, name] of added.entries()) {
        const values = DIMENSIONS[name] ?? [];
        const fixed = {type: 'dropdown', target: 'expense', deletable: false, orderWeight: Object.keys(fieldList).length + position + 1};
        change[`tallivo_${idOf(name)}`] = {
            ...fixed,
            fieldID: idOf(name),
            name,
            origin,
            values,
            defaultValue: values[0],
            disabledOptions: values.map(() => false),
        };
    }
    if (Object.keys(change).length === 0) {
        return;
    }
    workspace.update({fieldList: change, ...(added.length > 0 && {areReportFieldsEnabled: true})});
    for (const {reportID} of undecidedReportsOf(workspace)) {
        workspace.change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {fieldList: change});
    }
}

/** Whether a connection has one of these settings, and it is on. */
function isOn({policy}: Pick<Workspace, 'policy'>, connection: ConnectionName, ...names: string[]): boolean {
    const settings: Partial<Record<string, Setting>> = CONNECTION_SETTINGS[connection];
    return names.some((name) => {
        const {home = [], path = []} = settings[name] ?? {};
        return fieldsAt(policy, ...home, ...path.slice(0, -1))[path.at(-1) ?? ''] === true;
    });
}

/** Rates that are no longer imported are disabled, not removed, since expenses may carry them. */
function importTaxes(workspace: Workspace, connection: ConnectionName) {
    const isWanted = isOn(workspace, connection, 'syncTax', 'importTaxRates');
    const codes = Object.keys(TAX_RATES);
    if (isWanted) {
        switchFeature(workspace, 'tax', true);
        workspace.update({taxRates: {taxes: TAX_RATES}});
    }
    if (codes.every((code) => workspace.policy.taxRates?.taxes[code])) {
        workspace.update({taxRates: {taxes: forAll(codes, {isDisabled: !isWanted})}});
    }
}

/** What follows at once from a changed setting. */
export function importCodes(workspace: Workspace, connection: ConnectionName) {
    importTags(workspace);
    importReportFields(workspace, connection);
    importTaxes(workspace, connection);
}

/** The trial's chart of accounts has the workspace's own categories and a few more, so that nothing in use is lost. */
export function importAll(workspace: Workspace, connection: ConnectionName) {
    const enabled = connection === 'intacct' || isOn(workspace, connection, 'enableNewCategories');
    const accounts = Object.entries(EXPENSE_ACCOUNTS).filter(([name]) => !categoriesOf(workspace)[name]);
    changeCategories(workspace, Object.fromEntries(accounts.map(([name, code]) => [name, {name, enabled, 'GL Code': code}])));
    if (!workspace.policy.areCategoriesEnabled) {
        switchFeature(workspace, 'areCategoriesEnabled', true);
    }
    importCodes(workspace, connection);
    const newcomers = EMPLOYEES.filter((login) => !workspace.policy.employeeList?.[login]);
    if (newcomers.length > 0 && isOn(workspace, connection, 'syncPeople', 'importEmployees')) {
        addMembers(
            workspace,
            newcomers.map((login) => ({accountID: accountFor(workspace, login), role: CONST.POLICY.ROLE.USER})),
        );
    }
}
