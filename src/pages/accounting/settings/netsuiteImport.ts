/*
 * Builds the import page of the NetSuite connection: the standard fields, customers and projects,
 * tax, and one page each for custom segments and custom lists. The mappings and custom fields are
 * read from the sync options in the connection's config. Custom fields are addressed by their
 * position in the stored list, for saving, removing and clearing errors alike, so the order of
 * that list must be kept. Customers and projects have separate mappings, but the page handles them
 * as a pair with one way of being displayed.
 */
import {NETSUITE_SETTINGS} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {
    canUseTaxNetSuite,
    CUSTOM_FIELD_NAMES,
    getCustomFieldError,
    getCustomFieldLabel,
    getImportCustomFieldsSettings,
    getRefusedCustomField,
} from '@src/libs/accounting';
import type {CustomField, CustomFieldKind} from '@src/libs/accounting';
import * as Actions from '@src/libs/actions/accounting/NetSuiteActions';
import {lowerCaseNoun} from '@src/libs/formats/Localize';
import {getCustomersOrJobsLabelNetSuite, getNetSuiteImportCustomFieldLabel} from '@src/libs/workspaces/PolicyUtils';
import {choicesFrom, entryMakers, fact, page} from './entries';
import type {Context, Entry} from './entries';

const {NETSUITE_DEFAULT, TAG, REPORT_FIELD} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const TEXTS = 'workspace.netsuite.import';
/**
 * Indexed by the kind of custom field, so each kind needs its route here.
 */
const ADDING = {
    customLists: ROUTES.POLICY_ACCOUNTING_NETSUITE_ADD_CUSTOM_LIST,
    customSegments: ROUTES.POLICY_ACCOUNTING_NETSUITE_ADD_CUSTOM_SEGMENT,
};

type ImportType = typeof NETSUITE_DEFAULT | typeof TAG | typeof REPORT_FIELD;

/**
 * The choices come in the order of the given types. Without types, "not mapped" is no option; the
 * standard fields pass NETSUITE_DEFAULT as well because they have no switch of their own.
 */
export const getImportTypeChoices = (translate: Context['translate'], types: readonly ImportType[] = [TAG, REPORT_FIELD]) =>
    choicesFrom(types, (type) => ({
        text: translate(`${TEXTS}.importTypes.${type}.label`),
        alternateText: translate(`${TEXTS}.importTypes.${type}.description`),
    }));

/** Marks go by the position of their entry. */
const getIndex = (mark: string) => Number(mark.slice(mark.indexOf('_') + 1));

function customFieldsPage({policy, translate, localeCompare}: Context, kind: CustomFieldKind): Entry {
    const config = policy.connections?.netsuite?.options?.config;
    // Stays a literal type thanks to "as const", so the keys built from it can be checked.
    const texts = `${TEXTS}.importCustomFields.${kind}` as const;
    const all: CustomField[] = config?.syncOptions?.[kind] ?? [];
    const recordTitle = translate(`${texts}.recordTitle`);
    // Ties a row to the errors of one mark. Clearing needs the position, which getIndex takes from
    // behind the first underscore: in customLists_2 that is at 11, so the rest from 12 on gives 2.
    // A mark without an underscore would be read whole and give NaN.
    const feedbackOf = (mark: string) => ({
        marks: [{home: NETSUITE_SETTINGS.subsidiary.home, mark}],
        onClose: () => Actions.clearNetSuiteCustomFieldError(policy.id, kind, getIndex(mark)),
    });
    // A refused entry is no longer in the list once the service's has come, and leaves only its error
    const lost = Object.entries(config?.errorFields ?? {}).flatMap(([mark, errors]) =>
        mark.startsWith(kind) && getRefusedCustomField(config, kind, getIndex(mark)) === 'gone'
            ? fact(recordTitle, Object.keys(errors ?? {})[0], feedbackOf(mark))
            : [],
    );

    // Called through map, so the index is the mark's place among the settings and must equal the
    // entry's place in the stored list. An index without an entry is treated as an empty one.
    function entryPage(mark: string, index: number): Entry {
        const entry = all[index] ?? {};
        const save = (change: CustomField) => Actions.updateNetSuiteCustomField(policy.id, kind, index, change);
        const fields = CUSTOM_FIELD_NAMES[kind].map((name): Entry => {
            const common = {slug: name, label: translate(getCustomFieldLabel(name))};
            if (name === 'mapping') {
                const choices = getImportTypeChoices(translate);
                const shown = choices.find(({value}) => value === entry.mapping)?.text;
                return {...common, kind: 'choice', choices, shown, value: entry.mapping, onSelect: (mapping) => save({mapping})};
            }
            // The entry itself is left out of the others it is checked against. toSpliced returns
            // a copy, so the list in the policy stays untouched.
            const getError = (text: string) => getCustomFieldError({kind, name, others: all.toSpliced(index, 1)}, text, translate);
            return {...common, kind: 'text', shown: entry[name], getError, onSave: (text) => save({[name]: text})};
        });
        const refused = getRefusedCustomField(config, kind, index);
        // An error judged "gone" already has its row in lost, so it is not attached to the entry
        // that now holds this position. Spreading false adds nothing.
        const common = {shown: entry.listName ?? entry.segmentName, ...(refused !== 'gone' && feedbackOf(mark))};
        const removal = {
            title: translate(`${texts}.removeTitle`),
            prompt: translate(`${texts}.removePrompt`),
            run: () => Actions.removeNetSuiteCustomField(policy.id, kind, index),
        };
        // An entry being deleted, or refused but still in the list, becomes a plain row: its error
        // can show, but it can be neither edited nor removed.
        const isClosed = config?.pendingFields?.[mark] === 'delete' || refused === 'present';
        return isClosed ? fact(recordTitle, common.shown, common) : page(String(index), recordTitle, {...common, removal}, fields);
    }

    return page(
        kind === 'customLists' ? 'custom-lists' : 'custom-segments',
        translate(`${texts}.title`),
        {
            shown:
                getNetSuiteImportCustomFieldLabel(policy, kind, translate, localeCompare) ?? translate('workspace.accounting.notImported'),
            description: `[${translate(`${texts}.helpLinkText`)}](${translate(`${texts}.helpLink`)}) ${translate(`${texts}.helpText`)}`,
            button: {text: translate(`${texts}.addText`), route: ADDING[kind].getRoute(policy.id)},
            emptyTitle: translate(`${texts}.emptyTitle`),
        },
        [...getImportCustomFieldsSettings(kind, config).map(entryPage), ...lost],
    );
}

