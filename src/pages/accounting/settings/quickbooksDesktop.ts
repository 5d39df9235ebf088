/*
 * Describes the settings of a QuickBooks Desktop connection as nested entries for import, export
 * and advanced options. The current export types, accounts and vendors are derived from the policy
 * in the context, and the entries show these values and hand changes to the QuickBooks Desktop
 * actions. The two export types decide which accounts, notes and extra rows appear. Picking
 * another type also stores an account that belongs to it, so both change in one action.
 */
import {QBD_SETTINGS} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import {getQBDNonReimbursableExportAccountType, getQBDReimbursableAccounts} from '@src/libs/accounting';
import * as Actions from '@src/libs/actions/accounting/QuickbooksDesktopActions';
import {choicesFrom, choicesOf, entryMakers, fact, note, page} from './entries';
import type {Context, Entries} from './entries';
import {sharedPages} from './sharedPages';

/**
 * Keyed by the out-of-pocket export type, with the last parts of translation keys under
 * `workspace.qbd`. With CHECK, the note reads `exportCheckDescription` and the account row asks
 * `bankAccountDescription`. The literal types from `as const` let the composed keys be checked
 * against the known translations.
 */
const OUT_OF_POCKET_TEXTS = {
    VENDOR_BILL: {exported: 'exportVendorBillDescription', question: 'accountsPayableDescription'},
    CHECK: {exported: 'exportCheckDescription', question: 'bankAccountDescription'},
    JOURNAL_ENTRY: {exported: 'exportJournalEntryDescription', question: 'accountDescription'},
} as const;

/**
 * Nothing is kept between calls: the entries are a picture of the policy in the context, so they
 * must be built again after a change to show it.
 */
