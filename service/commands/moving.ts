/*
 * Moves an expense report into another workspace, together with its preview and the threads under
 * its entries. The commands here share one function and the same checks, so whether the submitter
 * gets invited depends on the employee list and not on the command sent. The move first settles on
 * the submitter's expense chat, then takes the preview out of the old chat, repoints the report
 * and puts the preview into the new chat. An IOU turns into an expense report on the way, which
 * flips the sign of its amounts. A note in the report closes the move.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {adminOfReport, allow, either, memberOf, ownsReport, when} from '../access';
import {addAction, comment, createChat} from '../chats';
import type {Answer, Call, Handlers} from '../Command';
import {fieldsAt, isFields, textOf, type Fields} from '../records';

const {POLICY, REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE, TYPE} = CONST.REPORT;
const {ROLE} = CONST.POLICY;
/**
 * `moveReport` returns this only before its first write, so a refused move leaves nothing half
 * done.
 */
const REFUSED: Answer = {jsonCode: 403, message: 'This report cannot go there'};

/**
 * The commands name the report by different fields. The access checks and the move both ask this
 * function, so the report that was checked is the one that moves.
 */
const movedReportID = ({text}: Call) => text('iouReportID') || text('reportID');

/**
 * The last case admits the person in the report's `managerID`, who may neither own the report nor
 * administer its workspace.
 */
const decidesOnReport = either(
    ownsReport(movedReportID),
    adminOfReport(movedReportID),
    when((call) => call.service.world.report(movedReportID(call))?.managerID === call.accountID),
);

/** The chat in which a member files expenses; it begins now if there is none. */
function findExpenseChat({service, change, text}: Call, policy: Fields, owner: number): string {
    const {world, accounts} = service;
    const policyID = textOf(policy.id);
    const known = world.vault
        .entries('shared', REPORT)
        .map(([, report]) => fieldsAt(report))
        .find(
            (report) =>
                report.policyID === policyID &&
                report.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT &&
                Number(report.ownerAccountID) === owner,
        );
    if (known) {
        return textOf(known.reportID);
    }
    // The employee list is keyed by login, and admins whose login has no account are skipped,
    // since a chat takes account IDs.
    const admins = Object.entries(fieldsAt(policy.employeeList)).flatMap(([login, member]) =>
        fieldsAt(member).role === ROLE.ADMIN ? (accounts.find(login) ?? []) : [],
    );
    // A blank ID becomes `undefined`, which leaves the choice to `createChat`. The set keeps an
    // owner who is also an admin from being listed twice.
    const reportID = createChat(change, {
        reportID: text('policyExpenseChatReportID') || text('optimisticReportID') || undefined,
        people: [...new Set([owner, ...admins])],
        createdActionID: text('policyExpenseCreatedReportActionID'),
        fields: {chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT, policyID, policyName: policy.name, ownerAccountID: owner},
    });
    // Written for the owner alone, because to the admins in the same chat it isn't their own.
    change.mergeOwn(owner, `${REPORT}${reportID}`, {isOwnPolicyExpenseChat: true});
    return reportID;
}

