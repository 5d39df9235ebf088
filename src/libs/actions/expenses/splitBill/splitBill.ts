import {format} from 'date-fns';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {write} from '@src/libs/server/API';
import type {IOURequestType, SplitShares, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {withParsedComment} from '../create/buildExpense';
import {endFlow} from '../create/endFlow';
import {rememberChoices} from '../create/rememberChoices';
import type {ExpenseFields, ReceiptFile} from '../create/types';
import {buildSplit} from './buildSplit';

export interface SplitBillParams extends ExpenseFields {
    participants: readonly TransactionParticipant[];
    existingSplitChatReportID?: string;
    splitShares?: SplitShares;
    iouRequestType?: IOURequestType;
}

type SplitCommand = (typeof WRITE_COMMANDS)['SPLIT_BILL' | 'SPLIT_BILL_AND_OPEN_REPORT' | 'START_SPLIT_BILL'];

function sendSplit(command: SplitCommand, {participants, existingSplitChatReportID, splitShares, ...fields}: SplitBillParams) {
    const {reimbursable = false} = fields;
    const split = buildSplit({
        participants,
        existingSplitChatReportID,
        splitShares,
        fields: withParsedComment({...fields, reimbursable}),
    });
    void write(command, split.parameters, split.lodexData);
    rememberChoices(split.transaction, split.chatReport, 'split');
    return split.chatReport.reportID;
}

/** Shares a bill that the user has paid with others. */
export function splitBill(params: SplitBillParams) {
    endFlow(sendSplit(WRITE_COMMANDS.SPLIT_BILL, params), params.existingSplitChatReportID);
}

/** The same, and shows the chat of those people. */
export function splitBillAndOpenReport(params: SplitBillParams) {
    const chatReportID = sendSplit(WRITE_COMMANDS.SPLIT_BILL_AND_OPEN_REPORT, params);
    endFlow(chatReportID, chatReportID);
}

export interface StartSplitBillParams extends Omit<SplitBillParams, 'amount' | 'created'> {
    receipt: ReceiptFile;
    /** False for all but the last receipt of a flow. */
    shouldPlaySound?: boolean;
}

/** Shares a bill whose receipt is still to be read. The service shares it evenly once it knows the amount. */
export function startSplitBill({shouldPlaySound = true, ...params}: StartSplitBillParams) {
    const created = format(new Date(), CONST.DATE.FNS_FORMAT_STRING);
    const chatReportID = sendSplit(WRITE_COMMANDS.START_SPLIT_BILL, {...params, amount: 0, created});
    endFlow(chatReportID, chatReportID, {shouldHandleNavigation: shouldPlaySound});
}
