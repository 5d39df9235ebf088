/*
 * Shows changes to a workspace's expense categories in the local store and hands the matching
 * commands to `write`. The categories of a workspace are one record keyed by name, so changes to
 * single categories are merged under their names, while approvers and settings for the whole
 * workspace go into the policy record. Setters for fields of one category share `changeCategory`.
 * Renaming builds its updates by hand, since the name is also the key. Clearing an error touches
 * only the store and relies on the pending mark that creation has left.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import type {WriteCommand} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {PolicyCategories, PolicyCategory} from '@src/types/lodex/PolicyCategory';
import type {RequestParameters} from '@src/types/lodex/Request';
import {chooseApprover, renameInRules} from './approverRules';

/** The categories of a workspace's expenses. */

const {POLICY, POLICY_CATEGORIES, POLICY_CATEGORIES_DRAFT} = LODEXKEYS.DARUZUZION;
const {ADD, UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const FAILURE = 'workspace.categories.updateFailureMessage';

/**
 * Falls back to an empty map, so looking up a name in a workspace without loaded categories gives
 * undefined instead of throwing.
 */
const getCategories = (policyID: string): PolicyCategories => Lodex.getCached(`${POLICY_CATEGORIES}${policyID}`) ?? {};

/**
 * The list of categories drafted for this workspace is dropped in the same step. The ADD mark
 * matters later: `clearCategoryErrors` uses it to tell a refused creation from a refused change.
 */
export function createPolicyCategory(policyID: string, name: string): void {
    void write(
        WRITE_COMMANDS.CREATE_WORKSPACE_CATEGORIES,
        {policyID, categories: JSON.stringify([{name}])},
        joinUpdates(
            {optimisticData: [setUpdate(`${POLICY_CATEGORIES_DRAFT}${policyID}`, null)]},
            optimisticMerge(
                `${POLICY_CATEGORIES}${policyID}`,
                {[name]: {name, enabled: true, errors: null, pendingAction: ADD}},
                {error: 'workspace.categories.createFailureMessage'},
            ),
        ),
    );
}

/** Turns categories on or off for members. */
export function setWorkspaceCategoryEnabled(policyID: string, names: readonly string[], enabled: boolean): void {
    // All the names share this one change. For `['Lodging']` and false the command carries
    // `[{"name":"Lodging","enabled":false}]`, while the store gets the change under the key
    // Lodging.
    const change = {enabled, errors: null, pendingAction: UPDATE, pendingFields: {enabled: UPDATE}};
    void write(
        WRITE_COMMANDS.SET_WORKSPACE_CATEGORIES_ENABLED,
        {policyID, categories: JSON.stringify(names.map((name) => ({name, enabled})))},
        optimisticMerge(`${POLICY_CATEGORIES}${policyID}`, Object.fromEntries(names.map((name) => [name, change])), {error: FAILURE}),
    );
}

export function deleteWorkspaceCategories(policyID: string, names: readonly string[]): void {
    // The entry isn't taken out here: it stays with a DELETE mark, so that an error has somewhere
    // to stand, and counts as disabled in the meantime.
    const change = {pendingAction: DELETE, enabled: false};
    void write(
        WRITE_COMMANDS.DELETE_WORKSPACE_CATEGORIES,
        {policyID, categories: JSON.stringify(names)},
        optimisticMerge(`${POLICY_CATEGORIES}${policyID}`, Object.fromEntries(names.map((name) => [name, change])), {
            error: 'workspace.categories.deleteFailureMessage',
        }),
    );
}

/** Changes fields of one category. */
function changeCategory(
    command: WriteCommand,
    parameters: RequestParameters & {policyID: string; categoryName: string},
    fields: Partial<PolicyCategory>,
    error = 'common.genericErrorMessage',
) {
    // `parameters` are sent as they are and also say which entry changes. The pending marks come
    // from the names of the fields: `{'GL Code': '007'}` gives `pendingFields` of `{'GL Code':
    // UPDATE}`, so whatever a caller passes in `fields` is shown as pending.
    const {policyID, categoryName} = parameters;
    const pendingFields = Object.fromEntries(Object.keys(fields).map((field) => [field, UPDATE]));
    const change = {[categoryName]: {...fields, pendingAction: UPDATE, pendingFields}};
    void write(command, parameters, optimisticMerge(`${POLICY_CATEGORIES}${policyID}`, change, {error}));
}

/**
 * The stored field is called "GL Code", with a space, while the command's parameter is `glCode`.
 */
export const setPolicyCategoryGLCode = (policyID: string, categoryName: string, glCode: string): void =>
    changeCategory(
        WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE,
        {policyID, categoryName, glCode},
        {'GL Code': glCode},
        'workspace.categories.updateGLCodeFailureMessage',
    );

/** Without descriptions there is nothing to hint at. */
export function setPolicyCategoryDescriptionRequired(policyID: string, categoryName: string, areCommentsRequired: boolean): void {
    // Requiring descriptions keeps the present hint, or an empty one if there is none; no longer
    // requiring them empties it. The hint is changed in the store only and isn't among the
    // parameters.
    const commentHint = areCommentsRequired ? (getCategories(policyID)[categoryName]?.commentHint ?? '') : '';
    changeCategory(
        WRITE_COMMANDS.SET_POLICY_CATEGORY_DESCRIPTION_REQUIRED,
        {policyID, categoryName, areCommentsRequired},
        {areCommentsRequired, commentHint},
    );
}

/** Gives a category another name, everywhere where rules and groups of merchants mention it. */
export function renamePolicyCategory(policyID: string, oldName: string, newName: string): void {
    const key = `${POLICY_CATEGORIES}${policyID}` as const;
    const category = getCategories(policyID)[oldName];
    const policy = getPolicy(policyID);
    // Nothing is shown or sent for an unknown category or workspace. Equal names stop here too,
    // since the updates below need two different keys, one to clear and one to fill.
    if (!category || !policy || oldName === newName) {
        return;
    }
    // Either list may be missing. Only those that exist are rewritten below, so a rename doesn't
    // add empty rules to the workspace.
    const {approvalRules, expenseRules} = policy.rules ?? {};
    const groups = Object.entries(policy.mccGroup ?? {}).filter(([, group]) => group.category === oldName);
    // Starts from the whole old entry, so that its GL code, hint and other fields move along under
    // the new key.
    const renamed = {
        ...category,
        name: newName,
        errors: null,
        pendingAction: UPDATE,
        pendingFields: {name: UPDATE},
        previousCategoryName: oldName,
    };
    // For Lodging renamed to Hotels, the first step clears Lodging and fills Hotels, success only
    // takes the marks off Hotels, and failure clears Hotels and puts Lodging back with an error.
    // `category` was read before any of this, so the entry put back is the one from before the
    // rename.
    const updates = joinUpdates(
        // The entry moves to another key, so both are written whole
        {
            optimisticData: [mergeUpdate(key, {[oldName]: null, [newName]: renamed})],
            successData: [mergeUpdate(key, {[newName]: {pendingAction: null, pendingFields: {name: null}}})],
            failureData: [mergeUpdate(key, {[newName]: null, [oldName]: {...category, errors: errorWithTranslationKey(FAILURE)}})],
        },
        optimisticMerge(`${POLICY}${policyID}`, {
            ...(policy.rules && {
                rules: {
                    ...(approvalRules && {approvalRules: renameInRules(approvalRules, 'category', oldName, newName)}),
                    ...(expenseRules && {expenseRules: renameInRules(expenseRules, 'category', oldName, newName)}),
                },
            }),
            ...(groups.length > 0 && {
                mccGroup: Object.fromEntries(groups.map(([id]) => [id, {category: newName, pendingAction: UPDATE}])),
            }),
        }),
    );
    // The names travel as a map from old to new, such as `{"Lodging":"Hotels"}`.
    void write(WRITE_COMMANDS.RENAME_WORKSPACE_CATEGORY, {policyID, categories: JSON.stringify({[oldName]: newName})}, updates);
}

export function setPolicyCategoryApprover(policyID: string, categoryName: string, login: string): void {
    // A category's approver is kept in the approval rules of the policy, not in the category's
    // entry. `chooseApprover` gives both the rules to show and the approver to send, which is why
    // `login` isn't sent directly.
    const {approver, approvalRules} = chooseApprover(getPolicy(policyID), 'category', categoryName, login);
    const updates = optimisticMerge(`${POLICY}${policyID}`, {rules: {approvalRules}});
    void write(WRITE_COMMANDS.SET_POLICY_CATEGORY_APPROVER, {policyID, categoryName, approver}, updates);
}

/** Whether every expense needs a category. */
export function setWorkspaceRequiresCategory(policyID: string, requiresCategory: boolean): void {
    // Both the mark and the error belong to the policy's field, as this setting holds for the
    // whole workspace.
    const updates = optimisticMerge(`${POLICY}${policyID}`, {requiresCategory}, {pendingFields: ['requiresCategory'], error: FAILURE});
    void write(WRITE_COMMANDS.SET_WORKSPACE_REQUIRES_CATEGORY, {policyID, requiresCategory}, updates);
}

export function enablePolicyCategories(policyID: string, enabled: boolean): void {
    const updates = optimisticMerge(`${POLICY}${policyID}`, {areCategoriesEnabled: enabled}, {pendingFields: ['areCategoriesEnabled']});
    void write(WRITE_COMMANDS.ENABLE_POLICY_CATEGORIES, {policyID, enabled}, updates);
}

/** Puts away the error of a category. One that was never created goes with it. */
export function clearCategoryErrors(policyID: string, name: string): void {
    // Read before the merge, which removes the mark. A null under the name removes the entry;
    // otherwise the entry stays and loses its error and its mark.
    const isNew = getCategories(policyID)[name]?.pendingAction === ADD;
    void Lodex.merge(`${POLICY_CATEGORIES}${policyID}`, {[name]: isNew ? null : {errors: null, pendingAction: null}});
}
