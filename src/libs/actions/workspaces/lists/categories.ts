/*
 * Creates, changes, renames, deletes, switches and imports the categories of a workspace. An
 * action typically builds optimistic updates to the cached records and hands them to the service
 * call together with the command. Where a change can affect whether expenses are valid, the
 * updates first pass through `withViolations`, which is told the same change to policy and
 * categories. Categories are keyed by name, so a rename is a move between keys, while approvers,
 * tax rules and merchant groups live on the policy record.
 */
import {pickBy} from 'es-toolkit';
import Lodex, {setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {TranslationPath} from '@src/languages/types';
import {buildTaskData} from '@src/libs/actions/reports/Task/completion';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {convertToBackendAmount} from '@src/libs/formats/CurrencyUtils';
import {getCurrentUserAccountID, getReport, getReportNameValuePairs} from '@src/libs/reports/ReportUtils';
import {dismissError, joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getCategoryExpenseRule, updateCategoryInMccGroup} from '@src/libs/workspaces/CategoryUtils';
import {goBackWhenEnableFeature} from '@src/libs/workspaces/featureNavigation';
import {getPolicy, isLastEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {ParametersOf, SentWrite, ValueCarrier, WriteTaking} from '@src/types/commands';
import type {Categories, Category} from '@src/types/commands/workspaces';
import type {PolicyCategories, PolicyCategory} from '@src/types/lodex/workspaces/PolicyCategory';
import type {LodexData} from '@src/types/lodex/Request';
import {chooseApprover, renameInRules} from './approverRules';
import {
    addFormerKey,
    buildMove,
    carryValue,
    changePolicy,
    dismissRefused,
    forAll,
    GENERIC_ERROR,
    namesToSwitch,
    policyKey,
    withCurrency,
    withViolations,
} from '../changePolicy';
import {createListDownload} from './downloadList';
import {buildImportResult} from './importResult';
import type {ImportedCode} from './importResult';

/** The categories of a workspace's expenses. */

const {POLICY_CATEGORIES, POLICY_CATEGORIES_DRAFT} = LODEXKEYS.DARUZUZION;
const {ADD, UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const FAILURE = 'workspace.categories.updateFailureMessage';

const categoriesKey = (policyID: string) => `${POLICY_CATEGORIES}${policyID}` as const;
/**
 * Gives an empty object when nothing is cached, so callers can look up a name at once but must
 * expect `undefined` for it.
 */
const getCategories = (policyID: string): PolicyCategories => Lodex.getCached(categoriesKey(policyID)) ?? {};

/**
 * Sets the draft list to null and merges the categories in under their names. Of two entries with
 * the same name the later one wins. `errors: null` clears what an earlier attempt left behind.
 */
function buildOptimisticPolicyWithExistingCategories(policyID: string, categories: readonly PolicyCategory[]): LodexData {
    const entries = Object.fromEntries(categories.map((category) => [category.name, {...category, errors: null, pendingAction: ADD}]));
    return joinUpdates(
        {optimisticData: [setUpdate(`${POLICY_CATEGORIES_DRAFT}${policyID}`, null)]},
        optimisticMerge(categoriesKey(policyID), entries, {error: 'workspace.categories.createFailureMessage'}),
    );
}

const buildOptimisticPolicyCategories = (policyID: string, names: readonly string[]): LodexData =>
    buildOptimisticPolicyWithExistingCategories(
        policyID,
        names.map((name) => ({name, enabled: true})),
    );

/** The groups of merchants of a new workspace, as values to merge into its record. */
export function buildOptimisticMccGroup() {
    // The same groups are written twice: marked as being added at first, then with the mark
    // cleared once the service agrees. A refusal drops `mccGroup` as a whole, which suits only a
    // workspace that had no groups before.
    const withMark = (pendingAction: typeof ADD | null) => ({
        mccGroup: Object.fromEntries(
            Object.entries(CONST.POLICY.DEFAULT_MCC_GROUPS).map(([groupID, category]) => [groupID, {groupID, category, pendingAction}]),
        ),
    });
    return {optimisticData: withMark(ADD), successData: withMark(null), failureData: {mccGroup: null}};
}

/** Whoever changes the list has done the task of setting up categories, if it was still waiting for them. */
function writeListChange(command: WriteTaking<Categories>, parameters: Categories, updates: LodexData) {
    // The task counts as waiting only if it is known here, open, managed by the current user, and
    // its parent report is not archived. Otherwise `completion` stays undefined and the list
    // change goes out alone.
    const task = getReport(Lodex.getCached(LODEXKEYS.NVP_INTRO_SELECTED)?.setupCategories);
    const isWaiting =
        !!task &&
        task.statusNum === CONST.REPORT.STATUS_NUM.OPEN &&
        task.managerID === getCurrentUserAccountID() &&
        !getReportNameValuePairs(task.parentReportID)?.private_isArchived;
    const completion = isWaiting ? buildTaskData(task) : undefined;
    void write(command, {...parameters, ...completion?.parameters}, joinUpdates(updates, completion?.updates ?? {}));
}

export function createPolicyCategory(policyID: string, name: string): void {
    // The third argument is the change to the policy, none here, and the fourth the change to the
    // categories, so expenses are judged with the new category in place.
    const updates = withViolations(buildOptimisticPolicyCategories(policyID, [name]), policyID, {}, {[name]: {enabled: true}});
    writeListChange(WRITE_COMMANDS.CREATE_WORKSPACE_CATEGORIES, {policyID, categories: JSON.stringify([{name}])}, updates);
}

/** Turns categories on or off for members. */
export function setWorkspaceCategoryEnabled(policyID: string, names: readonly string[], enabled: boolean): void {
    const change = forAll(names, {enabled, errors: null, pendingAction: UPDATE, pendingFields: {enabled: UPDATE}});
    writeListChange(
        WRITE_COMMANDS.SET_WORKSPACE_CATEGORIES_ENABLED,
        {policyID, categories: JSON.stringify(names.map((name) => ({name, enabled})))},
        withViolations(optimisticMerge(categoriesKey(policyID), change, {error: FAILURE}), policyID, {}, change),
    );
}

export function deleteWorkspaceCategories(policyID: string, chosen: readonly string[]): void {
    const names = dismissRefused(getCategories(policyID), chosen, (name) => clearCategoryErrors(policyID, name));
    if (names.length === 0) {
        return;
    }
    // The entries are marked, not removed, and turned off as well, so they do not count as enabled
    // while the deletion waits.
    const change = forAll(names, {pendingAction: DELETE, enabled: false});
    const updates = optimisticMerge(categoriesKey(policyID), change, {error: 'workspace.categories.deleteFailureMessage'});
    // The service will stop asking for a category when there is none to choose
    const whatIf = isLastEnabled(getCategories(policyID), names) ? {requiresCategory: false} : {};
    writeListChange(
        WRITE_COMMANDS.DELETE_WORKSPACE_CATEGORIES,
        {policyID, categories: JSON.stringify(names)},
        withViolations(updates, policyID, whatIf, change),
    );
}

/**
 * Only builds the updates; callers send them. With `{commentHint: 'Who came?'}` the entry gets
 * that text, `pendingAction: UPDATE` and `pendingFields: {commentHint: UPDATE}`, and its earlier
 * errors are cleared.
 */
function buildCategoryChange({policyID, categoryName}: Category, fields: Partial<PolicyCategory>, error: TranslationPath) {
    const change = {...fields, errors: null, pendingAction: UPDATE, pendingFields: forAll(Object.keys(fields), UPDATE)};
    return optimisticMerge(categoriesKey(policyID), {[categoryName]: change}, {error});
}

/**
 * `parameters` is sent as it stands and also tells `buildCategoryChange` which workspace and
 * category to touch. Violations are not worked out on this path; `changeReceiptRule` does that.
 */
function changeCategory<Name extends SentWrite>(
    command: Name,
    parameters: ParametersOf<Name> & Category,
    fields: Partial<PolicyCategory>,
    error: TranslationPath = GENERIC_ERROR,
) {
    void write(command, parameters, buildCategoryChange(parameters, fields, error));
}

/**
 * Makes a setter for one text of a category. Request and record can name the value differently:
 * the GL code is sent as `glCode` but kept under `GL Code`, so carrier and field are given apart.
 * Without `error`, `changeCategory` falls back to `GENERIC_ERROR`, as for the description hint.
 */
const createTextSetter =
    (carrier: ValueCarrier, field: 'GL Code' | 'Payroll Code' | 'commentHint', error?: TranslationPath) =>
    (policyID: string, categoryName: string, text: string): void =>
        changeCategory(carrier.command, {...carryValue(carrier, policyID, text), categoryName}, {[field]: text}, error);

export const setPolicyCategoryGLCode = createTextSetter(
    {command: WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE, parameter: 'glCode'},
    'GL Code',
    'workspace.categories.updateGLCodeFailureMessage',
);
export const setPolicyCategoryPayrollCode = createTextSetter(
    {command: WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_PAYROLL_CODE, parameter: 'payrollCode'},
    'Payroll Code',
    'workspace.categories.updatePayrollCodeFailureMessage',
);
export const setWorkspaceCategoryDescriptionHint = createTextSetter(
    {command: WRITE_COMMANDS.SET_WORKSPACE_CATEGORY_DESCRIPTION_HINT, parameter: 'commentHint'},
    'commentHint',
);

/** Without descriptions there is nothing to hint at. */
export function setPolicyCategoryDescriptionRequired(policyID: string, categoryName: string, areCommentsRequired: boolean): void {
    // Turning the requirement off also empties the hint in the record, though the request carries
    // only `areCommentsRequired`. Turning it on leaves the hint alone.
    changeCategory(
        WRITE_COMMANDS.SET_POLICY_CATEGORY_DESCRIPTION_REQUIRED,
        {policyID, categoryName, areCommentsRequired},
        {areCommentsRequired, ...(!areCommentsRequired && {commentHint: ''})},
    );
}

/** Above which amount, as it was typed, expenses are flagged. Nothing typed means no limit. */
export function setPolicyCategoryMaxAmount(
    policyID: string,
    categoryName: string,
    amount: string,
    expenseLimitType: NonNullable<PolicyCategory['expenseLimitType']>,
): void {
    // The test is on the text, not the number: an empty text gives null, while '0' is a non-empty
    // string and goes on as the number 0. `parseFloat` reads '25.50' as 25.5 before the
    // conversion.
    const fields = {maxExpenseAmount: amount ? convertToBackendAmount(Number.parseFloat(amount)) : null, expenseLimitType};
    changeCategory(WRITE_COMMANDS.SET_POLICY_CATEGORY_MAX_AMOUNT, withCurrency({policyID, categoryName, ...fields}), fields);
}

/**
 * Shared by setting and removing the amount, where null takes the category's own amount away. The
 * record calls it `maxAmountNoReceipt`, while the setter's request says
 * `maxExpenseAmountNoReceipt`; mixing them up would write a field that is not read here.
 */
function changeReceiptRule<Name extends SentWrite>(
    command: Name,
    parameters: ParametersOf<Name> & Category,
    maxAmountNoReceipt: number | null,
) {
    const updates = buildCategoryChange(parameters, {maxAmountNoReceipt}, GENERIC_ERROR);
    void write(command, parameters, withViolations(updates, parameters.policyID, {}, {[parameters.categoryName]: {maxAmountNoReceipt}}));
}

/** Above which amount a receipt is needed: 0 for always, `DISABLED_MAX_EXPENSE_VALUE` for never. */
export const setPolicyCategoryReceiptsRequired = (policyID: string, categoryName: string, maxExpenseAmountNoReceipt: number): void =>
    changeReceiptRule(
        WRITE_COMMANDS.SET_POLICY_CATEGORY_RECEIPTS_REQUIRED,
        withCurrency({policyID, categoryName, maxExpenseAmountNoReceipt}),
        maxExpenseAmountNoReceipt,
    );

/** The workspace's own amount holds again. */
export const removePolicyCategoryReceiptsRequired = (policyID: string, categoryName: string): void =>
    changeReceiptRule(WRITE_COMMANDS.REMOVE_POLICY_CATEGORY_RECEIPTS_REQUIRED, {policyID, categoryName}, null);

/** Gives a category another name, everywhere where rules, groups of merchants and the distance and per-diem settings mention it. */
export function renamePolicyCategory(policyID: string, oldName: string, newName: string): void {
    // Nothing is sent for an unknown category or workspace, nor for an unchanged name: with equal
    // names one key would be both the one to clear and the one to fill.
    const category = getCategories(policyID)[oldName];
    const policy = getPolicy(policyID);
    if (!category || !policy || oldName === newName) {
        return;
    }
    // Lists that the policy lacks stay out of `rules`; `renameInRules` would turn a missing one
    // into an empty list and the merge would then write it.
    const {approvalRules, expenseRules} = policy.rules ?? {};
    const rules = {
        ...(approvalRules && {approvalRules: renameInRules(approvalRules, 'category', oldName, newName)}),
        ...(expenseRules && {expenseRules: renameInRules(expenseRules, 'category', oldName, newName)}),
    };
    // Only what changes: a refusal would take the groups of a workspace that is still being created for new ones, and remove them.
    const {mccGroup = {}} = policy;
    // Compares by identity: a group counts as renamed only when `updateCategoryInMccGroup` gives
    // back another object for it. If that function copied untouched groups too, all of them would
    // be written.
    const renamedGroups = pickBy(updateCategoryInMccGroup(mccGroup, oldName, newName), (group, id) => group !== mccGroup[id]);
    // If one of two units begins with 'Meals', renaming 'Meals' to 'Food' writes `defaultCategory:
    // 'Food'` to that unit and leaves the other out of the merge.
    const customUnits = Object.entries(policy.customUnits ?? {}).filter(([, unit]) => unit.defaultCategory === oldName);
    const change = {name: newName, previousCategoryName: oldName, formerKeys: addFormerKey(category, oldName)};
    const updates = joinUpdates(
        buildMove(categoriesKey(policyID), {
            from: oldName,
            to: newName,
            entry: category,
            change,
            field: 'name',
            refusal: {errors: errorWithTranslationKey(FAILURE)},
        }),
        optimisticMerge(policyKey(policyID), {
            ...(policy.rules && {rules}),
            ...(policy.mccGroup && {mccGroup: renamedGroups}),
            customUnits: Object.fromEntries(customUnits.map(([unitID]) => [unitID, {defaultCategory: newName}])),
        }),
    );
    // Renaming 'Meals' to 'Food' sends an object with the key 'Meals' and the value 'Food'. For
    // the violations the old name becomes null and the new one holds the whole entry, not just the
    // changed fields.
    void write(
        WRITE_COMMANDS.RENAME_WORKSPACE_CATEGORY,
        {policyID, categories: JSON.stringify({[oldName]: newName})},
        withViolations(updates, policyID, {rules}, {[oldName]: null, [newName]: {...category, ...change}}),
    );
}

export function setPolicyCategoryApprover(policyID: string, categoryName: string, login: string): void {
    // For the approver already set, `chooseApprover` gives an empty approver and the list without
    // that rule, so this action both sets and removes. The list is passed on whole, not as a
    // single changed rule.
    const {approver, approvalRules} = chooseApprover(getPolicy(policyID), 'category', categoryName, login);
    changePolicy(WRITE_COMMANDS.SET_POLICY_CATEGORY_APPROVER, {policyID, categoryName, approver}, {rules: {approvalRules}});
}

/** The tax rate that expenses of a category begin with. */
export function setPolicyCategoryTax(policyID: string, categoryName: string, taxID: string): void {
    const rules = getPolicy(policyID)?.rules?.expenseRules ?? [];
    const present = getCategoryExpenseRule(rules, categoryName);
    const tax = {field_id_TAX: {externalID: taxID}};
    const applyWhen = [{condition: CONST.POLICY.RULE_CONDITIONS.MATCHES, field: CONST.POLICY.FIELDS.CATEGORY, value: categoryName}];
    // A rule the category already has keeps its place and conditions and gets only the new `tax`;
    // otherwise one is added at the end. With two rules, a category that has one leaves the list
    // at two, and one that has none makes it three. The cached rules themselves are not altered.
    const expenseRules = present ? rules.map((rule) => (rule === present ? {...rule, tax} : rule)) : [...rules, {tax, applyWhen}];
    changePolicy(WRITE_COMMANDS.SET_POLICY_CATEGORY_TAX, {policyID, categoryName, taxID}, {rules: {expenseRules}});
}

/** The category that distance or per-diem expenses begin with. */
export function setPolicyCustomUnitDefaultCategory(policyID: string, customUnitID: string, category: string): void {
    changePolicy(
        WRITE_COMMANDS.SET_CUSTOM_UNIT_DEFAULT_CATEGORY,
        {policyID, customUnitID, category},
        {customUnits: {[customUnitID]: {defaultCategory: category, pendingFields: {defaultCategory: UPDATE}}}},
        {error: GENERIC_ERROR},
    );
}

/** Whether every expense needs a category. */
export function setWorkspaceRequiresCategory(policyID: string, requiresCategory: boolean): void {
    // No category changes here, so `withViolations` gets only the change to the policy.
    const updates = optimisticMerge(policyKey(policyID), {requiresCategory}, {pendingFields: ['requiresCategory'], error: FAILURE});
    void write(
        WRITE_COMMANDS.SET_WORKSPACE_REQUIRES_CATEGORY,
        {policyID, requiresCategory},
        withViolations(updates, policyID, {requiresCategory}),
    );
}

/** Switching off disables every category, so two switches never cancel out. */
export function enablePolicyCategories(policyID: string, enabled: boolean, shouldGoBack = true): void {
    const change = {areCategoriesEnabled: enabled};
    const command = WRITE_COMMANDS.ENABLE_POLICY_CATEGORIES;
    // `namesToSwitch` picks the categories to write, and each gets the same `enabled`. They matter
    // to the local record and the violations; the request carries only the new state of the
    // feature.
    const categories = forAll(namesToSwitch(enabled, {command, policyID, key: categoriesKey(policyID)}), {enabled});
    const updates = joinUpdates(
        optimisticMerge(policyKey(policyID), change, {pendingFields: ['areCategoriesEnabled']}),
        optimisticMerge(categoriesKey(policyID), categories),
    );
    void write(command, {policyID, enabled}, withViolations(updates, policyID, change, categories));
    if (enabled && shouldGoBack) {
        goBackWhenEnableFeature(policyID);
    }
}

export function importPolicyCategories(policyID: string, rows: readonly ImportedCode[]): void {
    // Counts distinct names for the success message, leaving out empty ones: two rows named
    // 'Meals' and one without a name count as 1. The request still carries all three rows.
    const categories = new Set(rows.map(({name}) => name).filter(Boolean)).size;
    void write(
        WRITE_COMMANDS.IMPORT_CATEGORIES_SPREADSHEET,
        {policyID, categories: JSON.stringify(rows.map(({name, enabled, 'GL Code': glCode = ''}) => ({name, enabled, 'GL Code': glCode})))},
        buildImportResult('spreadsheet.importCategoriesSuccessfulDescription', {categories}),
    );
}

export const downloadCategoriesCSV = createListDownload(WRITE_COMMANDS.EXPORT_CATEGORIES_CSV, 'Categories.csv');

/** Puts away the error of a category. One that was never created goes with it. */
export const clearCategoryErrors = (policyID: string, name: string): void => dismissError(categoriesKey(policyID), {path: [name]});
