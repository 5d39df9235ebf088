/*
 * Maps screen names to functions that import the page of each screen on demand, so a page's code
 * is loaded only when its screen is needed. Category and tag pages are declared once in codePages
 * and then registered twice, under a WORKSPACE_ and a SETTINGS_ name. Where several screens differ
 * only in the value they edit, they share one loader, either through a constant or through pagesOf
 * with a table of panes. All of it is merged into the single object listPages, in which a later
 * entry would replace an earlier one of the same name.
 */
import {mapKeys} from 'es-toolkit';
import {pagesOf} from '@src/constants/navigation/panes';
import type {codePanes} from '@src/constants/navigation/workspaceLists';
import {
    distanceValuePanes,
    perDiemValuePanes,
    ruleAmountPanes,
    taxSettingPanes,
    taxValuePanes,
} from '@src/constants/navigation/workspaceLists';
import SCREENS from '@src/constants/SCREENS';

const {WORKSPACE} = SCREENS;

/**
 * Registered under both the workspace's screen and the root of the settings, which are named one
 * by one below because they don't come from codePages.
 */
const categoriesPage = () => import('./codes/categories/WorkspaceCategoriesPage');
/**
 * Serves creating and renaming alike, so a change to that page reaches both screens.
 */
const categoryNamePage = () => import('./codes/categories/CategoryNamePage');
/**
 * One page for six fields of a category, from the GL code to the amount above which receipts are
 * required. It has to find out for itself which field its screen stands for, as the loader passes
 * nothing on.
 */
const categoryValuePage = () => import('./codes/categories/CategoryValuePage');
const tagsPage = () => import('./codes/tags/WorkspaceTagsPage');
const tagNamePage = () => import('./codes/tags/TagNamePage');
/**
 * The counterpart for tags, shared by the GL code and the approver.
 */
const tagValuePage = () => import('./codes/tags/TagValuePage');
/**
 * Adding a value to a report field's list and editing one open the same page.
 */
const listValueNamePage = () => import('./reports/ReportFieldsEditValuePage');

/**
 * The keys are screen names without their prefix: CATEGORY_EDIT becomes WORKSPACE_CATEGORY_EDIT
 * and SETTINGS_CATEGORY_EDIT in listPages, both with the same loader. Renaming a key therefore
 * renames two screens. `satisfies` ties the keys to codePanes: a pane without a page here, or a
 * page without a pane, fails the type check.
 */
const codePages = {
    CATEGORIES_SETTINGS: () => import('./codes/categories/WorkspaceCategoriesSettingsPage'),
    CATEGORIES_IMPORT: () => import('./codes/categories/ImportCategoriesPage'),
    CATEGORIES_IMPORTED: () => import('./codes/categories/ImportedCategoriesPage'),
    CATEGORY_CREATE: categoryNamePage,
    CATEGORY_SETTINGS: () => import('./codes/categories/CategorySettingsPage'),
    CATEGORY_EDIT: categoryNamePage,
    CATEGORY_GL_CODE: categoryValuePage,
    CATEGORY_APPROVER: categoryValuePage,
    CATEGORY_PAYROLL_CODE: categoryValuePage,
    CATEGORY_DESCRIPTION_HINT: categoryValuePage,
    CATEGORY_DEFAULT_TAX_RATE: categoryValuePage,
    // Has a page of its own, unlike the receipts amount next to it, which goes through the shared
    // value page.
    CATEGORY_FLAG_AMOUNTS_OVER: () => import('./codes/categories/CategoryFlagAmountsOverPage'),
    CATEGORY_REQUIRE_RECEIPTS_OVER: categoryValuePage,
    TAGS_SETTINGS: () => import('./codes/tags/WorkspaceTagsSettingsPage'),
    TAGS_IMPORT: () => import('./codes/tags/ImportTagsPage'),
    TAGS_IMPORTED: () => import('./codes/tags/ImportedTagsPage'),
    TAGS_EDIT: () => import('./codes/tags/WorkspaceEditTagsPage'),
    TAG_LIST_VIEW: () => import('./codes/tags/WorkspaceTagListViewPage'),
    TAG_CREATE: tagNamePage,
    TAG_SETTINGS: () => import('./codes/tags/TagSettingsPage'),
    TAG_EDIT: tagNamePage,
    TAG_GL_CODE: tagValuePage,
    TAG_APPROVER: tagValuePage,
} satisfies Record<keyof typeof codePanes, unknown>;

