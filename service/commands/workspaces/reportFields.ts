import {partition} from 'es-toolkit';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import {refuse} from '../../access';
import {isUndecided, nameByFormula, reportOf, restateReport, writeFormulaFields} from '../../books';
import {timeNow} from '../../store/clock';
import {listOf, textOf, type Fields} from '../../store/records';
import {importNotesOf, namesIn} from './importNotes';
import {flag, nameOf, oneOf} from './values';
import {
    correctPolicy,
    forAdmins,
    reportsOf,
    turned,
    undecidedReportsOf,
    type LogLine,
    type Workspace,
    type WorkspaceWork,
} from './workspace';

/** The fields that a workspace adds to its reports. Reports that nobody has approved yet follow their changes. */

const {REPORT} = LODEXKEYS.DARUZUZION;
const TITLE = CONST.POLICY.FIELDS.FIELD_LIST_TITLE;
const {DATE, FORMULA, LIST} = CONST.REPORT_FIELD_TYPES;

const sentFields = ({json}: Workspace<'reportFields'>) =>
    Array.isArray(json('reportFields')) ? listOf(json('reportFields')) : refuse('No fields');
/** Names that differ only in case share an ID, as in the client. */
export const fieldIDOf = (name: string) => `field_id_${name.toUpperCase().replaceAll(' ', '_')}`;
export const fieldKeyOf = (name: string) => `tallivo_${fieldIDOf(name)}`;
const keyOf = ({fieldID}: Fields) => `tallivo_${nameOf(fieldID, Infinity)}`;

/** What an admin can change of a field. */
function readChoices(sent: Fields) {
    const values = Array.isArray(sent.values) ? sent.values.map((value) => nameOf(value)) : [];
    const disabledOptions = values.map((_, index) => Array.isArray(sent.disabledOptions) && flag(sent.disabledOptions[index] ?? false));
    return {type: oneOf(sent.type, CONST.REPORT_FIELD_TYPES), defaultValue: textOf(sent.defaultValue), values, disabledOptions};
}

/** Formulas may name other fields, and so may the title of what nobody has approved yet. */
function fillIn(workspace: Workspace) {
    const {world} = workspace.service;
    for (const report of reportsOf(workspace)) {
        writeFormulaFields(workspace, report);
        const title = isUndecided(report) && nameByFormula(world, reportOf(world, report.reportID) ?? report);
        if (title && title !== report.reportName) {
            restateReport(workspace, report);
        }
    }
}

function create(workspace: Workspace<'reportFields'>) {
    for (const sent of sentFields(workspace)) {
        const {fieldList = {}} = workspace.policy;
        const key = fieldList[keyOf(sent)] ? refuse('The name is taken') : keyOf(sent);
        const name = nameOf(sent.name);
        const fixed = {target: 'expense', deletable: false, keys: [], externalIDs: [], isTax: false};
        const change = {
            fieldList: {
                [key]: {...fixed, ...readChoices(sent), name, fieldID: sent.fieldID, orderWeight: Object.keys(fieldList).length + 1},
            },
        };
        workspace.update(change);
        noteBirth(workspace, key);
        // One for a day is filled in with that of each report
        for (const {reportID} of sent.type === DATE ? [] : undecidedReportsOf(workspace)) {
            workspace.change.merge(`${REPORT}${reportID}`, change);
        }
        // Made by hand, so that no connection takes it back, unlike an imported one that had its name
        for (const note of Object.values(importNotesOf(workspace, 'fields'))) {
            workspace.change.note(
                note,
                namesIn(workspace, note).filter((imported) => fieldKeyOf(imported) !== key),
            );
        }
        workspace.log('ADD_REPORT_FIELD', `added the report field "${name}"`);
    }
    fillIn(workspace);
}

const birthNote = ({policyID}: Workspace, key: string) => `fieldCreated_${policyID}_${key}`;

/** When a report was approved, or closed where nobody approves. What is submitted from the start has no day of its own for that. */
const decidedOn = ({approved, created = '', submitted = created}: Report) => approved ?? submitted;

/** What was approved before a field came keeps nothing of it. */
export const noteBirth = (workspace: Workspace, key: string) => workspace.change.note(birthNote(workspace, key), timeNow());

export function changeField(workspace: Workspace, key: string, fields: Fields | null) {
    const before = workspace.policy.fieldList?.[key];
    const created = textOf(workspace.service.world.vault.read('service', birthNote(workspace, key)));
    // What is paid has all fields of its own already
    const [kept, open] = partition(
        reportsOf(workspace).filter(
            ({type, statusNum}) => type === CONST.REPORT.TYPE.EXPENSE && statusNum !== CONST.REPORT.STATUS_NUM.REIMBURSED,
        ),
        (report) => !isUndecided(report) && decidedOn(report) >= created,
    );
    for (const {reportID, fieldList} of kept) {
        // They keep the field with which they were approved
        if (before && !fieldList?.[key]) {
            workspace.change.merge(`${REPORT}${reportID}`, {fieldList: {[key]: before}});
        }
    }
    workspace.update({fieldList: {[key]: fields}});
    for (const report of open) {
        const field = report.fieldList?.[key];
        // What was approved before has this one only where it fills itself in, and otherwise a former one of that name
        const isThisOne = isUndecided(report) || field?.type === DATE || field?.type === FORMULA;
        // What a member has filled in stays when the field goes
        if (field && isThisOne && (fields || field.type === FORMULA || !field.value)) {
            const choices = fields && {...fields, ...(field.type === FORMULA && {value: null})};
            workspace.change.merge(`${REPORT}${report.reportID}`, {fieldList: {[key]: choices}});
        }
    }
    fillIn(workspace);
}

