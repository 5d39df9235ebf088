import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {addSMSDomainIfPhoneNumber, formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {buildOptimisticPersonalDetails, findNewAccounts, getLoginsOfAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {getDefaultApprover, getManagerAccountID, isPolicyAdmin, isPolicyMember} from '@src/libs/workspaces/PolicyUtils';
import {
    buildOptimisticChangePolicyReportAction,
    buildOptimisticMovedReportAction,
    buildOptimisticReportPreview,
    generateReportID,
    getAllReportActions,
    getPolicyExpenseChat,
    getReport,
    isExpenseReport,
    isIOUReport,
} from '@src/libs/reports/ReportUtils';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/Policy';
import type {Report} from '@src/types/lodex/Report';
import type {LodexData} from '@src/types/lodex/Request';
import {createPolicyExpenseChats} from '@src/libs/actions/workspaces';
import {tellInReport} from './tellInReport';

const {POLICY, REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Whether the submitter can have the report in a workspace: as a member of it, or once an admin has made them one. */
export function canMoveReportTo(report: Report, policy: Policy): boolean {
    const [login] = getLoginsOfAccounts([report.ownerAccountID ?? CONST.DEFAULT_NUMBER_ID]);
    return policy.id !== report.policyID && !!login && (isPolicyMember(policy, login) || isPolicyAdmin(policy));
}

/** Makes the submitter a member, with a chat for the report to stand in. */
function inviteSubmitter(login: string, accountID: number, policy: Policy) {
    const {newLogins, newAccountIDs} = findNewAccounts([login], [accountID]);
    const people = buildOptimisticPersonalDetails(newLogins, newAccountIDs, formatPhoneNumber);
    const chats = createPolicyExpenseChats(policy.id, {[login]: accountID});
    const member = {email: login, role: CONST.POLICY.ROLE.USER, submitsTo: getDefaultApprover(policy), pendingAction: 'add'} as const;
    return {
        chat: chats.reportCreationData[login],
        updates: joinUpdates(
            optimisticMerge(`${POLICY}${policy.id}`, {employeeList: {[login]: member}}, {error: 'workspace.people.error.genericAdd'}),
            {optimisticData: people.optimisticData, successData: people.finallyData},
            {optimisticData: chats.lodexOptimisticData, successData: chats.lodexSuccessData, failureData: chats.lodexFailureData},
        ),
    };
}

/** The threads on a report's entries belong to the same workspace as the report. */
function moveThreads(reportID: string, policyID: string, seen = new Set([reportID])): LodexData[] {
    return Object.values(getAllReportActions(reportID)).flatMap(({childReportID}) => {
        if (!childReportID || seen.has(childReportID)) {
            return [];
        }
        seen.add(childReportID);
        const thread = getReport(childReportID);
        return [
            ...(thread?.policyID ? [optimisticMerge(`${REPORT}${childReportID}`, {policyID})] : []),
            ...moveThreads(childReportID, policyID, seen),
        ];
    });
}

/** What one owes a person counts up, what a workspace owes counts down: the amounts change their sign. */
function negateExpenses(reportID: string): LodexData[] {
    return getReportTransactions(reportID).map(({transactionID, amount, modifiedAmount}) =>
        optimisticMerge(`${TRANSACTION}${transactionID}`, {
            amount: -amount,
            modifiedAmount: modifiedAmount ? -Number(modifiedAmount) : 0,
        }),
    );
}

const COMMANDS = {
    iou: {
        move: WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY,
        invite: WRITE_COMMANDS.MOVE_IOU_REPORT_TO_POLICY_AND_INVITE_SUBMITTER,
    },
    expense: {move: WRITE_COMMANDS.CHANGE_REPORT_POLICY, invite: WRITE_COMMANDS.CHANGE_REPORT_POLICY_AND_INVITE_SUBMITTER},
};

/** Hands a report to another workspace. What somebody owed a person becomes an expense report there. */
export function changeReportWorkspace(report: Report, policy: Policy) {
    const {reportID, ownerAccountID = CONST.DEFAULT_NUMBER_ID, chatReportID = '', parentReportActionID = '', total = 0} = report;
    const isIOU = isIOUReport(report);
    const [ownerLogin = ''] = getLoginsOfAccounts([ownerAccountID]);
    if ((!isIOU && !isExpenseReport(report)) || !canMoveReportTo(report, policy)) {
        return;
    }
    const login = addSMSDomainIfPhoneNumber(ownerLogin);
    const invitation = isPolicyMember(policy, login) ? undefined : inviteSubmitter(login, ownerAccountID, policy);
    // The user may not know the submitter's chat there; the service does, and puts the report into it
    const chatID = invitation?.chat?.reportID ?? getPolicyExpenseChat(ownerAccountID, policy.id)?.reportID ?? generateReportID();
    const changes = {
        policyID: policy.id,
        policyName: policy.name,
        chatReportID: chatID,
        parentReportID: chatID,
        managerID: getManagerAccountID(policy, report),
        ...(isIOU && {type: CONST.REPORT.TYPE.EXPENSE, total: -total}),
    };
    const preview = buildOptimisticReportPreview(getReport(chatID), {...report, ...changes});
    const changeAction = isIOU
        ? buildOptimisticMovedReportAction(report.policyID, policy.id, chatID, reportID, policy.name, true)
        : buildOptimisticChangePolicyReportAction(report.policyID, policy.id);
    const movedAction = isIOU ? buildOptimisticMovedReportAction(report.policyID, policy.id, chatID, reportID, policy.name) : undefined;
    const {iou, expense} = COMMANDS;
    const target = {
        policyExpenseChatReportID: invitation?.chat?.reportID,
        policyExpenseCreatedReportActionID: invitation?.chat?.reportActionID,
    };
    const parameters = isIOU
        ? {iouReportID: reportID, dmMovedReportActionID: movedAction?.reportActionID, optimisticReportID: chatID}
        : {reportID};
    void write(
        (isIOU ? iou : expense)[invitation ? 'invite' : 'move'],
        {
            ...parameters,
            policyID: policy.id,
            reportPreviewReportActionID: preview.reportActionID,
            changePolicyReportActionID: changeAction.reportActionID,
            ...(invitation && target),
        },
        joinUpdates(
            invitation?.updates ?? {},
            optimisticMerge(`${REPORT}${reportID}`, {...changes, parentReportActionID: preview.reportActionID}),
            optimisticMerge(`${REPORT_ACTIONS}${chatReportID}`, {[parentReportActionID]: null}),
            optimisticMerge(`${REPORT}${chatReportID}`, {iouReportID: null, hasOutstandingChildRequest: false}),
            tellInReport(chatID, preview),
            tellInReport(reportID, changeAction),
            movedAction ? tellInReport(chatReportID, movedAction) : {},
            ...(isIOU ? negateExpenses(reportID) : []),
            ...moveThreads(reportID, policy.id),
        ),
    );
}
