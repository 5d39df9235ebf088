import {difference, intersection, keyBy, omitBy, sortBy, union, without} from 'es-toolkit';
import {CONNECTION_SETTINGS} from '@src/constants/connectionSettings';
import type {Setting} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import {presentName, tagOrderNote, tagsOf} from '../../books';
import {fieldsAt, merged, type Fields} from '../../store/records';
import {categoriesOf, changeCategories} from '../workspaces/categories';
import {switchEntries, switchFeature} from '../workspaces/features';
import {
    disabledRatesNote,
    givenNamesNote,
    givenNamesOf,
    importNotesOf,
    invitedEmployeesNote,
    lentFeaturesNote,
    namesIn,
} from '../workspaces/importNotes';
import {accountFor} from '../workspaces/members';
import {addMembers} from '../workspaces/membership';
import {changeField, fieldIDOf, fieldKeyOf, noteBirth} from '../workspaces/reportFields';
import {changeTagLists, changeTags, tagListsOf} from '../workspaces/tags';
import {realignExpenses} from '../workspaces/realignExpenses';
import {entryOf, forAll} from '../workspaces/values';
import {keepCodesUnder, undecidedReportsOf, type StoredPolicy, type Workspace} from '../workspaces/workspace';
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

/** What a connection has brought stays when it ends. It is the workspace's own then, until a later one imports it too. */
export function keepEarlierImports(workspace: Workspace) {
    const {change, policyID} = workspace;
    for (const {own, left} of (['tags', 'fields'] as const).map((kind) => importNotesOf(workspace, kind))) {
        change.note(left, union(namesIn(workspace, left), namesIn(workspace, own)));
        change.note(own, null);
    }
    change.note(disabledRatesNote(policyID), namesIn(workspace, disabledRatesNote(policyID)));
    change.note(lentFeaturesNote(policyID), null);
}

/**
 * Nobody can switch these features by hand while accounting brings something into them. So one that was off comes with the first import that
 * needs it, and goes with the last.
 */
function lendFeature(workspace: Workspace, feature: 'areTagsEnabled' | 'areReportFieldsEnabled' | 'tax', isNeeded: boolean) {
    const {policy, change, policyID} = workspace;
    const lent = namesIn(workspace, lentFeaturesNote(policyID));
    const isOn = feature === 'tax' ? policy.tax?.trackingEnabled : policy[feature];
    if (isNeeded ? !isOn : lent.includes(feature)) {
        if (feature === 'areTagsEnabled') {
            // The workspace's own tags stay disabled
            workspace.update({areTagsEnabled: isNeeded, requiresTag: isNeeded && tagListsOf(workspace).some(({required}) => required)});
        } else {
            switchFeature(workspace, feature, isNeeded);
        }
        change.note(lentFeaturesNote(policyID), isNeeded ? union(lent, [feature]) : without(lent, feature));
    }
}

/** Notes what the connection has brought or taken over from an earlier one, so that nothing else is ever taken back. */
function exchange(workspace: Workspace, kind: 'tags' | 'fields', wanted: string[], present: string[]) {
    const notes = importNotesOf(workspace, kind);
    const own = intersection(namesIn(workspace, notes.own), present);
    const left = intersection(namesIn(workspace, notes.left), present);
    const added = difference(wanted, present);
    workspace.change.note(notes.own, union(intersection(union(own, left), wanted), added));
    workspace.change.note(notes.left, difference(left, wanted));
    return {added, removed: difference(own, wanted)};
}

/** Where each tag list belongs, by its name. One that has gone keeps its place behind the list that it followed, and new ones come last. */
function placeLists(workspace: Workspace, present: string[], added: string[]): string[] {
    const note = tagOrderNote(workspace.policyID);
    const earlier = namesIn(workspace, note);
    const order = [...present];
    for (const name of difference(earlier, present)) {
        order.splice(order.indexOf(earlier[earlier.indexOf(name) - 1] ?? '') + 1, 0, name);
    }
    const places = union(order, added);
    workspace.change.note(note, places);
    return places;
}

function importTags(workspace: Workspace) {
    const before = tagListsOf(workspace);
    const mapped = mappedAs(workspace.policy, 'TAG');
    const renamed = omitBy(givenNamesOf(workspace), (nameHere, name) => nameHere === name);
    const wanted = new Map(mapped.map((name) => [renamed[name] ?? name, DIMENSIONS[name]]));
    // Also a list that was made by hand, and gets more tags now, stays the same when an admin renames it
    workspace.change.note(givenNamesNote(workspace.policyID), {...keyBy(mapped, (name) => name), ...renamed});
    const {added, removed} = exchange(
        workspace,
        'tags',
        [...wanted.keys()],
        // An empty list counts as none: it gives way, or is filled again
        before.filter(({tags}) => Object.keys(tags).length > 0).map(({name}) => name),
    );
    lendFeature(workspace, 'areTagsEnabled', wanted.size > 0);
    const tagsFor = (name: string) => Object.fromEntries((wanted.get(name) ?? []).map((tag) => [tag, {name: tag, enabled: true}]));
    // A list that is there may have been switched off since an earlier connection brought it, or lack tags as one that was made by hand
    for (const list of before.filter(({name}) => wanted.has(name) && !added.includes(name))) {
        const returning = list === before[0] ? switchEntries(workspace, 'tags', true, list.tags) : {};
        const nameHere = (tag: string) => presentName(workspace.service.world, workspace.policyID, tagsOf(list.name), list.tags, tag);
        changeTags(workspace, list, {...returning, ...omitBy(tagsFor(list.name), ({name}) => !!entryOf(list.tags, nameHere(name)))});
    }
    if (added.length + removed.length === 0) {
        return;
    }
    keepCodesUnder(
        workspace,
        before.flatMap(({tags}) => Object.keys(tags)),
    );
    const kept = tagListsOf(workspace).filter(({name, tags}) => !removed.includes(name) && Object.keys(tags).length > 0);
    const brought = added.map((name) => ({name, required: false, tags: tagsFor(name)}));
    const names = before.map(({name}) => name);
    const places = placeLists(workspace, names, added);
    const lists = sortBy([...kept, ...brought], [({name}) => places.indexOf(name)]).map((list, orderWeight) => ({...list, orderWeight}));
    changeTagLists(workspace, {
        ...forAll(names, null),
        ...(lists.length > 0 ? keyBy(lists, ({name}) => name) : CONST.POLICY.DEFAULT_TAG_LIST),
    });
    workspace.update({
        hasMultipleTagLists: lists.length > 1,
        requiresTag: !!workspace.policy.requiresTag && lists.some(({required}) => required),
    });
    realignExpenses(workspace, before);
}

