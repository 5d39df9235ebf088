/*
 * Files requested expenses and invoices, and opens empty reports. A handler first settles on the
 * chat, which may refuse the sender, because the chat or the named workspace decides how
 * `readExpense` prices the expense. `fileExpense` then puts the expense in a report of that chat.
 * Changes are gathered in the call's `change`, while the returned `lodexData` only leads a client
 * from a chat ID it made up to the chat that exists.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {RequestedExpense} from '@src/types/commands/expenses';
import type {Report} from '@src/types/lodex/reports/Report';
import {refuse} from '../../../access';
import {faceOf, loginOf, policyOf, reportOf, settleReport} from '../../../books';
import {addAction, comment} from '../../../chats/chats';
import type {Answer, Call, CallOf} from '../../../Command';
import {letHear} from '../../../chats/letHear';
import {receiveInKnownAccount} from '../../payments/invoiceBalance';
import {advance} from '../deciding/advance';
import {fileExpense, isArchived, openReport, type Filer} from './filing';
import {accountNamed, chatWithPayer, isOwnWorkspaceChat, namedChat, openChat, type Place} from './places';
import {readExpense} from './readExpense';

const {POLICY, REPORT} = LODEXKEYS.DARUZUZION;
const {CHAT_TYPE, INVOICE_RECEIVER_TYPE, STATE_NUM, STATUS_NUM} = CONST.REPORT;

/**
 * Goes by `chatType`, not by `policyID` alone: in a chat without a type an expense is read without
 * a workspace, so a per diem is refused there.
 */
export const workspaceOf = (chat: Report) => (chat.chatType ? chat.policyID : undefined);

/** The test drive's expense stands for nothing, and counts as paid at once. It never shares a report with real ones. */
function playTestDrive(call: Call<keyof RequestedExpense>, chat: Report) {
    const {service, change, accountID, text} = call;
    // An existing report is refused as well as a missing ID, because the whole report is marked as
    // reimbursed below.
    if (reportOf(service.world, text('moneyRequestReportID')) || !text('moneyRequestReportID')) {
        refuse('A test drive needs a report of its own');
    }
    if (text('testDriveCommentReportActionID')) {
        const invitation = comment(service.world, accountID, text('testDriveComment'), {
            reportActionID: text('testDriveCommentReportActionID'),
            reportID: chat.reportID,
        });
        addAction(service.world, change, chat.reportID, invitation);
    }
    const expense = readExpense(call);
    // The comment is spread again so that the flag joins its other fields, such as the attendees,
    // instead of replacing them.
    const {reportID} = fileExpense(call, chat, {...expense, comment: {...expense.comment, isDemoTransaction: true}}, text);
    // Comes after filing, which yields the report's ID and a state that this overrides.
    change.merge(`${REPORT}${reportID}`, {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED});
    settleReport(call, reportID);
}

/** A report that was submitted as it began may be one that its workspace approves by itself. */
export function advanceIfSubmitted(filer: Filer, {reportID, statusNum}: Report) {
    if (statusNum === STATUS_NUM.SUBMITTED) {
        advance(filer, reportID);
    }
}

export function requestMoney(call: Call<keyof RequestedExpense>): Answer {
    const {chat, lodexData} = chatWithPayer(call);
    // Participants are keyed by account ID as text, hence `Number`. A chat without participants
    // counts as having no demo approver.
    const isWithDemoApprover = Object.keys(chat.participants ?? {}).some(
        (id) => loginOf(call.service.world, Number(id)) === CONST.EMAIL.MANAGER_QUILLBY,
    );
    // In a chat with a type `isTestDrive` has no effect, and the expense is filed as a real one.
    if (!chat.chatType && (isWithDemoApprover || call.text('isTestDrive') === 'true')) {
        playTestDrive(call, chat);
    } else {
        advanceIfSubmitted(call, fileExpense(call, chat, readExpense(call, workspaceOf(chat)), call.text));
    }
    return {lodexData};
}

export function createEmptyReport(call: CallOf<'CreateAppReport'>) {
    // `namedChat` gives nothing for an unknown ID. Unlike a request for money, this command then
    // refuses instead of beginning a chat.
    const chat = namedChat(call, call.text('chatReportID'));
    if (!chat || !isOwnWorkspaceChat(call, chat)) {
        refuse('No reports are taken here');
    }
    settleReport(call, openReport(call, chat, '', call.text).reportID);
}

/** A workspace has one room for all its invoices to one receiver, also once they pay them as a business. */
function invoiceRoom(call: Call<'chatReportID' | 'createdChatReportActionID' | 'payerAccountID' | 'payerEmail'>, policyID: string): Place {
    const {service, accountID, text} = call;
    const {world} = service;
    // The parent check keeps out reports that hang below a room and could share its type and
    // workspace.
    const isRoom = (chat: Report | undefined): chat is Report =>
        chat?.chatType === CHAT_TYPE.INVOICE && chat.policyID === policyID && !chat.parentReportID;
    const named = namedChat(call, text('chatReportID'));
    if (named) {
        return isRoom(named) ? {chat: named, lodexData: []} : refuse('No invoices are sent here');
    }
    const receiverID = accountNamed(call, text('payerEmail'), Number(text('payerAccountID')));
    if (receiverID === accountID) {
        refuse('Nobody owes themselves');
    }
    // Archived rooms are passed over, so a receiver whose only room is archived gets a new one.
    const existingID = world.homesOf(accountID, 'report_').find((reportID) => {
        const room = reportOf(world, reportID);
        return isRoom(room) && !isArchived(world, reportID) && room.invoiceReceiver?.accountID === receiverID;
    });
    const invoiceReceiver = {type: INVOICE_RECEIVER_TYPE.INDIVIDUAL, accountID: receiverID};
    // The ID and fields serve only a new room. If the client sends ID 5 but room 3 exists, room 3
    // is used and `lodexData` points 5 to it.
    return openChat(call, existingID, {
        reportID: text('chatReportID'),
        people: [accountID, receiverID],
        createdActionID: text('createdChatReportActionID'),
        fields: {chatType: CHAT_TYPE.INVOICE, policyID, ...faceOf(world, policyID), invoiceReceiver},
    });
}

export function sendInvoice(call: CallOf<'SendInvoice'>): Answer {
    const {service, change, text} = call;
    const policyID = text('policyID');
    // An unknown workspace fails here too, before anything is changed.
    if (!policyOf(service.world, policyID)?.areInvoicesEnabled) {
        refuse('This workspace sends no invoices');
    }
    // One of the two alone is ignored, and the workspace keeps the details it had.
    if (text('companyName') && text('companyWebsite')) {
        change.merge(`${POLICY}${policyID}`, {invoice: {companyName: text('companyName'), companyWebsite: text('companyWebsite')}});
    }
    const {chat, lodexData} = invoiceRoom(call, policyID);
    // Another admin may have begun the room
    letHear(call, chat.reportID, call.accountID);
    fileExpense(call, chat, readExpense(call, policyID), text);
    receiveInKnownAccount(call, policyID);
    return {lodexData};
}
