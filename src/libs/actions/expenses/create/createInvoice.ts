/*
 * Sends an invoice from a workspace to one receiver. The sender's workspace, the receiver and a
 * possible room are first read from the draft, and from them an existing invoice room is picked or
 * a new one started. That chat, with the draft's fields, goes through the shared expense builder,
 * whose parameters and local updates are then written in one command. Remembering choices and
 * ending the flow come last, as they need the built transaction and chat.
 */
import {omit} from 'es-toolkit';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {
    buildOptimisticChatReport,
    getReport,
    getReportsOfPolicy,
    isInvoiceRoom,
    isReportArchived,
    isThread,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {withParsedComment} from './buildExpense';
import {endFlow} from './endFlow';
import {beginChat, getPerson} from './expenseChat';
import type {ExpenseChat, Person} from './expenseChat';
import {getMoneyRequestInformation} from './getMoneyRequestInformation';
import {readExpenseFields} from './readExpenseFields';
import {rememberChoices} from './rememberChoices';
import type {ReceiptFile} from './types';

/** A workspace has one room for all its invoices to one receiver, also once they pay them as a business. */
function getInvoiceRoom(policyID: string, senderID: number, receiver: Person, named: Report | undefined): ExpenseChat | undefined {
    // The same test guards the named room and the searched ones: an invoice room of this
    // workspace, neither a thread nor archived.
    const isUsable = (room: Report | undefined) =>
        isInvoiceRoom(room) && !isThread(room) && room?.policyID === policyID && !isReportArchived(room.reportID);
    // A usable named room wins without a search, so the receiver's account is compared only among
    // the workspace's other rooms.
    const chatReport = isUsable(named)
        ? named
        : getReportsOfPolicy(policyID).find((room) => isUsable(room) && room?.invoiceReceiver?.accountID === receiver.accountID);
    // Without an account ID (undefined or 0) no new room can be started, so the result is then the
    // room found or undefined.
    if (chatReport || !receiver.accountID) {
        return chatReport && {chatReport};
    }
    const participantList = [receiver.accountID, senderID];
    return beginChat(buildOptimisticChatReport({participantList, chatType: CONST.REPORT.CHAT_TYPE.INVOICE, policyID}), [receiver]);
}

/** Sends the invoice that a draft holds, in the name of a workspace. The company's name and website come with its first one. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function createInvoice(
    currentUserAccountID: number,
    draft: Transaction | undefined,
    invoiceChatReport?: Report,
    receipt?: ReceiptFile,
    policy?: Policy,
    policyTagList?: PolicyTagLists,
    policyCategories?: PolicyCategories,
    companyName?: string,
    companyWebsite?: string,
    policyRecentlyUsedCategories?: string[],
) {
    // The draft's sender decides the workspace: with sender policyID 'A' and a passed policy 'B',
    // the result is 'A'.
    const policyID = draft?.participants?.find(({isSender}) => isSender)?.policyID ?? policy?.id;
    const participant = draft?.participants?.find(({isSender}) => !isSender) ?? {};
    const named = isInvoiceRoom(invoiceChatReport) ? invoiceChatReport : getReport(participant.reportID);
    // `||` lets an account ID of 0 fall back too: participant 0 and a room whose receiver is 12
    // give 12.
    const receiver = getPerson({...participant, accountID: participant.accountID || named?.invoiceReceiver?.accountID});
    const chat = policyID ? getInvoiceRoom(policyID, currentUserAccountID, receiver, named) : undefined;
    // Leaves before anything is written or the flow is ended, so the caller gets no signal that
    // nothing was sent.
    if (!draft || !chat) {
        return;
    }
    // An invoice is paid back to nobody, and tells of no guests.
    const fields = omit(readExpenseFields(draft), ['reimbursable', 'attendees']);
    const {chatReport, transaction, parameters, lodexData} = getMoneyRequestInformation({
        chat,
        participantParams: {participant: receiver, payeeAccountID: currentUserAccountID},
        policyParams: {policy, policyTagList, policyCategories, policyRecentlyUsedCategories},
        transactionParams: withParsedComment({...fields, comment: fields.comment.trim(), receipt}),
        errors: errorWithTranslationKey('iou.error.genericCreateInvoiceFailureMessage'),
    });
    // The local merge needs both values; with just a name, the command still carries it but the
    // policy stays unchanged here.
    const company =
        companyName && companyWebsite
            ? optimisticMerge(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {invoice: {companyName, companyWebsite}})
            : {};
    void write(WRITE_COMMANDS.SEND_INVOICE, {...parameters, companyName, companyWebsite}, joinUpdates(lodexData, company));
    rememberChoices(transaction, chatReport);
    endFlow(chatReport.reportID, chatReport.reportID);
}
