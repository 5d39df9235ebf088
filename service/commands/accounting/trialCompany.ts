/*
 * Supplies made-up accounts, vendors and settings for a workspace's accounting connection. The
 * lists are built once by `items` and shared by the systems; `newConnection` arranges them in the
 * shape that one system needs, with the first entry of a list as the suggested setting. `finish`
 * in the syncing code writes the result at the first successful sync. The exported tables of
 * expense accounts, tax rates, employees and dimensions are not part of that entry.
 */
import CONST from '@src/constants/CONST';
import type {ConnectionItem, ConnectionName, Connections} from '@src/types/lodex/workspaces/PolicyConnection';

/** The books of the one company that all five accounting systems keep here, as a trial. */

const TYPES = CONST.NETSUITE_ACCOUNT_TYPE;

/**
 * An ID is the type, without its first underscore, plus the position from 1: the vendors become
 * vendor1, vendor2 and vendor3. Settings store these IDs, so new names belong at the end of a
 * list, and a type may serve one list only, or IDs would occur twice.
 */
const items = (type: string, ...names: string[]): ConnectionItem[] =>
    names.map((name, index) => ({id: `${type.replace('_', '')}${index + 1}`, name, type}));

/**
 * The order counts: the first account is the one that Xero's settings suggest for reimbursements
 * and for non-reimbursable expenses.
 */
const banks = items(TYPES.BANK, '1010 Operating account', '1020 Savings account');
/**
 * Xero also offers this among its bank accounts, and its settings suggest it for invoices.
 */
const assets = items(TYPES.OTHER_CURRENT_ASSET, '1200 Client payments');
const receivables = items(TYPES.ACCOUNTS_RECEIVABLE, '1100 Accounts receivable', '1110 Receivables abroad');
const payables = items(TYPES.ACCOUNTS_PAYABLE, '2000 Accounts payable', '2010 Owed to employees');
const cards = items(TYPES.CREDIT_CARD, '2100 Company card', '2110 Travel card');
/**
 * No suggested setting points here; QuickBooks lists these for journal entries, and NetSuite among
 * its payable accounts.
 */
const liabilities = items(TYPES.OTHER_CURRENT_LIABILITY, '2300 Accrued expenses', '2310 Clearing account');
const taxAccounts = items('tax', '2400 Tax on purchases', '2410 Provincial tax on purchases');
/**
 * The first vendor is NetSuite's default. Intacct's copies also carry the name as their `value`.
 */
const vendors = items('vendor', 'Card purchases', 'Fjord Rail', 'Quay Stationers');

/**
 * NetSuite's chosen subsidiary has this name and ID 1, and must agree with the first entry of its
 * subsidiary list.
 */
const COMPANY = 'Trial Company';

/**
 * Account numbers by name, kept as text like the numbers that begin the names above.
 */
export const EXPENSE_ACCOUNTS = {'Bank fees': '6810', Insurance: '6820', Training: '6830'};
export const TAX_RATES = {id_TRIAL_SALES: {name: 'Sales tax', value: '8%'}, id_TRIAL_LODGING: {name: 'Lodging tax', value: '14%'}};
/**
 * The `.example` domain is reserved, so mail to these people can reach nobody.
 */
export const EMPLOYEES = ['noor@trialcompany.example', 'pavel@trialcompany.example'];

/** The values of each dimension, by its name. */
export const DIMENSIONS: Partial<Record<string, string[]>> = {
    Departments: ['Design', 'Operations', 'Sales'],
    Classes: ['Consulting', 'Production'],
    Locations: ['Head office', 'Workshop'],
    Customers: ['Aster Hotels', 'Birch Bakery'],
    Projects: ['Spring campaign', 'Trade fair'],
    Items: ['Materials', 'Travel'],
    'Cost centers': ['Front office', 'Back office'],
    Region: ['North', 'South'],
    Vehicles: ['Van', 'Cargo bike'],
    Campaigns: ['Launch', 'Anniversary'],
};