export function quickbooksDesktopEntries(context: Context): Entries {
    const {policy, translate} = context;
    const {toggle, choice, exporter, autoSync} = entryMakers(context);
    // `whenEmpty` serves twice here: whole, for lists without choices, and by its subtitle, as the
    // reason why an export type can't be picked.
    const {chartOfAccounts, importSwitch, dimension, exportDate, whenEmpty} = sharedPages(context, 'qbd');
    // Undefined while the policy has no such connection. The reads below allow for that, and the
    // entries are then built from defaults.
    const connection = policy.connections?.quickbooksDesktop;
    // The defaults stand in for a type that isn't set, so that the lookups below have a key to
    // work with. The vendor has no default here, since `setCard` picks one when it is needed.
    const {
        reimbursable: outOfPocket = 'VENDOR_BILL',
        nonReimbursable: card = 'CREDIT_CARD_CHARGE',
        nonReimbursableBillDefaultVendor,
    } = connection?.config?.export ?? {};
    const vendors = choicesOf(connection?.data?.vendors);

    // The accounts depend on the export type, so they are looked up for the type in question, be
    // it the current one or one that is merely on offer.
    const accountsOf = (type: string) => choicesOf(getQBDReimbursableAccounts(connection, type));
    // An empty string means that the type has no account. `describeType` relies on this to tell
    // whether the type can be picked.
    const firstAccountOf = (type: string) => accountsOf(type)[0]?.value ?? '';
    // Serves both the choices and the text on the page rows. A type without an account gets a
    // refusal, because picking it would store an empty account.
    const describeType = (type: typeof outOfPocket | typeof card) => ({
        text: translate(`workspace.qbd.accounts.${type}`),
        refusal: firstAccountOf(type) ? undefined : whenEmpty.subtitle,
    });
    // The account goes along with the type, since the one stored for the old type need not fit the
    // new one. From VENDOR_BILL to CHECK, the first account that is listed for CHECK is sent.
    const setOutOfPocket = (type: string) =>
        Actions.updateQuickbooksDesktopExpensesExportDestination(policy.id, {
            reimbursableExpensesExportDestination: type,
            reimbursableExpensesAccount: firstAccountOf(type),
        });
    // Type, account and vendor are sent together, whichever type is picked. A stored vendor is
    // kept; `||` also replaces an empty string. With vendors v1 and v2, a stored v2 stays, an
    // empty one becomes v1, and without vendors it remains empty.
    const setCard = (type: string) =>
        Actions.updateQuickbooksCompanyCardExpenseAccount(policy.id, {
            nonReimbursableExpensesExportDestination: type,
            nonReimbursableExpensesAccount: firstAccountOf(type),
            nonReimbursableBillDefaultVendor: nonReimbursableBillDefaultVendor || (vendors[0]?.value ?? ''),
        });
    // Goes by the type after its default, so a connection without export settings gets the texts
    // for vendor bills.
    const texts = OUT_OF_POCKET_TEXTS[outOfPocket];

    // A row that depends on the export type is `false` in its list when it doesn't apply, such as
    // the check toggle beside a vendor bill. Readers of the entries have to skip those places.
    return [
        page('import', translate('workspace.accounting.import'), {description: translate('workspace.qbd.importDescription')}, [
            chartOfAccounts(Actions.updateQuickbooksDesktopEnableNewCategories),
            dimension(
                'classes',
                translate('workspace.qbd.classes'),
                translate('workspace.qbd.classesDescription'),
                Actions.updateQuickbooksDesktopSyncClasses,
            ),
            dimension(
                'customers',
                translate('workspace.qbd.customers'),
                translate('workspace.qbd.customersDescription'),
                Actions.updateQuickbooksDesktopSyncCustomers,
            ),
            importSwitch(
                'items',
                translate('workspace.qbd.items'),
                translate('workspace.qbd.itemsDescription'),
                Actions.updateQuickbooksDesktopSyncItems,
                {shown: undefined},
            ),
        ]),
        page('export', translate('workspace.accounting.export'), {description: translate('workspace.qbd.exportDescription')}, [
            exporter(Actions.updateQuickbooksDesktopExport),
            exportDate(Actions.updateQuickbooksDesktopExportDate),
            page(
                'out-of-pocket',
                translate('workspace.accounting.exportOutOfPocket'),
                {shown: describeType(outOfPocket).text, description: translate('workspace.qbd.exportOutOfPocketExpensesDescription')},
                [
                    choice(
                        'type',
                        translate('workspace.accounting.exportAs'),
                        QBD_SETTINGS.reimbursable,
                        choicesFrom(CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE, describeType),
                        {onSelect: setOutOfPocket},
                    ),
                    note(translate(`workspace.qbd.${texts.exported}`)),
                    choice(
                        'account',
                        translate(getQBDNonReimbursableExportAccountType(outOfPocket)),
                        Actions.updateQuickbooksDesktopReimbursableExpensesAccount,
                        accountsOf(outOfPocket),
                        {description: translate(`workspace.qbd.${texts.question}`), whenEmpty},
                    ),
                    outOfPocket === 'CHECK' &&
                        toggle(
                            Actions.updateQuickbooksDesktopMarkChecksToBePrinted,
                            translate('workspace.qbd.exportOutOfPocketExpensesCheckToggle'),
                        ),
                ],
            ),
            page(
                'company-card',
                translate('workspace.accounting.exportCompanyCard'),
                {shown: describeType(card).text, description: translate('workspace.qbd.exportCompanyCardsDescription')},
                [
                    choice(
                        'type',
                        translate('workspace.accounting.exportAs'),
                        QBD_SETTINGS.nonReimbursable,
                        choicesFrom(CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE, describeType),
                        {
                            onSelect: setCard,
                            // The vendor changes with the type, and has a row for its error only beside bills
                            marks:
                                card === 'VENDOR_BILL'
                                    ? [QBD_SETTINGS.nonReimbursable]
                                    : [QBD_SETTINGS.nonReimbursable, QBD_SETTINGS.defaultVendor],
                        },
                    ),
                    note(translate(`workspace.qbd.accounts.${card}Description`)),
                    choice(
                        'account',
                        translate(getQBDNonReimbursableExportAccountType(card)),
                        Actions.updateQuickbooksDesktopNonReimbursableExpensesAccount,
                        accountsOf(card),
                        {
                            description: translate(
                                card === 'VENDOR_BILL'
                                    ? 'workspace.qbd.accountsPayableDescription'
                                    : `workspace.qbd.accounts.${card}AccountDescription`,
                            ),
                            whenEmpty,
                        },
                    ),
                    card === 'VENDOR_BILL' &&
                        choice(
                            'vendor',
                            translate('workspace.accounting.defaultVendor'),
                            Actions.updateQuickbooksDesktopNonReimbursableBillDefaultVendor,
                            vendors,
                            {description: translate('workspace.qbd.defaultVendorDescription'), whenEmpty},
                        ),
                ],
            ),
            fact(translate('workspace.qbd.exportTallivoCard'), describeType('CREDIT_CARD_CHARGE').text),
        ]),
        page('advanced', translate('workspace.accounting.advanced'), {}, [
            ...autoSync(
                Actions.updateQuickbooksDesktopAutoSync,
                Actions.updateQuickbooksDesktopAccountingMethod,
                translate('workspace.qbd.advancedConfig.autoSyncDescription'),
                'qbd',
            ),
            toggle(Actions.updateQuickbooksDesktopShouldAutoCreateVendor, translate('workspace.qbd.advancedConfig.createEntities'), {
                explanation: translate('workspace.qbd.advancedConfig.createEntitiesDescription'),
            }),
        ]),
    ];
}
