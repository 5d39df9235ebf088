import {WRITE_COMMANDS} from '@src/constants/commands';
import type CONST from '@src/constants/CONST';
import {isIOUReport} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {buildTrackedMove, convertTrackedExpenseToRequest} from '../tracked/moveTrackedExpense';
import {getFlowDraft, withParsedComment} from './buildExpense';
import {endFlow, getReportToShow} from './endFlow';
import {getMoneyRequestInformation} from './getMoneyRequestInformation';
import type {MoneyRequestInformation, MoneyRequestParams} from './getMoneyRequestInformation';
import {rememberChoices} from './rememberChoices';
import {getTestDriveData} from './testDrive';
import type {FlowEnd, GpsPoint} from './types';

export interface CreateRequestedExpenseParams
    extends FlowEnd, Omit<MoneyRequestParams, 'parentChatReport' | 'chat' | 'errors' | 'existingTransactionID'> {
    /** Where the flow began: a chat, or the report that should take the expense. */
    report?: Report;
    gpsPoint?: GpsPoint;
    action?: ValueOf<typeof CONST.IOU.ACTION>;
}

function requestMoney(params: MoneyRequestParams): MoneyRequestInformation {
    const information = getMoneyRequestInformation({existingTransaction: getFlowDraft(), ...params});
    const testDrive =
        params.transactionParams.isTestDrive && isIOUReport(information.iouReport) ? getTestDriveData(information) : undefined;
    void write(
        WRITE_COMMANDS.REQUEST_MONEY,
        {...information.parameters, ...testDrive?.parameters},
        joinUpdates(information.lodexData, testDrive?.lodexData ?? {}),
    );
    return information;
}

function submitTrackedExpense(params: MoneyRequestParams): MoneyRequestInformation | undefined {
    const move = buildTrackedMove(params, 'submit');
    if (move) {
        convertTrackedExpenseToRequest(move);
    }
    return move;
}

/** Asks a person or a workspace for money. With the links to a tracked expense, it is that one which goes there. */
export function createRequestedExpense({report, gpsPoint, transactionParams, ...params}: CreateRequestedExpenseParams): {
    iouReport?: Report;
} {
    const fields = withParsedComment({gpsPoint, ...transactionParams});
    const send = fields.linkedTrackedExpenseReportAction ? submitTrackedExpense : requestMoney;
    const made = send({...params, parentChatReport: report, transactionParams: fields});
    if (!made) {
        return {};
    }
    const {chatReport, iouReport, transaction} = made;
    rememberChoices(transaction, chatReport, 'submit');
    endFlow(chatReport.reportID, getReportToShow(report, chatReport, iouReport), params);
    return {iouReport};
}