/** The command names the fields that go. Older clients list only those that remain. */
function remove(workspace: Workspace<'deletedFields' | 'reportFields'>) {
    const remaining = new Set(sentFields(workspace).map(keyOf));
    const removed = new Set(workspace.list('deletedFields'));
    const isGone = (key: string) => key !== TITLE && (workspace.fields.has('deletedFields') ? removed.has(key) : !remaining.has(key));
    for (const [key, {name}] of Object.entries(workspace.policy.fieldList ?? {}).filter(([other]) => isGone(other))) {
        changeField(workspace, key, null);
        workspace.log('DELETE_REPORT_FIELD', `removed the report field "${name}"`);
    }
}

type Choices = ReturnType<typeof readChoices>;
type Told = [text: string, payload: Fields];

const missingIn = (others: readonly string[] = [], values: readonly string[] = []) => values.filter((value) => !others.includes(value));

/** The field as it stands, with what the sent one says of the named values; where none is named, of the initial value. */
function layOver(old: PolicyReportField, sent: Choices, names: readonly string[], values: readonly string[]): Choices {
    const disabledOptions = values.map((value) => {
        const source = names.includes(value) ? sent : old;
        return !!source.disabledOptions?.[source.values?.indexOf(value) ?? -1];
    });
    const {defaultValue} = names.length > 0 ? old : sent;
    const isOffered = sent.type !== LIST || values.some((value, index) => value === defaultValue && !disabledOptions[index]);
    if (defaultValue && !isOffered && names.length === 0) {
        refuse('No such value');
    }
    return {type: sent.type, defaultValue: (isOffered && defaultValue) || '', values: [...values], disabledOptions};
}

/**
 * The command carries the whole field as the sender saw it, and names the values that it is about, as others may have changed the rest
 * meanwhile. Older clients name none. `tell` finds out what is new about the field.
 */
const edit =
    (
        tell: (field: Choices, old: PolicyReportField) => Told[],
        changeValues: (values: string[], names: string[]) => string[] = (values) => values,
    ): WorkspaceWork<'reportFields' | 'changedValues'> =>
    (workspace) => {
        const names = workspace.list('changedValues').map((value) => nameOf(value));
        for (const sent of sentFields(workspace)) {
            const key = keyOf(sent);
            const old =
                workspace.policy.fieldList?.[key] ??
                refuse('No such report field', () => correctPolicy(workspace, {fieldList: {[key]: null}}));
            const whole = readChoices(sent);
            const field = workspace.fields.has('changedValues') ? layOver(old, whole, names, changeValues(old.values ?? [], names)) : whole;
            changeField(workspace, key, field);
            for (const [text, payload] of tell(field, old)) {
                const line: LogLine = [
                    'UPDATE_REPORT_FIELD',
                    `${text} of the report field "${old.name}"`,
                    {fieldName: old.name, ...payload},
                ];
                workspace.log(...line);
            }
        }
    };

export const reportFieldHandlers = forAdmins({
    [WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD]: create,
    [WRITE_COMMANDS.DELETE_POLICY_REPORT_FIELD]: remove,
    [WRITE_COMMANDS.UPDATE_WORKSPACE_REPORT_FIELD_INITIAL_VALUE]: edit(({defaultValue}) => [
        ['changed the initial value', {updateType: 'updatedDefaultValue', defaultValue}],
    ]),
    [WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE]: edit(
        ({values}, old) =>
            missingIn(old.values, values).map((optionName) => [
                `added the option "${optionName}"`,
                {updateType: 'addedOption', optionName},
            ]),
        (values, names) => [...values, ...missingIn(values, names)],
    ),
    [WRITE_COMMANDS.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE]: edit(
        ({values}, old) =>
            missingIn(values, old.values).map((optionName) => [
                `removed the option "${optionName}"`,
                {updateType: 'removedOption', optionName},
            ]),
        (values, names) => missingIn(names, values),
    ),
    [WRITE_COMMANDS.ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE]: edit(({values, disabledOptions}, old) =>
        values.flatMap((optionName, index): Told[] => {
            const optionEnabled = !disabledOptions[index];
            const isNew = optionEnabled === !!old.disabledOptions?.[index];
            return isNew
                ? [
                      [
                          `${turned(optionEnabled)} the option "${optionName}"`,
                          {updateType: 'changedOptionDisabled', optionName, optionEnabled},
                      ],
                  ]
                : [];
        }),
    ),
});
