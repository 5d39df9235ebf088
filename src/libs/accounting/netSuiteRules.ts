/*
 * Decides from a NetSuite config which settings to leave out, as pure functions without shared
 * state. Most rules compare the export destination of reimbursable or other expenses, read through
 * destinationOf, and the tax rules first pass hasNoTaxAccounts. Nearly all answer "hide", so true
 * means the setting is not shown; shouldShowInvoiceItemMenuItem and canUseTaxNetSuite answer the
 * other way round.
 */
import CONST from '@src/constants/CONST';
import type {NetSuiteConfig} from '@src/types/lodex/workspaces/PolicyConnection';

/** Which of NetSuite's settings make sense beside the others. */

type Config = NetSuiteConfig | undefined;
type Subsidiary = {country?: string} | undefined;

export type CustomFieldKind = 'customLists' | 'customSegments';

export const exportExpensesDestinationSettingName = (isReimbursable: boolean) =>
    isReimbursable ? 'reimbursableExpensesExportDestination' : 'nonreimbursableExpensesExportDestination';

/**
 * Gives undefined without a config or a choice, which equals no destination.
 */
const destinationOf = (isReimbursable: boolean, config: Config) => config?.[exportExpensesDestinationSettingName(isReimbursable)];
/**
 * With 'VENDOR_BILL' for reimbursable expenses and 'JOURNAL_ENTRY' for the others, asking for
 * 'JOURNAL_ENTRY' fails on the second side, so the result is false and the setting shows.
 */
const isOnNeitherSide = (destination: string, config: Config) => [true, false].every((side) => destinationOf(side, config) !== destination);

/**
 * Hides on a match, unlike its neighbours, so this section still shows while no destination is
 * known.
 */
export const shouldHideReimbursedReportsSection = (config: Config) => destinationOf(true, config) === 'JOURNAL_ENTRY';
export const shouldHideReportsExportTo = (config: Config) => destinationOf(true, config) !== 'EXPENSE_REPORT';
export const shouldHideExportVendorBillsTo = (config: Config) => isOnNeitherSide('VENDOR_BILL', config);
export const shouldHideExportJournalsTo = (config: Config) => isOnNeitherSide('JOURNAL_ENTRY', config);
export const shouldHideExportForeignCurrencyAmount = (config: Config) => isOnNeitherSide('EXPENSE_REPORT', config);
export const shouldHideCustomFormIDOptions = (config: Config) => !config?.customFormIDOptions?.enabled;
export const shouldShowInvoiceItemMenuItem = (config: Config) => config?.invoiceItemPreference === 'select';

/**
 * The vendor belongs to the non-reimbursable side alone: true for isReimbursable hides it whatever
 * the config says.
 */
export const shouldHideReimbursableDefaultVendor = (isReimbursable: boolean, config: Config) =>
    isReimbursable || destinationOf(false, config) !== 'VENDOR_BILL';
export const shouldHideJournalPostingPreference = (isReimbursable: boolean, config: Config) =>
    destinationOf(isReimbursable, config) !== 'JOURNAL_ENTRY';
/**
 * Each of the two account rules serves one side and hides on the other, so a caller can ask both
 * for either side.
 */
export const shouldHideReimbursableJournalPostingAccount = (isReimbursable: boolean, config: Config) =>
    !isReimbursable || shouldHideJournalPostingPreference(true, config);
export const shouldHideNonReimbursableJournalPostingAccount = (isReimbursable: boolean, config: Config) =>
    isReimbursable || shouldHideJournalPostingPreference(false, config);

/**
 * The beta skips the country list, so it lets through even an unknown country.
 */
export const canUseTaxNetSuite = (canUseUSATax: boolean, country = '') => canUseUSATax || CONST.NETSUITE_TAX_COUNTRIES.includes(country);

const hasNoTaxAccounts = (config: Config) => !!config?.suiteTaxEnabled || !config?.syncOptions?.syncTax;

/**
 * Takes no beta flag: only '_canada' shows this account, and only while tax is synced without
 * SuiteTax.
 */
export const shouldHideProvincialTaxPostingAccountSelect = (subsidiary: Subsidiary, config: Config) =>
    hasNoTaxAccounts(config) || subsidiary?.country !== '_canada';
export const shouldHideTaxPostingAccountSelect = (canUseUSATax: boolean, subsidiary: Subsidiary, config: Config) =>
    hasNoTaxAccounts(config) || !canUseTaxNetSuite(canUseUSATax, subsidiary?.country);

/** The mark keys of the custom lists, or of the custom segments. */
export const getImportCustomFieldsSettings = (kind: CustomFieldKind, config: Config) =>
    (config?.syncOptions?.[kind] ?? []).map((_, index) => `${kind}_${index}`);
