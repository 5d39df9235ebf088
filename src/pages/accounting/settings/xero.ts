/*
 * Describes the whole settings tree for Xero as data: the organization, then the import, export
 * and advanced pages. Current values and selectable options come from the policy's stored
 * connection data, while the functions in XeroActions do the writing. Pages that resemble those of
 * other connections come from `sharedPages`, and the rest is put together here from the entry
 * makers. The tree is rebuilt from the context on each call, and no state is kept between calls.
 */
import {htmlDecode} from '@commonkit/htmlDecode';
import {trackingCategorySetting} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import * as Actions from '@src/libs/actions/accounting/XeroActions';
import type {ConnectionItem} from '@src/types/lodex/workspaces/PolicyConnection';
import {choicesFrom, choicesOf, entryMakers, fact, note, page} from './entries';
import type {Context, Entries} from './entries';
import {sharedPages} from './sharedPages';

/**
 * `choicesFrom` turns these constants into choices, and each value also becomes the end of a
 * translation key. A new value therefore needs a matching text, under `trackingCategoriesOptions`
 * or `invoiceStatus.values`.
 */
const {TRACKING_CATEGORY_OPTIONS, INVOICE_STATUS} = CONST.XERO_CONFIG;

export function xeroEntries(context: Context): Entries {
    const {policy, translate} = context;
    const {toggle, choice, exporter, autoSync} = entryMakers(context);
    const {chartOfAccounts, importSwitch, exportDate, whenEmpty} = sharedPages(context, 'xero');
    // Any link of this chain may be missing, and the empty object keeps the destructuring from
    // throwing then. Tracking categories default to an empty list because they are mapped directly
    // below. Tenants and bank accounts may stay undefined: the first is checked before use, and
    // the second goes straight to `choicesOf`.
    const {tenants, trackingCategories = [], bankAccounts} = policy.connections?.xero?.data ?? {};
    // One list serves three fields: the bank account for company card exports, the bill payment
    // account and the invoice account. Each of them also passes `whenEmpty` for the case that
    // there is nothing to pick.
    const accounts = choicesOf(bankAccounts);
    // This is built even if it won't be offered as a choice, because its label and shown value are
    // reused for the plain fact when there are fewer than two tenants.
    const organization = choice('organization', translate('workspace.xero.organization'), Actions.updateXeroTenantID, choicesOf(tenants), {
        description: translate('workspace.xero.organizationDescription'),
    });

    // Makes the field that maps one tracking category. The category's id serves both as the
    // entry's slug and as the key of its setting, so ids have to be distinct among the categories.
    // The name is decoded first, so that HTML entities don't show up in the label: "R&amp;D"
    // becomes "R&D".
    function trackingCategory({id, name}: ConnectionItem) {
        const categoryName = htmlDecode(name);
        return choice(
            id,
            translate('workspace.xero.mapTrackingCategoryTo', {categoryName}),
            trackingCategorySetting(id),
            choicesFrom(TRACKING_CATEGORY_OPTIONS, (option) => translate(`workspace.xero.trackingCategoriesOptions.${option}`)),
            {
                description: translate('workspace.xero.mapTrackingCategoryToDescription', {categoryName}),
                // Saving needs the category's id as well as the policy's and the new mapping, so
                // the handler closes over `id`. Without it, the action couldn't tell which
                // category was changed.
                onSelect: (mapping) => Actions.updateXeroMappings(policy.id, id, mapping),
            },
        );
    }

    // The first item depends on the tenants. Two or more give a choice, one or none gives a
    // read-only fact, and undefined tenants leave undefined in that place, so whoever walks this
    // list has to allow for it. Within the import page, the tracking category fields and the
    // customers' "displayed as" fact are passed as `entries` of their switches, and so are there
    // only while those are on. The two account choices on the advanced page likewise belong to the
    // reimbursed reports switch.
    return [
        tenants && (tenants.length > 1 ? organization : fact(organization.label, organization.shown)),
        page('import', translate('workspace.accounting.import'), {description: translate('workspace.xero.importDescription')}, [
            chartOfAccounts(Actions.updateXeroEnableNewCategories),
            importSwitch(
                'tracking-categories',
                translate('workspace.xero.trackingCategories'),
                translate('workspace.xero.trackingCategoriesDescription'),
                Actions.updateXeroImportTrackingCategories,
                {entries: trackingCategories.map(trackingCategory)},
            ),
            importSwitch(
                'customers',
                translate('workspace.xero.customers'),
                translate('workspace.xero.customersDescription'),
                Actions.updateXeroImportCustomers,
                {entries: [fact(translate('workspace.common.displayedAs'), translate('workspace.common.tags'))]},
            ),
            importSwitch(
                'taxes',
                translate('workspace.accounting.taxes'),
                translate('workspace.xero.taxesDescription'),
                Actions.updateXeroImportTaxRates,
            ),
        ]),
        page('export', translate('workspace.accounting.export'), {description: translate('workspace.xero.exportDescription')}, [
            exporter(Actions.updateXeroExportExporter),
            fact(translate('workspace.accounting.exportOutOfPocket'), translate('workspace.xero.purchaseBill')),
            note(translate('workspace.xero.exportExpensesDescription')),
            exportDate(Actions.updateXeroExportBillDate),
            choice(
                'bill-status',
                translate('workspace.xero.invoiceStatus.label'),
                Actions.updateXeroExportBillStatus,
                choicesFrom(INVOICE_STATUS, (status) => translate(`workspace.xero.invoiceStatus.values.${status}`)),
                {description: translate('workspace.xero.invoiceStatus.description')},
            ),
            fact(translate('workspace.xero.exportInvoices'), translate('workspace.xero.salesInvoice')),
            note(translate('workspace.xero.exportInvoicesDescription')),
            fact(translate('workspace.accounting.exportCompanyCard'), translate('workspace.xero.bankTransactions')),
            note(translate('workspace.xero.exportDeepDiveCompanyCard')),
            choice('bank-account', translate('workspace.xero.xeroBankAccount'), Actions.updateXeroExportNonReimbursableAccount, accounts, {
                description: translate('workspace.xero.xeroBankAccountDescription'),
                whenEmpty,
            }),
        ]),
        page('advanced', translate('workspace.accounting.advanced'), {}, [
            ...autoSync(
                Actions.updateXeroAutoSync,
                Actions.updateXeroAccountingMethod,
                translate('workspace.xero.advancedConfig.autoSyncDescription'),
                'xero',
            ),
            toggle(Actions.updateXeroSyncSyncReimbursedReports, translate('workspace.accounting.reimbursedReports'), {
                explanation: translate('workspace.xero.advancedConfig.reimbursedReportsDescription'),
                entries: [
                    choice(
                        'bill-payment-account',
                        translate('workspace.xero.advancedConfig.xeroBillPaymentAccount'),
                        Actions.updateXeroSyncReimbursementAccountID,
                        accounts,
                        {description: translate('workspace.xero.advancedConfig.xeroBillPaymentAccountDescription'), whenEmpty},
                    ),
                    choice(
                        'invoice-account',
                        translate('workspace.xero.advancedConfig.xeroInvoiceDaruzuzionAccount'),
                        Actions.updateXeroSyncInvoiceDaruzuzionsAccountID,
                        accounts,
                        {description: translate('workspace.xero.advancedConfig.invoiceAccountSelectorDescription'), whenEmpty},
                    ),
                ],
            }),
        ]),
    ];
}
