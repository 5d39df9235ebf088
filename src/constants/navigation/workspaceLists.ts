/** The panes of a workspace's lists and rules. */

const WORKSPACE = 'workspaces/:policyID';

/** Categories and tags are edited from the workspace, and from an expense that needs one: each of these panes exists for both. */
export const codePanes = {
    CATEGORIES_SETTINGS: 'categories/settings',
    CATEGORIES_IMPORT: 'categories/import',
    CATEGORIES_IMPORTED: 'categories/imported',
    CATEGORY_CREATE: 'categories/new',
    CATEGORY_SETTINGS: 'category/:categoryName',
    CATEGORY_EDIT: 'categories/edit/:categoryName',
    CATEGORY_GL_CODE: 'category/:categoryName/gl-code',
    CATEGORY_APPROVER: 'categories/approver/:categoryName',
    CATEGORY_PAYROLL_CODE: 'categories/payroll-code/:categoryName',
    CATEGORY_DESCRIPTION_HINT: 'categories/description-hint/:categoryName',
    CATEGORY_DEFAULT_TAX_RATE: 'categories/tax-rate/:categoryName',
    CATEGORY_FLAG_AMOUNTS_OVER: 'categories/flag-amounts/:categoryName',
    CATEGORY_REQUIRE_RECEIPTS_OVER: 'categories/require-receipts/:categoryName',
    TAGS_SETTINGS: 'tags/settings',
    TAGS_IMPORT: 'tags/import',
    TAGS_IMPORTED: 'tags/imported',
    TAGS_EDIT: 'tags/name/:orderWeight',
    TAG_LIST_VIEW: 'tag-list/:orderWeight',
    TAG_CREATE: 'tags/new',
    TAG_SETTINGS: 'tag/:orderWeight/:tagName',
    TAG_EDIT: 'tags/edit/:orderWeight/:tagName',
    TAG_GL_CODE: 'tags/gl-code/:orderWeight/:tagName',
    TAG_APPROVER: 'tags/approver/:orderWeight/:tagName',
} as const;

/**
 * Taken from the table itself, so a pane added to `codePanes` appears in the types of both the
 * expense and the workspace versions, with no second list to keep.
 */
type CodePanes = typeof codePanes;

/**
 * Builds one copy of `codePanes` with a prefix before each name and a path before each rest. The
 * underscore and the slash are added here, so pass neither at the end. With `SETTINGS` and
 * `settings/:policyID`, `CATEGORY_EDIT` becomes `SETTINGS_CATEGORY_EDIT` with the path
 * `settings/:policyID/categories/edit/:categoryName`.
 */
function codePanesUnder<Prefix extends string, Path extends string>(prefix: Prefix, path: Path) {
    const rows = Object.entries(codePanes).map(([name, rest]) => [`${prefix}_${name}`, `${path}/${rest}`]);
    // `Object.fromEntries` loses which name goes with which path, so the cast spells the pairs out
    // again. The compiler doesn't compare it with the strings built one line above: change the two
    // together, or the types will promise keys and paths that don't exist.
    return Object.fromEntries(rows) as {readonly [Name in keyof CodePanes as `${Prefix}_${Name}`]: `${Path}/${CodePanes[Name]}`};
}

/** `SETTINGS_CATEGORY_EDIT` and the like: those that open over an expense. */
export const settingsCodePanes = codePanesUnder('SETTINGS', 'settings/:policyID');

/**
 * Each path is that of `WORKSPACE_TAX_EDIT` with one more segment, so a change to the rate's path
 * has to be made there as well. The group is a table of its own and is also spread into
 * `listPanes`.
 */
export const taxValuePanes = {
    WORKSPACE_TAX_NAME: `${WORKSPACE}/taxes/rate/:taxCode/name`,
    WORKSPACE_TAX_VALUE: `${WORKSPACE}/taxes/rate/:taxCode/value`,
    WORKSPACE_TAX_CODE: `${WORKSPACE}/taxes/rate/:taxCode/code`,
} as const;

/**
 * These hold for the whole workspace, so they take no `:taxCode`; their paths lie below that of
 * `WORKSPACE_TAXES_SETTINGS`.
 */
export const taxSettingPanes = {
    WORKSPACE_TAXES_SETTINGS_CUSTOM_TAX_NAME: `${WORKSPACE}/taxes/settings/tax-name`,
    WORKSPACE_TAXES_SETTINGS_WORKSPACE_CURRENCY_DEFAULT: `${WORKSPACE}/taxes/settings/workspace-currency`,
    WORKSPACE_TAXES_SETTINGS_FOREIGN_CURRENCY_DEFAULT: `${WORKSPACE}/taxes/settings/foreign-currency`,
} as const;

/**
 * Each of these extends the path of `WORKSPACE_DISTANCE_RATE_DETAILS` and needs the same
 * `:rateID`.
 */
export const distanceValuePanes = {
    WORKSPACE_DISTANCE_RATE_EDIT: `${WORKSPACE}/distance-rates/:rateID/edit`,
    WORKSPACE_DISTANCE_RATE_NAME_EDIT: `${WORKSPACE}/distance-rates/:rateID/name`,
    WORKSPACE_DISTANCE_RATE_TAX_RATE_EDIT: `${WORKSPACE}/distance-rates/:rateID/tax-rate`,
    WORKSPACE_DISTANCE_RATE_TAX_RECLAIMABLE_ON_EDIT: `${WORKSPACE}/distance-rates/:rateID/tax-reclaimable`,
} as const;

/**
 * Unlike the tax and distance panes, these don't extend the path of their details pane: the value
 * comes first, then both IDs, as in `per-diem/edit/amount/:rateID/:subRateID`. A subrate is named
 * only together with its rate.
 */
