import Lodex, {setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getReportsOfPolicy,
    isAdminRoom,
    isInvoiceReceiver,
    isInvoiceRoom,
    isPolicyExpenseChat,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/reports/Report';
import {forgetInvitation} from './members';
import {CLOSED_CHAT, markPendingMembers} from './rooms';

/** The ways out of a workspace. */

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, REPORT, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const {DELETE, ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Its old name stays with a chat, which is called after it when the workspace is gone. */
const closeReport = ({reportID}: Report, oldPolicyName: string, changes: Partial<Report> = {}) =>
    optimisticMerge(`${REPORT}${reportID}`, {...CLOSED_CHAT, oldPolicyName, ...changes});

/** Whether the workspace bills the user, or another business that they look after. */
const isBilled = (room: Report) =>
    isInvoiceRoom(room) &&
    isInvoiceReceiver(room) &&
    !(room.invoiceReceiver && 'policyID' in room.invoiceReceiver && room.invoiceReceiver.policyID === room.policyID);

/** Leaves a workspace and its chats, but for those in which the user pays what it bills. Other members' expense chats stay as they are. */
export function leaveWorkspace(policyID: string): void {
    const policy = getPolicy(policyID);
    if (!policy) {
        return;
    }
    const accountID = getCurrentUserAccountID();
    const email = getCurrentUserEmail();
    // Reports of money keep their state, which says whether they were approved and paid
    const reports = getReportsOfPolicy(policyID).filter(
        (report) =>
            report.type === CONST.REPORT.TYPE.CHAT &&
            !report.parentReportID &&
            !isBilled(report) &&
            (!isPolicyExpenseChat(report) || report.ownerAccountID === accountID),
    );
    void write(
        WRITE_COMMANDS.LEAVE_POLICY,
        {policyID, email},
        joinUpdates(
            optimisticMerge(
                `${POLICY}${policyID}`,
                {pendingAction: DELETE, employeeList: {[email]: {pendingAction: DELETE}}},
                {error: 'workspace.people.error.genericRemove'},
            ),
            ...reports.flatMap((report) => [
                closeReport(report, policy.name),
                markPendingMembers(report.reportID, accountID ? [accountID] : [], DELETE),
            ]),
        ),
    );
}

/** Deletes a workspace for everybody. What was said and spent in it can still be read. */
export function deleteWorkspace(policyID: string): void {
    const policy = getPolicy(policyID);
    if (!policy) {
        return;
    }
    const {CHAT, TASK} = CONST.REPORT.TYPE;
    const reports = getReportsOfPolicy(policyID).filter(({type, chatType}) => type === TASK || (type === CHAT && !!chatType));
    const now = getDBTime();
    const violations = getReportsOfPolicy(policyID)
        .flatMap(({reportID}) => getReportTransactions(reportID))
        .map(({transactionID}) => `${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}` as const)
        .flatMap((key) => {
            const old = Lodex.getCached(key);
            return old?.length ? [{optimisticData: [setUpdate(key, [])], failureData: [setUpdate(key, old)]}] : [];
        });
    void write(
        WRITE_COMMANDS.DELETE_WORKSPACE,
        {policyID},
        joinUpdates(
            optimisticMerge(
                `${POLICY}${policyID}`,
                {pendingAction: DELETE, errors: null},
                {error: 'workspace.editor.genericFailureMessage'},
            ),
            ...reports.flatMap((report) => [
                // Nobody can leave it, and it came with its pin
                closeReport(report, policy.name, isAdminRoom(report) ? {isPinned: false} : {}),
                optimisticMerge(`${REPORT_NAME_VALUE_PAIRS}${report.reportID}`, {private_isArchived: now}),
            ]),
            ...violations,
        ),
    );
}

/** Puts away the error of a workspace. One that was never created goes with it. */
export function dismissWorkspaceError(policyID: string, pendingAction?: PendingAction | null): void {
    const key = `${POLICY}${policyID}` as const;
    if (pendingAction === ADD) {
        const invited = Object.keys(getPolicy(policyID)?.employeeList ?? {});
        void Lodex.update([
            ...[POLICY, POLICY_CATEGORIES, POLICY_TAGS].map((family) => setUpdate(`${family}${policyID}`, null)),
            ...invited.flatMap((login) => forgetInvitation(policyID, login)),
        ]);
        return;
    }
    // A refused leave has put its error on the user's own entry too
    const email = getCurrentUserEmail();
    const employeeList = getPolicy(policyID)?.employeeList?.[email] && {[email]: {errors: null}};
    void Lodex.merge(key, {errors: null, pendingAction: null, ...(employeeList && {employeeList})});
}
