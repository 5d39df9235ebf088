/*
 * Answers the commands that create, change, rename, remove, import and export the categories of a
 * workspace. A handler reads what was sent, refuses what it cannot do, writes, and adds to the
 * workspace's log. Changes of the list go through changeCategories, which also looks after
 * expenses that still bear a former name. Renaming and removing reach further, to the rules, the
 * custom units and the mccGroup entries that mention a category by name. Because categories are
 * keyed by their names, the order of steps matters: what has to be read from an entry is read
 * before the entry goes.
 */
import {htmlDecode} from '@commonkit/htmlDecode';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PolicyCategories, PolicyCategory} from '@src/types/lodex/workspaces/PolicyCategory';
import {adminOf, allow, refuse} from '../../access';
import {forgetRenames, noteRename, presentName, stored, takeNames} from '../../books';
import type {Handlers, ParameterName} from '../../Command';
import {fieldsAt, listOf, mergeUpdate, textOf, type Fields} from '../../store/records';
import {taskHandlers} from '../reports/tasks';
import {dropRules, isAbout, newRule, renameInRules, setApprover} from './codeRules';
import {readLimit} from './repricing';
import {csvFile, readCodes} from './sheets';
import {entriesAfterRename, entryOf, flag, forAll, freeName, goneEntries, moveEntry, nameOf, oneOf} from './values';
import {
    changeExpenses,
    changeOpenExpenses,
    forAdmins,
    keepCodesUnder,
    logAll,
    turned,
    namedWorkspace,
    reportsOf,
    withMembers,
    type LogLine,
    type Workspace,
    type WorkspaceWork,
} from './workspace';

const keyOf = ({policyID}: Workspace) => `${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${policyID}`;

/**
 * Looked up anew at each call instead of being kept in a variable: remove counts what is enabled
 * after its own deletions, and that count would be wrong with a list read earlier. A workspace
 * without a list gives an empty object.
 */
export const categoriesOf = (workspace: Workspace) => stored<PolicyCategories>(workspace.service.world, keyOf(workspace)) ?? {};

/** What was approved under a former name that something new takes gets the present one, as with tags. */
export function changeCategories(workspace: Workspace, change: Fields) {
    // Has to come before the merge below, since it compares the change with the list as it still
    // is.
    const former = takeNames(workspace, workspace.policyID, 'category', categoriesOf(workspace), change);
    if (former.size > 0) {
        // The map leads from a former name to the present one. An expense without a category
        // counts as an empty text, and one whose category is no key of the map gives false, which
        // stands for no change.
        changeExpenses(workspace, reportsOf(workspace), ({category = ''}) => former.has(category) && {category: former.get(category)});
    }
    workspace.change.merge(keyOf(workspace), change);
}

/**
 * Refuses without any correction for the client, unlike changedCategory, which also sends back
 * what to do with the entries that are gone.
 */
export const categoryNamed = (workspace: Workspace, name: string) => entryOf(categoriesOf(workspace), name) ?? refuse('No such category');

/** One of the categories that a command changes. */
const changedCategory = (workspace: Workspace, name: string, names = [name]) =>
    entryOf(categoriesOf(workspace), name) ??
    refuse('No such category', () => [mergeUpdate(keyOf(workspace), goneEntries(categoriesOf(workspace), names))]);

/** A change of the list may bring the newcomer's task that it completes. */
const completingTask =
    (work: WorkspaceWork<'categories'>): WorkspaceWork<ParameterName<'CreateWorkspaceCategories'>> =>
    (workspace) => {
        // The work goes first, so a refusal there leaves the task open. Without a taskReportID the
        // task step is skipped.
        work(workspace);
        return workspace.text('taskReportID') ? taskHandlers[WRITE_COMMANDS.COMPLETE_TASK]?.run(workspace) : undefined;
    };

/**
 * Each entry is merged and logged by itself. A name that the list has already keeps its other
 * fields, as the merge brings just the name and the switch.
 */