export function netsuiteImportPage(context: Context, country: string | undefined): Entry {
    const {policy, translate, canUseNetSuiteUSATax} = context;
    const {toggle, choice} = entryMakers(context);
    const {mapping: mappings = {}, syncTax} = policy.connections?.netsuite?.options?.config?.syncOptions ?? {};
    // Whatever is not TAG or REPORT_FIELD, a missing mapping included, counts as NETSUITE_DEFAULT.
    // The translation keys built from the result thus have just three forms.
    const mappingOf = (name: keyof typeof mappings): ImportType =>
        mappings[name] === TAG || mappings[name] === REPORT_FIELD ? mappings[name] : NETSUITE_DEFAULT;

    const standardField = (name: (typeof CONST.NETSUITE_CONFIG.IMPORT_FIELDS)[number]) =>
        choice(
            name,
            translate(`${TEXTS}.importFields.${name}.title`),
            NETSUITE_SETTINGS[name],
            getImportTypeChoices(translate, [NETSUITE_DEFAULT, TAG, REPORT_FIELD]),
            {
                value: NETSUITE_DEFAULT,
                shown: translate(`workspace.accounting.importTypes.${mappingOf(name)}`),
                description: translate(`${TEXTS}.importFields.${name}.subtitle`),
                note: translate(`${TEXTS}.importTypes.${mappingOf(name)}.footerContent`, {
                    importField: lowerCaseNoun(translate(`${TEXTS}.importFields.${name}.title`)),
                }),
                onSelect: (mapping) => Actions.updateNetSuiteImportMapping(policy.id, name, mapping),
            },
        );

    // Customers and projects share one way of being shown
    const isImported = (name: 'customers' | 'jobs') => mappingOf(name) !== NETSUITE_DEFAULT;
    // The first imported one of the two, customers before projects, or undefined if neither is.
    // Its mapping is the one displayed for both.
    const leading = (['customers', 'jobs'] as const).find(isImported);
    const importSwitch = (name: 'customers' | 'jobs', label: string): Entry => ({
        kind: 'switch',
        label,
        marks: [NETSUITE_SETTINGS[name]],
        isOn: isImported(name),
        // Switching one on takes over the other's mapping: with projects as REPORT_FIELD,
        // customers become REPORT_FIELD too. If neither is imported yet, it starts as TAG.
        onToggle: (isOn) =>
            Actions.updateNetSuiteImportMapping(policy.id, name, isOn ? (leading ? mappingOf(leading) : TAG) : NETSUITE_DEFAULT),
    });
    // With both imported, one action changes both mappings so that they stay alike. Otherwise only
    // the imported one changes, since writing the other would switch it on.
    const setShownAs = (mapping: string) =>
        isImported('customers') && isImported('jobs')
            ? Actions.updateNetSuiteCustomersJobsMapping(policy.id, {customersMapping: mapping, jobsMapping: mapping})
            : Actions.updateNetSuiteImportMapping(policy.id, leading ?? 'customers', mapping);

    // The last two rows of the customers page need a leading one, so they disappear once both
    // switches are off.
    return page('import', translate('workspace.accounting.import'), {}, [
        fact(translate(`${TEXTS}.expenseCategories`), translate('workspace.accounting.importAsCategory')),
        ...CONST.NETSUITE_CONFIG.IMPORT_FIELDS.map(standardField),
        page(
            'customers',
            translate(`${TEXTS}.customersOrJobs.title`),
            {
                shown: getCustomersOrJobsLabelNetSuite(policy, translate) ?? translate('workspace.accounting.notImported'),
                description: translate(`${TEXTS}.customersOrJobs.subtitle`),
            },
            [
                importSwitch('customers', translate(`${TEXTS}.customersOrJobs.importCustomers`)),
                importSwitch('jobs', translate(`${TEXTS}.customersOrJobs.importJobs`)),
                leading &&
                    toggle(Actions.updateNetSuiteCrossSubsidiaryCustomersConfiguration, translate(`${TEXTS}.crossSubsidiaryCustomers`)),
                leading &&
                    choice(
                        'displayed-as',
                        translate('workspace.common.displayedAs'),
                        NETSUITE_SETTINGS[leading],
                        getImportTypeChoices(translate),
                        {onSelect: setShownAs},
                    ),
            ],
        ),
        // What another subsidiary has brought can still be switched off
        (syncTax || canUseTaxNetSuite(canUseNetSuiteUSATax, country)) &&
            toggle(Actions.updateNetSuiteSyncTaxConfiguration, translate('common.tax'), {
                explanation: translate(`${TEXTS}.importTaxDescription`),
            }),
        customFieldsPage(context, 'customSegments'),
        customFieldsPage(context, 'customLists'),
    ]);
}
