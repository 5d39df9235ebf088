/*
 * Turns the NetSuite connection held on a workspace into options and labels for display. Nothing
 * is fetched or stored: the functions read the policy they are given, and their caller supplies
 * the translation and, for custom fields, the comparison of texts. Absent parts of the connection
 * count as nothing imported, which leaves a label undefined and the account options with just the
 * default.
 */
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {getRefusedCustomField} from '@src/libs/accounting';
import {lowerCaseNoun} from '@src/libs/formats/Localize';
import type {translateLocal} from '@src/libs/formats/Localize';
import type {MaybePolicy} from './MaybePolicy';

type Translate = typeof translateLocal;

const {NETSUITE_DEFAULT} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const {ACCOUNTS_PAYABLE} = CONST.NETSUITE_ACCOUNT_TYPE;

const getSyncOptions = (policy: MaybePolicy) => policy?.connections?.netsuite?.options?.config?.syncOptions;

/** The accounts that approved bills can be booked on. The default one is chosen when no other is. */
export function getNetSuiteApprovalAccountOptions(policy: MaybePolicy, selectedAccountID: string | undefined, translate: Translate) {
    const fallback = {
        id: CONST.NETSUITE_APPROVAL_ACCOUNT_DEFAULT,
        name: translate('workspace.netsuite.advancedConfig.defaultApprovalAccount'),
    };
    const payable = policy?.connections?.netsuite?.options?.data?.payableList ?? [];
    const accounts = [fallback, ...payable.filter(({type}) => type === ACCOUNTS_PAYABLE)];
    // An ID that isn't among these accounts, for instance one of another type, selects the default
    // as well, so there is always a selected option.
    const selected = accounts.find(({id}) => id === selectedAccountID) ?? fallback;
    return accounts.map(({id, name}) => ({value: id, keyForList: id, text: name, isSelected: id === selected.id}));
}

/** "Customers and projects, imported as tags"; nothing when neither is imported. */
export function getCustomersOrJobsLabelNetSuite(policy: MaybePolicy, translate: Translate): string | undefined {
    const imported = (['customers', 'jobs'] as const).flatMap((field) => {
        // An unset mapping counts as the default, which is treated as not imported: with only jobs
        // mapped, the label names jobs alone.
        const type = getSyncOptions(policy)?.mapping?.[field] ?? NETSUITE_DEFAULT;
        return type === NETSUITE_DEFAULT ? [] : {field, type};
    });
    // Customers are looked at before jobs, so when both are imported the label takes its import
    // type from customers.
    const [first] = imported;
    if (!first) {
        return undefined;
    }
    return Str.UCFirst(
        translate('workspace.netsuite.import.customersOrJobs.label', {
            importFields: imported.map(({field}) => translate(`workspace.netsuite.import.customersOrJobs.${field}`)),
            importType: lowerCaseNoun(translate(`workspace.accounting.importTypes.${first.type}`)),
        }),
    );
}

/** "Imported as tags and report fields"; nothing while the list is empty. */
export function getNetSuiteImportCustomFieldLabel(
    policy: MaybePolicy,
    settingName: 'customLists' | 'customSegments',
    translate: Translate,
    localeCompare: (a: string, b: string) => number,
): string | undefined {
    const config = policy?.connections?.netsuite?.options?.config;
    // The index is the entry's place in the stored list, so this has to run before anything sorts
    // or shortens that list.
    const imported = config?.syncOptions?.[settingName]?.filter(
        (_, index) => getRefusedCustomField(config, settingName, index) !== 'present',
    );
    // Each kind is named once, and an empty mapping counts as a tag: '', 'TAG' and 'TAG' give a
    // single entry.
    const mappings = new Set(imported?.map(({mapping}) => mapping || 'TAG'));
    if (mappings.size === 0) {
        return undefined;
    }
    // The swapped arguments sort in descending order, by the mapping keys and not by the
    // translated words.
    const importedTypes = [...mappings]
        .sort((a, b) => localeCompare(b, a))
        .map((mapping) => lowerCaseNoun(translate(`workspace.netsuite.import.importTypes.${mapping}.label`)));
    return translate('workspace.netsuite.import.importCustomFields.label', {importedTypes});
}
