/*
 * Changes the submission, approval and payment settings of a workspace in the local store and
 * sends each change to the service. Most functions build a partial policy and pass it to
 * `changePolicy` with the command, its parameters, the fields to mark as pending and the error to
 * show. The reimbursement has more to update than the policy's fields, so it joins its own updates
 * and calls `write` itself. No function returns a result: the outcome is to be read from the
 * store.
 */
import {pick} from 'es-toolkit';
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getCorrectedAutoReportingFrequency, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ApprovalMode, AutoReportingFrequency, Policy, ReimbursementChoice} from '@src/types/lodex/workspaces/Policy';
import type {LastPaymentMethod} from '@src/types/lodex/payments/Wallet';
import {changePolicy, forAll, GENERIC_ERROR, policyKey} from './changePolicy';

/** When the reports of a workspace are submitted, whether they are approved, and who pays them. */

const {IMMEDIATE, MANUAL} = CONST.POLICY.AUTO_REPORTING_FREQUENCIES;
const {BASIC, OPTIONAL} = CONST.POLICY.APPROVAL_MODE;
const FREQUENCY_ERROR = 'workflowsDelayedSubmissionPage.autoReportingFrequencyErrorMessage';

export function setWorkspaceAutoHarvesting(policyID: string, enabled: boolean): void {
    // The switch is kept in two places of the policy, and both have to change together.
    const change = {autoReporting: enabled, harvesting: {enabled}};
    changePolicy(WRITE_COMMANDS.SET_WORKSPACE_AUTO_HARVESTING, {policyID, enabled}, change, {
        pendingFields: ['autoReporting'],
        error: FREQUENCY_ERROR,
    });
}

/** By hand is stored as daily without harvesting. */
export function setWorkspaceAutoReportingFrequency(policyID: string, frequency: AutoReportingFrequency): void {
    // Choosing manual stores `IMMEDIATE` with harvesting off, while the request still carries the
    // frequency as chosen. Going from manual to another frequency turns harvesting on again.
    // Between two others it is left out of the change and stays as it is.
    const isManual = frequency === MANUAL;
    // Has to be read before `changePolicy`, while the policy still holds the old frequency.
    const wasManual = getCorrectedAutoReportingFrequency(getPolicy(policyID)) === MANUAL;
    changePolicy(
        WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_FREQUENCY,
        {policyID, frequency},
        {autoReportingFrequency: isManual ? IMMEDIATE : frequency, ...((isManual || wasManual) && {harvesting: {enabled: !isManual}})},
        {pendingFields: ['autoReportingFrequency'], error: FREQUENCY_ERROR},
    );
}

export function setWorkspaceAutoReportingMonthlyOffset(
    policyID: string,
    autoReportingOffset: NonNullable<Policy['autoReportingOffset']>,
): void {
    changePolicy(
        WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_MONTHLY_OFFSET,
        {policyID, value: JSON.stringify({autoReportingOffset})},
        {autoReportingOffset},
        {pendingFields: ['autoReportingOffset'], error: 'workflowsDelayedSubmissionPage.monthlyOffsetErrorMessage'},
    );
}

/** With one approver, or none, the workflows of single members are erased. */
export function setWorkspaceApprovalMode(policyID: string, approver: string, approvalMode: ApprovalMode): void {
    // In the other modes the list of logins is empty, so no member's own approvers are touched.
    const logins = approvalMode === OPTIONAL || approvalMode === BASIC ? Object.keys(getPolicy(policyID)?.employeeList ?? {}) : [];
    // The nulls erase fields when merged; leaving them out would keep the old forwarding and
    // limits.
    const employeeList = forAll(logins, {submitsTo: approver, forwardsTo: null, approvalLimit: null, overLimitForwardsTo: null});
    changePolicy(
        WRITE_COMMANDS.SET_WORKSPACE_APPROVAL_MODE,
        {policyID, value: JSON.stringify({approver, approvalMode, isAutoApprovalEnabled: false})},
        {approver, approvalMode, employeeList},
        {pendingFields: ['approvalMode', 'approver'], errorFields: ['approvalMode'], error: 'workflowsApproverPage.genericErrorMessage'},
    );
}

export function setWorkspacePayer(policyID: string, reimburserEmail: string): void {
    // The payer is stored on the policy and in its bank account, so both are written.
    changePolicy(
        WRITE_COMMANDS.SET_WORKSPACE_PAYER,
        {policyID, reimburserEmail},
        {reimburser: reimburserEmail, achAccount: {reimburser: reimburserEmail}},
        {pendingFields: ['reimburser'], error: 'workflowsPayerPage.genericErrorMessage'},
    );
}

/**
 * What is needed to choose how a workspace reimburses, and from which account.
 */
interface ReimbursementOptions {
    policyID: string;
    reimbursementChoice: ReimbursementChoice;
    /** The account to pay from; without it the present one stays. */
    bankAccountID?: number;
    reimburserEmail: string;
    lastPaymentMethod?: LastPaymentMethod[string];
    /** The account becomes the user's usual way to pay here, unless there is one. */
    shouldUpdateLastPaymentMethod?: boolean;
}

export function setWorkspaceReimbursement({
    policyID,
    reimbursementChoice,
    bankAccountID,
    reimburserEmail,
    lastPaymentMethod,
    shouldUpdateLastPaymentMethod,
}: ReimbursementOptions): void {
    const key = policyKey(policyID);
    // An account that is not in the store gives undefined, which spreads to nothing below, so just
    // its ID is written.
    const account = Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST)?.[bankAccountID ?? '']?.accountData;
    const shown = account && {...pick(account, ['accountNumber', 'addressName', 'state']), bankName: account.additionalData?.bankName};
    // The change is merged, so without a `bankAccountID` the account's other fields stay and only
    // its payer changes.
    const change = {
        reimbursementChoice,
        reimburser: reimburserEmail,
        achAccount: {reimburser: reimburserEmail, ...(!!bankAccountID && {bankAccountID, ...shown})},
    };
    // The last method may be a plain text or an object with a name for expenses; either counts as
    // a usual way, which is not overwritten.
    const hasUsualWay = !!(typeof lastPaymentMethod === 'string' ? lastPaymentMethod : lastPaymentMethod?.expense?.name);
    const method = {name: CONST.IOU.PAYMENT_TYPE.VBBA, bankAccountID};
    // The usual way to pay is set only on success, whereas the loading mark goes up at once and is
    // taken down in `finallyData`, so that a refusal does not leave it standing.
    void write(
        WRITE_COMMANDS.SET_WORKSPACE_REIMBURSEMENT,
        {policyID, reimbursementChoice, bankAccountID},
        joinUpdates(optimisticMerge(key, change, {pendingFields: ['reimbursementChoice'], error: GENERIC_ERROR}), {
            optimisticData: [mergeUpdate(key, {isLoadingWorkspaceReimbursement: true})],
            successData:
                shouldUpdateLastPaymentMethod && !hasUsualWay
                    ? [mergeUpdate(LODEXKEYS.NVP_LAST_PAYMENT_METHOD, {[policyID]: {expense: method, lastUsed: method}})]
                    : [],
            finallyData: [mergeUpdate(key, {isLoadingWorkspaceReimbursement: false})],
        }),
    );
}