function create(workspace: Workspace<'categories'>) {
    for (const sent of listOf(workspace.json('categories'))) {
        const name = nameOf(sent.name);
        changeCategories(workspace, {[name]: {name, enabled: true}});
        workspace.log('ADD_CATEGORY', `added the category "${name}"`, {categoryName: name});
    }
}

/**
 * Looks up all categories before it changes one, so a single unknown name refuses the whole
 * command. All names go along to changedCategory, so that the correction covers everything the
 * client has sent and not just the first miss.
 */
function enable(workspace: Workspace<'categories'>) {
    const sent = listOf(workspace.json('categories'));
    const names = sent.map(({name}) => String(name));
    const changes = sent.map(({name, enabled}) => ({
        old: changedCategory(workspace, String(name), names),
        enabled: flag(enabled),
    }));
    // Keyed by the name in the list, in a single merge that touches no field but enabled.
    changeCategories(workspace, Object.fromEntries(changes.map(({old, enabled}) => [old.name, {enabled}])));
    // Tells just what differs. If two are sent as enabled and one of them was so before, there is
    // one line, and the summary says 1. After this filter the old value is sure to be the opposite
    // of the new one.
    const lines = changes
        .filter(({old, enabled}) => old.enabled !== enabled)
        .map(({old: {name}, enabled}): LogLine => [
            'UPDATE_CATEGORY',
            `${turned(enabled)} the category "${name}"`,
            {categoryName: name, updatedField: 'enabled', oldValue: !enabled, newValue: enabled},
        ]);
    logAll(workspace, lines, ['UPDATE_CATEGORIES', `updated ${lines.length} categories`]);
}

/**
 * Names that the list does not have are no reason to refuse here: they give no log line, and the
 * rest is removed.
 */
function remove(workspace: Workspace<'categories'>) {
    const sent = workspace.list('categories');
    // The sender may not have heard yet what another admin calls them
    const names = sent.map((name) => presentName(workspace.service.world, workspace.policyID, 'category', categoriesOf(workspace), name));
    // Gathered before the deletion, because afterwards entryOf would find none of them.
    const lines = names
        .filter((name) => entryOf(categoriesOf(workspace), name))
        .map((name): LogLine => ['DELETE_CATEGORY', `removed the category "${name}"`, {categoryName: name}]);
    // Also before the deletion, while the entries still have their codes; tables of older reports
    // go on showing these.
    keepCodesUnder(workspace, names);
    // Both names go. If somebody sends A, which another admin has renamed to B, the change is null
    // for A and for B.
    changeCategories(workspace, forAll([...sent, ...names], null));
    forgetRenames(workspace, workspace.policyID, 'category', names);
    // May refuse the command even here, as it checks the sender's access when one of the names has
    // an approver.
    dropRules(workspace, 'category', names);
    // A unit that had the category as its default loses the field, while an mccGroup entry below
    // keeps the field with an empty text.
    for (const {customUnitID, defaultCategory = ''} of Object.values(workspace.policy.customUnits ?? {})) {
        if (names.includes(defaultCategory)) {
            workspace.update({customUnits: {[customUnitID]: {defaultCategory: null}}});
        }
    }
    for (const {groupID, category} of Object.values(workspace.policy.mccGroup ?? {})) {
        if (names.includes(category)) {
            workspace.update({mccGroup: {[groupID]: {category: ''}}});
        }
    }
    // With nothing enabled left, nobody could fulfil the requirement. If Advertising is on and
    // Postage off, removing Advertising switches it off.
    if (!Object.values(categoriesOf(workspace)).some(({enabled}) => enabled)) {
        workspace.update({requiresCategory: false});
    }
    logAll(workspace, lines, ['UPDATE_CATEGORIES', `removed ${lines.length} categories`]);
}