function moveReport(call: Call): Answer | void {
    const {service, change, accountID, text} = call;
    const {world, accounts} = service;
    const reportID = movedReportID(call);
    const policyKey = `${POLICY}${text('policyID')}`;
    // This is the workspace as the caller sees it, so `policy.role` below is the caller's role and
    // not the submitter's.
    const policy = fieldsAt(world.view(accountID, policyKey));
    const report = world.report(reportID);
    if (!report || report.type === TYPE.CHAT || !policy.id || !world.canSee(accountID, `report_${reportID}`)) {
        return REFUSED;
    }
    const owner = Number(report.ownerAccountID);
    const login = accounts.loginOf(owner);
    const approver = textOf(policy.approver) || textOf(policy.owner);
    // A submitter who isn't an employee yet can only be brought in by an admin. That takes two
    // writes: the shared employee list, and the role in the submitter's own view of the workspace.
    if (!fieldsAt(policy.employeeList)[login]) {
        if (policy.role !== ROLE.ADMIN) {
            return REFUSED;
        }
        change.merge(policyKey, {employeeList: {[login]: {email: login, role: ROLE.USER, submitsTo: approver}}});
        change.mergeOwn(owner, policyKey, {role: ROLE.USER});
    }

    const chatID = findExpenseChat(call, policy, owner);
    const oldChatID = textOf(report.parentReportID);
    const oldPreviewID = textOf(report.parentReportActionID);
    // Read before the entry is set to null below, because its content goes into the new chat.
    const oldPreview = fieldsAt(world.shared(`${REPORT_ACTIONS}${oldChatID}`), oldPreviewID);
    // The preview keeps its old ID unless the request brings a new one.
    const previewID = text('reportPreviewReportActionID') || oldPreviewID;
    const isIOU = report.type === TYPE.IOU;
    // If the approver's login has no account, the report's owner becomes its manager.
    const managerID = accounts.find(approver) ?? owner;
    // Removal has to come before `addAction`: when old and new chat are the same and the ID is
    // kept, the reverse order would delete the preview just added.
    change.merge(`${REPORT_ACTIONS}${oldChatID}`, {[oldPreviewID]: null});
    change.merge(`${REPORT}${oldChatID}`, {iouReportID: null});
    // For an IOU, a total of 1800 becomes -1800. A report that is already an expense report keeps
    // its type and total.
    change.merge(`${REPORT}${reportID}`, {
        policyID: policy.id,
        policyName: policy.name,
        chatReportID: chatID,
        parentReportID: chatID,
        parentReportActionID: previewID,
        managerID,
        participants: {[managerID]: {notificationPreference: 'always'}},
        ...(isIOU ? {type: TYPE.EXPENSE, total: -Number(report.total ?? 0)} : {}),
    });
    addAction(world, change, chatID, {...oldPreview, reportActionID: previewID});
    // The transactions must flip along with the total, or the report would no longer match their
    // sum. For other reports the list is empty.
    for (const transactionID of isIOU ? (world.index.transactionsOfReport.get(reportID) ?? []) : []) {
        const {amount, modifiedAmount} = world.shared(`${TRANSACTION}${transactionID}`);
        change.merge(`${TRANSACTION}${transactionID}`, {amount: -Number(amount ?? 0), modifiedAmount: -Number(modifiedAmount ?? 0)});
    }
    for (const action of Object.values(world.shared(`${REPORT_ACTIONS}${reportID}`)).filter(isFields)) {
        const threadID = textOf(action.childReportID);
        // Without this check the merge would write a workspace onto threads that don't exist.
        if (world.report(threadID)) {
            change.merge(`${REPORT}${threadID}`, {policyID: policy.id});
        }
    }
    const html = `changed the workspace to ${escapeText(textOf(policy.name))}`;
    const told = comment(world, accountID, html, {
        reportActionID: text('changePolicyReportActionID'),
        actionName: isIOU ? ACTIONS.TYPE.MOVED : ACTIONS.TYPE.CHANGE_POLICY,
        originalMessage: {
            fromPolicy: report.policyID,
            toPolicy: policy.id,
            toPolicyID: policy.id,
            newParentReportID: chatID,
            movedReportID: reportID,
        },
    });
    addAction(world, change, reportID, told);
}

export const movingHandlers: Handlers = {
    [WRITE_COMMANDS.CHANGE_REPORT_POLICY]: allow(memberOf(), decidesOnReport, moveReport),
    [WRITE_COMMANDS.CHANGE_REPORT_POLICY_AND_INVITE_SUBMITTER]: allow(memberOf(), decidesOnReport, moveReport),
    [WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY]: allow(memberOf(), decidesOnReport, moveReport),
    [WRITE_COMMANDS.MOVE_IOU_REPORT_TO_POLICY_AND_INVITE_SUBMITTER]: allow(memberOf(), decidesOnReport, moveReport),
};
