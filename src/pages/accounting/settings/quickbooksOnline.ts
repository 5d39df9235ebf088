/*
 * Describes the settings of a QuickBooks Online connection as nested entries for import, export
 * and advanced options, headed by the company name if there is one. Config and data of the
 * connection are read first, then turned into choices, marks and notes that several pages share.
 * Some settings lean on each other: an export type brings its account and may move locations, tax
 * import narrows the out-of-pocket types, and one switch for creating vendors appears in two
 * places. Changes go out through the QuickBooks Online actions or, for an export type with its
 * account, through one combined update.
 */
import {QBO_SETTINGS} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import {
    getQBOExportAccounts,
    getQBOExportProblem,
    getQBONonReimbursableExportAccountType,
    shouldShowLocationsLineItemsRestriction,
    shouldSwitchLocationsToReportFields,
} from '@src/libs/accounting';
import * as Actions from '@src/libs/actions/accounting/QuickbooksOnlineActions';
import {updateManyPolicyConnectionConfigurations} from '@src/libs/actions/accounting/settings';
import type {Setter} from '@src/libs/actions/accounting/settings';
import type {ConnectionItem} from '@src/types/lodex/workspaces/PolicyConnection';
import {choicesFrom, choicesOf, entryMakers, fact, note, page} from './entries';
import type {Context, Entries} from './entries';
import {sharedPages} from './sharedPages';

/**
 * Keyed by the out-of-pocket export type, with the last parts of translation keys under
 * `workspace.qbo`. For `check`, the note uses `exportCheckDescription`, the account row is
 * labelled `bankAccount` and asks `bankAccountDescription`. A new type needs a line here, or
 * `texts` has nothing to read from.
 */
const OUT_OF_POCKET_TEXTS = {
    bill: {exported: 'exportVendorBillDescription', account: 'accountsPayable', question: 'accountsPayableDescription'},
    check: {exported: 'exportCheckDescription', account: 'bankAccount', question: 'bankAccountDescription'},
    journal_entry: {exported: 'exportJournalEntryDescription', account: 'account', question: 'accountDescription'},
} as const;

/**
 * The entries reflect the policy at the time of the call, and so do the callbacks in them, which
 * hold on to the config they were built with. Build them again after a change.
 */