/** A system's entry at its first sync, with the settings that it suggests. */
export function newConnection(name: ConnectionName, exporter: string) {
    // Takes the first of each list; the names on the left must stay in the order of the lists on
    // the right. QuickBooks Online stores the whole item in its settings, the others only its
    // `id`.
    const [bank, payable, card, receivable, asset, vendor] = [banks, payables, cards, receivables, assets, vendors].map(([first]) => first);
    // With `autoSync` off, the daily round passes over a new connection until it is turned on.
    // Intacct and NetSuite take only this part; NetSuite has its category switch under
    // `syncOptions`.
    const common = {autoSync: {enabled: false}, enableNewCategories: true};
    // `Required` makes the compiler insist on an entry for each system, since any of them may be
    // looked up at the end.
    const connections: Required<Connections> = {
        quickbooksOnline: {
            config: {
                ...common,
                companyName: COMPANY,
                syncClasses: 'NONE',
                syncCustomers: 'NONE',
                syncLocations: 'NONE',
                export: {exporter},
                exportDate: 'LAST_EXPENSE',
                reimbursableExpensesExportDestination: 'bill',
                reimbursableExpensesAccount: payable,
                nonReimbursableExpensesExportDestination: 'credit_card',
                nonReimbursableExpensesAccount: card,
                receivableAccount: receivable,
            },
            data: {
                bankAccounts: banks,
                journalEntryAccounts: liabilities,
                accountPayable: payables,
                accountsReceivable: receivables,
                creditCards: cards,
                otherCurrentAssetAccounts: assets,
                vendors,
            },
        },
        quickbooksDesktop: {
            config: {
                ...common,
                export: {
                    exporter,
                    exportDate: 'LAST_EXPENSE',
                    reimbursable: 'VENDOR_BILL',
                    reimbursableAccount: payable?.id,
                    nonReimbursable: 'CREDIT_CARD_CHARGE',
                    nonReimbursableAccount: card?.id,
                },
            },
            data: {bankAccounts: banks, journalEntryAccounts: liabilities, payableAccounts: payables, creditCardAccounts: cards, vendors},
        },
        xero: {
            config: {
                ...common,
                tenantID: 'tenant1',
                export: {exporter, billDate: 'LAST_EXPENSE', billStatus: {purchase: 'AWT_PAYMENT'}, nonReimbursableAccount: bank?.id},
                sync: {syncReimbursedReports: true, reimbursementAccountID: bank?.id, invoiceDaruzuzionsAccountID: asset?.id},
            },
            data: {
                tenants: items('tenant', COMPANY, `${COMPANY} Abroad`),
                trackingCategories: items('tracking', 'Cost centers', 'Region'),
                bankAccounts: [...banks, ...assets],
            },
        },
        intacct: {
            config: {
                autoSync: common.autoSync,
                mappings: {departments: 'DEFAULT', classes: 'DEFAULT', locations: 'DEFAULT', customers: 'NONE', projects: 'NONE'},
                export: {
                    exporter,
                    exportDate: 'LAST_EXPENSE',
                    reimbursable: 'EXPENSE_REPORT',
                    nonReimbursable: 'CREDIT_CARD_CHARGE',
                    nonReimbursableAccount: card?.id,
                },
            },
            data: {
                entities: items('entity', `${COMPANY} East`, `${COMPANY} West`),
                taxSolutionIDs: ['Standard VAT', 'Canadian GST'],
                bankAccounts: banks,
                creditCards: cards,
                vendors: vendors.map((item) => ({...item, value: item.name})),
            },
        },
        netsuite: {
            config: {autoSync: common.autoSync},
            options: {
                config: {
                    subsidiary: COMPANY,
                    subsidiaryID: '1',
                    exporter,
                    exportDate: 'LAST_EXPENSE',
                    reimbursableExpensesExportDestination: 'EXPENSE_REPORT',
                    nonreimbursableExpensesExportDestination: 'VENDOR_BILL',
                    defaultVendor: vendor?.id,
                    receivableAccount: receivable?.id,
                    invoiceItemPreference: 'create',
                    journalPostingPreference: 'JOURNALS_POSTING_INDIVIDUAL_LINE',
                    syncOptions: {enableNewCategories: true},
                },
                data: {
                    subsidiaryList: [
                        {internalID: '1', name: COMPANY, country: '_unitedStates'},
                        {internalID: '2', name: `${COMPANY} Canada`, country: '_canada'},
                    ],
                    payableList: [...banks, ...assets, ...payables, ...cards, ...liabilities],
                    receivableList: receivables,
                    taxAccountsList: taxAccounts,
                    customLists: items('list', 'Vehicles', 'Campaigns'),
                    items: items('item', 'Design work', 'Expenses passed on'),
                    vendors,
                },
            },
        },
    };
    // The lists inside are the module's own arrays, not copies: changing them in place would
    // change later entries as well.
    return connections[name];
}
