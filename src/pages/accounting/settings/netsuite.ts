/*
 * Builds the tree of setting entries for the NetSuite connection: the subsidiary, the import page
 * made by netsuiteImportPage, then the export and advanced pages. Current values come from the
 * connection's config and the options to pick from out of its data. Whether a row appears is
 * mostly left to the functions in Rules, which get the config and, for the tax accounts, the
 * subsidiary too. The out-of-pocket and company card sides share their helpers, told apart by one
 * flag, and both read the export destination through destinationOf.
 */
import {customFormIDSetting, NETSUITE_SETTINGS} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import * as Rules from '@src/libs/accounting';
import * as Actions from '@src/libs/actions/accounting/NetSuiteActions';
import type {Setter} from '@src/libs/actions/accounting/settings';
import {getNetSuiteApprovalAccountOptions} from '@src/libs/workspaces/PolicyUtils';
import {choicesFrom, choicesOf, entryMakers, fact, note, page} from './entries';
import type {Choice, Context, Entries, Entry} from './entries';
import {netsuiteImportPage} from './netsuiteImport';

/**
 * Used to narrow the payable accounts down for the reimbursement and invoice accounts on the
 * advanced page.
 */
const {BANK, CREDIT_CARD, OTHER_CURRENT_ASSET} = CONST.NETSUITE_ACCOUNT_TYPE;
const TEXTS = 'workspace.netsuite';
/**
 * Without "as const" the template would have the type string, and the keys built from it could no
 * longer be checked as literal translation keys.
 */
const ADVANCED = `${TEXTS}.advancedConfig` as const;