function rename(workspace: Workspace<'categories'>) {
    const {policy, json, update, log} = workspace;
    // Takes the first pair of the object that was sent: {"Travel": "Trips"} renames Travel to
    // Trips. An empty object is refused.
    const [oldName, sentName] = Object.entries(fieldsAt(json('categories')))[0] ?? refuse('Nothing to rename');
    // A function, so that the corrections are worked out just when one of the two checks below
    // refuses. Both checks stand before the first write.
    const getCorrections = () => [mergeUpdate(keyOf(workspace), entriesAfterRename(categoriesOf(workspace), oldName, textOf(sentName)))];
    const category = entryOf(categoriesOf(workspace), oldName) ?? refuse('No such category', getCorrections);
    const newName = freeName(categoriesOf(workspace), sentName, getCorrections);
    // moveEntry gets changeCategories as its way to write, so the new name is also checked against
    // former names that expenses still bear.
    moveEntry((entries) => changeCategories(workspace, entries), oldName, newName, {
        ...category,
        name: newName,
        previousCategoryName: null,
    });
    renameInRules(workspace, 'category', oldName, newName);
    // Lets a later command that still uses the old name find the present one, as remove does
    // through presentName.
    noteRename(workspace, workspace.policyID, 'category', oldName, newName);
    for (const {groupID, category: chosen} of Object.values(policy.mccGroup ?? {})) {
        // Also what stays the same: a client that was away has renamed what it knew there
        update({mccGroup: {[groupID]: {category: chosen === oldName ? newName : chosen}}});
    }
    // Unlike the mccGroup entries above, units with another default are left out.
    for (const {customUnitID} of Object.values(policy.customUnits ?? {}).filter(({defaultCategory}) => defaultCategory === oldName)) {
        update({customUnits: {[customUnitID]: {defaultCategory: newName}}});
    }
    // Expenses that are not open any more keep the old name until something new takes it; then
    // changeCategories gives them the present one.
    changeOpenExpenses(workspace, ({category}) => category === oldName && {category: newName});
    log('SET_CATEGORY_NAME', `renamed the category "${oldName}" to "${newName}"`, {oldName, newName});
}

/** The work of a command that sets fields of the category it names. The log tells each that differs. */
const setFields =
    <Name extends string>(
        fieldsOf: (text: Workspace<Name>['text'], workspace: Workspace<Name>) => Partial<PolicyCategory>,
    ): WorkspaceWork<Name | 'categoryName'> =>
    (workspace) => {
        // Refuses before fieldsOf reads the other parameters, so an unknown category is what the
        // client hears of first.
        const category = changedCategory(workspace, workspace.text('categoryName'));
        // A limit is for a single expense until somebody says otherwise
        const before = fieldsAt({expenseLimitType: CONST.POLICY.EXPENSE_LIMIT_TYPES.EXPENSE, ...category});
        const fields = fieldsOf(workspace.text, workspace);
        changeCategories(workspace, {[category.name]: fields});
        for (const [updatedField, value] of Object.entries(fields)) {
            // A missing value and an emptied one count as the same. Setting an empty GL code where
            // there was none compares '' with '' and logs nothing; taking off a limit of 2500 logs
            // 2500 as the old value and '' as the new one.
            const nothing = typeof value === 'boolean' ? false : '';
            const [oldValue, newValue] = [before[updatedField] ?? nothing, value ?? nothing];
            if (oldValue !== newValue) {
                const payload = {categoryName: category.name, updatedField, oldValue, newValue, currency: workspace.policy.outputCurrency};
                workspace.log('UPDATE_CATEGORY', `updated the category "${category.name}"`, payload);
            }
        }
    };

function setTax(workspace: Workspace<'categoryName' | 'taxID'>) {
    const {policy, text, update, log} = workspace;
    const {name} = categoryNamed(workspace, text('categoryName'));
    const rate = entryOf(policy.taxRates?.taxes, text('taxID')) ?? refuse('No such tax rate');
    const tax = {field_id_TAX: {externalID: text('taxID')}};
    const rules = policy.rules?.expenseRules ?? [];
    // The rule that is about the category already keeps its place and its other fields and just
    // gets the tax. Without one, a new rule goes to the end. The list is written as a whole either
    // way.
    const old = rules.find((rule) => isAbout(rule, 'category', name));
    update({
        rules: {
            expenseRules: old
                ? rules.map((rule) => (rule === old ? {...rule, tax} : rule))
                : [...rules, {...newRule('category', name), tax}],
        },
    });
    log('UPDATE_FIELD', `set the default tax rate of the category "${name}" to "${rate.name}"`);
}

