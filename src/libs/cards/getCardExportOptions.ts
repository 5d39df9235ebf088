/*
 * Finds where a card's charges can be exported for one accounting connection. A table holds for
 * each connection the way chosen in its settings and the ways that work per card, each with its
 * accounts and the key under which a card keeps its choice. The chosen way is then looked up in
 * that connection's row.
 */
import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {ConnectionItem, ConnectionName, Connections} from '@src/types/lodex/workspaces/PolicyConnection';

const TYPES = CONST.COMPANY_CARDS.EXPORT_CARD_TYPES;

export interface CardExportOptions {
    /** Where a card keeps its choice. */
    exportType: ValueOf<typeof TYPES>;
    accounts: readonly ConnectionItem[];
}

/**
 * A missing list becomes an empty one, so callers can tell "no accounts" from an unsupported way,
 * which is undefined.
 */
const options = (exportType: CardExportOptions['exportType'], accounts: readonly ConnectionItem[] = []) => ({exportType, accounts});

/** The accounts to which one card's charges can go. None where the workspace exports them in a way that knows no cards. */
export function getCardExportOptions(connections: Connections | undefined, name: ConnectionName): CardExportOptions | undefined {
    const {quickbooksOnline, quickbooksDesktop, xero, netsuite, intacct} = connections ?? {};
    // The whole table is built on each call, so the paths into `connections` must survive an
    // absent connection. For quickbooksOnline, "debit_card" leads to the bank accounts and
    // "credit_card" to the credit cards.
    const ways: Record<ConnectionName, [chosen: string | undefined, Partial<Record<string, CardExportOptions>>]> = {
        quickbooksOnline: [
            quickbooksOnline?.config?.nonReimbursableExpensesExportDestination,
            {
                credit_card: options(TYPES.NVP_QUICKBOOKS_ONLINE_EXPORT_ACCOUNT, quickbooksOnline?.data?.creditCards),
                debit_card: options(TYPES.NVP_QUICKBOOKS_ONLINE_EXPORT_ACCOUNT_DEBIT, quickbooksOnline?.data?.bankAccounts),
            },
        ],
        quickbooksDesktop: [
            quickbooksDesktop?.config?.export?.nonReimbursable,
            {CREDIT_CARD_CHARGE: options(TYPES.NVP_QUICKBOOKS_DESKTOP_EXPORT_ACCOUNT_CREDIT, quickbooksDesktop?.data?.creditCardAccounts)},
        ],
        xero: ['BANK_TRANSACTION', {BANK_TRANSACTION: options(TYPES.NVP_XERO_EXPORT_BANK_ACCOUNT, xero?.data?.bankAccounts)}],
        netsuite: [
            netsuite?.options?.config?.nonreimbursableExpensesExportDestination,
            {
                VENDOR_BILL: options(TYPES.NVP_NETSUITE_EXPORT_VENDOR, netsuite?.options?.data?.vendors),
                JOURNAL_ENTRY: options(TYPES.NVP_NETSUITE_EXPORT_ACCOUNT, netsuite?.options?.data?.payableList),
            },
        ],
        intacct: [
            intacct?.config?.export?.nonReimbursable,
            {
                CREDIT_CARD_CHARGE: options(TYPES.NVP_INTACCT_EXPORT_CHARGE_CARD, intacct?.data?.creditCards),
                VENDOR_BILL: options(TYPES.NVP_INTACCT_EXPORT_VENDOR, intacct?.data?.vendors),
            },
        ],
    };
    // Xero's way is fixed and so is found in its row; for the others, a setting that is missing or
    // not in the row gives undefined.
    const [chosen = '', byWay] = ways[name];
    return byWay[chosen];
}
