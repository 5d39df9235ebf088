/*
 * Carries an expense report through the steps that its workspace takes without anybody acting:
 * approval, payment and export. Each step changes the stored report, so it is settled and read
 * again before the next is judged, and one call can both approve and pay. The tests for approval
 * are not all pure: one notes that the report waits for its receipts to be read, and another may
 * pick it for an audit. Their order is therefore part of the behaviour.
 */
import {randomInt} from 'node:crypto';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {
    awaitsEndOfTrip,
    expensesOf,
    hasUnreadGoods,
    isPastFirstApprover,
    isUnfinished,
    isWayLost,
    owedOn,
    policyOf,
    reportOf,
    settleReport,
    turnOf,
    violationsOf,
    weightOf,
} from '../../../books';
import {timeNow} from '../../../store/clock';
import type {World} from '../../../store/World';
import {exportByItself} from '../exporting/accounting';
import {isArchived, type Filer} from '../creating/filing';
import {hasLostPayee, recordPayment} from './paying';
import {keepReportForReview, needsReview} from './review';
import {STATES, stopCollecting, tellOfTotal} from './shared';

const {ACTIONS, TYPE} = CONST.REPORT;
/**
 * The scale for the audit draw, because randomInt gives whole numbers while the rate is a
 * fraction.
 */
const LOTS = 2 ** 32;
const BY_ITSELF = {actorAccountID: CONST.ACCOUNT_ID.VALETOR, originalMessage: {automaticAction: true}};

/** What an audit picks stays picked, on whatever report it is handed in again. */
function isPickedForAudit(filer: Filer, reportID: string, auditRate: number): boolean {
    // The draw runs from 0 to LOTS - 1. A rate of 0.05 picks about one report in twenty, 0 picks
    // none and 1 picks all.
    const isPicked = randomInt(LOTS) < auditRate * LOTS;
    if (isPicked) {
        keepReportForReview(filer, reportID);
    }
    return isPicked;
}

const noteOf = (reportID: string) => `unread_${reportID}`;

/** Whether a report would have moved on, had its receipts been read. */
export const isPutOff = (world: World, reportID: string) => world.vault.read('service', noteOf(reportID)) === true;

/** Where a workspace prohibits anything, a report is not approved by itself before it is known what its receipts list. */
function awaitsReading({service: {world}, change}: Filer, {reportID, policyID}: Report): boolean {
    const {areRulesEnabled, prohibitedExpenses = {}} = policyOf(world, policyID) ?? {};
    const isChoosy = !!areRulesEnabled && Object.values(prohibitedExpenses).includes(true);
    const isWaiting = isChoosy && expensesOf(world, reportID).some(hasUnreadGoods);
    // Writes only when the answer has changed. Once the last receipt is read, waiting turns false
    // while the note still says true, and null clears it.
    if (isWaiting !== isPutOff(world, reportID)) {
        change.note(noteOf(reportID), isWaiting || null);
    }
    return isWaiting;
}

const isComplete = (expense: Transaction) => !isUnfinished(expense) && !isWayLost(expense);

const isCompliant = (world: World, {reportID}: Report) =>
    expensesOf(world, reportID).every((expense) => isComplete(expense) && !violationsOf(world, expense.transactionID).length);

function isApprovedByItself(filer: Filer, report: Report): boolean {
    const {world} = filer.service;
    // Without a limit it is 0, so no report that weighs 0 or more gets below it.
    const {shouldShowAutoApprovalOptions, autoApproval: {limit = 0, auditRate = 0} = {}} = policyOf(world, report.policyID) ?? {};
    // The draw for the audit has to stay last: it marks the report for review, and should do so
    // only for one that would otherwise be approved now. A report already marked stops at the test
    // before it and isn't drawn again.
    return (
        !!shouldShowAutoApprovalOptions &&
        turnOf(world, report)?.task === 'approve' &&
        !isPastFirstApprover(world, report) &&
        !awaitsReading(filer, report) &&
        weightOf(world, report) < limit &&
        isCompliant(world, report) &&
        !needsReview(world, report.reportID) &&
        !isPickedForAudit(filer, report.reportID, auditRate)
    );
}

function isPaidByItself(world: World, report: Report): boolean {
    const policy = policyOf(world, report.policyID);
    // Here a weight equal to the limit still passes, unlike for approval: at 10000 with a limit of
    // 10000 a report is paid but not approved by itself. The newer-shaped limit goes before the
    // plain one, and with neither it is 0.
    return (
        policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES &&
        !!policy.achAccount?.bankAccountID &&
        turnOf(world, report)?.task === 'pay' &&
        !hasLostPayee(world, report) &&
        owedOn(report) > 0 &&
        weightOf(world, report) <= (policy.autoReimbursement?.limit ?? policy.autoReimbursementLimit ?? 0) &&
        isCompliant(world, report) &&
        CONST.DIRECT_REIMBURSEMENT_CURRENCIES.some((currency) => currency === report.currency)
    );
}

/**
 * Settles an expense report that has moved on, and takes the further steps that its workspace takes by itself. What somebody has left
 * behind who is no member any more waits for people.
 */
export function advance(filer: Filer, reportID: string) {
    const {world} = filer.service;
    settleReport(filer, reportID);
    // Read only after settling, which may have changed the report.
    const submitted = reportOf(world, reportID);
    if (submitted?.type !== TYPE.EXPENSE || awaitsEndOfTrip(world, reportID)) {
        return;
    }
    // Holds back approval and payment, but not the export at the end.
    const isLeftBehind = isArchived(world, submitted.parentReportID ?? '');
    if (!isLeftBehind && isApprovedByItself(filer, submitted)) {
        filer.change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {...STATES.approved, approved: timeNow()});
        stopCollecting(filer, submitted);
        tellOfTotal(filer, reportID, 'automatically approved', {...BY_ITSELF, actionName: ACTIONS.TYPE.APPROVED});
        settleReport(filer, reportID);
    }
    // Read again because the approval above may just have made it payable. The payment is no
    // alternative to that step, so a report that a person approved gets here too.
    const approved = reportOf(world, reportID) ?? submitted;
    if (!isLeftBehind && isPaidByItself(world, approved)) {
        // The workspace may pay from another account by the time somebody reads this
        const last4Digits = policyOf(world, approved.policyID)?.achAccount?.accountNumber?.slice(-4);
        // The original message is rebuilt with its earlier content, since spreading BY_ITSELF
        // alone would let the new one replace it and lose the mark of an automatic action.
        recordPayment(filer, approved, CONST.IOU.PAYMENT_TYPE.VBBA, {
            ...BY_ITSELF,
            originalMessage: {...BY_ITSELF.originalMessage, last4Digits},
        });
    }
    exportByItself(filer, reportID);
}
