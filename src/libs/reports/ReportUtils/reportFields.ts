import CONST from '@src/constants/CONST';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/Policy';
import type {PolicyReportField} from '@src/types/lodex/PolicyReportField';
import type {Report} from '@src/types/lodex/Report';
import {isFinishedReport, isInvoiceReport, isSettled} from './kinds';

/** The fields that a workspace adds to its reports. */

export function isReportFieldOfTypeTitle(reportField: PolicyReportField | undefined): boolean {
    return reportField?.fieldID === CONST.REPORT_FIELD_TITLE_FIELD_ID;
}

/** Where a field stands in a report's list of fields. */
export function getReportFieldKey(fieldID: string): string {
    return fieldID === CONST.REPORT_FIELD_TITLE_FIELD_ID ? fieldID : `tallivo_${fieldID}`;
}

export function isReportFieldDisabled(
    report: Report | undefined,
    reportField: PolicyReportField | undefined,
    policy: Policy | undefined,
): boolean {
    if (isInvoiceReport(report) || (isFinishedReport(report) && !isPolicyAdmin(policy))) {
        return true;
    }
    return isReportFieldOfTypeTitle(reportField) ? !reportField?.deletable : reportField?.type === CONST.REPORT_FIELD_TYPES.FORMULA;
}

export function getAvailableReportFields(report: Report, policyReportFields: readonly PolicyReportField[]): PolicyReportField[] {
    const ownFields = Object.values(report.fieldList ?? {});
    if (isSettled(report)) {
        return ownFields;
    }
    const fieldIDs = new Set([...policyReportFields, ...ownFields].map(({fieldID}) => fieldID));
    return [...fieldIDs].flatMap(
        (fieldID) => report.fieldList?.[getReportFieldKey(fieldID)] ?? policyReportFields.find((field) => field.fieldID === fieldID) ?? [],
    );
}