export function netsuiteEntries(context: Context): Entries {
    const {policy, translate, canUseNetSuiteUSATax} = context;
    const {toggle, choice, exporter, autoSync} = entryMakers(context);
    // Only data gets a fallback. The config stays undefined while there is no connection, which is
    // why it is read with ?. below and why the functions in Rules must cope with a missing one.
    const {config, data = {}} = policy.connections?.netsuite?.options ?? {};
    const subsidiaries = data.subsidiaryList ?? [];
    // Looked up by ID and undefined when no listed subsidiary matches. The import page needs its
    // country and the two tax account rules need the whole record, whereas the name displayed
    // comes straight from the config.
    const subsidiary = subsidiaries.find(({internalID}) => internalID === config?.subsidiaryID);
    // Makes the texts for a choice without options, as an object to pass as settings or to spread
    // next to others. For Vendors the keys end in noVendorsFound and noVendorsFoundDescription, so
    // each word allowed here needs both texts.
    const none = (what: 'Accounts' | 'Items' | 'Vendors') => ({
        whenEmpty: {title: translate(`${TEXTS}.no${what}Found`), subtitle: translate(`${TEXTS}.no${what}FoundDescription`)},
    });
    // Keeps the payable accounts whose type is among the given ones: BANK and CREDIT_CARD lets
    // through accounts of either type. An account without a type counts as an empty one and is
    // dropped, since the callers pass named types only.
    const accountsOf = (...types: string[]) => choicesOf(data.payableList?.filter(({type = ''}) => types.includes(type)));
    // The two sides keep their destination under different names, and a missing one counts as
    // EXPENSE_REPORT. The expenses pages and the custom form IDs both ask here, so they work from
    // the same destination.
    const destinationOf = (isReimbursable: boolean) =>
        config?.[Rules.exportExpensesDestinationSettingName(isReimbursable)] ?? 'EXPENSE_REPORT';

    // Makes the export page of one side. The type and its note are there in either case, while
    // each further row depends on a rule that looks at the side and the config. The two journal
    // account rows share the slug "account" but have different labels and setters, so a change to
    // one does not carry over to the other.
    function expensesPage(isReimbursable: boolean): Entry {
        const destination = destinationOf(isReimbursable);
        // Only one pick comes with a question: expense reports for company cards. The same pick
        // for out-of-pocket expenses, and all other destinations on either side, have none.
        const destinations = choicesFrom(CONST.NETSUITE_EXPORT_DESTINATION, (value) => ({
            text: translate(`${TEXTS}.exportDestination.values.${value}.label`),
            question:
                !isReimbursable && value === 'EXPENSE_REPORT'
                    ? translate(`${TEXTS}.exportDestination.expenseReportDestinationConfirmDescription`)
                    : undefined,
        }));
        // Built ahead of the page because the page reuses its shown text; the line that leads to
        // the page and the choice inside it therefore say the same.
        const type = choice(
            'type',
            translate('workspace.accounting.exportAs'),
            isReimbursable
                ? Actions.updateNetSuiteReimbursableExpensesExportDestination
                : Actions.updateNetSuiteNonReimbursableExpensesExportDestination,
            destinations,
        );
        const preferences = choicesFrom(CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE, (value) =>
            translate(`${TEXTS}.journalPostingPreference.values.${value}`),
        );
        // The note's key is put together from the destination and the side. Company cards exported
        // as EXPENSE_REPORT read values.EXPENSE_REPORT.nonReimbursableDescription, so a new
        // destination needs a description for both sides. The trim takes off spaces around the
        // translated text.
        return page(
            isReimbursable ? 'out-of-pocket' : 'company-card',
            translate(isReimbursable ? 'workspace.accounting.exportOutOfPocket' : 'workspace.accounting.exportCompanyCard'),
            {shown: type.shown},
            [
                type,
                note(
                    translate(
                        `${TEXTS}.exportDestination.values.${destination}.${isReimbursable ? 'reimbursable' : 'nonReimbursable'}Description`,
                    ).trim(),
                ),
                !Rules.shouldHideReimbursableDefaultVendor(isReimbursable, config) &&
                    choice(
                        'vendor',
                        translate('workspace.accounting.defaultVendor'),
                        Actions.updateNetSuiteDefaultVendor,
                        choicesOf(data.vendors),
                        none('Vendors'),
                    ),
                !Rules.shouldHideReimbursableJournalPostingAccount(isReimbursable, config) &&
                    choice(
                        'account',
                        translate(`${TEXTS}.reimbursableJournalPostingAccount`),
                        Actions.updateNetSuiteReimbursablePayableAccount,
                        choicesOf(data.payableList),
                        none('Accounts'),
                    ),
                !Rules.shouldHideNonReimbursableJournalPostingAccount(isReimbursable, config) &&
                    choice(
                        'account',
                        translate(`${TEXTS}.nonReimbursableJournalPostingAccount`),
                        Actions.updateNetSuitePayableAcct,
                        choicesOf(data.payableList),
                        none('Accounts'),
                    ),
                !Rules.shouldHideJournalPostingPreference(isReimbursable, config) &&
                    choice(
                        'posting',
                        translate(`${TEXTS}.journalPostingPreference.label`),
                        Actions.updateNetSuiteJournalPostingPreference,
                        preferences,
                    ),
            ],
        );
    }

    // The name does double duty as the slug and as part of the translation keys, so renaming it
    // means renaming the texts. The first level is handed over as the value, which makes the order
    // of the levels matter; an empty list gives undefined.
    const approvalLevel = (name: 'exportReportsTo' | 'exportVendorBillsTo' | 'exportJournalsTo', set: Setter, levels: Choice[]) =>
        choice(name, translate(`${ADVANCED}.${name}.label`), set, levels, {
            description: translate(`${ADVANCED}.${name}.description`),
            value: levels[0]?.value,
        });

    // Makes the text entry for one side's form ID. The setting depends on the export destination
    // as well as the side, so after a change of destination the entry reads and marks the setting
    // that belongs to the new one.
    function customFormID(isReimbursable: boolean): Entry {
        const destination = destinationOf(isReimbursable);
        // The setting is looked up by the mapped form of the destination, while onSave below
        // passes the destination as it is stored. The two forms must not be swapped.
        const setting = customFormIDSetting(isReimbursable, CONST.NETSUITE_MAP_EXPORT_DESTINATION[destination]);
        return {
            kind: 'text',
            slug: isReimbursable ? 'out-of-pocket-form' : 'company-card-form',
            label: translate(isReimbursable ? `${ADVANCED}.customFormIDReimbursable` : `${ADVANCED}.customFormIDNonReimbursable`),
            title: translate(`${ADVANCED}.customFormID`),
            shown: Rules.readSetting(policy, setting) as string | undefined,
            marks: [setting],
            // Accepts digits only, from start to end: 123 and 007 pass, while 12a, -1 and a number
            // with a space around it get the error. An empty text passes too, so the field can be
            // emptied.
            getError: (text) => (/^\d*$/.test(text) ? undefined : translate(`${ADVANCED}.error.customFormID`)),
            onSave: (formID) => Actions.updateNetSuiteCustomFormIDOptions(policy.id, formID, isReimbursable, destination),
        };
    }

    // Built even when there is nothing to choose, because the plain row for a single subsidiary
    // borrows its label. The text shown is the stored name, so it does not depend on finding the
    // ID in the list.
    const subsidiaryChoice = choice(
        'subsidiary-selector',
        translate(`${TEXTS}.subsidiary`),
        NETSUITE_SETTINGS.subsidiaryID,
        subsidiaries.map(({internalID, name}) => ({value: internalID, text: name})),
        {
            shown: config?.subsidiary,
            description: translate(`${TEXTS}.subsidiarySelectDescription`),
            // The ID and the name are saved together, but the choice only yields the ID, so the
            // name is looked up in the list. Picking 2 where the list has 2 named North saves both
            // 2 and North; an ID that is not listed saves an empty name.
            onSelect: (subsidiaryID) =>
                Actions.updateNetSuiteSubsidiary(policy.id, {
                    subsidiaryID,
                    subsidiary: subsidiaries.find(({internalID}) => internalID === subsidiaryID)?.name ?? '',
                }),
        },
    );
    const dates = choicesFrom(CONST.NETSUITE_EXPORT_DATE, (value) => ({
        text: translate(`${TEXTS}.exportDate.values.${value}.label`),
        alternateText: translate(`${TEXTS}.exportDate.values.${value}.description`),
    }));
    // Each value needs a label and a description among the texts, just like the export dates
    // above.
    const itemPreferences = choicesFrom(CONST.NETSUITE_INVOICE_ITEM_PREFERENCE, (value) => ({
        text: translate(`${TEXTS}.invoiceItem.values.${value}.label`),
        alternateText: translate(`${TEXTS}.invoiceItem.values.${value}.description`),
    }));
    // Kept in a variable for the same reason as the export type: the page around it displays the
    // text of the chosen preference.
    const itemPreference = choice(
        'preference',
        translate('workspace.accounting.exportAs'),
        Actions.updateNetSuiteInvoiceItemPreference,
        itemPreferences,
    );

    // The subsidiary row has three outcomes: none without a stored name, a plain row with at most
    // one subsidiary in the list, and a choice with two or more. The double negation keeps an
    // empty name from ending up in the list as a string. Bank accounts are offered for both the
    // reimbursement and the invoice account, credit cards only for the first and other current
    // assets only for the second. The custom form switch takes its state from a hide rule, hence
    // the negation.
    return [
        !!config?.subsidiary && (subsidiaries.length > 1 ? subsidiaryChoice : fact(subsidiaryChoice.label, config.subsidiary)),
        netsuiteImportPage(context, subsidiary?.country),
        page('export', translate('workspace.accounting.export'), {description: translate(`${TEXTS}.exportDescription`)}, [
            exporter(Actions.updateNetSuiteExporter),
            choice('date', translate(`${TEXTS}.exportDate.label`), Actions.updateNetSuiteExportDate, dates, {
                description: translate(`${TEXTS}.exportDate.description`),
            }),
            expensesPage(true),
            expensesPage(false),
            choice(
                'invoices',
                translate(`${TEXTS}.exportInvoices`),
                Actions.updateNetSuiteReceivableAccount,
                choicesOf(data.receivableList),
                none('Accounts'),
            ),
            page('invoice-item', translate(`${TEXTS}.invoiceItem.label`), {shown: itemPreference.shown}, [
                itemPreference,
                Rules.shouldShowInvoiceItemMenuItem(config) &&
                    choice(
                        'item',
                        translate(`${TEXTS}.invoiceItem.label`),
                        Actions.updateNetSuiteInvoiceItem,
                        choicesOf(data.items),
                        none('Items'),
                    ),
            ]),
            !Rules.shouldHideProvincialTaxPostingAccountSelect(subsidiary, config) &&
                choice(
                    'provincial-tax-account',
                    translate(`${TEXTS}.journalEntriesProvTaxPostingAccount`),
                    Actions.updateNetSuiteProvincialTaxPostingAccount,
                    choicesOf(data.taxAccountsList),
                    none('Accounts'),
                ),
            !Rules.shouldHideTaxPostingAccountSelect(canUseNetSuiteUSATax, subsidiary, config) &&
                choice(
                    'tax-account',
                    translate(`${TEXTS}.journalEntriesTaxPostingAccount`),
                    Actions.updateNetSuiteTaxPostingAccount,
                    choicesOf(data.taxAccountsList),
                    none('Accounts'),
                ),
            !Rules.shouldHideExportForeignCurrencyAmount(config) &&
                toggle(Actions.updateNetSuiteAllowForeignCurrency, translate(`${TEXTS}.foreignCurrencyAmount`)),
            toggle(Actions.updateNetSuiteExportToNextOpenPeriod, translate(`${TEXTS}.exportToNextOpenPeriod`)),
        ]),
        page('advanced', translate('workspace.accounting.advanced'), {}, [
            ...autoSync(
                Actions.updateNetSuiteAutoSync,
                Actions.updateNetSuiteAccountingMethod,
                translate(`${ADVANCED}.autoSyncDescription`),
                'netsuite.advancedConfig',
            ),
            !Rules.shouldHideReimbursedReportsSection(config) &&
                toggle(Actions.updateNetSuiteSyncReimbursedReports, translate('workspace.accounting.reimbursedReports'), {
                    explanation: translate(`${ADVANCED}.reimbursedReportsDescription`),
                    entries: [
                        choice(
                            'reimbursement-account',
                            translate(`${ADVANCED}.reimbursementsAccount`),
                            Actions.updateNetSuiteReimbursementAccountID,
                            accountsOf(BANK, CREDIT_CARD),
                            {description: translate(`${ADVANCED}.reimbursementsAccountDescription`), ...none('Accounts')},
                        ),
                        choice(
                            'invoice-account',
                            translate(`${ADVANCED}.daruzuzionsAccount`),
                            Actions.updateNetSuiteDaruzuzionAccount,
                            accountsOf(BANK, OTHER_CURRENT_ASSET),
                            {description: translate(`${ADVANCED}.daruzuzionsAccountDescription`), ...none('Accounts')},
                        ),
                    ],
                }),
            toggle(Actions.updateNetSuiteSyncPeople, translate(`${ADVANCED}.inviteEmployees`), {
                explanation: translate(`${ADVANCED}.inviteEmployeesDescription`),
            }),
            toggle(Actions.updateNetSuiteAutoCreateEntities, translate(`${ADVANCED}.autoCreateEntities`)),
            toggle(Actions.updateNetSuiteEnableNewCategories, translate(`${ADVANCED}.enableCategories`)),
            !Rules.shouldHideReportsExportTo(config) &&
                approvalLevel(
                    'exportReportsTo',
                    Actions.updateNetSuiteExportReportsTo,
                    choicesFrom(CONST.NETSUITE_REPORTS_APPROVAL_LEVEL, (level) => translate(`${ADVANCED}.exportReportsTo.values.${level}`)),
                ),
            !Rules.shouldHideExportVendorBillsTo(config) &&
                approvalLevel(
                    'exportVendorBillsTo',
                    Actions.updateNetSuiteExportVendorBillsTo,
                    choicesFrom(CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL, (level) =>
                        translate(`${ADVANCED}.exportVendorBillsTo.values.${level}`),
                    ),
                ),
            !Rules.shouldHideExportJournalsTo(config) &&
                approvalLevel(
                    'exportJournalsTo',
                    Actions.updateNetSuiteExportJournalsTo,
                    choicesFrom(CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL, (level) =>
                        translate(`${ADVANCED}.exportJournalsTo.values.${level}`),
                    ),
                ),
            choice(
                'approval-account',
                translate(`${ADVANCED}.approvalAccount`),
                Actions.updateNetSuiteApprovalAccount,
                getNetSuiteApprovalAccountOptions(policy, config?.approvalAccount, translate),
                {
                    value: CONST.NETSUITE_APPROVAL_ACCOUNT_DEFAULT,
                    description: translate(`${ADVANCED}.approvalAccountDescription`),
                },
            ),
            toggle(Actions.updateNetSuiteCustomFormIDOptionsEnabled, translate(`${ADVANCED}.customFormID`), {
                explanation: translate(`${ADVANCED}.customFormIDDescription`),
                isOn: !Rules.shouldHideCustomFormIDOptions(config),
                entries: [customFormID(true), customFormID(false)],
            }),
        ]),
    ];
}
