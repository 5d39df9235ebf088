/*
 * Maps QuickBooks export types to label keys and to the accounts they can post to, for the Online
 * and the Desktop product, then judges the Online settings with those lists. Online types are
 * lower case and Desktop types upper case, so the lookups of one don't work for the other.
 * getQBOExportProblem relies on getQBOExportAccounts, and the location rules at the end read only
 * the config.
 */
import type {Connections, ConnectionItem, QuickbooksOnlineConfig} from '@src/types/lodex/workspaces/PolicyConnection';

/**
 * A type outside the table falls back to 'account': 'JOURNAL_ENTRY' gives 'workspace.qbd.account'
 * for Desktop.
 */
const labelOf = <Label extends string>(labels: Partial<Record<string, Label>>, type = '') => labels[type] ?? 'account';

/** The key of the name of the account that company card expenses of an export type go to. */
export const getQBONonReimbursableExportAccountType = (type: string | undefined) =>
    `workspace.qbo.${labelOf({debit_card: 'bankAccount', credit_card: 'creditCardAccount', bill: 'accountsPayable'}, type)}` as const;

export const getQBDNonReimbursableExportAccountType = (type: string | undefined) =>
    `workspace.qbd.${labelOf({CHECK: 'bankAccount', CREDIT_CARD_CHARGE: 'creditCardAccount', VENDOR_BILL: 'accountsPayable'}, type)}` as const;

/** The accounts that exports of a type can be posted to. */
export function getQBDReimbursableAccounts(
    connection: Connections['quickbooksDesktop'],
    type: string | undefined = connection?.config?.export?.reimbursable,
) {
    // The empty defaults matter for the journal entry list below, since spreading undefined into
    // an array throws.
    const {bankAccounts = [], payableAccounts = [], journalEntryAccounts = [], creditCardAccounts = []} = connection?.data ?? {};
    const accounts: Partial<Record<string, ConnectionItem[]>> = {
        CHECK: bankAccounts,
        JOURNAL_ENTRY: [...payableAccounts, ...journalEntryAccounts],
        VENDOR_BILL: payableAccounts,
        CREDIT_CARD_CHARGE: creditCardAccounts,
    };
    return accounts[type ?? ''] ?? [];
}

/**
 * Lists may be undefined here, as none is spread; the fallback at the end turns a missing list or
 * an unlisted type into an empty array.
 */
export function getQBOExportAccounts(connection: Connections['quickbooksOnline'], type = '') {
    const {accountPayable, journalEntryAccounts, bankAccounts, creditCards} = connection?.data ?? {};
    const accounts: Partial<Record<string, ConnectionItem[]>> = {
        bill: accountPayable,
        journal_entry: journalEntryAccounts,
        check: bankAccounts,
        debit_card: bankAccounts,
        credit_card: creditCards,
    };
    return accounts[type] ?? [];
}

/** The key of what keeps out-of-pocket expenses from being exported, as the settings stand. */
export function getQBOExportProblem(connection: Connections['quickbooksOnline']) {
    const {reimbursableExpensesExportDestination: type, reimbursableExpensesAccount: account, syncTax} = connection?.config ?? {};
    // Without a type or downloaded data nothing can be judged, so undefined means "no known
    // problem", not that the account was found.
    if (!type || !connection?.data) {
        return undefined;
    }
    // Comes before the account check, so taxes are reported even when the chosen account fits.
    if (syncTax && type === 'journal_entry') {
        return 'workspace.qbo.outOfPocketTaxEnabledError';
    }
    // Compares ids, not objects. With no account chosen, or an empty list, the misconfiguration
    // key for the type is returned.
    const hasAccount = getQBOExportAccounts(connection, type).some(({id}) => id === account?.id);
    return hasAccount ? undefined : (`workspace.qbo.exportDestinationAccountsMisconfigurationError.${type}` as const);
}

/** Only journal entries and credit card charges have a location on each line. */
export const shouldShowLocationsLineItemsRestriction = (config: QuickbooksOnlineConfig | undefined) =>
    config?.reimbursableExpensesExportDestination !== 'journal_entry' || config.nonReimbursableExpensesExportDestination !== 'credit_card';

/**
 * Locations as 'TAG' with 'check' give true; with 'journal_entry' and 'credit_card' together they
 * give false.
 */
export const shouldSwitchLocationsToReportFields = (config: QuickbooksOnlineConfig | undefined) =>
    config?.syncLocations === 'TAG' && shouldShowLocationsLineItemsRestriction(config);
