/*
 * Creates, edits and deletes the report fields of a workspace, and keeps the draft of a new list
 * field. Edits of one field go through changeField, which reads the stored field, sends it whole
 * with the change applied and merges just the change locally. A list field keeps its values and
 * their disabled flags in two arrays that belong together by index, so whatever adds or removes a
 * value must do it in both. The draft functions work on a local form and send no command.
 */
import {union} from 'es-toolkit';
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {TranslationPath} from '@src/languages/types';
import Log from '@src/libs/diagnostics/Log';
import {fillDay, getReportFieldKey, getReportsOfPolicy} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {generateFieldID, hasFormulaPartsInInitialValue} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import type {WriteTaking} from '@src/types/commands';
import type {ReportField} from '@src/types/commands/workspaces';
import type {PolicyReportField, PolicyReportFieldType} from '@src/types/lodex/workspaces/PolicyReportField';
import {buildFieldError, forAll, GENERIC_ERROR, isUndecided, policyKey} from '../changePolicy';

/** The fields that a workspace adds to its reports. The error of a field stands on the workspace, under the field's key. */

const {ADD, UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {TEXT, FORMULA} = CONST.REPORT_FIELD_TYPES;
const DRAFT = LODEXKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM_DRAFT;
const FAILURE = 'workspace.reportFields.genericFailureMessage';

/**
 * Tells a missing workspace (undefined) from one without fields (an empty object), so callers can
 * stop at the first and go on with the second.
 */
function getFields(policyID: string) {
    const policy = getPolicy(policyID);
    if (!policy) {
        Log.warn('Policy data is not present');
    }
    return policy && (policy.fieldList ?? {});
}

/** Text and formula are one kind of field to the user; the value tells them apart. */
function getType(type: PolicyReportFieldType, initialValue: string): PolicyReportFieldType {
    // Only text and formula can turn into each other; other types come back unchanged.
    if (type !== TEXT && type !== FORMULA) {
        return type;
    }
    return hasFormulaPartsInInitialValue(initialValue) ? FORMULA : TEXT;
}

interface NewReportField {
    policyID: string;
    name: string;
    type: PolicyReportFieldType;
    initialValue?: string;
    listValues?: string[];
    disabledListValues?: boolean[];
}

/** Reports that nobody has approved yet get the field too. */
export function createReportField({
    policyID,
    name,
    type,
    initialValue = '',
    listValues = [],
    disabledListValues = [],
}: NewReportField): void {
    const fields = getFields(policyID);
    const fieldID = generateFieldID(name);
    const key = getReportFieldKey(fieldID);
    // The key comes from the name by way of generateFieldID, so a name that leads to a taken key
    // ends here, without a command or an error.
    if (!fields || fields[key]) {
        return;
    }
    // The orderWeight follows the number of fields: with 3 there, the new one gets 4.
    const field: PolicyReportField = {
        name,
        type: type === TEXT ? getType(type, initialValue) : type,
        target: 'expense',
        defaultValue: initialValue,
        values: listValues,
        disabledOptions: disabledListValues,
        fieldID,
        orderWeight: Object.keys(fields).length + 1,
        deletable: false,
        keys: [],
        externalIDs: [],
        isTax: false,
    };
    // The workspace and its reports hold fields in the same shape, so one helper serves both. On
    // the workspace's copy, the ADD mark later tells clearReportFieldError that the field was
    // never created.
    const add = (shown: PolicyReportField) => ({fieldList: {[key]: {...shown, pendingAction: ADD}}});
    const reports = getReportsOfPolicy(policyID).filter((report) => report.type === CONST.REPORT.TYPE.EXPENSE && isUndecided(report));
    void write(
        WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD,
        {policyID, reportFields: JSON.stringify([field])},
        joinUpdates(
            optimisticMerge(policyKey(policyID), add(field)),
            buildFieldError(policyID, key, FAILURE),
            ...reports.map((report) => optimisticMerge(`${LODEXKEYS.DARUZUZION.REPORT}${report.reportID}`, add(fillDay(field, report)))),
        ),
    );
}

/** Takes the keys of the fields in `fieldList`. The command lists the fields that remain, and names those that go. */
export function deleteReportFields({policyID, reportFieldsToUpdate}: {policyID: string; reportFieldsToUpdate: readonly string[]}): void {
    const fields = getFields(policyID);
    if (!fields) {
        return;
    }
    const remaining = Object.entries(fields).flatMap(([key, field]) => (reportFieldsToUpdate.includes(key) ? [] : field));
    void write(
        WRITE_COMMANDS.DELETE_POLICY_REPORT_FIELD,
        {policyID, reportFields: JSON.stringify(remaining), deletedFields: JSON.stringify(reportFieldsToUpdate)},
        joinUpdates(
            optimisticMerge(policyKey(policyID), {fieldList: forAll(reportFieldsToUpdate, {pendingAction: DELETE})}),
            ...reportFieldsToUpdate.map((key) => buildFieldError(policyID, key)),
        ),
    );
}

interface FieldAddress {
    policyID: string;
    /**
     * The bare ID, which changeField turns into a key; deleteReportFields and
     * clearReportFieldError take the key itself.
     */
    reportFieldID: string;
}

/** Whether a value can't be chosen; nothing when the field doesn't have it. */
const isDisabled = ({values = [], disabledOptions = []}: PolicyReportField, value: string) =>
    values.includes(value) ? !!disabledOptions[values.indexOf(value)] : undefined;

/** The command carries the whole field as it will be, and names the values that change: others may be changing the rest. */
function changeField(
    command: WriteTaking<ReportField>,
    {policyID, reportFieldID}: FieldAddress,
    error: TranslationPath,
    getChange: (field: PolicyReportField) => Partial<PolicyReportField>,
) {
    const key = getReportFieldKey(reportFieldID);
    const field = getFields(policyID)?.[key];
    if (field) {
        const change = getChange(field);
        // The mark is set to undefined so that JSON.stringify leaves it out. The local merge uses
        // change instead, which keeps its mark if it has one.
        const changed = {...field, ...change, pendingAction: undefined};
        // A value that isn't in a field gives undefined, so added, removed and switched values all
        // count as changed. With A and B both enabled, disabling B gives [B], removing A gives
        // [A], and adding C gives [C]. A new initial value alone gives an empty list.
        const changedValues = union(field.values ?? [], changed.values ?? []).filter(
            (value) => isDisabled(field, value) !== isDisabled(changed, value),
        );
        void write(
            command,
            {policyID, reportFields: JSON.stringify([changed]), changedValues: JSON.stringify(changedValues)},
            joinUpdates(optimisticMerge(policyKey(policyID), {fieldList: {[key]: change}}), buildFieldError(policyID, key, error)),
        );
    }
}

export function updateReportFieldInitialValue({newInitialValue, ...address}: FieldAddress & {newInitialValue: string}): void {
    // The type is worked out again with each value, so a text field becomes a formula field once
    // its value has formula parts, and turns back without them.
    changeField(WRITE_COMMANDS.UPDATE_WORKSPACE_REPORT_FIELD_INITIAL_VALUE, address, FAILURE, ({type}) => ({
        type: getType(type, newInitialValue),
        defaultValue: newInitialValue,
        pendingAction: UPDATE,
    }));
}

const withValueAt = <Value>(list: readonly Value[], indexes: readonly number[], value: Value) =>
    list.map((old, index) => (indexes.includes(index) ? value : old));
const withoutIndexes = <Value>(list: readonly Value[], indexes: readonly number[]) => list.filter((_, index) => !indexes.includes(index));

/** A value that can't be chosen is not the default either. */
const dropDefault = ({values = [], defaultValue}: PolicyReportField, indexes: readonly number[]) =>
    indexes.some((index) => values[index] === defaultValue) ? {defaultValue: ''} : {};

export function updateReportFieldListValueEnabled({
    valueIndexes,
    enabled,
    ...address
}: FieldAddress & {valueIndexes: readonly number[]; enabled: boolean}): void {
    // The flags say disabled, hence the inversion. Enabling a value leaves the default alone;
    // disabling the default empties it.
    changeField(WRITE_COMMANDS.ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE, address, GENERIC_ERROR, (field) => ({
        disabledOptions: withValueAt(field.disabledOptions ?? [], valueIndexes, !enabled),
        ...(!enabled && dropDefault(field, valueIndexes)),
    }));
}

export function addReportFieldListValue({valueName, ...address}: FieldAddress & {valueName: string}): void {
    changeField(WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE, address, GENERIC_ERROR, ({values = [], disabledOptions = []}) => ({
        values: [...values, valueName],
        disabledOptions: [...disabledOptions, false],
    }));
}

export function removeReportFieldListValue({valueIndexes, ...address}: FieldAddress & {valueIndexes: readonly number[]}): void {
    // All indexes refer to the lists before the removal, which happens in one pass: removing [0,
    // 2] from [a, b, c] leaves [b]. dropDefault reads the old values too, so it still finds the
    // default at its old index.
    changeField(WRITE_COMMANDS.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE, address, GENERIC_ERROR, (field) => ({
        values: withoutIndexes(field.values ?? [], valueIndexes),
        disabledOptions: withoutIndexes(field.disabledOptions ?? [], valueIndexes),
        ...dropDefault(field, valueIndexes),
    }));
}

/** Puts away the error of a field. One that was never created goes with it. */
export function clearReportFieldError(policyID: string, key: string): void {
    const wasRefused = getPolicy(policyID)?.fieldList?.[key]?.pendingAction === ADD;
    // Both parts go in one merge, so the error and a refused field vanish together. A field with
    // another mark or none loses only its error.
    void Lodex.merge(policyKey(policyID), {errorFields: {[key]: null}, ...(wasRefused && {fieldList: {[key]: null}})});
}

/** The values of a list field that is still being drafted. */
interface DraftList {
    listValues: readonly string[];
    disabledListValues: readonly boolean[];
}

export function setInitialCreateReportFieldsForm(): void {
    // This replaces the whole draft, so values of an earlier list don't linger; the functions
    // below merge and keep the other parts.
    void Lodex.set(DRAFT, {initialValue: ''});
}

export function createReportFieldsListValue({valueName, listValues, disabledListValues}: DraftList & {valueName: string}): void {
    // The new lists are built from those the caller passes, not from the stored draft, so the
    // caller must pass the current ones.
    void Lodex.merge(DRAFT, {listValues: [...listValues, valueName], disabledListValues: [...disabledListValues, false]});
}

export function renameReportFieldsListValue({
    valueIndex,
    newValueName,
    listValues,
}: Pick<DraftList, 'listValues'> & {valueIndex: number; newValueName: string}): void {
    // The flags need no change, since a renamed value keeps its index.
    void Lodex.merge(DRAFT, {listValues: withValueAt(listValues, [valueIndex], newValueName)});
}

export function setReportFieldsListValueEnabled({
    valueIndexes,
    enabled,
    disabledListValues,
}: Pick<DraftList, 'disabledListValues'> & {valueIndexes: readonly number[]; enabled: boolean}): void {
    void Lodex.merge(DRAFT, {disabledListValues: withValueAt(disabledListValues, valueIndexes, !enabled)});
}

export function deleteReportFieldsListValue({
    valueIndexes,
    listValues,
    disabledListValues,
}: DraftList & {valueIndexes: readonly number[]}): void {
    // Both lists lose the same indexes in one merge, so the flags stay with their values.
    void Lodex.merge(DRAFT, {
        listValues: withoutIndexes(listValues, valueIndexes),
        disabledListValues: withoutIndexes(disabledListValues, valueIndexes),
    });
}