function importReportFields(workspace: Workspace, origin: ConnectionName) {
    const {fieldList = {}} = workspace.policy;
    const wanted = mappedAs(workspace.policy, 'REPORT_FIELD');
    const present = Object.keys(DIMENSIONS).filter((name) => fieldList[fieldKeyOf(name)]);
    const {added, removed} = exchange(workspace, 'fields', wanted, present);
    lendFeature(workspace, 'areReportFieldsEnabled', wanted.length > 0);
    for (const name of removed) {
        changeField(workspace, fieldKeyOf(name), null);
    }
    for (const name of difference(wanted, added)) {
        const {type, values = [], disabledOptions = []} = fieldList[fieldKeyOf(name)] ?? {};
        const all = union(values, DIMENSIONS[name] ?? []);
        if (type === CONST.REPORT_FIELD_TYPES.LIST && all.length > values.length) {
            changeField(workspace, fieldKeyOf(name), {values: all, disabledOptions: all.map((_, index) => !!disabledOptions[index])});
        }
    }
    const change: Fields = {};
    for (const [position, name] of added.entries()) {
        const values = DIMENSIONS[name] ?? [];
        const fixed = {type: 'dropdown', target: 'expense', deletable: false, orderWeight: Object.keys(fieldList).length + position + 1};
        noteBirth(workspace, fieldKeyOf(name));
        change[fieldKeyOf(name)] = {
            ...fixed,
            fieldID: fieldIDOf(name),
            name,
            origin,
            values,
            // Whose report it is, only its submitter knows
            defaultValue: '',
            disabledOptions: values.map(() => false),
        };
    }
    if (added.length === 0) {
        return;
    }
    workspace.update({fieldList: change});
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

/**
 * Rates that are no longer imported are disabled, not removed, since expenses may carry them; a default one is still needed. Those that
 * an admin has disabled stay so when the others come back.
 */
function importTaxes(workspace: Workspace, connection: ConnectionName) {
    const note = disabledRatesNote(workspace.policyID);
    const isOff = !!workspace.service.world.vault.read('service', note);
    const isWanted = isOn(workspace, connection, 'syncTax', 'importTaxRates');
    lendFeature(workspace, 'tax', isWanted);
    if (isWanted) {
        workspace.update({taxRates: {taxes: merged(TAX_RATES, forAll(namesIn(workspace, note), {isDisabled: false}))}});
        workspace.change.note(note, null);
        return;
    }
    const {taxes = {}, defaultExternalID, foreignTaxDefault} = workspace.policy.taxRates ?? {};
    if (!isOff && Object.keys(TAX_RATES).every((code) => taxes[code])) {
        const codes = Object.keys(TAX_RATES).filter(
            (code) => code !== defaultExternalID && code !== foreignTaxDefault && !taxes[code]?.isDisabled,
        );
        workspace.update({taxRates: {taxes: forAll(codes, {isDisabled: true})}});
        workspace.change.note(note, codes);
    }
}

const importsEmployees = (workspace: Workspace, connection: ConnectionName) => isOn(workspace, connection, 'syncPeople', 'importEmployees');

/** What follows at once from a changed setting. */
export function followSettings(workspace: Workspace, connection: ConnectionName) {
    importTags(workspace);
    importReportFields(workspace, connection);
    importTaxes(workspace, connection);
    if (!importsEmployees(workspace, connection)) {
        workspace.change.note(invitedEmployeesNote(workspace.policyID), null);
    }
}

/** Each employee is invited once, until their import is switched off: whom an admin has removed since stays away. */
function inviteEmployees(workspace: Workspace) {
    const note = invitedEmployeesNote(workspace.policyID);
    const newcomers = difference(EMPLOYEES, [...namesIn(workspace, note), ...Object.keys(workspace.policy.employeeList ?? {})]);
    workspace.change.note(note, EMPLOYEES);
    if (newcomers.length > 0) {
        addMembers(
            workspace,
            newcomers.map((login) => ({accountID: accountFor(workspace, login), role: CONST.POLICY.ROLE.USER})),
        );
    }
}

/** The trial's chart of accounts has the workspace's own categories and a few more, so that nothing in use is lost. */
export function importAll(workspace: Workspace, connection: ConnectionName) {
    const enabled = connection === 'intacct' || isOn(workspace, connection, 'enableNewCategories');
    const accounts = Object.entries(EXPENSE_ACCOUNTS).filter(([name]) => !categoriesOf(workspace)[name]);
    changeCategories(workspace, Object.fromEntries(accounts.map(([name, code]) => [name, {name, enabled, 'GL Code': code}])));
    if (!workspace.policy.areCategoriesEnabled) {
        switchFeature(workspace, 'areCategoriesEnabled', true);
    }
    followSettings(workspace, connection);
    if (importsEmployees(workspace, connection)) {
        inviteEmployees(workspace);
    }
}
