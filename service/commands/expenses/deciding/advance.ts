import {createHash} from 'node:crypto';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {
    awaitsEndOfTrip,
    expensesOf,
    isUnfinished,
    owedOn,
    policyOf,
    reportOf,
    settleReport,
    signOf,
    turnOf,
    violationsOf,
} from '../../../books';
import {timeNow} from '../../../store/clock';
import type {Call} from '../../../Command';
import type {World} from '../../../store/World';
import {exportByItself} from '../exporting/accounting';
import {recordPayment} from './paying';
import {STATES, stopCollecting, tellOfTotal} from './shared';

const {ACTIONS, TYPE} = CONST.REPORT;
const BY_ITSELF = {actorAccountID: CONST.ACCOUNT_ID.VALETOR, originalMessage: {automaticAction: true}};

/** A number below 1 that stays with a report, so that submitting it again does not escape the review. */
const lotOf = (reportID: string) => createHash('sha256').update(reportID).digest().readUInt32BE() / 2 ** 32;

const spentOn = (report: Report) => signOf(report) * (report.total ?? 0);

function isApprovedByItself(world: World, report: Report): boolean {
    const {shouldShowAutoApprovalOptions, autoApproval: {limit = 0, auditRate = 0} = {}} = policyOf(world, report.policyID) ?? {};
    return (
        !!shouldShowAutoApprovalOptions &&
        turnOf(world, report)?.task === 'approve' &&
        spentOn(report) < limit &&
        lotOf(report.reportID) >= auditRate &&
        expensesOf(world, report.reportID).every((expense) => !isUnfinished(expense) && !violationsOf(world, expense.transactionID).length)
    );
}

function isPaidByItself(world: World, report: Report): boolean {
    const policy = policyOf(world, report.policyID);
    return (
        policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES &&
        !!policy.achAccount?.bankAccountID &&
        turnOf(world, report)?.task === 'pay' &&
        owedOn(report) > 0 &&
        spentOn(report) <= (policy.autoReimbursement?.limit ?? policy.autoReimbursementLimit ?? 0) &&
        CONST.DIRECT_REIMBURSEMENT_CURRENCIES.some((currency) => currency === report.currency)
    );
}

/** Settles an expense report that has moved on, and takes the further steps that its workspace takes by itself. */
export function advance(call: Call, reportID: string) {
    const {world} = call.service;
    settleReport(call, reportID);
    const submitted = reportOf(world, reportID);
    if (submitted?.type !== TYPE.EXPENSE || awaitsEndOfTrip(world, reportID)) {
        return;
    }
    if (isApprovedByItself(world, submitted)) {
        call.change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {...STATES.approved, approved: timeNow()});
        stopCollecting(call, submitted);
        tellOfTotal(call, reportID, 'automatically approved', {...BY_ITSELF, actionName: ACTIONS.TYPE.APPROVED});
        settleReport(call, reportID);
    }
    const approved = reportOf(world, reportID) ?? submitted;
    if (isPaidByItself(world, approved)) {
        recordPayment(call, approved, CONST.IOU.PAYMENT_TYPE.VBBA, BY_ITSELF);
    }
    exportByItself(call, reportID);
}