/**
 * What is inside forAdmins changes the workspace; the export has its own check and finds the
 * workspace from the call. Only creating, enabling and deleting can complete a task. For the
 * maximum amount an empty text or 'null' takes the limit off, and making descriptions optional
 * also clears the hint.
 */
export const categoryHandlers: Handlers = {
    ...forAdmins({
        [WRITE_COMMANDS.CREATE_WORKSPACE_CATEGORIES]: completingTask(create),
        [WRITE_COMMANDS.SET_WORKSPACE_CATEGORIES_ENABLED]: completingTask(enable),
        [WRITE_COMMANDS.DELETE_WORKSPACE_CATEGORIES]: completingTask(remove),
        [WRITE_COMMANDS.RENAME_WORKSPACE_CATEGORY]: rename,
        [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE]: setFields((text) => ({'GL Code': text('glCode')})),
        [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_PAYROLL_CODE]: setFields((text) => ({'Payroll Code': text('payrollCode')})),
        [WRITE_COMMANDS.SET_WORKSPACE_CATEGORY_DESCRIPTION_HINT]: setFields((text) => ({commentHint: text('commentHint')})),
        [WRITE_COMMANDS.SET_POLICY_CATEGORY_DESCRIPTION_REQUIRED]: setFields((text) =>
            flag(text('areCommentsRequired')) ? {areCommentsRequired: true} : {areCommentsRequired: false, commentHint: ''},
        ),
        [WRITE_COMMANDS.SET_POLICY_CATEGORY_RECEIPTS_REQUIRED]: setFields((text, workspace) => ({
            maxAmountNoReceipt: readLimit(text('maxExpenseAmountNoReceipt'), workspace),
        })),
        [WRITE_COMMANDS.REMOVE_POLICY_CATEGORY_RECEIPTS_REQUIRED]: setFields(() => ({maxAmountNoReceipt: null})),
        [WRITE_COMMANDS.SET_POLICY_CATEGORY_MAX_AMOUNT]: setFields((text, workspace) => ({
            maxExpenseAmount: ['', 'null'].includes(text('maxExpenseAmount')) ? null : readLimit(text('maxExpenseAmount'), workspace),
            expenseLimitType: oneOf(text('expenseLimitType'), CONST.POLICY.EXPENSE_LIMIT_TYPES),
        })),
        [WRITE_COMMANDS.SET_POLICY_CATEGORY_APPROVER]: withMembers((workspace) =>
            setApprover(workspace, 'category', categoryNamed(workspace, workspace.text('categoryName')).name),
        ),
        [WRITE_COMMANDS.SET_POLICY_CATEGORY_TAX]: setTax,
        [WRITE_COMMANDS.SET_WORKSPACE_REQUIRES_CATEGORY]: ({text, update, log}) => {
            const requiresCategory = flag(text('requiresCategory'));
            update({requiresCategory});
            log('UPDATE_FIELD', `made categories ${requiresCategory ? 'required' : 'optional'}`);
        },
        // However many rows the sheet has, the log gets one line.
        [WRITE_COMMANDS.IMPORT_CATEGORIES_SPREADSHEET]: (workspace) => {
            const categories = readCodes(workspace.json('categories'), categoriesOf(workspace));
            changeCategories(workspace, categories);
            workspace.log('UPDATE_CATEGORIES', 'imported categories from a spreadsheet');
        },
    }),
    [WRITE_COMMANDS.EXPORT_CATEGORIES_CSV]: allow(adminOf(), (call) =>
        csvFile(call, 'Categories.csv', [
            ['Name', 'Enabled', 'GL Code', 'Payroll Code'],
            ...Object.values(categoriesOf(namedWorkspace(call))).map((category) => [
                htmlDecode(category.name),
                category.enabled,
                category['GL Code'],
                category['Payroll Code'],
            ]),
        ]),
    ),
};
