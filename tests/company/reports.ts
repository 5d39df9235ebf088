/*
 * Offers the steps that one report allows a member to take. `workOnReport` picks a report, writes
 * down the steps it knows by the names of actions, and lets through only those that the client
 * itself offers for it. `payDebtsTo` stands apart: it returns no steps but pays at once.
 */
import type {Report} from '@src/types/lodex/reports/Report';
import {happens, oneOf} from './chance';
import type {Member, Steps} from './openMember';
import {pay} from './paying';
import {isThere, workspacesOf} from './spending';

/**
 * Either the member takes the report over or another approver is added, and nothing happens if
 * nobody qualifies.
 */
function changeApprover(member: Member, report: Report) {
    const policy = member.getPolicy(report.policyID);
    if (happens(0.3) && !member.isReportManager(report) && member.isAllowedToApproveExpenseReport(report, policy)) {
        member.assignReportToMe(report);
        return;
    }
    const approvers = Object.keys(policy?.employeeList ?? {})
        .filter((login) => isThere(member, login))
        .map((login) => ({login, accountID: member.personalDetailsForLogin(login)?.accountID ?? 0}))
        .filter(({accountID}) => accountID !== report.managerID && member.isAllowedToApproveExpenseReport(report, policy, accountID));
    if (approvers.length > 0) {
        const {login, accountID} = oneOf(approvers);
        member.addReportApprover(report, login, accountID);
    }
}

/** Pays all that the user is asked to pay to somebody, each with one press. */
export const payDebtsTo = (member: Member, accountID: number) =>
    Object.values(member.getAllReports())
        .filter((report): report is Report => report?.ownerAccountID === accountID && member.isMoneyRequestReport(report))
        .filter((report) => member.getReportPrimaryAction({report}) === 'pay')
        .forEach((report) => pay(member, report, true, ([first]) => first!));

/** What the menu and the buttons of a report offer. */
export function workOnReport(member: Member): Steps {
    // Sorted by ID, so that a draw depends on which reports there are and not on the order in
    // which they reached the cache.
    const reports = Object.values(member.getAllReports())
        .filter((report): report is Report => !!report && (member.isMoneyRequestReport(report) || member.isInvoiceReport(report)))
        .toSorted((one, other) => one.reportID.localeCompare(other.reportID));
    // What waits for somebody is done more often than all else that could be
    const awaited = happens(0.5) ? reports.filter((candidate) => member.getReportPrimaryAction({report: candidate})) : [];
    // Falls back on all reports when nothing waits or when the draw for `awaited` went the other
    // way.
    const report = reports.length > 0 ? oneOf(awaited.length > 0 ? awaited : reports) : undefined;
    if (!report || report.pendingFields?.preview === 'delete') {
        return {};
    }
    const targets = workspacesOf(member).filter((policy) => member.canMoveReportTo(report, policy));
    // Held expenses stay behind only where the question about them offers that
    const isPart = (isPayment: boolean) =>
        happens(0.5) &&
        !member.hasOnlyHeldExpenses(report.reportID, member.getReportTransactions(report.reportID)) &&
        (!!report.pendingFields?.total || member.getNonHeldAndFullAmount(report, isPayment).hasValidNonHeldAmount);
    // The keys must be spelled like the actions that the client offers, because the last line
    // matches them by name; a step under another key would not come through. Chance in `isPart`
    // and `changeApprover` is drawn only when the step runs.
    const steps: Steps = {
        submit: () => member.submitReport(report),
        approve: () => member.approveMoneyRequest(report, !isPart(false)),
        pay: () => pay(member, report, !isPart(true)),
        unapprove: () => member.unapproveExpenseReport(report),
        cancelPayment: () => member.cancelPayment(report),
        retract: () => member.retractReport(report),
        reopen: () => member.reopenReport(report),
        changeApprover: () => changeApprover(member, report),
        ...(targets.length > 0 && {changeWorkspace: () => member.changeReportWorkspace(report, oneOf(targets))}),
        ...(member.getReportTransactions(report.reportID).length !== 1 && {delete: () => member.deleteAppReport(report.reportID)}),
    };
    const policy = member.getPolicy(report.policyID);
    const connection = member.getConnectedIntegration(policy);
    if (connection) {
        const isAgain = member.isExported(member.getAllReportActions(report.reportID), member.getReportNameValuePairs(report.reportID));
        steps.exportToIntegration = () => member.exportToIntegration(report.reportID, connection, isAgain);
        steps.markAsExported = () => member.markAsManuallyExported(report.reportID, connection);
    }
    const primary = member.getReportPrimaryAction({report});
    // A report taken from `awaited` has a primary action for sure, and that alone is offered.
    // Otherwise the secondary actions and those for exporting count too.
    const offers =
        awaited.length > 0
            ? [primary]
            : [primary, ...member.getSecondaryReportActions({report}), ...member.getSecondaryExportReportActions(report, policy)];
    // An offered action without a step here is dropped, so the result can be empty although the
    // report has something to offer.
    return Object.fromEntries(Object.entries(steps).filter(([name]) => offers.some((offer) => offer === name)));
}