export const perDiemValuePanes = {
    WORKSPACE_PER_DIEM_EDIT_DESTINATION: `${WORKSPACE}/per-diem/edit/destination/:rateID/:subRateID`,
    WORKSPACE_PER_DIEM_EDIT_SUBRATE: `${WORKSPACE}/per-diem/edit/subrate/:rateID/:subRateID`,
    WORKSPACE_PER_DIEM_EDIT_AMOUNT: `${WORKSPACE}/per-diem/edit/amount/:rateID/:subRateID`,
    WORKSPACE_PER_DIEM_EDIT_CURRENCY: `${WORKSPACE}/per-diem/edit/currency/:rateID/:subRateID`,
} as const;

/**
 * The names go without `WORKSPACE_`, although the paths start at the workspace like the others, so
 * the prefix of a name doesn't tell where a pane belongs.
 */
export const ruleAmountPanes = {
    RULES_RECEIPT_REQUIRED_AMOUNT: `${WORKSPACE}/rules/receipt-required-amount`,
    RULES_MAX_EXPENSE_AMOUNT: `${WORKSPACE}/rules/max-expense-amount`,
    RULES_MAX_EXPENSE_AGE: `${WORKSPACE}/rules/max-expense-age`,
    RULES_AUTO_APPROVE_REPORTS_UNDER: `${WORKSPACE}/rules/auto-approve`,
    RULES_RANDOM_REPORT_AUDIT: `${WORKSPACE}/rules/audit`,
    RULES_AUTO_PAY_REPORTS_UNDER: `${WORKSPACE}/rules/auto-pay`,
} as const;

/**
 * Gathers the groups above with the remaining panes in one flat table. Names must stay unique
 * across the spreads, since a later entry silently replaces an earlier one of the same name. Some
 * literal paths also fit a pattern beside them: `distance-rates/new` has the shape of
 * `distance-rates/:rateID`, so the literal one has to be preferred when a path is matched.
 */
export const listPanes = {
    ...codePanesUnder('WORKSPACE', WORKSPACE),
    WORKSPACE_TAGS_IMPORT_OPTIONS: `${WORKSPACE}/tags/import/options`,
    WORKSPACE_MULTI_LEVEL_TAGS_IMPORT_SETTINGS: `${WORKSPACE}/tags/import/multi-level`,
    WORKSPACE_TAGS_IMPORTED_MULTI_LEVEL: `${WORKSPACE}/tags/imported/multi-level`,

    WORKSPACE_MEMBERS_IMPORT: `${WORKSPACE}/members/import`,
    WORKSPACE_MEMBERS_IMPORTED: `${WORKSPACE}/members/imported`,
    WORKSPACE_MEMBERS_IMPORTED_CONFIRMATION: `${WORKSPACE}/members/imported/confirmation`,

    WORKSPACE_TAXES_SETTINGS: `${WORKSPACE}/taxes/settings`,
    WORKSPACE_TAX_CREATE: `${WORKSPACE}/taxes/new`,
    WORKSPACE_TAX_EDIT: `${WORKSPACE}/taxes/rate/:taxCode`,
    ...taxValuePanes,
    ...taxSettingPanes,

    WORKSPACE_DISTANCE_RATES_SETTINGS: `${WORKSPACE}/distance-rates/settings`,
    WORKSPACE_CREATE_DISTANCE_RATE: `${WORKSPACE}/distance-rates/new`,
    WORKSPACE_DISTANCE_RATE_DETAILS: `${WORKSPACE}/distance-rates/:rateID`,
    ...distanceValuePanes,

    WORKSPACE_PER_DIEM_SETTINGS: `${WORKSPACE}/per-diem/settings`,
    WORKSPACE_PER_DIEM_IMPORT: `${WORKSPACE}/per-diem/import`,
    WORKSPACE_PER_DIEM_IMPORTED: `${WORKSPACE}/per-diem/imported`,
    WORKSPACE_PER_DIEM_DETAILS: `${WORKSPACE}/per-diem/details/:rateID/:subRateID`,
    ...perDiemValuePanes,

    REPORTS_DEFAULT_TITLE: `${WORKSPACE}/reports/title`,
    WORKSPACE_CREATE_REPORT_FIELD: `${WORKSPACE}/reports/new-field`,
    WORKSPACE_REPORT_FIELDS_SETTINGS: `${WORKSPACE}/reports/field/:reportFieldID`,
    WORKSPACE_EDIT_REPORT_FIELDS_INITIAL_VALUE: `${WORKSPACE}/reports/field/:reportFieldID/initial-value`,
    // Without a field, these are about the one that is being drafted
    WORKSPACE_REPORT_FIELDS_LIST_VALUES: `${WORKSPACE}/reports/list-values/:reportFieldID?`,
    WORKSPACE_REPORT_FIELDS_ADD_VALUE: `${WORKSPACE}/reports/add-value/:reportFieldID?`,
    WORKSPACE_REPORT_FIELDS_VALUE_SETTINGS: `${WORKSPACE}/reports/value/:valueIndex/:reportFieldID?`,
    WORKSPACE_REPORT_FIELDS_EDIT_VALUE: `${WORKSPACE}/reports/edit-value/:valueIndex`,

    RULES_CUSTOM: `${WORKSPACE}/rules/custom`,
    RULES_PROHIBITED_DEFAULT: `${WORKSPACE}/rules/prohibited`,
    RULES_REIMBURSABLE_DEFAULT: `${WORKSPACE}/rules/reimbursable`,
    RULES_BILLABLE_DEFAULT: `${WORKSPACE}/rules/billable`,
    ...ruleAmountPanes,
} as const;