/** A workspace's lists and rules, and the imports that fill them. */
export const listPages = {
    [WORKSPACE.CATEGORIES]: categoriesPage,
    [SCREENS.SETTINGS_CATEGORIES.SETTINGS_CATEGORIES_ROOT]: categoriesPage,
    [WORKSPACE.TAGS]: tagsPage,
    [SCREENS.SETTINGS_TAGS.SETTINGS_TAGS_ROOT]: tagsPage,
    ...mapKeys(codePages, (_load, name) => `WORKSPACE_${name}`),
    ...mapKeys(codePages, (_load, name) => `SETTINGS_${name}`),
    // These three stand outside codePages, so they are registered for the workspace only and get
    // no SETTINGS_ twin from it.
    [SCREENS.WORKSPACE_TAGS_IMPORT_OPTIONS]: () => import('./codes/tags/ImportTagsOptionsPage'),
    [SCREENS.WORKSPACE_MULTI_LEVEL_TAGS_IMPORT_SETTINGS]: () => import('./codes/tags/ImportMultiLevelTagsSettingsPage'),
    [SCREENS.WORKSPACE_TAGS_IMPORTED_MULTI_LEVEL]: () => import('./codes/tags/ImportedMultiLevelTagsPage'),

    [SCREENS.WORKSPACE_MEMBERS_IMPORT]: () => import('./spreadsheets/ImportMembersPage'),
    [SCREENS.WORKSPACE_MEMBERS_IMPORTED]: () => import('./spreadsheets/ImportedMembersPage'),
    [SCREENS.WORKSPACE_MEMBERS_IMPORTED_CONFIRMATION]: () => import('./spreadsheets/ImportedMembersConfirmationPage'),

    // The list, its settings and the pages for creating and editing a tax have a loader each. The
    // panes in the two tables that follow share one loader per table, so a pane added to a table
    // needs no new line here.
    [WORKSPACE.TAXES]: () => import('./taxes/WorkspaceTaxesPage'),
    [SCREENS.WORKSPACE_TAXES_SETTINGS]: () => import('./taxes/WorkspaceTaxesSettingsPage'),
    [SCREENS.WORKSPACE_TAX_CREATE]: () => import('./taxes/WorkspaceCreateTaxPage'),
    [SCREENS.WORKSPACE_TAX_EDIT]: () => import('./taxes/WorkspaceEditTaxPage'),
    ...pagesOf(taxValuePanes, () => import('./taxes/TaxValuePage')),
    ...pagesOf(taxSettingPanes, () => import('./taxes/TaxSettingPage')),

    // Follows the pattern of the taxes: separate pages first, then one value page for all panes of
    // the table.
    [WORKSPACE.DISTANCE_RATES]: () => import('./distance/PolicyDistanceRatesPage'),
    [SCREENS.WORKSPACE_DISTANCE_RATES_SETTINGS]: () => import('./distance/PolicyDistanceRatesSettingsPage'),
    [SCREENS.WORKSPACE_CREATE_DISTANCE_RATE]: () => import('./distance/CreateDistanceRatePage'),
    [SCREENS.WORKSPACE_DISTANCE_RATE_DETAILS]: () => import('./distance/PolicyDistanceRateDetailsPage'),
    ...pagesOf(distanceValuePanes, () => import('./distance/DistanceRateValuePage')),

    // Import and result are two screens here, as they are for categories, tags and members.
    [WORKSPACE.PER_DIEM]: () => import('./perDiem/WorkspacePerDiemPage'),
    [SCREENS.WORKSPACE_PER_DIEM_SETTINGS]: () => import('./perDiem/WorkspacePerDiemSettingsPage'),
    [SCREENS.WORKSPACE_PER_DIEM_IMPORT]: () => import('./perDiem/ImportPerDiemPage'),
    [SCREENS.WORKSPACE_PER_DIEM_IMPORTED]: () => import('./perDiem/ImportedPerDiemPage'),
    [SCREENS.WORKSPACE_PER_DIEM_DETAILS]: () => import('./perDiem/WorkspacePerDiemDetailsPage'),
    ...pagesOf(perDiemValuePanes, () => import('./perDiem/EditPerDiemPage')),

    [WORKSPACE.REPORTS]: () => import('./reports/WorkspaceReportsPage'),
    [SCREENS.REPORTS_DEFAULT_TITLE]: () => import('./reports/ReportsDefaultTitlePage'),
    [SCREENS.WORKSPACE_CREATE_REPORT_FIELD]: () => import('./reports/WorkspaceCreateReportFieldsPage'),
    [SCREENS.WORKSPACE_REPORT_FIELDS_SETTINGS]: () => import('./reports/ReportFieldsSettingsPage'),
    [SCREENS.WORKSPACE_EDIT_REPORT_FIELDS_INITIAL_VALUE]: () => import('./reports/ReportFieldsInitialValuePage'),
    [SCREENS.WORKSPACE_REPORT_FIELDS_LIST_VALUES]: () => import('./reports/ReportFieldsListValuesPage'),
    [SCREENS.WORKSPACE_REPORT_FIELDS_VALUE_SETTINGS]: () => import('./reports/ReportFieldsValueSettingsPage'),
    [SCREENS.WORKSPACE_REPORT_FIELDS_ADD_VALUE]: listValueNamePage,
    [SCREENS.WORKSPACE_REPORT_FIELDS_EDIT_VALUE]: listValueNamePage,

    // Rules with a page of their own are listed singly; those in ruleAmountPanes share the amount
    // page.
    [WORKSPACE.RULES]: () => import('./rules/PolicyRulesPage'),
    [SCREENS.RULES_CUSTOM]: () => import('./rules/RulesCustomPage'),
    [SCREENS.RULES_PROHIBITED_DEFAULT]: () => import('./rules/RulesProhibitedDefaultPage'),
    [SCREENS.RULES_REIMBURSABLE_DEFAULT]: () => import('./rules/RulesReimbursableDefaultPage'),
    [SCREENS.RULES_BILLABLE_DEFAULT]: () => import('./rules/RulesBillableDefaultPage'),
    ...pagesOf(ruleAmountPanes, () => import('./rules/RulesAmountPage')),
};
