/*
 * Sets or removes the value of one field in a report's fieldList, changing the store at once and
 * sending the matching write command with the same change. An update joins several store changes
 * into one request: the field with what followFormula derives from it, an entry in the chat, the
 * next step, a settled violation and the recently used values. A removal changes only the
 * fieldList. The fieldList and the recent values use the key from getReportFieldKey, while
 * violations use the bare field ID, so the two must not be mixed up.
 */
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {followFormula} from '@src/libs/actions/expenses/create/expenseReport';
import {getNextStepUpdates} from '@src/libs/actions/expenses/getNextStepUpdates';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {buildOptimisticChangeFieldAction, getReportFieldKey} from '@src/libs/reports/ReportUtils';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import {tellInReport} from '../tellInReport';

/** The values of a workspace's own fields on one report. */

const {REPORT, REPORT_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const error = 'report.genericUpdateReportFieldFailureMessage';

/** Offers a chosen value first the next time. */
function rememberValue(fieldKey: string, {type, value}: PolicyReportField): LodexData {
    const recent = Lodex.getCached(LODEXKEYS.RECENTLY_USED_REPORT_FIELDS)?.[fieldKey] ?? [];
    // With ['A', 'B'] stored, choosing 'C' gives ['A', 'B', 'C'], while 'A' again, an empty value
    // or a field of another type adds nothing to the request.
    if (type !== CONST.REPORT_FIELD_TYPES.LIST || !value || recent.includes(value)) {
        return {};
    }
    return optimisticMerge(LODEXKEYS.RECENTLY_USED_REPORT_FIELDS, {[fieldKey]: [...recent, value]});
}

/** A field that was missing no longer is. */
function settleViolation(reportID: string, fieldID: string): LodexData {
    const key = `${REPORT_VIOLATIONS}${reportID}` as const;
    const isMissing = !!Lodex.getCached(key)?.fieldRequired?.[fieldID];
    // Null takes the flag out in a merge and leaves the other required fields flagged.
    return isMissing ? optimisticMerge(key, {fieldRequired: {[fieldID]: null}}) : {};
}

export function updateReportField(report: Report, field: PolicyReportField, previousField: PolicyReportField | undefined) {
    const {reportID} = report;
    const fieldKey = getReportFieldKey(field.fieldID);
    // Built before the write, since its ID goes to the service and the entry itself into the
    // store.
    const reportAction = buildOptimisticChangeFieldAction(field, previousField);
    void write(
        WRITE_COMMANDS.SET_REPORT_FIELD,
        {
            reportID,
            reportFields: JSON.stringify({[fieldKey]: field}),
            reportFieldsActionIDs: JSON.stringify({[fieldKey]: reportAction.reportActionID}),
        },
        joinUpdates(
            optimisticMerge(
                `${REPORT}${reportID}`,
                {fieldList: {[fieldKey]: field}, ...followFormula(report, {fieldList: {...report.fieldList, [fieldKey]: field}})},
                {pendingFields: [fieldKey], error},
            ),
            tellInReport(reportID, reportAction, error),
            // A field moves no report on, so the step is that of its present status.
            getNextStepUpdates({report}),
            settleViolation(reportID, field.fieldID),
            rememberValue(fieldKey, field),
        ),
    );
}

/**
 * The null removes the key from fieldList. Unlike an update, this tells nothing in the chat.
 */
export function deleteReportField(reportID: string, {fieldID}: PolicyReportField) {
    const fieldKey = getReportFieldKey(fieldID);
    void write(
        WRITE_COMMANDS.DELETE_REPORT_FIELD,
        {reportID, fieldID: fieldKey},
        optimisticMerge(`${REPORT}${reportID}`, {fieldList: {[fieldKey]: null}}, {pendingFields: [fieldKey], error}),
    );
}
