import {findKey, maxBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {getOriginalMessage, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {getConnectedIntegration, isPolicyAdmin, isPreferredExporter} from '@src/libs/workspaces/PolicyUtils';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';
import {isClosedReport, isExpenseReport, isFinishedReport, isInvoiceReport, isReportApproved, isReportOwner} from '../kinds';
import {isPayer} from './payment';
import {getAllReportActions, getCurrentUserAccountID, getCurrentUserEmail, getReportNameValuePairs} from '../store';

/** Whether a report has gone to the workspace's accounting, and who may send it there. */

const {TYPE} = CONST.REPORT.ACTIONS;

type Actions = readonly ReportAction[] | ReportActions | null | undefined;

/** One that the service has refused is none. */
const withoutRefused = (reportActions: Actions) =>
    Object.values<ReportAction>(reportActions ?? {}).filter(({errors}) => isEmptyObject(errors));

export function isExported(reportActions: Actions, nameValuePairs?: ReportNameValuePairs): boolean {
    if (nameValuePairs?.isExportedToIntegration !== undefined) {
        return nameValuePairs.isExportedToIntegration;
    }
    const actions = withoutRefused(reportActions);
    const exports = actions
        .filter((action) => isActionOfType(action, TYPE.EXPORTED_TO_INTEGRATION))
        .map((action) => getOriginalMessage(action));
    const failures = actions.filter((action) => isActionOfType(action, TYPE.INTEGRATIONS_MESSAGE));
    return (
        exports.some((payload) => payload?.markedManually) ||
        exports.filter((payload) => payload?.type !== CONST.EXPORT_TEMPLATE).length > failures.length
    );
}

/** The accounting service whose books have an exported report. The workspace may use another by now, or none. */
export function getExportedTo(reportActions: Actions, policy: Policy | undefined) {
    const exports = withoutRefused(reportActions).filter((action) => isActionOfType(action, TYPE.EXPORTED_TO_INTEGRATION));
    const label = getOriginalMessage(maxBy(exports, ({created}) => Date.parse(created)))?.label;
    return findKey(CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY, (name) => name === label) ?? getConnectedIntegration(policy);
}

/** Whether the connection stands; one whose last sync was turned away can take nothing until somebody signs in there again. */
function isConnectionWorking(policy: Policy | undefined): boolean {
    const name = getConnectedIntegration(policy);
    return !!name && !policy?.connections?.[name]?.lastSync?.isAuthenticationError;
}

/** Payers who are no admins export only when the connection names them for it. */
function isExportingPayer(report: Report | undefined, policy: Policy | undefined): boolean {
    const session = {email: getCurrentUserEmail(), accountID: getCurrentUserAccountID()};
    return isPayer(session, report, false, policy) && (isPolicyAdmin(policy) || isPreferredExporter(policy)) && isConnectionWorking(policy);
}

export function canExportToIntegration(report: Report | undefined, policy: Policy | undefined): boolean {
    const isAllowed = isExportingPayer(report, policy) || (isPolicyAdmin(policy) && isConnectionWorking(policy));
    return isExpenseReport(report) && isFinishedReport(report) && isAllowed;
}

export function canMarkAsExported(report: Report | undefined, policy: Policy | undefined): boolean {
    if (!getConnectedIntegration(policy)) {
        return false;
    }
    if (isInvoiceReport(report)) {
        return isReportOwner(report);
    }
    if (!isExpenseReport(report) || !isFinishedReport(report)) {
        return false;
    }
    if (isExportingPayer(report, policy) && (isClosedReport(report) || isReportApproved(report))) {
        return true;
    }
    return isConnectionWorking(policy) ? isPolicyAdmin(policy) : isPreferredExporter(policy);
}

/** Whether a report waits for the user to export it: it has not gone yet, and no sync will take it along. */
export function isAwaitingExport(
    report: Report | undefined,
    policy: Policy | undefined,
    reportActions: Actions = getAllReportActions(report?.reportID),
): boolean {
    if (
        !canExportToIntegration(report, policy) ||
        !isPreferredExporter(policy) ||
        isExported(reportActions, getReportNameValuePairs(report?.reportID))
    ) {
        return false;
    }
    const name = getConnectedIntegration(policy);
    const connection = name && policy?.connections?.[name];
    const actions: readonly ReportAction[] = Object.values(reportActions ?? {});
    return !connection?.config?.autoSync?.enabled || actions.some((action) => isActionOfType(action, TYPE.INTEGRATIONS_MESSAGE));
}
