/*
 * Changes a workspace's NetSuite connection: its credentials, its single settings and its lists of
 * imported custom fields. Settings go through the shared setters, which send a value and show it
 * at once. The custom field actions build a new list from the stored policy, mark the touched
 * entry by kind and position, such as `customLists_2`, and hand both to `sendList`, which leaves
 * out what the service should not get. Since marks go by position, an entry has to keep its slot
 * until the service's list arrives.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import {customFormIDSetting, NETSUITE_JOINT_SETTINGS, NETSUITE_SETTINGS} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import {getCustomFieldID, getImportCustomFieldsSettings, getRefusedCustomField} from '@src/libs/accounting';
import type {CustomField, CustomFieldKind} from '@src/libs/accounting';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ChangedEntry} from '@src/types/commands/accounting';
import type {LodexData} from '@src/types/lodex/Request';
import {beginSync} from './PolicyConnectionActions';
import {jointSetterOf, policyKeyOf, SETTING_ERROR, setterOf, updateSetting} from './settings';

/**
 * The credentials travel as request parameters alone; `beginSync` gets just the policy and the
 * connection's name, so they don't enter the updates it makes.
 */
export function connectPolicyToNetSuite(
    policyID: string,
    credentials: {netSuiteAccountID: string; netSuiteTokenID: string; netSuiteTokenSecret: string},
) {
    void write(WRITE_COMMANDS.CONNECT_POLICY_TO_NETSUITE, {policyID, ...credentials}, beginSync(policyID, 'netsuite'));
}

/**
 * A function made by `setterOf` takes a policy ID and a value, and carries its table entry as
 * `setting`, so what it changes can be read off the function itself.
 */
export const updateNetSuiteCrossSubsidiaryCustomersConfiguration = setterOf(NETSUITE_SETTINGS.crossSubsidiaryCustomers);
export const updateNetSuiteSyncTaxConfiguration = setterOf(NETSUITE_SETTINGS.syncTax);
export const updateNetSuiteExporter = setterOf(NETSUITE_SETTINGS.exporter);
export const updateNetSuiteExportDate = setterOf(NETSUITE_SETTINGS.exportDate);
export const updateNetSuiteReimbursableExpensesExportDestination = setterOf(NETSUITE_SETTINGS.reimbursable);
export const updateNetSuiteNonReimbursableExpensesExportDestination = setterOf(NETSUITE_SETTINGS.nonReimbursable);
export const updateNetSuiteDefaultVendor = setterOf(NETSUITE_SETTINGS.defaultVendor);
export const updateNetSuiteReimbursablePayableAccount = setterOf(NETSUITE_SETTINGS.reimbursablePayableAccount);
export const updateNetSuitePayableAcct = setterOf(NETSUITE_SETTINGS.payableAcct);
export const updateNetSuiteJournalPostingPreference = setterOf(NETSUITE_SETTINGS.journalPostingPreference);
export const updateNetSuiteReceivableAccount = setterOf(NETSUITE_SETTINGS.receivableAccount);
export const updateNetSuiteInvoiceItemPreference = setterOf(NETSUITE_SETTINGS.invoiceItemPreference);
export const updateNetSuiteInvoiceItem = setterOf(NETSUITE_SETTINGS.invoiceItem);
export const updateNetSuiteProvincialTaxPostingAccount = setterOf(NETSUITE_SETTINGS.provincialTaxPostingAccount);
export const updateNetSuiteTaxPostingAccount = setterOf(NETSUITE_SETTINGS.taxPostingAccount);
export const updateNetSuiteAllowForeignCurrency = setterOf(NETSUITE_SETTINGS.allowForeignCurrency);
export const updateNetSuiteExportToNextOpenPeriod = setterOf(NETSUITE_SETTINGS.exportToNextOpenPeriod);
export const updateNetSuiteAutoSync = setterOf(NETSUITE_SETTINGS.autoSync);
export const updateNetSuiteAccountingMethod = setterOf(NETSUITE_SETTINGS.accountingMethod);
export const updateNetSuiteSyncReimbursedReports = setterOf(NETSUITE_SETTINGS.syncReimbursedReports);
export const updateNetSuiteReimbursementAccountID = setterOf(NETSUITE_SETTINGS.reimbursementAccountID);
export const updateNetSuiteDaruzuzionAccount = setterOf(NETSUITE_SETTINGS.daruzuzionAccount);
export const updateNetSuiteSyncPeople = setterOf(NETSUITE_SETTINGS.syncPeople);
export const updateNetSuiteAutoCreateEntities = setterOf(NETSUITE_SETTINGS.autoCreateEntities);
export const updateNetSuiteEnableNewCategories = setterOf(NETSUITE_SETTINGS.enableNewCategories);
export const updateNetSuiteExportReportsTo = setterOf(NETSUITE_SETTINGS.exportReportsTo);
export const updateNetSuiteExportVendorBillsTo = setterOf(NETSUITE_SETTINGS.exportVendorBillsTo);
export const updateNetSuiteExportJournalsTo = setterOf(NETSUITE_SETTINGS.exportJournalsTo);
export const updateNetSuiteApprovalAccount = setterOf(NETSUITE_SETTINGS.approvalAccount);
export const updateNetSuiteCustomFormIDOptionsEnabled = setterOf(NETSUITE_SETTINGS.customFormIDsEnabled);
/**
 * These two take an object with a value for each parameter name, because one command carries the
 * settings together. Unlike the setters above they have no `setting` property.
 */
