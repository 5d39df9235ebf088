import {format} from 'date-fns';
import {upperFirst} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {isPaidGroupPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportViolations} from '@src/types/lodex/expenses/TransactionViolation';
import {isExpenseReport, isFinishedReport, isInvoiceReport, isReportManager, isReportOwner, isSettled} from './kinds';
import {hasLeftWorkspaceOf} from './predicates';

/** The fields that a workspace adds to its reports. */

export function isReportFieldOfTypeTitle(reportField: PolicyReportField | undefined): boolean {
    return reportField?.fieldID === CONST.REPORT_FIELD_TITLE_FIELD_ID;
}

/** Where a field stands in a report's list of fields. */
export function getReportFieldKey(fieldID: string): string {
    return fieldID === CONST.REPORT_FIELD_TITLE_FIELD_ID ? fieldID : `tallivo_${fieldID}`;
}

/** Admins fill in the fields of a report at any time; its submitter and its manager until it is decided on, and others only read them. */
export function isReportFieldDisabled(
    report: Report | undefined,
    reportField: PolicyReportField | undefined,
    policy: Policy | undefined,
): boolean {
    const isInHands = !isFinishedReport(report) && !hasLeftWorkspaceOf(report) && (isReportOwner(report) || isReportManager(report));
    if (isInvoiceReport(report) || !(isInHands || isPolicyAdmin(policy))) {
        return true;
    }
    // A paid report has a copy of the title field that knows nothing of what its workspace allows by now
    return isReportFieldOfTypeTitle(reportField)
        ? !(getTitleField(policy) ?? reportField)?.deletable
        : reportField?.type === CONST.REPORT_FIELD_TYPES.FORMULA;
}

/** Whether a report shows the fields of its workspace. Whoever has left that, or outlives it, still reads those that stand on the report. */
export function isReportWithFields(report: Report | undefined, policy: Policy | undefined): boolean {
    return policy
        ? !!policy.areReportFieldsEnabled && (isInvoiceReport(report) || (isExpenseReport(report) && isPaidGroupPolicy(policy)))
        : isExpenseReport(report);
}

/** Beside a report's only expense the title would only repeat the header, unless there are other fields to go with it. */
export function shouldHideSingleReportField(reportField: PolicyReportField, fields: readonly PolicyReportField[]): boolean {
    return isReportFieldOfTypeTitle(reportField) && fields.length === 1;
}

export function getFieldViolation(
    violations: ReportViolations | undefined,
    reportField: PolicyReportField,
): keyof ReportViolations | undefined {
    return violations?.fieldRequired?.[reportField.fieldID] ? CONST.REPORT_VIOLATIONS.FIELD_REQUIRED : undefined;
}

export function getFieldViolationTranslation(reportField: PolicyReportField, violation: keyof ReportViolations | undefined): string {
    return violation ? translateLocal(`reportViolations.${violation}`, {fieldName: reportField.name}) : '';
}

/** The field whose default value is the formula that names a workspace's reports. */
export function getTitleField(policy: Partial<Policy> | undefined): PolicyReportField | undefined {
    return Object.values(policy?.fieldList ?? {}).find(isReportFieldOfTypeTitle);
}

/** A field for a day begins with that of the report. The service gives the report a copy of its own that says so. */
export function fillDay(
    field: PolicyReportField,
    {lastVisibleActionCreated, created = lastVisibleActionCreated}: Report,
): PolicyReportField {
    return field.type === CONST.REPORT_FIELD_TYPES.DATE && created
        ? {...field, defaultValue: format(new Date(`${created.replace(' ', 'T')}Z`), CONST.DATE.FNS_FORMAT_STRING)}
        : field;
}

export function getAvailableReportFields(report: Report, policyReportFields: readonly PolicyReportField[]): PolicyReportField[] {
    const ownFields = Object.values(report.fieldList ?? {});
    if (isSettled(report)) {
        return ownFields;
    }
    const fieldIDs = new Set([...policyReportFields, ...ownFields].map(({fieldID}) => fieldID));
    const offered = policyReportFields.map((field) => fillDay(field, report));
    return [...fieldIDs].flatMap(
        (fieldID) => report.fieldList?.[getReportFieldKey(fieldID)] ?? offered.find((field) => field.fieldID === fieldID) ?? [],
    );
}

/** The title is the one field that no admin has named. */
export function getReportFieldLabel(reportField: PolicyReportField): string {
    return isReportFieldOfTypeTitle(reportField) ? translateLocal('common.title') : upperFirst(reportField.name);
}