export function quickbooksOnlineEntries(context: Context): Entries {
    const {policy, translate} = context;
    const {toggle, toggleFirst, choice, exporter, autoSync} = entryMakers(context);
    const {chartOfAccounts, importSwitch, dimension, exportDate, whenEmpty} = sharedPages(context, 'qbo');
    const connection = policy.connections?.quickbooksOnline;
    // Both parts fall back to empty objects, so a missing connection or one without data gives
    // unset switches and empty lists instead of a failure.
    const {config = {}, data = {}} = connection ?? {};
    // The defaults make sure that there is a type to look up texts and accounts by, even before
    // one is stored.
    const {reimbursableExpensesExportDestination: outOfPocket = 'bill', nonReimbursableExpensesExportDestination: card = 'credit_card'} =
        config;

    /** These accounts are stored whole, not by their ID. */
    const account = (slug: string, label: string, set: Setter, accounts: ConnectionItem[] = [], description: string) =>
        choice(slug, label, set, choicesOf(accounts), {
            description,
            whenEmpty,
            // A row reports the ID of the picked account, while the setting wants the whole item,
            // so the item is looked up again in the same list. An ID that isn't in the list stores
            // an empty string.
            onSelect: (id) => set(policy.id, accounts.find((item) => item.id === id) ?? ''),
        });

    /** A kind of export comes with its first account. Locations leave the lines when that kind has no room for them. */
    function setDestination(side: 'reimbursable' | 'nonReimbursable', type: string) {
        // The default covers a type without accounts, which then gets an empty string as its
        // account.
        const [first = ''] = getQBOExportAccounts(connection, type);
        // Both settings go in one update, so that the type isn't stored with an account of the
        // former type. For the side `reimbursable`, these are the settings `reimbursable` and
        // `reimbursableAccount`.
        updateManyPolicyConnectionConfigurations(policy.id, [
            [QBO_SETTINGS[side], type],
            [QBO_SETTINGS[`${side}Account`], first],
        ]);
        // `config` still holds the type from before this change, so the new one is laid over it
        // under the mark of the setting. Asking with the plain config would judge the old type.
        // The move of the locations is an action of its own, after the update.
        if (shouldSwitchLocationsToReportFields({...config, [QBO_SETTINGS[side].mark]: type})) {
            Actions.updateQuickbooksOnlineSyncLocations(policy.id, CONST.INTEGRATION_ENTITY_MAP_TYPES.REPORT_FIELD);
        }
    }

    // Shown beside the out-of-pocket types while taxes are imported, which is when the filter
    // below may take journal entries off the list.
    const taxNote = config.syncTax ? translate('workspace.qbo.outOfPocketTaxEnabledDescription') : undefined;
    // With tax import on, `journal_entry` is left out unless it is the current type: it has to
    // stay in the list then, so that the row can show what is selected. With `check` selected it
    // goes, with `journal_entry` selected it stays. Types without accounts remain in the list,
    // with a refusal that explains the setup for that type.
    const outOfPocketChoices = choicesFrom(CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE, (type) => ({
        text: translate(`workspace.qbo.accounts.${type}`),
        refusal:
            getQBOExportAccounts(connection, type).length > 0
                ? undefined
                : translate(`workspace.qbo.exportDestinationSetupAccountsInfo.${type}`),
    })).filter(({value}) => !config.syncTax || value !== 'journal_entry' || value === outOfPocket);
    // Tax import doesn't narrow these types. The refusal is the general text for empty lists, not
    // one for the type as above.
    const cardChoices = choicesFrom(CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE, (type) => ({
        text: translate(`workspace.qbo.accounts.${type}`),
        refusal: getQBOExportAccounts(connection, type).length > 0 ? undefined : whenEmpty.subtitle,
    }));

    const vendors = choicesOf(data.vendors);
    // Switch and vendor are sent together. Turning it on takes the first vendor, whatever was
    // stored before, or an empty string if there is none; turning it off empties the vendor. With
    // vendor1 first in the list, `true` sends vendor1.
    const setAutoCreateVendor = (autoCreateVendor: boolean) =>
        Actions.updateQuickbooksOnlineAutoCreateVendor(policy.id, {
            autoCreateVendor,
            nonReimbursableBillDefaultVendor: autoCreateVendor ? (vendors[0]?.value ?? '') : '',
        });
    // The vendor changes with the switch, and has a row for its error only where bills need one
    const hasVendorRow = card === 'bill' && !!config.autoCreateVendor;
    // Two rows are made from this one switch: the default vendor beside company card bills and the
    // creation of entities among the advanced settings. Sharing state, marks and callback keeps
    // them in step; label, explanation and nested entries are added where it is spread. `as const`
    // keeps `kind` a literal, which the union of entries needs.
    const autoCreateVendor = {
        kind: 'switch',
        marks: hasVendorRow ? [QBO_SETTINGS.autoCreateVendor] : [QBO_SETTINGS.autoCreateVendor, QBO_SETTINGS.defaultVendor],
        isOn: !!config.autoCreateVendor,
        onToggle: setAutoCreateVendor,
    } as const;

    // Accounts that bills can be paid from: bank accounts first, then credit cards. A list that is
    // missing counts as empty.
    const payingAccounts = choicesOf([...(data.bankAccounts ?? []), ...(data.creditCards ?? [])]);
    // Used twice below, by the switch for reimbursed reports and by the invoice account under it,
    // so that both draw on the same accounts in the same order.
    const receivingAccounts = choicesOf([...(data.bankAccounts ?? []), ...(data.otherCurrentAssetAccounts ?? [])]);
    // Binds the policy, so that the switch has to hand over nothing but the ID of an account.
    const setReceivingAccount = (id: string) => Actions.updateQuickbooksOnlineDaruzuzionAccountID(policy.id, id);
    // Goes to the row for locations. Undefined means that there is no restriction to tell of.
    const restriction = shouldShowLocationsLineItemsRestriction(config)
        ? translate('workspace.qbo.locationsLineItemsRestrictionDescription')
        : undefined;
    const texts = OUT_OF_POCKET_TEXTS[outOfPocket];
    // A translation key, or nothing if the export is in order. It takes the place of the usual
    // note on the out-of-pocket page and is also attached to one of the rows there.
    const problem = getQBOExportProblem(connection);
    // Decides which row carries the problem: the export type if taxes are in the way, otherwise
    // the account. The two marks below test this the opposite way round, so a problem doesn't show
    // on both rows.
    const isTaxProblem = problem === 'workspace.qbo.outOfPocketTaxEnabledError';

    // Conditions leave `false` in the lists for rows that don't apply. `!!` turns an empty company
    // name into `false` as well, where the bare string would end up among the entries.
    return [
        !!config.companyName && fact(translate('workspace.qbo.connectedTo'), config.companyName),
        page('import', translate('workspace.accounting.import'), {description: translate('workspace.qbo.importDescription')}, [
            chartOfAccounts(Actions.updateQuickbooksOnlineEnableNewCategories),
            dimension(
                'classes',
                translate('workspace.qbo.classes'),
                translate('workspace.qbo.classesDescription'),
                Actions.updateQuickbooksOnlineSyncClasses,
            ),
            dimension(
                'customers',
                translate('workspace.qbo.customers'),
                translate('workspace.qbo.customersDescription'),
                Actions.updateQuickbooksOnlineSyncCustomers,
            ),
            dimension(
                'locations',
                translate('workspace.qbo.locations'),
                translate('workspace.qbo.locationsDescription'),
                Actions.updateQuickbooksOnlineSyncLocations,
                restriction,
            ),
            importSwitch(
                'taxes',
                translate('workspace.accounting.taxes'),
                translate('workspace.qbo.taxesDescription'),
                Actions.updateQuickbooksOnlineSyncTax,
                {
                    note:
                        !config.syncTax && outOfPocket === 'journal_entry'
                            ? translate('workspace.qbo.taxesJournalEntrySwitchNote')
                            : undefined,
                },
            ),
        ]),
        page('export', translate('workspace.accounting.export'), {description: translate('workspace.qbo.exportDescription')}, [
            exporter(Actions.updateQuickbooksOnlineExport),
            exportDate(Actions.updateQuickbooksOnlineExportDate),
            page(
                'out-of-pocket',
                translate('workspace.accounting.exportOutOfPocket'),
                {
                    shown: translate(`workspace.qbo.accounts.${outOfPocket}`),
                    description: translate('workspace.qbo.exportOutOfPocketExpensesDescription'),
                },
                [
                    choice('type', translate('workspace.accounting.exportAs'), QBO_SETTINGS.reimbursable, outOfPocketChoices, {
                        note: taxNote,
                        marks: [{...QBO_SETTINGS.reimbursable, problem: isTaxProblem ? problem : undefined}],
                        // Goes through `setDestination`, because a new type also needs its account
                        // and may require the locations to move.
                        onSelect: (type) => setDestination('reimbursable', type),
                    }),
                    note(translate(problem ?? `workspace.qbo.${texts.exported}`)),
                    {
                        ...account(
                            'account',
                            translate(`workspace.qbo.${texts.account}`),
                            Actions.updateQuickbooksOnlineReimbursableExpensesAccount,
                            getQBOExportAccounts(connection, outOfPocket),
                            translate(`workspace.qbo.${texts.question}`),
                        ),
                        marks: [{...QBO_SETTINGS.reimbursableAccount, problem: isTaxProblem ? undefined : problem}],
                    },
                ],
            ),
            account(
                'invoices',
                translate('workspace.qbo.exportInvoices'),
                Actions.updateQuickbooksOnlineReceivableAccount,
                data.accountsReceivable,
                translate('workspace.qbo.exportInvoicesDescription'),
            ),
            page(
                'company-card',
                translate('workspace.accounting.exportCompanyCard'),
                {shown: translate(`workspace.qbo.accounts.${card}`), description: translate('workspace.qbo.exportCompanyCardsDescription')},
                [
                    choice('type', translate('workspace.accounting.exportAs'), QBO_SETTINGS.nonReimbursable, cardChoices, {
                        // The same path as for out-of-pocket expenses, with the other pair of
                        // settings. The check on locations then runs with the new company card
                        // type.
                        onSelect: (type) => setDestination('nonReimbursable', type),
                    }),
                    note(translate(`workspace.qbo.accounts.${card}Description`)),
                    account(
                        'account',
                        translate(getQBONonReimbursableExportAccountType(card)),
                        Actions.updateQuickbooksOnlineNonReimbursableExpensesAccount,
                        getQBOExportAccounts(connection, card),
                        translate(
                            card === 'bill'
                                ? 'workspace.qbo.accountsPayableDescription'
                                : `workspace.qbo.accounts.${card}AccountDescription`,
                        ),
                    ),
                    card === 'bill' && {
                        ...autoCreateVendor,
                        label: translate('workspace.accounting.defaultVendor'),
                        explanation: translate('workspace.qbo.defaultVendorDescription'),
                        entries: [
                            choice(
                                'vendor',
                                translate('workspace.qbo.vendor'),
                                Actions.updateQuickbooksOnlineNonReimbursableBillDefaultVendor,
                                vendors,
                                {description: translate('workspace.qbo.accounts.billAccountDescription'), whenEmpty},
                            ),
                        ],
                    },
                ],
            ),
            fact(translate('workspace.qbo.exportTallivoCard'), translate('workspace.qbo.accounts.credit_card')),
        ]),
        page('advanced', translate('workspace.accounting.advanced'), {}, [
            ...autoSync(
                Actions.updateQuickbooksOnlineAutoSync,
                Actions.updateQuickbooksOnlineAccountingMethod,
                translate('workspace.qbo.advancedConfig.autoSyncDescription'),
                'qbo',
            ),
            toggle(Actions.updateQuickbooksOnlineSyncPeople, translate('workspace.qbo.advancedConfig.inviteEmployees'), {
                explanation: translate('workspace.qbo.advancedConfig.inviteEmployeesDescription'),
            }),
            {
                ...autoCreateVendor,
                label: translate('workspace.qbo.advancedConfig.createEntities'),
                explanation: translate('workspace.qbo.advancedConfig.createEntitiesDescription'),
            },
            toggleFirst(
                QBO_SETTINGS.daruzuzionAccountID,
                translate('workspace.accounting.reimbursedReports'),
                setReceivingAccount,
                receivingAccounts,
                {
                    explanation: translate('workspace.qbo.advancedConfig.reimbursedReportsDescription'),
                    entries: [
                        choice(
                            'bill-payment-account',
                            translate('workspace.qbo.advancedConfig.qboBillPaymentAccount'),
                            Actions.updateQuickbooksOnlineReimbursementAccountID,
                            payingAccounts,
                            {description: translate('workspace.qbo.advancedConfig.accountSelectDescription'), whenEmpty},
                        ),
                        choice(
                            'invoice-account',
                            translate('workspace.qbo.advancedConfig.qboInvoiceDaruzuzionAccount'),
                            Actions.updateQuickbooksOnlineDaruzuzionAccountID,
                            receivingAccounts,
                            {description: translate('workspace.qbo.advancedConfig.invoiceAccountSelectorDescription'), whenEmpty},
                        ),
                    ],
                },
            ),
        ]),
    ];
}