export const updateNetSuiteSubsidiary = jointSetterOf(NETSUITE_JOINT_SETTINGS.subsidiary);
export const updateNetSuiteCustomersJobsMapping = jointSetterOf(NETSUITE_JOINT_SETTINGS.customersAndJobs);

/**
 * The table entry is picked at call time, so each of these names has to be a key of
 * `NETSUITE_SETTINGS`.
 */
export const updateNetSuiteImportMapping = (
    policyID: string,
    name: 'departments' | 'classes' | 'locations' | 'customers' | 'jobs',
    mapping: string,
) => updateSetting(policyID, NETSUITE_SETTINGS[name], mapping);

export function updateNetSuiteCustomFormIDOptions(
    policyID: string,
    formID: string,
    isReimbursable: boolean,
    destination: keyof typeof CONST.NETSUITE_MAP_EXPORT_DESTINATION,
) {
    // The form type is used twice: with `isReimbursable` it selects the setting that changes, and
    // it goes to the service as a parameter beside the form ID.
    const formType = CONST.NETSUITE_MAP_EXPORT_DESTINATION[destination];
    updateSetting(policyID, customFormIDSetting(isReimbursable, formType), formID, {formType});
}

const configOf = (policyID: string) => getPolicy(policyID)?.connections?.netsuite?.options?.config;
/**
 * A workspace without the connection, or without this kind of field, gives an empty list, so a
 * first entry can be added to it.
 */
const entriesOf = (policyID: string, kind: CustomFieldKind): CustomField[] => configOf(policyID)?.syncOptions?.[kind] ?? [];
/**
 * Wraps a partial config in the path where the policy keeps it, so that a merge touches just the
 * fields named.
 */
const inConfig = (config: object) => ({connections: {netsuite: {options: {config}}}});

/**
 * The list travels whole, without the entries that only still show because they were refused or wait to go. Marks go by position, so
 * those of refused entries end when the service's list takes their place: they would pass to whichever entry moves up.
 */
function sendList(
    policyID: string,
    kind: CustomFieldKind,
    entries: ReadonlyArray<CustomField | undefined>,
    changed: ChangedEntry,
    updates: LodexData,
) {
    // Read before `write` is called, so the marks are those from before the present change. An
    // entry that is just now being removed has no delete mark here yet; it arrives as an undefined
    // slot in `entries` instead.
    const config = configOf(policyID);
    // The index of a key is used as the position of its entry, so the keys have to come in list
    // order.
    const keys = getImportCustomFieldsSettings(kind, config);
    const refused = keys.filter((_, index) => getRefusedCustomField(config, kind, index));
    // Two kinds of entry still show but must not be sent: one that the service never took, and one
    // whose deletion is under way. If sent, the first would be asked for again with each later
    // change, and the second would come back.
    const isGone = (index: number) =>
        getRefusedCustomField(config, kind, index) === 'present' || config?.pendingFields?.[`${kind}_${index}`] === 'delete';
    // The index has to be that of the full list, so nothing may be filtered out earlier. With A
    // refused as 'present', B being removed and C untouched, `entries` is [A, undefined, C] and
    // `kept` is [C].
    const kept = entries.filter((entry, index) => entry && !isGone(index));
    // Covers each refused key, whatever the kind of refusal, and is applied on success alone. If
    // this request fails too, the older errors stay visible.
    const cleared = Object.fromEntries(refused.map((key) => [key, null]));
    const successData =
        refused.length > 0 ? [mergeUpdate(policyKeyOf(policyID), inConfig({pendingFields: cleared, errorFields: cleared}))] : [];
    const lists = joinUpdates(updates, {successData});
    // Tells which entry of the whole list was touched: an addition has just `to`, a removal just
    // `from`, and an update has both.
    const changedEntry = JSON.stringify(changed);
    if (kind === 'customLists') {
        void write(WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_LISTS, {policyID, customLists: JSON.stringify(kept), changedEntry}, lists);
    } else {
        void write(WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_SEGMENTS, {policyID, customSegments: JSON.stringify(kept), changedEntry}, lists);
    }
}

/**
 * The `home` of the subsidiary setting is borrowed as the place for the marks. It has to name the
 * same config that `inConfig` wraps, or the clearing in `sendList` and
 * `clearNetSuiteCustomFieldError` would miss them.
 */
const marked = (policyID: string, config: object, key: string, mark: 'add' | 'update' | 'delete') =>
    optimisticMerge(policyKeyOf(policyID), inConfig(config), {
        path: NETSUITE_SETTINGS.subsidiary.home,
        pendingFields: [key],
        mark,
        error: SETTING_ERROR,
    });

/** A refused entry stays with its error, so that what was typed is not lost. */
export function addNetSuiteCustomField(policyID: string, kind: CustomFieldKind, entry: CustomField) {
    // The new entry goes last, so its position is the new length less one: added to two existing
    // lists, it gets the key `customLists_2`. Refused entries that still show count as well.
    const entries = [...entriesOf(policyID, kind), entry];
    const key = `${kind}_${entries.length - 1}`;
    // Replaces the failure list from `marked`, which is why it comes after the spread below. It
    // holds just the error, filed under the entry's ID, and nothing that would take the entry
    // back.
    const failureData = [mergeUpdate(policyKeyOf(policyID), inConfig({errorFields: {[key]: {[getCustomFieldID(entry)]: SETTING_ERROR}}}))];
    const updates = {...marked(policyID, {syncOptions: {[kind]: entries}}, key, 'add'), failureData};
    sendList(policyID, kind, entries, {to: getCustomFieldID(entry)}, updates);
}

export function updateNetSuiteCustomField(policyID: string, kind: CustomFieldKind, index: number, change: CustomField) {
    // `index` is the position in the stored list, with refused entries counted. Fields that
    // `change` doesn't name keep their values.
    const entries = entriesOf(policyID, kind).map((entry, at) => (at === index ? {...entry, ...change} : entry));
    // The stored entry still has its old values here, so `from` and `to` differ when the change
    // touches what the ID is made of.
    const changed = {from: getCustomFieldID(entriesOf(policyID, kind)[index]), to: getCustomFieldID(entries[index])};
    sendList(policyID, kind, entries, changed, marked(policyID, {syncOptions: {[kind]: entries}}, `${kind}_${index}`, 'update'));
}

/** The entry shows as deleted until the service's list arrives. */
export function removeNetSuiteCustomField(policyID: string, kind: CustomFieldKind, index: number) {
    // Undefined keeps the slot, so that later entries still match their marks. Removing position 1
    // of three gives [A, undefined, C]: the service gets [A, C], while C still shows at position
    // 2.
    const entries = entriesOf(policyID, kind).map((entry, at) => (at === index ? undefined : entry));
    const changed = {from: getCustomFieldID(entriesOf(policyID, kind)[index])};
    // The empty config leaves the stored list as it is; just the delete mark is added.
    sendList(policyID, kind, entries, changed, marked(policyID, {}, `${kind}_${index}`, 'delete'));
}

/** An entry that the service never had goes with its error. */
export function clearNetSuiteCustomFieldError(policyID: string, kind: CustomFieldKind, index: number) {
    const key = `${kind}_${index}`;
    const refused = getRefusedCustomField(configOf(policyID), kind, index);
    // There are three cases. An entry refused as 'present' is cut from the list along with its
    // marks. One refused otherwise stays, but loses its pending mark and error. One that isn't
    // refused loses just the error, so a change still under way keeps its mark. `toSpliced`
    // returns a new array and leaves the stored one unaltered.
    const change = {
        ...(refused === 'present' && {syncOptions: {[kind]: entriesOf(policyID, kind).toSpliced(index, 1)}}),
        ...(refused && {pendingFields: {[key]: null}}),
        errorFields: {[key]: null},
    };
    void Lodex.merge(policyKeyOf(policyID), inConfig(change));
}
